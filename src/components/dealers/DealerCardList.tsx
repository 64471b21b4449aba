/*
 * Fits the general `CardList` to dealerships and showrooms by fixing its key, page size and card
 * renderer.
 */
import { CardList, type CardListProps, type CardListRef } from '@/components/lists/CardList';
import type { ScreenID } from '@/data/constants';
import type { DirectoryProfile } from '@/data/types';

import { DealerCard } from './DealerCard';

export type DealerCardListRef = CardListRef<DirectoryProfile>;

/**
 * The four props set below are taken out of the type, so a caller can't pass them; everything else
 * goes through to the list unchanged.
 */
export type DealerCardListProps = Omit<
  CardListProps<DirectoryProfile>,
  'items' | 'keyOf' | 'renderCard' | 'pageSize'
> & {
  data?: DirectoryProfile[];
  /** `DEALERSHIP_SCREEN` or `SHOWROOM_SCREEN`. */
  screenID: ScreenID;
};

/**
 * The same length as the page by which `companyRows` repeats its banner positions.
 */
const PAGE = 10;

/** Dealerships or showrooms below each other, with banners between them. */
export const DealerCardList = ({ data, screenID, ...list }: DealerCardListProps) => (
  <CardList
    {...list}
    items={data}
    keyOf={(company) => company.ProfileSlug}
    pageSize={PAGE}
    renderCard={(company) => <DealerCard item={company} screenID={screenID} />}
  />
);
