/*
 * Draws a small dark badge with a video icon and label, in fixed colours that stay the same
 * whatever picture lies beneath.
 */
import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { grw } from '@/data/constants';

/** Marks an article that has a video. */
export function VideoBadgeIcon() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row gap={4} style={styles.badge}>
      <Icon name="video" size={14} color="#F5F5F5" />
      <AppText size={12} weight="bold" color="#F5F5F5">
        {strings.VIDEO}
      </AppText>
    </Row>
  );
}

/**
 * `minHeight` rather than `height` lets the badge grow with its text.
 */
const useStyles = createStyles(() => ({
  badge: { minHeight: grw(21), paddingHorizontal: grw(7), borderRadius: grw(6), backgroundColor: '#333333' },
}));
