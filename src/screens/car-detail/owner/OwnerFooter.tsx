/*
 * Gives owners the buttons for their own ad: a boost where it's allowed, and one button whose text
 * and effect come from ownerButton. That button either opens the editor or one of two sheets, and
 * a single layer state says which sheet is open. Selling, republishing and deleting wait for an
 * answer, so each remembers the current route first and moves on only if it's still the same
 * afterwards.
 */
import { useEffect, useRef, useState } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { BoostButton } from '@/components/cars/BoostButton';
import { DeactivateCarSheet } from '@/components/cars/DeactivateCarSheet';
import { editAd } from '@/components/cars/editAd';
import { EditDeactivateSheet } from '@/components/cars/EditDeactivateSheet';
import { COLORS } from '@/data/constants';
import { currentRoute, navigate, openInstead } from '@/data/navigation';
import { openOwnProfile } from '@/data/navigation/ownProfile';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import type { PublicAd } from '@/data/types';

import { deleteAd, soldOrRepublish } from './actions';
import { canBoost, ownerButton } from './buttons';

type Props = {
  ad: PublicAd;
  /**
   * Takes a function that returns just the fields to change; a boost, for instance, replaces only
   * BoostAdRequest.
   */
  change: (PostID: number, changes: (ad: PublicAd) => Partial<PublicAd>) => void;
  /** Goes back, unless the page has been left already. */
  leave: () => void;
};

/**
 * One value for both sheets, so they can't be visible together; undefined means that neither is.
 */
type Layer = 'choice' | 'deactivation';

/** Delay before leaving, so that the owner can read the result. */
const LEAVING = 2000;

/** The owner's actions on their ad. */
export function OwnerFooter({ ad, change, leave }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const viewer = useAppSelector((state) => state.login.loginUser);
  const [layer, setLayer] = useState<Layer>();
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Cancels a pending leave when the footer unmounts, so the timer can't act on a page that is
  // gone.
  useEffect(() => () => clearTimeout(leaving.current), []);

  const close = () => setLayer(undefined);
  /** Another dialog may be open by then. */
  const closeSheet = () => setLayer((open) => (open === 'deactivation' ? undefined : open));
  const own = ownerButton(ad, viewer, strings);

  // The sheet closes before the request starts. If the owner has moved to another route by the
  // time it ends, no timer is set and nothing pulls them back.
  async function soldOrBack() {
    close();
    const page = currentRoute();
    await soldOrRepublish(ad);
    if (currentRoute() === page) leaving.current = setTimeout(leave, LEAVING);
  }

  async function remove() {
    const page = currentRoute();
    const isDeleted = await deleteAd(ad);
    closeSheet();
    // The sheet has been closed by now, whether or not the deletion worked; after a failure the
    // owner simply stays on the page.
    if (!isDeleted || currentRoute() !== page) return;
    // The page stays for the car that led to this one.
    const hasEarlierCar = store.getState().navigation.adChain.length > 1;
    // With two cars in the chain, this goes back to the earlier one and the profile opens on top
    // of it. With just this car, the profile takes the place of the page. Going back has to come
    // first, while the deleted ad's page is still in front.
    if (hasEarlierCar) leave();
    openOwnProfile(hasEarlierCar ? navigate : openInstead);
  }

  return (
    <Row gap={8} style={styles.buttons}>
      {canBoost(ad, viewer) && (
        <BoostButton
          ad={ad}
          durations={ad.BoostAdDuration}
          texts={ad.BoostAdPopUp}
          onBoosted={(BoostAdRequest) => change(ad.PostID, () => ({ BoostAdRequest }))}
          style={styles.button}
        />
      )}
      <AppButton
        kind="secondary"
        backgroundColor={COLORS.PRIMARY_DARK}
        label={own.text}
        onPress={() => (own.opens === 'edit' ? void editAd(ad.PostID) : setLayer(own.opens))}
        style={styles.button}
      />
      <EditDeactivateSheet
        isVisible={layer === 'choice'}
        onClose={close}
        onEdit={() => {
          close();
          void editAd(ad.PostID);
        }}
        onDeactivate={() => setLayer('deactivation')}
      />
      <DeactivateCarSheet
        isVisible={layer === 'deactivation'}
        onClose={() => setLayer(undefined)}
        ad={ad}
        statusID={ad.StatusID}
        statusTab={0}
        onSoldOrRepublish={() => void soldOrBack()}
        onDelete={remove}
      />
    </Row>
  );
}

/**
 * With equal flex, the two buttons share the width evenly, and a button without a boost beside it
 * takes the whole row.
 */
const useStyles = createStyles(() => ({
  buttons: { flex: 1 },
  button: { flex: 1 },
}));
