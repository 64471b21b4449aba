import { ROLE_IDS } from '@/data/constants';
import type { StringTable } from '@/data/strings';

export const ecoTitle = (role: unknown) => (Number(role) === ROLE_IDS.DEALERSHIP ? 'ECO_TEXT' : 'FREE_AD');

/** The labels of the steps in which an ad with photos alone is made and edited. */
export const aiSteps = (strings: StringTable) => [
  strings.DETAILS_AND_OPTIONS,
  strings.GALLERY,
  strings.NOTES,
];
