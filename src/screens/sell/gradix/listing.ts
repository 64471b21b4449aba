import { useState } from 'react';

import { ROLE_IDS } from '@/data/constants';
import { isSameListing, type GradixDraft } from '@/data/store/gradixListing';
import { useAppSelector } from '@/data/store/hooks';
import type { ListingSource } from '@/data/types';
import { isFlagOff, isFlagSet } from '@/data/utils/values';

/** What kind of listing a draft is, for whom. */
export function listingOf(draft: GradixDraft, role: unknown) {
  const { isUsed, isEdit, listedCar } = draft;
  return {
    isEdit: !!isEdit,
    /** An ad that was made with photos alone is being edited. */
    isAi: isFlagSet(draft.isAi),
    /** A used car with its report. An ad without either flag is neither used nor new. */
    isUsed: isFlagSet(isUsed),
    isNew: isFlagOff(isUsed),
    isIndividual: Number(role) === ROLE_IDS.INDIVIDUAL,
    isShowroom: Number(role) === ROLE_IDS.SHOWROOM,
    isDealership: Number(role) === ROLE_IDS.DEALERSHIP,
    /** The ad being edited, else the report of the inspected car; a new car has none. */
    source: ((isEdit ? listedCar : listedCar?.GradixReportObj) ?? undefined) as ListingSource | undefined,
  };
}

export type Listing = ReturnType<typeof listingOf>;

/** The draft of the listing that the page belongs to, also while another one is begun over it. */
export function useDraft(): GradixDraft {
  const now = useAppSelector((state) => state.gradixListing);
  const [own, setOwn] = useState(now);
  if (now !== own && isSameListing(now, own)) setOwn(now);
  return own;
}

export function useListing(): Listing {
  const draft = useDraft();
  const role = useAppSelector((state) => state.login.loginUser?.RoleID);
  return listingOf(draft, role);
}
