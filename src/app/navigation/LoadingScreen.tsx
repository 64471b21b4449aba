import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { COLORS } from '@/data/constants/theme';

/** Most code is there at once: the indicator waits, so that it does not flash. */
export function LoadingScreen() {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return <View style={styles.page}>{isSlow && <LoadingIndicator />}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.WHITE },
});
