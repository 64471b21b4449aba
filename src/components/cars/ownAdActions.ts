/*
 * Decides what a seller can do with an own ad and what its boost button says. The status and the
 * active flag are first reduced to one state, the state gives a list of actions, and the role then
 * removes some of them. Lists that may hold other sellers' ads skip these steps or offer viewing
 * at most.
 */
import { ROLE_IDS } from '@/data/constants/ids';
import type { StringTable } from '@/data/strings';
import type { BoostAdRequest, CarAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

export const AD_STATUS = { pending: 15, approved: 16, declined: 17, deleted: 19, draft: 38 } as const;

export type OwnAdAction = 'boost' | 'edit' | 'view' | 'deactivate' | 'activate' | 'delete';
/** The own profile's list that shows an ad. */
export type OwnAdList = 'ads' | 'favourites' | 'bids';
type AdState = 'offered' | 'sold' | 'pending' | 'declined' | 'draft' | 'deleted';

/** What can be done with an own ad, in the order of the buttons. */
const ACTIONS: Record<AdState, OwnAdAction[]> = {
  offered: ['boost', 'edit', 'deactivate'],
  sold: ['activate'],
  pending: ['edit', 'delete'],
  declined: ['edit', 'delete'],
  draft: ['edit', 'delete'],
  deleted: ['activate', 'delete'],
};

const { INDIVIDUAL, SHOWROOM, DEALERSHIP } = ROLE_IDS;
/** The others are open to every role. */
const ROLES: Partial<Record<OwnAdAction, number[]>> = {
  boost: [SHOWROOM],
  delete: [INDIVIDUAL, DEALERSHIP],
};

/**
 * The active flag matters for approved ads alone; a missing one counts as sold. A status that is
 * not known here is treated as pending.
 */
function adState({ StatusID, IsActive }: Pick<CarAd, 'StatusID' | 'IsActive'>): AdState {
  if (StatusID === AD_STATUS.approved) return isFlagSet(IsActive) ? 'offered' : 'sold';
  if (StatusID === AD_STATUS.deleted) return 'deleted';
  if (StatusID === AD_STATUS.declined) return 'declined';
  return StatusID === AD_STATUS.draft ? 'draft' : 'pending';
}

export function ownAdActions(
  ad: Pick<CarAd, 'StatusID' | 'IsActive'>,
  role: unknown,
  list: OwnAdList = 'ads',
): OwnAdAction[] {
  if (list === 'favourites') return [];
  // A bid on an ad that is sold or deleted has nothing left to view.
  if (list === 'bids') return ['sold', 'deleted'].includes(adState(ad)) ? [] : ['view'];
  // An action without an entry in ROLES gives undefined, which becomes true; a false from includes
  // stays false. For an offered ad, role 1 thus loses 'boost' and keeps 'edit' and 'deactivate'.
  // Number() also accepts a role given as text.
  return ACTIONS[adState(ad)].filter((action) => ROLES[action]?.includes(Number(role)) ?? true);
}

/** The status of an ad's boost, and what a tap on it opens. */
export function boostStep(boost: BoostAdRequest | null | undefined, strings: StringTable) {
  const { BoostRequestID, StatusID } = boost ?? {};
  // Without a request id there is no boost yet, whatever the status says.
  if (!BoostRequestID) return { text: strings.BOOST_POST, opens: 'boost' } as const;
  if (StatusID === 9) return { text: strings.BOOST_PENDING, opens: 'information' } as const;
  if (StatusID === 10) return { text: strings.BOOSTED, opens: 'information' } as const;
  if (StatusID === 11) return { text: strings.BOOST_AGAIN, opens: 'boost' } as const;
  // For any other status the caller gets no step and has to cope with undefined.
  return undefined;
}
