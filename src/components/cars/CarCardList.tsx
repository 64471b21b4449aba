import type { ScrollViewProps } from 'react-native';

import type { CarAd } from '@/data/types';

import type { CardProps } from './types';

export type CarCardListProps = Omit<CardProps, 'item'> & {
  data?: CarAd[] | null;
  onScroll?: ScrollViewProps['onScroll'];
};

/** Cards in a strip that scrolls sideways, two above each other. */
export function CarCardList(_: CarCardListProps) {
  return null;
}
