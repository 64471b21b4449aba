/*
 * Decides from an ad and its viewer which buttons the owner sees, pairing each text with the name
 * of what a press opens. The boost button can be absent, whereas the owner button has a result for
 * every status. The order of the checks matters, since later ones rely on the earlier ones having
 * returned.
 */
import { ROLL_IDS } from '@/data/constants';
import type { StringTable } from '@/data/strings';
import type { LoginUser, PublicAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { isOwner } from '../carPage';

type Viewer = LoginUser | null | undefined;

const APPROVED = 16;
const DELETED = 19;

/** A showroom can boost its own ads. */
export function boostButton(ad: PublicAd, viewer: Viewer, strings: StringTable) {
  const isShowroom = Number(viewer?.RoleID) === ROLL_IDS.SHOWROOM;
  if (!isShowroom || !isOwner(ad, viewer) || !isFlagSet(ad.IsActive) || ad.StatusID !== APPROVED)
    return undefined;
  // Without a request the empty object leaves BoostRequestID undefined, so the first case below
  // offers a boost.
  const { BoostRequestID, StatusID } = ad.BoostAdRequest ?? {};
  if (!BoostRequestID) return { text: strings.BOOST_POST, opens: 'boost' } as const;
  if (StatusID === 9) return { text: strings.BOOST_PENDING, opens: 'information' } as const;
  if (StatusID === 10) return { text: strings.BOOSTED, opens: 'information' } as const;
  if (StatusID === 11) return { text: strings.BOOST_AGAIN, opens: 'boost' } as const;
  // A request in another status, such as 12, gives no button at all.
  return undefined;
}

export function ownerButton(ad: PublicAd, viewer: Viewer, strings: StringTable) {
  const isActive = isFlagSet(ad.IsActive);
  const { StatusID } = ad;
  const either = { text: `${strings._EDIT}/${strings.DEACTIVATE}`, opens: 'choice' } as const;
  // The text says activate, yet it opens the deactivation sheet, whose one callback serves both
  // directions through soldOrRepublish. After this check an approved ad is known to be active.
  if ((StatusID === APPROVED || StatusID === DELETED) && !isActive)
    return { text: strings.ACTIVATE, opens: 'deactivation' } as const;
  if (StatusID === APPROVED) return either;
  // In status 15 a private owner gets the choice and a showroom only the edit. An ad in status 19
  // that is still active ends at the edit for both.
  if (Number(viewer?.RoleID) !== ROLL_IDS.SHOWROOM && StatusID !== DELETED) return either;
  return { text: strings._EDIT, opens: 'edit' } as const;
}

/** "2026-03-09T…" as 09/03/2026. */
const day = (date: string | null | undefined) => (date ?? '').slice(0, 10).split('-').reverse().join('/');

/** What the owner reads about a running boost. */
export const boostInformation = ({ BoostAdRequest: boost }: PublicAd, strings: StringTable) => ({
  startDate: day(boost?.StartDate),
  endDate: day(boost?.ExpiryDate),
  price: boost?.Price,
  priceUnit: strings.JOD,
  priceString: strings.PRICE,
  startDateString: strings.START_DATE,
  endDateString: strings.BOOSTED_AD_WILL_EXPIRE,
});
