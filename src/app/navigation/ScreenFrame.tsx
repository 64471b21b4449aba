/*
 * Wraps screens in two layers: `Suspense` shows the loading screen while code arrives, and the
 * error boundary around it shows `FailedScreen` when loading or rendering throws. The boundary has
 * to be the outer one to catch a failed import that `Suspense` passes on. Stack screens also get
 * side padding through `ScreenFrame`, while the tabs use `ScreenFallbacks` alone.
 */
import { Suspense, type ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useFrame, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';

import { ErrorBoundary } from '../ErrorBoundary';
import { LoadingScreen } from './LoadingScreen';

/** Around every screen of a stack: keeps it clear of a turned phone's notch and buttons. */
export const ScreenFrame = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1, paddingHorizontal: useFrame().side }}>
    <ScreenFallbacks>{children}</ScreenFallbacks>
  </View>
);

/** What is shown while a screen's code arrives and when it fails. */
export const ScreenFallbacks = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary fallback={(retry) => <FailedScreen retry={retry} />}>
    <Suspense fallback={<LoadingScreen />}>{children}</Suspense>
  </ErrorBoundary>
);

/**
 * Takes the place of the failed children, outside their `Suspense`. An error thrown in here is not
 * caught by the same boundary but by the next one above.
 */
function FailedScreen({ retry }: { retry: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  // Navigating alone would not be enough where the boundary stays mounted: it shows this screen
  // until `retry` clears its `hasFailed`.
  const goHome = () => {
    navigate('Home');
    // The tabs themselves may be what failed.
    retry();
  };
  return (
    <View style={styles.page} testID="crashed">
      <View style={styles.sign}>
        <Icon name="warning" size={32} color={COLORS.PRIMARY} />
      </View>
      <AppText size={16} weight="bold" align="center" accessibilityRole="alert">
        {strings.SOMETHING_WENT_WRONG}
      </AppText>
      <AppButton kind="secondary" label={strings.TRY_AGAIN} onPress={retry} style={styles.button} />
      <AppButton kind="quiet" label={strings.BACK_TO_HOME_PAGE} onPress={goHome} style={styles.button} />
    </View>
  );
}

/**
 * The buttons fill the width up to `grw(320)`, then stay centred.
 */
const useStyles = createStyles(() => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(12),
    padding: grw(24),
    backgroundColor: COLORS.WHITE,
  },
  sign: { padding: grw(16), borderRadius: grw(40), backgroundColor: COLORS.PRIMARY_LIGHT },
  button: { width: '100%', maxWidth: grw(320) },
}));
