import type { ScreenID } from '@/data/constants';
import type { CarAd } from '@/data/types';

export type ListViewCarCardProps = {
  /** An empty record draws nothing. */
  item: CarAd;
  /** The list that shows the card. */
  screenID: ScreenID;
  /** The heart was tapped. */
  setFavouriteCar?: (ad: CarAd) => void;
};

export function ListViewCarCard(_: ListViewCarCardProps) {
  return null;
}
