/*
 * Shows a fixed section: a heading with a description, an artwork, and a legend that pairs the
 * mark of each grade with its name. It takes no props. The colours, icons and names of the legend
 * come from `GradeMark`, so a change made there shows here as well.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Artwork, Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

import { GradeMark, gradeName } from './GradeMark';

/**
 * `as const` keeps the literal types, without which the values wouldn't be accepted as a `Grade`.
 * The legend lists them in this order, and a further grade would have to be added here to be
 * explained.
 */
const grades = ['good', 'average', 'bad'] as const;

/** Who inspected the car, and what the colours of the report mean. */
export function AboutReport() {
  const styles = useStyles();
  // `gradeName` gives a key and not the words: 'good' becomes 'REPORT_LEVEL_GOOD', which is then
  // looked up in this table.
  const strings = useStrings();
  return (
    <View style={styles.about}>
      <View style={styles.sign}>
        <Icon name="shieldCheck" size={32} color={COLORS.PRIMARY} />
      </View>
      <AppText size={16} weight="extraBold" align="center" accessibilityRole="header">
        {strings.ABOUT_GRADIX}
      </AppText>
      <AppText size={13} align="center" color={COLORS.GRAY}>
        {strings.GRADIX_DESCRIPTION}
      </AppText>
      <Artwork name="GRADIX_4" width="100%" height={grw(200)} />
      <AppText size={13} weight="bold" style={styles.caption}>
        {strings.REPORT_COLORS}
      </AppText>
      <Row justify="space-between" gap={8} align="flex-start" style={styles.legend}>
        {grades.map((grade) => (
          <Row key={grade} gap={8} style={styles.grade}>
            <GradeMark grade={grade} isPlain />
            <View style={styles.words}>
              <AppText size={12} weight="bold">
                {strings[gradeName(grade)]}
              </AppText>
              <AppText size={12} color={COLORS.GRAY}>
                {strings.CONDITION}
              </AppText>
            </View>
          </Row>
        ))}
      </Row>
    </View>
  );
}

/**
 * Both `grade` and `words` may shrink, because React Native doesn't shrink items by default; long
 * words then wrap in place of pushing the last entry out of the row.
 */
const useStyles = createStyles(() => ({
  about: { gap: grw(12), padding: grw(16) },
  sign: {
    alignSelf: 'center',
    padding: grw(12),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  caption: { textDecorationLine: 'underline' },
  legend: { padding: grw(12), borderRadius: grw(12), backgroundColor: COLORS.FIELD },
  grade: { flexShrink: 1 },
  words: { flexShrink: 1 },
}));
