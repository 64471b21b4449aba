/*
 * Draws a row of buttons for one ad and carries out what they ask. ownAdActions decides which
 * actions the ad gets from its data, the user's role and the list it stands in. Viewing and
 * editing are handled here, while activating, deactivating and deleting are passed to the caller
 * through onAsk. Boosting has a button of its own that gets its durations and texts from the
 * profile.
 */
import { useState } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { BoostButton } from '@/components/cars/BoostButton';
import { editAd } from '@/components/cars/editAd';
import { openCar } from '@/components/cars/openCar';
import { ownAdActions, type OwnAdAction, type OwnAdList } from '@/components/cars/ownAdActions';
import { COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import type { OwnAd } from '@/data/types';

import { useProfilePage } from '../profileContext';
import type { AdQuestion } from './useAdQuestions';

export type MyAdProps = { ad: OwnAd; list: OwnAdList; onAsk?: (question: AdQuestion, ad: OwnAd) => void };

/**
 * Boost is excluded because it isn't drawn as an AppButton. The Record type makes an added action
 * without an entry here a type error.
 */
const BUTTONS: Record<Exclude<OwnAdAction, 'boost'>, Pick<AppButtonProps, 'kind'> & { text: StringKey }> = {
  edit: { text: 'EDIT', kind: 'quiet' },
  view: { text: 'VIEW_AD', kind: 'quiet' },
  activate: { text: 'ACTIVATE', kind: 'quiet' },
  deactivate: { text: 'DEACTIVATE', kind: 'danger' },
  delete: { text: 'DELETE', kind: 'danger' },
};

/** What the user may do with an ad of their own profile. */
export function AdButtons({ ad, list, onAsk }: MyAdProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { profile, user } = useProfilePage();
  const [isOpening, setOpening] = useState(false);
  const actions = ownAdActions(ad, user?.RoleID, list);
  // This return has to stay below the hooks, which React needs to run in the same order on each
  // render.
  if (!actions.length) return null;

  const show = () => openCar(ad, STATIC_SCREEN_ID.PRIVATE_PROFILE_ID);
  // The edit and view buttons are both busy until editAd settles. Viewing passes showOther as a
  // way to open the ad's page instead; plain editing passes nothing.
  async function edit(showOther?: () => void) {
    setOpening(true);
    await editAd(ad.PostID, { showOther });
    setOpening(false);
  }
  function run(action: Exclude<OwnAdAction, 'boost'>) {
    // An ad without a CustomerID counts as the user's own. The IDs are compared as text, so 12 and
    // '12' match.
    const isOwn = ad.CustomerID == null || String(ad.CustomerID) === String(user?.UserID);
    // Viewing an own ad goes through editAd with show as its alternative, while another customer's
    // ad opens its page directly.
    if (action === 'view') void (isOwn ? edit(show) : show());
    else if (action === 'edit') void edit();
    else onAsk?.(action, ad);
  }

  return (
    <Row gap={8} style={styles.buttons}>
      {actions.map((action) =>
        action === 'boost' ? (
          <BoostButton
            key={action}
            ad={ad}
            durations={profile.BoostAdDuration}
            texts={profile.BoostAdPopUp}
            textStyle={styles.caption}
            style={styles.boost}
          />
        ) : (
          <AppButton
            key={action}
            kind={BUTTONS[action].kind}
            label={strings[BUTTONS[action].text]}
            isBusy={isOpening && (action === 'edit' || action === 'view')}
            borderColor={COLORS.DISABLE_CFCF}
            onPress={() => run(action)}
            textStyle={styles.caption}
            style={styles.button}
          />
        ),
      )}
    </Row>
  );
}

/**
 * The other buttons share the width that the boost button leaves, through flex.
 */
const useStyles = createStyles(() => ({
  buttons: { paddingHorizontal: grw(10), paddingBottom: grw(10) },
  button: { flex: 1, height: 44 },
  // As wide as its words: three buttons stand in one line.
  boost: { height: 44 },
  caption: { fontSize: grw(12) },
}));
