/*
 * Draws a shield from two vector paths and sets the company name beside it, both in the same ink
 * colour. Screen readers meet the whole row as one image with a single label, so the drawing
 * itself is hidden from them.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { Path, Svg } from '@/platform/svg';

const INK = COLORS.INSURANCE_COMPANY_BACKGROUND_COLOR;

/** The partner insurer's sign and name. */
export function InsurerLogo() {
  // The viewBox fixes the coordinates of the paths, so they stay valid whatever size grw gives.
  return (
    <View
      style={[styles.logo, { width: grw(160), height: grw(50) }]}
      accessible
      accessibilityRole="image"
      accessibilityLabel="Rurevodoro"
    >
      <Svg width={grw(34)} height={grw(38)} viewBox="0 0 34 38" aria-hidden>
        <Path d="M17 1l15 5v13c0 9-6 15-15 18C8 34 2 28 2 19V6z" fill={INK} />
        <Path
          d="M12 28V11h6.5a5 5 0 010 10H12m6 0l5 7"
          stroke={COLORS.WHITE}
          strokeWidth={3}
          strokeLinejoin="round"
          strokeLinecap="round"
          fill="none"
        />
      </Svg>
      <AppText size={17} weight="extraBold" color={INK} style={styles.name}>
        Rurevodoro
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  name: { writingDirection: 'ltr' },
});
