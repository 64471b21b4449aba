/*
 * Shows a centred message for a failed load, with a retry button below it only if the caller
 * passes `onRetry`. One `color` serves the message, the button's label and its border, so they
 * change together.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { COLORS, grw } from '@/data/constants';

type FailedNoticeProps = { onRetry?: () => void; color?: string };

/** An inline error for something that failed to load. */
export function FailedNotice({ onRetry, color = COLORS.GRAY }: FailedNoticeProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.notice}>
      <AppText size={14} align="center" color={color}>
        {strings.SOMETHING_WENT_WRONG}
      </AppText>
      {onRetry && (
        <AppButton
          kind="quiet"
          label={strings.TRY_AGAIN}
          onPress={onRetry}
          textColor={color}
          borderColor={color}
          style={styles.button}
        />
      )}
    </View>
  );
}

/**
 * The button's least height is a plain 44, not passed through `grw` like the spacing.
 */
const useStyles = createStyles(() => ({
  notice: { alignItems: 'center', justifyContent: 'center', gap: grw(16), padding: grw(24) },
  button: { minHeight: 44, paddingHorizontal: grw(24) },
}));
