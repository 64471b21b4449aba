/*
 * Lists features as tick tiles under the headings of their categories. Both the list and its tiles
 * are memoized, so a press should redraw only the tiles whose props changed. The ticks are read
 * from the features themselves, and a press only reports the id.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useLocalName } from '@/components/base';
import { TickTile, TickTiles } from '@/components/inputs/TickTile';
import { API, grw } from '@/data/constants';
import type { CarFeature, FeatureCategory } from '@/data/types';
import { Picture } from '@/platform/picture';

type Props = {
  features: CarFeature[];
  categories?: FeatureCategory[];
  /**
   * Handed unchanged to each tile, so a new function on each render would redraw them all. A
   * changed feature must likewise be a new object, or its tile keeps the old tick.
   */
  onPress: (id: number) => void;
  isAi?: boolean;
};

/** A check list of the car's features. */
export const FeatureList = memo(function FeatureList({
  features,
  categories = [],
  onPress,
  isAi = true,
}: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  // Drops categories without features. A feature whose category is not in the list is not shown,
  // and without categories the list is empty.
  const held = categories.filter(({ CategoryID }) => features.some((one) => one.CategoryID === CategoryID));
  return held.map(({ CategoryID, CategoryName, CategoryArabicName }) => (
    <View key={CategoryID} style={styles.category}>
      <AppText size={14} weight="bold">
        {localName(CategoryArabicName, CategoryName)}
      </AppText>
      <TickTiles>
        {features
          .filter((feature) => feature.CategoryID === CategoryID)
          .map((feature) => (
            <Feature key={feature.FeatureID} feature={feature} onPress={onPress} isAi={isAi} />
          ))}
      </TickTiles>
    </View>
  ));
});

const Feature = memo(function Feature({
  feature,
  onPress,
  isAi,
}: { feature: CarFeature } & Pick<Props, 'onPress' | 'isAi'>) {
  const styles = useStyles();
  const localName = useLocalName();
  // There is no fallback to the other icon; without its own the tile shows text alone.
  const icon = isAi ? feature.AIFeatureIcon : feature.FeatureIcon;
  return (
    <TickTile
      id={feature.FeatureID}
      text={localName(feature.FeatureArabicName, feature.FeatureName)}
      isChosen={!!feature.IsSelected}
      isOff={!!feature.IsFeatureDisabled}
      onPress={onPress}
      icon={
        !!icon && (
          <View style={styles.icon}>
            <Picture
              address={API.API_URL + icon}
              fit="contain"
              priority="low"
              onLoad={ignore}
              onError={ignore}
            />
          </View>
        )
      }
    />
  );
});

/**
 * One shared function keeps the same identity over renders. A picture that fails to load is passed
 * over.
 */
const ignore = () => {};

const useStyles = createStyles(() => ({
  category: { gap: grw(8), marginBottom: grw(16) },
  icon: { width: grw(24), height: grw(22) },
}));
