/*
 * Centres a sign, a message and at most one button in the room that a list would fill.
 */
import { View } from 'react-native';

import { AppText, createStyles, useFrame, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import type { IconName } from '@/components/icons/glyphs';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';

type Props = {
  text: string;
  icon?: IconName;
  onRetry?: () => void;
  /** A button for the next step. */
  next?: { label: string; onPress: () => void };
};

/** The empty or error state of a list. */
export function ListNotice({ text, icon = 'search', onRetry, next }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { isLow } = useFrame();
  // `next` wins over `onRetry` when both are given; with neither, there is no button.
  const button = next ?? (onRetry && { label: strings.TRY_AGAIN, onPress: onRetry });
  // When the frame is low, the sign is dropped and its height is left to the text and the button.
  return (
    <View style={styles.notice}>
      {!isLow && (
        <View style={styles.sign}>
          <Icon name={icon} size={36} color={COLORS.PRIMARY} />
        </View>
      )}
      <AppText size={16} weight="bold" align="center" role="alert">
        {text}
      </AppText>
      {button && <AppButton kind="secondary" {...button} style={styles.button} />}
    </View>
  );
}

/**
 * `flexGrow` centres the notice just where the parent has height to spare, which `PagedList`
 * provides by stretching its scroll content.
 */
const useStyles = createStyles(() => ({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: grw(16), padding: grw(24) },
  sign: { padding: grw(18), borderRadius: grw(40), backgroundColor: COLORS.PRIMARY_LIGHT },
  button: { paddingHorizontal: grw(32) },
}));
