/*
 * Stands in for the whole app with one message and a button that calls `retry`. Both languages are
 * written out together, since choosing one would need the store.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { COLORS, FONTS } from '@/data/constants/theme';

/**
 * Replaces the whole app after a crash. Uses nothing that may have failed: no store, texts or shared
 * components.
 */
export const FailedApp = ({ retry }: { retry: () => void }) => (
  <View style={styles.page}>
    <Text style={styles.text}>{'حدث خطأ ما\nSomething went wrong'}</Text>
    <Pressable accessibilityRole="button" onPress={retry} style={styles.button}>
      <Text style={styles.label}>حاول مرة أخرى · Try again</Text>
    </Pressable>
  </View>
);

/**
 * Sizes are plain numbers here, not scaled with `grw` as on other screens, so the layout needs
 * nothing beyond the theme's colours and fonts.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: COLORS.WHITE,
  },
  text: {
    fontFamily: FONTS.AlmaraiBold_700,
    fontSize: 18,
    lineHeight: 30,
    textAlign: 'center',
    color: COLORS.BLACK,
  },
  button: { paddingVertical: 16, paddingHorizontal: 24, borderRadius: 12, backgroundColor: COLORS.PRIMARY },
  label: { fontFamily: FONTS.AlmaraiBold_700, fontSize: 14, color: COLORS.WHITE },
});
