/*
 * Loads the intro content of a selling package and lays out the page that shows it. The hook and
 * the page meet in the banner's three states: undefined while loading, which draws a placeholder,
 * null for no banner, and data for the carousel. The caller passes the hook's result and `load` on
 * to the page.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';

import { RefreshControl, View } from 'react-native';

import { createStyles, useFrame, useStrings } from '@/components/base';
import { RefreshButton } from '@/components/layout/RefreshButton';
import { Screen, type ScreenProps } from '@/components/layout/Screen';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { bannerSizes } from '@/components/media/banners';
import { grw } from '@/data/constants';
import { getPackageSliders } from '@/data/api/services/ads';
import { openBanner } from '@/data/links/openBanner';
import type { PackageSliderData } from '@/data/types';

import { PACKAGES, type PackageName } from './packages';

/** Loads a package's intro content; `load` reloads it and keeps the old data on failure. */
export function usePackageSliders(name: PackageName) {
  const [data, setData] = useState<PackageSliderData>();
  const { typeID } = PACKAGES[name];
  // An empty answer keeps the earlier data. If there is none yet, `SlidersData` becomes null,
  // which ends the placeholder; otherwise it would stay after a failed first load.
  const load = () =>
    void getPackageSliders(typeID).then((answer) =>
      setData((before) => answer ?? before ?? { SlidersData: null }),
    );
  const start = useEffectEvent(load);
  // Loads on mount only. A later change of `name` doesn't load again by itself, but `load` then
  // uses the new package.
  useEffect(() => start(), []);
  return { ...data, load };
}

type Props = Omit<ScreenProps, 'isArrow' | 'backText' | 'isScrolling'> & {
  /** A placeholder is shown until it is known whether there is one. */
  banner: PackageSliderData['SlidersData'];
  /**
   * Without it the page has neither the refresh button nor the pull to refresh.
   */
  onRefresh?: () => void;
  children: ReactNode;
};

/** A selling package's intro page, before its form; `startPackage` is its main action. */
export function PackageIntro({ banner, onRefresh, children, style, ...screen }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const frame = useFrame();
  return (
    <Screen
      {...screen}
      isArrow
      isNarrow
      backText={strings.SELL_TEXT}
      scroll={onRefresh && { refreshControl: <RefreshControl refreshing={false} onRefresh={onRefresh} /> }}
      style={[styles.body, style]}
    >
      {onRefresh && <RefreshButton onRefresh={onRefresh} />}
      {banner === undefined && <View style={bannerSizes(undefined, frame).single} />}
      {banner && <BannerCarousel data={banner} timer={banner.SliderSpeed} onPress={openBanner} />}
      {children}
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  body: { gap: grw(16), paddingHorizontal: grw(16), paddingTop: grw(8) },
}));
