/*
 * Shows one package in full: its headline, the continue button and a list of features with check
 * marks, with the picture on top when asked for. Colours and button kind come from the card, while
 * the features come separately from the parent, so the panel can be drawn before they have loaded.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Artwork, CheckMarkIcon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

import { Headline } from './Headline';
import type { PackageCard, PackageFeature } from './packages';

type Props = {
  card: PackageCard;
  /** Not beside a single card, which shows it as large. */
  hasPicture: boolean;
  /**
   * Empty until the lists have loaded; headline and button are shown all the same.
   */
  features: PackageFeature[];
  onContinue: () => void;
};

/** What the chosen package offers, and the button to continue. */
export function PackagePanel({ card, hasPicture, features, onContinue }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // The features carry no id, so the index is the key. That works because the rows keep no state
  // and the list is replaced as a whole.
  return (
    <View style={styles.panel}>
      {hasPicture && (
        <View style={styles.picture}>
          <Artwork name={card.picture} width="100%" />
        </View>
      )}
      <Headline id={card.id} />
      <AppButton kind={card.button} label={strings.CONTINUE} onPress={onContinue} />
      <View style={styles.features}>
        {features.map(({ FeatureName, FeatureArabicName }, index) => (
          <Row key={index} gap={12}>
            <View style={[styles.badge, { backgroundColor: card.badge }]}>
              <CheckMarkIcon color={card.mark} />
            </View>
            <AppText size={14} style={styles.text}>
              {localName(FeatureArabicName, FeatureName)}
            </AppText>
          </Row>
        ))}
      </View>
    </View>
  );
}

/**
 * The badge is a circle because its radius of 14 is half its side of 28. The text's flex 1 makes a
 * long feature name wrap beside the badge.
 */
const useStyles = createStyles(() => ({
  panel: { gap: grw(16), padding: grw(16), borderWidth: 1, borderColor: COLORS.LINE, borderRadius: 12 },
  picture: { width: grw(190), aspectRatio: 160 / 110, alignSelf: 'center' },
  features: { gap: grw(12) },
  badge: {
    width: grw(28),
    height: grw(28),
    borderRadius: grw(14),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { flex: 1 },
}));
