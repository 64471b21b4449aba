import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';

import { createStyles, useFrame } from '@/components/base';
import { ListViewCarCard } from '@/components/cars/ListViewCarCard';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { grw, type ScreenID } from '@/data/constants';
import type { RouteName } from '@/data/navigation';
import type { CarAd } from '@/data/types';
import { toggleFavourite } from '@/data/utils/favourites';

import type { FoldingList } from './FoldingPage';
import type { usePagedSearch } from './usePagedSearch';

type Props = FoldingList & {
  cars: CarAd[];
  search: ReturnType<typeof usePagedSearch>;
  /** Where a guest comes back to after the sign-in. */
  screenID: ScreenID;
  screenName: RouteName;
};

/** From this width on cards stand beside each other. */
const TWO_COLUMNS = 700;

export function CompanyCars({ cars, search, screenID, screenName, endRoom, ...folding }: Props) {
  const styles = useStyles();
  const frame = useFrame();
  const columns = frame.width >= TWO_COLUMNS ? 2 : 1;
  const isRefreshing = search.phase === 'refreshing';
  return (
    <FlashList
      {...folding}
      key={columns}
      data={cars}
      numColumns={columns}
      keyExtractor={(ad) => String(ad.PostID)}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <ListViewCarCard
            item={item}
            screenID={screenID}
            setFavouriteCar={(ad) => void toggleFavourite(ad, screenID, screenName)}
          />
        </View>
      )}
      ListHeaderComponent={
        <View style={styles.head}>
          <RefreshButton onRefresh={search.refresh} refreshing={isRefreshing} />
        </View>
      }
      ListFooterComponent={
        <View style={[styles.foot, { marginBottom: endRoom }]}>
          {search.phase === 'more' && <LoadingIndicator size="large" />}
          {search.failed === 'more' && <FailedNotice onRetry={search.next} />}
        </View>
      }
      contentContainerStyle={styles.list}
      onEndReached={search.next}
      onEndReachedThreshold={1}
      onRefresh={search.refresh}
      refreshing={isRefreshing}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
    />
  );
}

const useStyles = createStyles(() => ({
  list: { paddingHorizontal: grw(10) },
  head: { minHeight: grw(12) },
  row: { paddingHorizontal: grw(6), paddingBottom: grw(12) },
  foot: { minHeight: grw(24), justifyContent: 'center' },
}));
