import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';

/** Above the buttons of an ad that could not be sent. */
export function NotSavedNotice() {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <AppText
      size={13}
      align="center"
      color={COLORS.RED}
      accessibilityLiveRegion="polite"
      style={styles.notice}
    >
      {strings.AD_NOT_SENT_YET}
    </AppText>
  );
}

const useStyles = createStyles(() => ({ notice: { marginBottom: grw(10) } }));
