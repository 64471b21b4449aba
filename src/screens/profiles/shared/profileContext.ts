import { createContext, useContext } from 'react';

import type { FoldingList } from '@/components/layout/FoldingPage';
import type { LoginUser, PrivateProfile } from '@/data/types';

import type { PictureField } from './usePictureUpload';

/** Ads that take bids, the user's own bids, and the models that the user would bid for. */
export type BiddingPart = 'bids' | 'submitted' | 'models';

type ProfilePageState = {
  profile: PrivateProfile;
  user: LoginUser | null;
  /** The status whose ads are shown. */
  status: number;
  showStatus: (status: number) => void;
  biddingPart: BiddingPart;
  showBiddingPart: (part: BiddingPart) => void;
  phase: 'loading' | 'refreshing' | 'idle';
  /** A refresh by the user; also returns to the latest ad of a selling flow. */
  refresh: () => void;
  /** Reloads after a change on the server. */
  reload: () => void;
  changePicture: (field: PictureField) => void;
  /** What was typed into the account's sections, until it is saved: their tab closes when another one opens. */
  unsaved: Map<string, unknown>;
  /** Props for a tab's scrolling list. */
  list: FoldingList;
};

export const ProfileContext = createContext<ProfilePageState | null>(null);

/** For everything below `ProfilePage`. */
export function useProfilePage() {
  const page = useContext(ProfileContext);
  if (!page) throw new Error('Outside of a profile page');
  return page;
}
