/*
 * Lays out a label and its value side by side above a thin line, for stacking several facts under
 * each other.
 */
import { AppText, createStyles, Row } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

/** A label and its value, with a divider below. */
export function TitleValueRow({ title, value }: { title: string; value: string }) {
  const styles = useStyles();
  return (
    <Row style={styles.row}>
      <AppText size={12} color={COLORS.GRAY} style={styles.half}>
        {title}
      </AppText>
      <AppText size={12} weight="bold" align="end" style={styles.half}>
        {value}
      </AppText>
    </Row>
  );
}

/**
 * Each side takes half the width whatever its text, so the values line up from row to row.
 */
const useStyles = createStyles(() => ({
  row: { paddingVertical: grw(6), borderBottomWidth: 1, borderColor: COLORS.LINE },
  half: { width: '50%' },
}));
