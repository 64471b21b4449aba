import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SplashLogo } from './SplashLogo';
import { runStartSteps } from './startSteps';

export function SplashScreen() {
  useEffect(runStartSteps, []);
  const [, setMounted] = useState(false);
  // Drawn again at once, React runs all effects before the next picture: the first screen may be in it.
  // eslint-disable-next-line react-hooks/set-state-in-effect
  useLayoutEffect(() => setMounted(true), []);
  return (
    <View style={styles.page}>
      <SplashLogo />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
