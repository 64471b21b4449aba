import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';

/** Toast that a code was sent; the Arabic text ends with the recipient. */
export function codeSentToast(sentTo: string) {
  const { isArabic } = store.getState().localization;
  showToast(
    isArabic ? `${Strings.VERIFICATION_CODE_SEND} \u2066${sentTo}\u2069` : Strings.VERIFICATION_CODE_SEND,
  );
}
