/*
 * Draws the logos listed for a vendor id side by side, each on a tinted tile; an id with no entry
 * in LOGOS gives an empty row. Logos of one vendor need different accents, which are their keys.
 */
import { View } from 'react-native';

import { createStyles, Row } from '@/components/base';
import { ToneDrawing } from '@/components/icons/ToneDrawing';
import { COLORS, grw } from '@/data/constants';

import { LOGOS } from './methods';

/** The pictures of one way to pay. */
export function MethodMarks({ vendorId, size }: { vendorId: number; size: number }) {
  const styles = useStyles();
  return (
    <Row gap={8}>
      {LOGOS[vendorId]?.map((logo) => (
        <View key={logo.accent} style={styles.mark}>
          <ToneDrawing drawing={logo} size={size} />
        </View>
      ))}
    </Row>
  );
}

const useStyles = createStyles(() => ({
  mark: { padding: grw(8), borderRadius: grw(12), backgroundColor: COLORS.PRIMARY_LIGHT },
}));
