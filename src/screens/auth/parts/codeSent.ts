import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import { CustomToast } from '@/data/toast';

/** Says that a code is on its way; the Arabic sentence ends with where to. */
export function codeSentToast(sentTo: string) {
  const { isArabic } = store.getState().localization;
  CustomToast(
    isArabic ? `${Strings.VERIFICATION_CODE_SEND} \u2066${sentTo}\u2069` : Strings.VERIFICATION_CODE_SEND,
  );
}
