/*
 * Lists the cars of a company as cards and ties the list to its paged search. The phase and the
 * failure of the search become the flags of the list, and its functions become the callbacks for
 * refreshing, loading on and retrying. The cars come in separately, and the props of the folding
 * page pass straight through to the list.
 */
import { View } from 'react-native';

import { ListViewCarCard } from '@/components/cars/ListViewCarCard';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { CardList } from '@/components/lists/CardList';
import { grw, type ScreenID } from '@/data/constants';
import type { RouteName } from '@/data/navigation';
import type { CarAd } from '@/data/types';
import { toggleFavourite } from '@/data/utils/favourites';

import type { FoldingList } from './FoldingPage';
import type { usePagedSearch } from './usePagedSearch';

type Props = FoldingList & {
  cars: CarAd[];
  /**
   * Of its failures only 'more' reaches the list, as a further page that can be retried.
   */
  search: ReturnType<typeof usePagedSearch>;
  /** Where a guest comes back to after the sign-in. */
  screenID: ScreenID;
  screenName: RouteName;
};

export function CompanyCars({ cars, search, screenID, screenName, ...folding }: Props) {
  // One flag for the button and the list's own refresh, since both call `search.refresh`.
  const isRefreshing = search.phase === 'refreshing';
  return (
    <CardList
      {...folding}
      items={cars}
      keyOf={(ad) => ad.PostID}
      renderCard={(ad) => (
        <ListViewCarCard
          item={ad}
          screenID={screenID}
          setFavouriteCar={() => void toggleFavourite(ad, screenID, screenName)}
        />
      )}
      header={
        <View style={{ minHeight: grw(12) }}>
          <RefreshButton onRefresh={search.refresh} refreshing={isRefreshing} />
        </View>
      }
      isRefreshing={isRefreshing}
      onRefresh={search.refresh}
      isLoadingMore={search.phase === 'more'}
      hasFailedMore={search.failed === 'more'}
      onEndReached={search.next}
      onRetry={search.retryNext}
      onEndReachedThreshold={1}
      scrollEventThrottle={16}
    />
  );
}
