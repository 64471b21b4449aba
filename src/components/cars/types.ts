import type { ScreenID } from '@/data/constants';
import type { CarAd } from '@/data/types';

/** What the car page changes in its own state when one of its related ads is opened. */
type RelatedCarChanges = {
  isRelatedCars: boolean;
  isLoading: true;
  relatedCarObj: CarAd;
  isSamePage: true;
  AdNavigationIndex: 1;
};

export type CardProps = {
  /** An empty record, which keeps a banner's place among the rows, draws nothing. */
  item: CarAd;
  /** The list that shows the card. */
  screenID: ScreenID;
  /** The heart was tapped. */
  setFavouriteCar?: (ad: CarAd) => void;
  /** The viewer. */
  userData?: { RoleID?: number } | null;

  // Only for related ads on the car page.
  state?: { isRelatedCars?: boolean };
  /** Merges the changes into the car page's state. */
  setState?: (changes: RelatedCarChanges) => void;
  setNextPrevPress?: () => void;
};
