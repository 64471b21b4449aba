import type { GradixDraft } from '@/data/store/gradixListing';
import type { LoginUser, PostRecord } from '@/data/types';
import { checkIsEmpty } from '@/data/utils/values';

import type { Listing } from '../listing';

const textOf = (text: unknown) => (checkIsEmpty(text) ? '' : String(text));

/** With what the last step opens: what was written before, else what the ad has. */
export function startingNotes(
  draft: Pick<GradixDraft, 'GradixCarNotes' | 'oldPostObj'>,
  { isEdit, source }: Pick<Listing, 'isEdit' | 'source'>,
  user: LoginUser | null,
) {
  const { GradixCarNotes: written, oldPostObj } = draft;
  return {
    notes: (written ? written.notes : source?.Description || oldPostObj?.Description) ?? '',
    phoneNumber: isEdit
      ? textOf((source as PostRecord)?.ContactPhoneNumber)
      : textOf(written?.phoneNumber) || textOf(user?.PhoneNumber),
  };
}

/** The server has the car's ad already; saving changes it. */
export const isRenewal = (draft: Pick<GradixDraft, 'oldPostObj'>) => draft.oldPostObj?.PostID != null;
