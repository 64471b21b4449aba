import { memo } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName } from '@/components/base';
import { CheckBox } from '@/components/inputs/CheckBox';
import { API, COLORS, grw } from '@/data/constants';
import type { CarFeature, FeatureCategory } from '@/data/types';
import { Picture } from '@/platform/picture';

type Props = {
  features: CarFeature[];
  categories: FeatureCategory[];
  onPress: (id: number) => void;
  isAI?: boolean;
};

/** What the car is fitted with, to be ticked. */
export const FeatureList = memo(function FeatureList({ features, categories, onPress, isAI = true }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  return categories.map(({ CategoryID, CategoryName, CategoryArabicName }) => (
    <View key={CategoryID} style={styles.category}>
      <AppText size={14} weight="bold">
        {localName(CategoryArabicName, CategoryName)}
      </AppText>
      <Row wrap gap={8} style={styles.features}>
        {features
          .filter((feature) => feature.CategoryID === CategoryID)
          .map((feature) => (
            <Feature key={feature.FeatureID} feature={feature} onPress={onPress} isAI={isAI} />
          ))}
      </Row>
    </View>
  ));
});

const Feature = memo(function Feature({
  feature,
  onPress,
  isAI,
}: { feature: CarFeature } & Pick<Props, 'onPress' | 'isAI'>) {
  const styles = useStyles();
  const localName = useLocalName();
  const icon = isAI ? feature.AIFeatureIcon : feature.FeatureIcon;
  const { FeatureID, FeatureArabicName, FeatureName } = feature;
  const isChosen = !!feature.IsSelected;
  const isOff = !!feature.IsFeatureDisabled;
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      aria-disabled={isOff}
      disabled={isOff}
      onPress={() => onPress(FeatureID)}
      style={({ pressed }) => [
        styles.feature,
        isChosen && styles.chosen,
        isOff && styles.off,
        pressed && styles.pressed,
      ]}
    >
      <CheckBox
        isDecoration
        size={18}
        isChecked={isChosen}
        fillColor={isChosen ? COLORS.PRIMARY : COLORS.DISABLE}
      />
      {!!icon && (
        <View style={styles.icon}>
          <Picture
            address={API.API_URL + icon}
            fit="contain"
            priority="low"
            onLoad={ignore}
            onError={ignore}
          />
        </View>
      )}
      <AppText size={13}>{localName(FeatureArabicName, FeatureName)}</AppText>
    </Pressable>
  );
});

const ignore = () => {};

const useStyles = createStyles((d) => ({
  category: { gap: grw(8), marginBottom: grw(16) },
  features: { rowGap: grw(8) },
  feature: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(8),
    minHeight: 44,
    paddingHorizontal: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LIGHT_GRAY,
    borderRadius: 12,
  },
  chosen: { borderColor: COLORS.PRIMARY, backgroundColor: COLORS.PRIMARY_LIGHT },
  off: { opacity: 0.5 },
  pressed: { opacity: 0.7 },
  icon: { width: grw(24), height: grw(22) },
}));
