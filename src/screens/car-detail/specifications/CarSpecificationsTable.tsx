/*
 * Draws rows of label and value, with round colour samples after the value where a row has them.
 * The rows are either worked out here from an ad, for the logged-in viewer, or handed in
 * ready-made by the caller. Both kinds then take the same path: empty rows are dropped, and the
 * rest are drawn with a line between them.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { PublicAd } from '@/data/types';

import { carSpecifications, type SpecificationRow } from './specifications';

/**
 * The screenID tells TypeScript which kind of data comes with it, so the check in the component
 * narrows data without a cast.
 */
type CarSpecificationsTableProps =
  | { /** The ad's own specifications. */ screenID: 1; data: PublicAd }
  | { /** The caller's rows. */ screenID: 2; data: SpecificationRow[] };

/** The leading + or # of a phone or ad number stays on the left in Arabic too. */
const isCode = (value: string | number) => /^[+#]/.test(String(value));

/**
 * Rows are filtered before they are numbered, so the first visible row has no line above it even
 * when earlier ones were dropped. A bare 0 or an empty value hides a row, while the text '-' keeps
 * it; a row with colours but no value stays too.
 */
export function CarSpecificationsTable(props: CarSpecificationsTableProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  // Read for both kinds of data, since a hook may not be called conditionally.
  const viewer = useAppSelector((state) => state.login.loginUser);
  const rows = props.screenID === 1 ? carSpecifications(props.data, strings, isArabic, viewer) : props.data;
  return (
    <View style={styles.table}>
      {rows
        .filter(({ value, colors }) => value || colors?.length)
        .map(({ id, label, value, colors }, index) => (
          <Row key={id} gap={16} justify="space-between" style={[styles.row, index > 0 && styles.line]}>
            <AppText size={12} color={COLORS.GRAY}>
              {label}
            </AppText>
            <Row gap={8} wrap justify="flex-end" style={styles.value}>
              {!!value && (
                <AppText
                  size={14}
                  weight="bold"
                  align="end"
                  style={[styles.text, isCode(value) && styles.code]}
                >
                  {value}
                </AppText>
              )}
              {colors?.map((color, place) => (
                <View key={place} style={[styles.paint, { backgroundColor: color }]} />
              ))}
            </Row>
          </Row>
        ))}
    </View>
  );
}

const useStyles = createStyles(() => ({
  table: { paddingHorizontal: grw(16) },
  row: { minHeight: grw(40), paddingVertical: grw(4) },
  line: { borderTopWidth: 1, borderColor: COLORS.LINE_LIGHT },
  value: { flex: 1 },
  code: { writingDirection: 'ltr' },
  text: { flexShrink: 1 },
  // White and other light paints need a border.
  paint: {
    width: grw(20),
    height: grw(20),
    borderRadius: grw(10),
    borderWidth: 1,
    borderColor: COLORS.LINE,
  },
}));
