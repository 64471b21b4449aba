import type { User } from './users';
import type { World } from '../world';
import { AD_STATUS } from './ads';
import { ROLE } from './users';

/** An ad that companies bid for. */
export type Bidding = { PostID: number; endsAt: number; bidders: number[]; winner: number | null };

const HOUR = 3_600_000;

/** One runs, one was won, one ended without a bid. */
export function addBiddings(world: World) {
  const offered = [...world.ads.values()].filter(
    (ad) =>
      ad.RoleID === ROLE.individual && ad.StatusID === AD_STATUS.approved && ad.IsActive && ad.CustomerID > 9,
  );
  const now = Date.now();
  const biddings: Omit<Bidding, 'PostID'>[] = [
    { endsAt: now + 30 * HOUR, bidders: [], winner: null },
    { endsAt: now - HOUR, bidders: [2, 3], winner: 3 },
    { endsAt: now - HOUR, bidders: [], winner: null },
  ];
  biddings.forEach((bidding, place) => {
    if (offered[place]) world.biddings.push({ PostID: offered[place].PostID, ...bidding });
  });
}

const TIME_RAN_OUT = 64;
const COMPLETED = 63;

/** The fields that an ad has while it is bid for. */
export const biddingFacts = ({ endsAt, winner }: Bidding) => ({
  IsBidPost: 1,
  IsBidStopped: endsAt <= Date.now(),
  ExpiresIn: Math.max(0, Math.round((endsAt - Date.now()) / 1000)),
  BiddingStatusID: winner === null && endsAt <= Date.now() ? TIME_RAN_OUT : COMPLETED,
  BidWinnerUserID: winner,
});

/** Private users do not bid. */
export const biddingsFor = (world: World, user: User) =>
  user.RoleID === ROLE.individual ? [] : world.biddings;
