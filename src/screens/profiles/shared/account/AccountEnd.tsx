/*
 * Offers signing out and deleting the account, each behind a confirmation. One state holds which
 * question is being asked, so pressing a row only opens a dialog and the work starts when that is
 * confirmed.
 */
import { useState } from 'react';

import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { AccountActionRow } from '@/components/profile/AccountActionRow';
import { signOutUser } from '@/data/api/services/account';
import { deleteAccount } from '@/data/api/services/ownAds';
import { grw } from '@/data/constants';

/** Signing out, and deleting the account. */
export function AccountEnd() {
  const styles = useStyles();
  const strings = useStrings();
  const [asked, setAsked] = useState<'logout' | 'delete'>();
  const close = () => setAsked(undefined);
  async function signOut() {
    // Awaited before closing, so the dialog stays up while the sign-out runs.
    await signOutUser('Home');
    close();
  }
  async function remove() {
    // Signing out follows only a deletion that succeeded; after a refused one the user stays
    // signed in. The dialog closes in both cases.
    if (await deleteAccount()) await signOutUser('Home');
    close();
  }
  return (
    <View style={styles.rows}>
      <AccountActionRow value={strings.LOGOUT_ACTION} icon="logout" onPress={() => setAsked('logout')} />
      <AccountActionRow value={strings.DELETE_ACCOUNT} icon="trash" onPress={() => setAsked('delete')} />
      {asked === 'logout' && (
        <ConfirmationDialog
          isVisible
          title={`${strings.LOGOUT}!`}
          question={strings.ARE_YOU_SURE_TO_LOGOUT}
          onConfirm={signOut}
          onClose={close}
        />
      )}
      {asked === 'delete' && (
        <ConfirmationDialog
          isVisible
          title={`${strings.DELETE}!`}
          question={strings.DELETE_CONFIRMATION_USER}
          onConfirm={remove}
          onClose={close}
        />
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({ rows: { marginTop: grw(24) } }));
