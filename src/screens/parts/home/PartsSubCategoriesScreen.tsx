/*
 * Shows the subcategories passed in the route as a grid of category cards. Each one is copied with
 * its subcategory names put into the category name fields, and that copy is what a press hands to
 * open and on to the parts list. Missing params give an empty grid under the general title.
 */
import { createStyles, useStrings } from '@/components/base';
import { SelectedCarBar } from '@/components/garage/SelectedCarBar';
import { Screen } from '@/components/layout/Screen';
import { grw } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import type { PartsCategory } from '@/data/types';

import { ShopBanners } from '../ShopBanners';
import { CategoryGrid } from './CategoryGrid';

/** The subcategories of a category. */
export function PartsSubCategoriesScreen({ route }: ScreenProps<'PartsSubCategories'>) {
  const { SubCategories = [], headerName } = route.params ?? {};
  const styles = useStyles();
  const strings = useStrings();
  const banners = useAppSelector((state) => state.parts.BannerSliders);

  function open(category: PartsCategory) {
    // The copy keeps SubCategoryName, so it can be tested here. Both pages get the headerName of
    // this page, not the subcategory's own name.
    if (category.SubCategoryName === 'Tyres') navigate('TyresDetail', { headerName });
    else navigate('PartsListing', { headerName, category });
  }
  return (
    <Screen isArrow title={headerName ?? strings.PARTS} style={styles.content}>
      <ShopBanners banners={banners} />
      <SelectedCarBar />
      <CategoryGrid
        categories={SubCategories.map((sub) => ({
          ...sub,
          CategoryName: sub.SubCategoryName ?? '',
          CategoryNameAr: sub.SubCategoryNameAr ?? '',
        }))}
        onPress={open}
      />
    </Screen>
  );
}

const useStyles = createStyles(() => ({ content: { gap: grw(16), paddingTop: grw(8) } }));
