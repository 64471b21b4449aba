/*
 * Shows the shop's banners, the selected car and the main categories, and sends a tapped category
 * to the page that handles it. The screen asks loadGarage for the data, yet what is drawn comes
 * from the parts slice of the store; the request itself gives just the loading, failure and retry
 * state. While it runs, grey outlines stand in for the grid, unless a car and categories are
 * already in the store, which then stay visible during the reload.
 */
import { View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { SelectedCarBar } from '@/components/garage/SelectedCarBar';
import { useBodyParts } from '@/components/garage/useBodyParts';
import { FailedPage } from '@/components/layout/FailedPage';
import { Pulse } from '@/components/layout/Pulse';
import { Screen } from '@/components/layout/Screen';
import { loadGarage } from '@/data/api/services/loadGarage';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { COLORS, grw, SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import { openBanner } from '@/data/links';
import { navigate } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';
import type { PartsCategory } from '@/data/types';

import { ShopBanners } from '../ShopBanners';
import { CategoryGrid } from './CategoryGrid';

/** The entry to the parts shop: its categories, for the selected car. */
export function PartsMainCategoriesScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const { selectedCar, BannerSliders, MainCategories = [] } = useAppSelector((state) => state.parts);
  const userID = useAppSelector((state) => state.login.loginUser?.UserID);
  const [openBodyParts, seriesCheck] = useBodyParts();
  // The key holds the user id, so when another user signs in the key differs and the state of the
  // earlier request is not taken for theirs.
  const shop = useAnswerFor(`user ${userID}`, () => loadGarage(STATIC_SCREEN_ID.PARTS));

  function open(category: PartsCategory) {
    const headerName = localName(category.CategoryNameAr, category.CategoryName);
    // Without a car no category opens. The names tested are the fixed CategoryName values, not
    // headerName, which depends on the language. Body goes through the hook, whose seriesCheck is
    // rendered as the screen's overlay.
    if (!selectedCar) showToast(strings.PLEASE_ADD_CAR);
    else if (category.CategoryName === 'Tyres') navigate('TyresDetail', { headerName, category });
    else if (category.CategoryName === 'Body') openBodyParts(category);
    else navigate('PartsListing', { headerName, category });
  }

  return (
    <Screen
      isArrow
      hasCart
      hasShare
      title={strings.PARTS}
      description={strings.PARTS_DESCRIPTION}
      baseURL={SHARE_ICON_URL.PARTS}
      style={styles.content}
      overlay={seriesCheck}
    >
      <ShopBanners banners={BannerSliders} isLoading={shop.isLoading} onPress={openBanner} />
      <SelectedCarBar />
      <AppText size={18} weight="extraBold" style={styles.heading}>
        {strings.SELECT_CATEGORY}
      </AppText>
      {shop.isLoading && !(selectedCar && MainCategories.length) ? (
        <Pulse style={styles.outlines}>
          {[1, 2, 3].map((place) => (
            <View key={place} style={styles.outline} />
          ))}
        </Pulse>
      ) : (
        <CategoryGrid categories={MainCategories} onPress={open} isLastFirst />
      )}
      {shop.hasFailed && <FailedPage onRetry={shop.retry} />}
    </Screen>
  );
}

/**
 * Three outlines of 31% leave 7% of the row, which space-between splits into two gaps of 3.5%, the
 * same as the column gap of CategoryGrid.
 */
const useStyles = createStyles(() => ({
  content: { paddingTop: grw(8) },
  heading: { marginTop: grw(20), marginBottom: grw(12), marginHorizontal: grw(16) },
  outlines: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: grw(16) },
  outline: {
    width: '31%',
    aspectRatio: 1,
    minHeight: grw(152),
    borderRadius: grw(12),
    backgroundColor: COLORS.LINE_LIGHT,
  },
}));
