/*
 * Puts the contact buttons of a company in a bar that stays clear of the device's bottom edge, and
 * sets a sign-in check before them. The buttons receive that check as mayOpen; for a guest it
 * starts the sign-in, with the screen's name and ID as the way back, and answers false.
 */
import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { ContactButtons, type Contact } from '@/components/profile/ContactButtons';
import { COLORS, grw, type ScreenID } from '@/data/constants';
import type { RouteName } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';

type Props = {
  profile: Contact;
  /** Where a guest comes back to after the sign-in. */
  screenID: ScreenID;
  screenName: RouteName;
};

/** Calls the company or writes to it; a guest signs in first. */
export function ProfileContactBar({ profile, screenID, screenName }: Props) {
  const styles = useStyles();
  const { bottom } = useSafeArea();
  // The sign-in state is read at the call, not at render, so someone who has signed in meanwhile
  // passes without a new render.
  function mayOpen() {
    if (isSignedIn()) return true;
    askToSignIn({ name: screenName, screenID });
    return false;
  }
  return (
    <View style={[styles.bar, { paddingBottom: grw(10) + bottom }]}>
      <ContactButtons contact={profile} mayOpen={mayOpen} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  bar: {
    paddingTop: grw(10),
    paddingHorizontal: grw(16),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
    backgroundColor: COLORS.WHITE,
  },
}));
