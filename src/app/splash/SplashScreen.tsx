import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { SplashLogo } from './SplashLogo';
import { runStartSteps } from './startSteps';

export function SplashScreen() {
  useEffect(runStartSteps, []);
  return (
    <View style={styles.page}>
      <SplashLogo />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
