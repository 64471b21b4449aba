/*
 * Draws a small pill with a check badge and the word for verified.
 */
import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { COLORS, GRADE_COLORS, grw } from '@/data/constants';

/**
 * Icon, text and fill share the colours of the "good" grade, read once when the module loads; only
 * the border is gold, like that of a verified company's card.
 */
const { text, background } = GRADE_COLORS.good;

/** Marks a company whose account was checked. */
export function VerifiedLabel() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row gap={4} style={styles.label}>
      <Icon name="badgeCheck" size={14} color={text} strokeWidth={2} />
      <AppText size={12} weight="bold" color={text} numberOfLines={1}>
        {strings.VERIFIED}
      </AppText>
    </Row>
  );
}

const useStyles = createStyles(() => ({
  label: {
    minHeight: grw(24),
    paddingHorizontal: grw(8),
    borderRadius: grw(12),
    borderWidth: 1,
    borderColor: COLORS.GOLDEN_F9AE17,
    backgroundColor: background,
  },
}));
