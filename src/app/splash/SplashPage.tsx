import { StyleSheet, View } from 'react-native';

import { SplashLogo } from './SplashLogo';

/** Looks like the system's own splash, which it follows. */
export const SplashPage = () => (
  <View style={styles.page}>
    <SplashLogo />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
