import type { ScreenID } from '@/data/constants';
import type { CarAd } from '@/data/types';

export type CardProps = {
  /** An empty record, which keeps a banner's place among the rows, draws nothing. */
  ad: CarAd;
  /** The list that shows the card. */
  screenID: ScreenID;
  /** The heart was tapped. */
  onHeart?: (ad: CarAd) => void;
};
