/*
 * Covers the screen with a spinner while something runs, and offers a Back button once the wait
 * gets long. The layer takes no `onClose`, so the caller's `isVisible` alone ends the wait. The
 * card inside holds the timer, which therefore follows the card's mounting and not each change of
 * the flag.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { COLORS, grh, grw } from '@/data/constants';
import { pressBack } from '@/platform/hardwareBack';

import { LoadingIndicator } from './LoadingIndicator';
import { ModalLayer } from './ModalLayer';

type LoadingModalProps = { isVisible?: boolean };

/** A "Please wait" card. Only its caller closes it; the system's back leaves the screen below. */
export function LoadingModal({ isVisible }: LoadingModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalLayer
      isVisible={!!isVisible}
      isLoading
      isBackPassing
      label={strings.PLEASE_WAIT}
      style={styles.center}
    >
      <WaitCard />
    </ModalLayer>
  );
}

/** After this many milliseconds the card shows a Back button. */
const LONG = 6000;

/**
 * A component of its own, so that the time counts from when the layer mounts its content.
 * Reopening after the layer is gone starts at zero again, but reopening during the short fade
 * keeps the running card and its count.
 */
function WaitCard() {
  const styles = useStyles();
  const strings = useStrings();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), LONG);
    // Without this, a wait that ends early would leave the timer running.
    return () => clearTimeout(timer);
  }, []);
  // The live region lets Android announce the text without moving the focus.
  return (
    <View style={styles.card} accessibilityLiveRegion="polite">
      <LoadingIndicator size="large" color={COLORS.PRIMARY_DARK} />
      <AppText size={13} weight="bold" align="center">
        {strings.PLEASE_WAIT}...
      </AppText>
      {isLong && <AppButton kind="quiet" label={strings.BACK} onPress={pressBack} />}
    </View>
  );
}

const useStyles = createStyles(() => ({
  center: { alignItems: 'center' },
  card: {
    minWidth: grw(132),
    gap: grh(12),
    padding: grw(20),
    borderRadius: 16,
    backgroundColor: COLORS.WHITE,
  },
}));
