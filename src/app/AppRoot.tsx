import { NavigationContainer } from '@react-navigation/native';
import { Suspense } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { startApi } from '@/data/api/start';
import { navigationRef } from '@/data/navigation';
import { store } from '@/data/store';
import { installFonts } from '@/platform/fonts';

import { MainStack } from './navigation/MainStack';

void installFonts();
startApi();

export function AppRoot() {
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
          <Suspense fallback={null}>
            <MainStack />
          </Suspense>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>
  );
}
