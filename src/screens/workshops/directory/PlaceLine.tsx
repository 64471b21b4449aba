/*
 * Draws a grey pin and a location beside it, cut off after the given number of lines, or nothing
 * without a text.
 */
import { AppText, createStyles, Row } from '@/components/base';
import { Icon } from '@/components/icons';
import { COLORS } from '@/data/constants';

/** A pin icon and a location. */
export function PlaceLine({ text, lines = 1 }: { text?: string | null; lines?: number }) {
  const styles = useStyles();
  if (!text) return null;
  return (
    <Row gap={4}>
      <Icon name="location" size={15} color={COLORS.GRAY} />
      <AppText size={12} color={COLORS.GRAY} numberOfLines={lines} style={styles.text}>
        {text}
      </AppText>
    </Row>
  );
}

/**
 * Lets a long text shrink to the space beside the icon.
 */
const useStyles = createStyles(() => ({ text: { flexShrink: 1 } }));
