/*
 * Shows a dialog without a cross whose texts come from the server's settings, with one button that
 * leaves the app and one that opens the store page. It has no state and is visible whenever it is
 * mounted, so the parent decides when it appears.
 */
import { Platform, View } from 'react-native';

import { AppText, createStyles } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grh, grw, STORE_PAGES } from '@/data/constants';
import { leaveApp } from '@/platform/hardwareBack';
import { openUrl } from '@/platform/openUrl';

import type { UserSettings } from './settings';

/**
 * Any platform other than iOS gets the Android page. A failure to open it is swallowed, and the
 * dialog stays for another try.
 */
const openStore = () => void openUrl(STORE_PAGES[Platform.OS === 'ios' ? 'ios' : 'android']).catch(() => {});

/** Blocks an outdated version: the user updates or exits. */
export function ForceUpdateModal({ settings }: { settings?: UserSettings }) {
  const styles = useStyles();
  // Without settings the texts are undefined and the title falls back to an empty string.
  const { HeadingText, TextData, ButtonText1, ButtonText2 } = settings ?? {};
  return (
    <ModalFrame isVisible hidesCross title={HeadingText ?? ''} style={styles.around}>
      <View style={styles.body}>
        <AppText size={18} align="center" style={styles.text}>
          {TextData}
        </AppText>
        <View style={styles.buttons}>
          <AppButton
            kind="quiet"
            borderColor={COLORS.RED}
            label={ButtonText2}
            onPress={leaveApp}
            style={styles.button}
          />
          <AppButton kind="main" label={ButtonText1} onPress={openStore} style={styles.button} />
        </View>
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  around: { paddingHorizontal: grw(20) },
  body: { padding: grw(20), paddingTop: 0 },
  text: { marginBottom: grh(25), lineHeight: grh(26) },
  // The exit button comes first in both languages.
  buttons: { flexDirection: 'row', gap: grw(12) },
  button: { flex: 1 },
}));
