/*
 * Lays out the menu screen: profile, groups of services, information pages, the sign-in or
 * sign-out button, social links and the version. The entries and their actions come from
 * `menuEntries`, and the screen only turns their labels into texts of the current language.
 * Signing out is the one flow with steps of its own here: a question, a loading modal, then the
 * request. The state for it lives in `SignInOrOut`, so its changes do not render the whole menu
 * again.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { LoadingModal } from '@/components/dialogs/Loading';
import { Icon } from '@/components/icons/Icon';
import { Screen } from '@/components/layout/Screen';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { signOutUser } from '@/data/api/services/account';
import { API, COLORS, grw } from '@/data/constants';
import { resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { useIsSignedIn } from '@/data/navigation/signInGate';
import { installedVersion } from '@/platform/device';

import { startCarFinder } from '../tabs/tabResets';
import { Flag } from './Flag';
import { FollowUs } from './FollowUs';
import { information, services, signIn, switchLanguage, versionText } from './menuEntries';
import { MenuGroup, MenuRow } from './MenuRow';
import { ProfileRow } from './ProfileRow';

/**
 * Leads to Home rather than one step back, wherever the menu was opened from.
 */
function close() {
  startCarFinder();
  navigate('Home');
}

/**
 * With no header, the screen adds the safe area's `top` to its own padding. Each service group
 * takes its key from its first entry, so a group must not be empty and no two may start with the
 * same label. The language row is no entry of `information`, because its flag depends on the
 * current language: it shows the one that a press switches to.
 */
export function MoreScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const { top } = useSafeArea();
  return (
    <Screen header={null} style={[styles.page, { paddingTop: top + grw(8) }]}>
      <IconButton icon="close" label={strings.CLOSE} onPress={close} style={styles.close} />
      <ProfileRow />
      {services.map((group) => (
        <MenuGroup key={group[0].label}>
          {group.map(({ label, icon, open }) => (
            <MenuRow key={label} label={strings[label]} icon={icon} onPress={open} testID={`more-${label}`} />
          ))}
        </MenuGroup>
      ))}

      <AppText size={16} weight="extraBold" accessibilityRole="header" style={styles.heading}>
        {strings.OVER_VIEW}
      </AppText>
      <MenuGroup>
        {[
          <MenuRow
            key="language"
            label={strings.OTHER_LANGUAGE}
            picture={<Flag language={isArabic ? 'english' : 'arabic'} />}
            onPress={switchLanguage}
            testID="more-language"
          />,
          ...information.map(({ label, icon, open }) => (
            <MenuRow key={label} label={strings[label]} icon={icon} onPress={open} testID={`more-${label}`} />
          )),
        ]}
      </MenuGroup>

      <SignInOrOut />
      <FollowUs />
      <AppText size={12} color={COLORS.GRAY} align="center">
        {strings.APP_VERSION}
        {`:  ${versionText(installedVersion(), API.API_URL)}`}
      </AppText>
    </Screen>
  );
}

/**
 * The same button signs in at once but asks before it signs out. `isAsking` mounts the dialog only
 * while the question is open, and `isLoading` covers the screen during the request.
 */
function SignInOrOut() {
  const strings = useStrings();
  const isSignedIn = useIsSignedIn();
  const [isAsking, setAsking] = useState(false);
  const [isLoading, setLoading] = useState(false);

  // Closes the question and shows the loading modal before the request begins, so the button
  // cannot be pressed again through the dialog.
  async function signOut() {
    setAsking(false);
    setLoading(true);
    try {
      // The filters are reset only once the sign-out has succeeded; if it rejects, control jumps
      // to the `catch` and they stay as they were.
      await signOutUser('Home');
      resetFilters();
    } catch (error) {
      console.warn('sign-out', (error as Error).message);
    }
    // Runs after success and failure alike, as the error has been caught above. The modal stays
    // for another half second after the request has ended.
    setTimeout(() => setLoading(false), 500);
  }

  // For the icon only, to stand out on the button's `kind`: black on the quiet one, white on the
  // secondary one.
  const color = isSignedIn ? COLORS.BLACK : COLORS.WHITE;
  return (
    <View>
      <AppButton
        kind={isSignedIn ? 'quiet' : 'secondary'}
        label={isSignedIn ? strings.SIGN_OUT : strings.SIGN_IN}
        icon={<Icon name={isSignedIn ? 'logout' : 'login'} size={20} color={color} />}
        onPress={isSignedIn ? () => setAsking(true) : signIn}
        testID="more-sign"
      />
      {isAsking && (
        <ConfirmationDialog
          isVisible
          title={`${strings.LOGOUT}!`}
          question={strings.ARE_YOU_SURE_TO_LOGOUT}
          onConfirm={signOut}
          onClose={() => setAsking(false)}
        />
      )}
      <LoadingModal isVisible={isLoading} />
    </View>
  );
}

/**
 * On wide windows the page stops growing at 640 and stays centred.
 */
const useStyles = createStyles(() => ({
  page: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    paddingHorizontal: grw(16),
    gap: grw(16),
  },
  // At the right in both languages.
  close: { alignSelf: 'flex-end' },
  heading: { marginTop: grw(8) },
}));
