/*
 * Shows a dialog with two buttons, one that leaves the app and one that opens its store page. The
 * texts come from the settings passed in. It is visible whenever it is rendered, has no cross and
 * keeps no state, so only the parent can take it away by no longer rendering it.
 */
import { Platform, Pressable, View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw, pxh, pxw, STORE_PAGES } from '@/data/constants';
import { leaveApp } from '@/platform/hardwareBack';
import { openUrl } from '@/platform/openUrl';

import type { UserSettings } from './settings';

/**
 * Every platform except iOS gets the Android page. A failed opening is swallowed, so it causes no
 * unhandled rejection and the dialog stays for another try.
 */
const openStore = () => void openUrl(STORE_PAGES[Platform.OS === 'ios' ? 'ios' : 'android']).catch(() => {});

/** Ends the use of an outdated version: the user updates or leaves. */
export function ForceUpdateModal({ appUpdater }: { appUpdater?: UserSettings }) {
  const styles = useStyles();
  // Without settings all four texts are undefined, yet the dialog and both buttons still render.
  // `ButtonText1` belongs to the store and `ButtonText2` to leaving.
  const { HeadingText, TextData, ButtonText1, ButtonText2 } = appUpdater ?? {};
  return (
    <ModalFrame isVisible hideCross label={HeadingText} style={styles.around} cardStyle={styles.card}>
      <View style={styles.body}>
        <AppText size={22} weight="bold" align="center" accessibilityRole="header">
          {HeadingText}
        </AppText>
        <AppText size={18} align="center" style={styles.text}>
          {TextData}
        </AppText>
        <View style={styles.buttons}>
          <Button text={ButtonText2} color={COLORS.BLACK} onPress={leaveApp} />
          <Button text={ButtonText1} color={COLORS.WHITE} ground={COLORS.TARV_RED} onPress={openStore} />
        </View>
      </View>
    </ModalFrame>
  );
}

/**
 * Without `ground` the button has no fill and shows the card behind it, as the leaving button
 * does.
 */
type ButtonProps = { text?: string; color: string; ground?: string; onPress: () => void };

function Button({ text, color, ground, onPress }: ButtonProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.button, { backgroundColor: ground }, pressed && styles.pressed]}
    >
      <AppText size={14} weight="bold" align="center" color={color} numberOfLines={1}>
        {text}
      </AppText>
    </Pressable>
  );
}

/**
 * The button height never falls below 44: if `pxh(40)` gives 36 it is 44, if it gives 50 it is 50.
 */
const useStyles = createStyles(() => ({
  around: { paddingHorizontal: pxw(20) },
  card: { borderRadius: grw(16) },
  body: { padding: grw(20) },
  text: { marginVertical: pxh(25), lineHeight: pxh(26) },
  // Leaving stands first in both languages.
  buttons: { flexDirection: 'row', gap: grw(12) },
  button: {
    flex: 1,
    height: Math.max(44, pxh(40)),
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.RED,
    borderRadius: pxw(12),
  },
  pressed: { opacity: 0.7 },
}));
