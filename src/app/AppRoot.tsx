import { NavigationContainer } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { I18nManager, StatusBar } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { LookProvider } from '@/components/base';
import { PickerCover } from '@/components/feedback/PickerCover';
import { ToastHost } from '@/components/feedback/ToastHost';
import { SideInsets } from '@/components/layout/useSafeArea';
import { startApi } from '@/data/api/start';
import { canGoBack, goBack, navigationRef } from '@/data/navigation';
import { store, storeRestored } from '@/data/store';
import { startArrowKeys } from '@/platform/arrowKeys';
import { installFonts } from '@/platform/fonts';
import { startBackButton } from '@/platform/hardwareBack';
import { push } from '@/platform/push';
import { reportAppTouch } from '@/platform/systemScreen';
import { within } from '@/platform/within';

import { ErrorBoundary } from './ErrorBoundary';
import { FailedApp } from './FailedApp';
import { MainStack } from './navigation/MainStack';
import { SplashPage } from './splash/SplashPage';
import { startMeta } from './start/meta';
import { onContainerReady, onScreenChange } from './start/screenTracking';

// Each component chooses its own side; the system must not mirror them once more.
I18nManager.allowRTL(false);
I18nManager.forceRTL(false);
startArrowKeys();
startApi();
startBackButton(() => {
  const isPossible = canGoBack();
  if (isPossible) goBack();
  return isPossible;
});

/** Used when the system reports no insets at start; measuring corrects them. */
const noInsets = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
};

/** Fonts that fail or take longer must not hold the app back. */
const FONTS_LIMIT = 3000;

// Text rendered before its font has loaded keeps the system font.
const ready = Promise.all([storeRestored, within(FONTS_LIMIT, installFonts()).catch(() => {})]);

/** In browsers the store and fonts are ready before the first render. */
let isReadyEarly = false;
void ready.then(() => (isReadyEarly = true));

export function AppRoot() {
  const [isReady, setReady] = useState(() => isReadyEarly);
  useEffect(() => void ready.then(() => setReady(true)), []);
  // Before the effects of any screen.
  useLayoutEffect(() => {
    void startMeta();
    void push.resetBadge().catch(() => {});
  }, []);
  return (
    <ErrorBoundary fallback={(retry) => <FailedApp retry={retry} />}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? noInsets} onTouchStart={reportAppTouch}>
        <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
        <SideInsets />
        <Provider store={store}>
          {isReady ? (
            <LookProvider>
              <NavigationContainer
                ref={(container) => {
                  // Android may unmount an earlier container after this one is there.
                  if (container) navigationRef.current = container;
                }}
                documentTitle={{ enabled: false }}
                onReady={onContainerReady}
                onStateChange={onScreenChange}
              >
                <MainStack />
              </NavigationContainer>
              <ToastHost />
              <PickerCover />
            </LookProvider>
          ) : (
            <SplashPage />
          )}
        </Provider>
      </SafeAreaProvider>
    </ErrorBoundary>
  );
}
