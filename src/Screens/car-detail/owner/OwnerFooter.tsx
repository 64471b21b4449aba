/*
 * Shows owners the buttons for their own ad and runs the dialogs behind them. Which buttons appear
 * and what they open is worked out on each render from the ad and the signed-in user. A single
 * layer value says which dialog is open, so opening one closes the one before. The dialogs report
 * back through callbacks that change the layer, start an action on the ad or hand new boost fields
 * to the parent through change.
 */
import { useEffect, useRef, useState } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { BoostAdModal } from '@/components/cars/BoostAdModal';
import { DeactivateCarSheet } from '@/components/cars/DeactivateCarSheet';
import { EditDeactivateSheet } from '@/components/cars/EditDeactivateSheet';
import { LowCreditPopup } from '@/components/cars/LowCreditPopup';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { PublicAd } from '@/data/types';

import { deleteAd, editAd, openOwnProfile, soldOrRepublish } from './actions';
import { boostButton, boostInformation, ownerButton } from './buttons';

type Props = {
  ad: PublicAd;
  /**
   * Takes a function instead of finished fields, so an update can build on the ad as the parent
   * holds it at that moment and not on the one from an earlier render.
   */
  change: (PostID: number, changes: (ad: PublicAd) => Partial<PublicAd>) => void;
  /** Goes back, unless the page has been left already. */
  leave: () => void;
};

type Layer = 'choice' | 'deactivation' | 'boost' | 'information' | 'lowCredit';

/** The owner has time to read what happened. */
const LEAVING = 2000;

/** What owners do with their own ad. */
export function OwnerFooter({ ad, change, leave }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const viewer = useAppSelector((state) => state.loginReducer.loginUser);
  // Undefined while no dialog is open.
  const [layer, setLayer] = useState<Layer>();
  // A ref and not state, because setting or clearing the timer needs no new render.
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  // An unmount within the 2000 ms cancels the pending leave, so a page that the owner has already
  // left is not left a second time.
  useEffect(() => () => clearTimeout(leaving.current), []);

  // Closes whatever is open. The boost dialog uses a guarded form instead: once
  // handleLowCreditPopup has set lowCredit, a later close from the boost dialog leaves that popup
  // standing.
  const close = () => setLayer(undefined);
  const boost = boostButton(ad, viewer, strings);
  const own = ownerButton(ad, viewer, strings);
  // The same status that updateResponseObj below writes after a boost request, and that
  // boostButton labels as pending.
  const isWaiting = ad.BoostAdRequest?.StatusID === 9;

  // The sheet closes at once, and the 2000 ms start only after soldOrRepublish has returned.
  async function soldOrBack() {
    close();
    await soldOrRepublish(ad);
    leaving.current = setTimeout(leave, LEAVING);
  }

  // The sheet stays open until the answer is there and then closes either way. After a failed
  // deletion the owner remains on this page, where deleteAd has shown a toast.
  async function remove() {
    const isDeleted = await deleteAd(ad);
    close();
    if (isDeleted) openOwnProfile();
  }

  return (
    <Row gap={8} style={styles.buttons}>
      {boost && (
        <AppButton
          kind="secondary"
          placeHolder={boost.text}
          onPress={() => setLayer(boost.opens)}
          vectorIcon={<Icon name="rocket" size={18} color={COLORS.WHITE} />}
          vectorIconStyle={styles.icon}
          textColor={COLORS.BLACK}
          backgroundColor={COLORS.GOLDEN_F9AE17}
          style={styles.button}
        />
      )}
      <AppButton
        kind="secondary"
        backgroundColor={COLORS.SECONDARY}
        placeHolder={own.text}
        onPress={() => (own.opens === 'edit' ? void editAd(ad) : setLayer(own.opens))}
        style={styles.button}
      />
      <EditDeactivateSheet
        visible={layer === 'choice'}
        closeModal={close}
        editPost={() => {
          // The sheet goes first, because editAd opens the next screen only after it has loaded
          // the ad.
          close();
          void editAd(ad);
        }}
        deactivatePost={() => setLayer('deactivation')}
      />
      <DeactivateCarSheet
        modalVisible={layer === 'deactivation'}
        setModalVisible={(isVisible) => setLayer(isVisible ? 'deactivation' : undefined)}
        responseObject={ad}
        myCarsTopTabID={ad.StatusID}
        filterId={0}
        SoldOrRepublishCar={() => void soldOrBack()}
        deletePost={() => void remove()}
      />
      {boost && (
        <BoostAdModal
          visible={layer === 'boost'}
          closeModal={() => setLayer((now) => (now === 'boost' ? undefined : now))}
          PostID={ad.PostID}
          UserID={viewer?.UserID ?? 0}
          boostAdDuration={ad.BoostAdDuration}
          boostAdPopUpData={ad.BoostAdPopUp}
          isFromViewDetailPage
          updateResponseObj={(BoostRequestID) =>
            change(ad.PostID, ({ BoostAdRequest }) => ({
              BoostAdRequest: { ...BoostAdRequest, BoostRequestID, StatusID: 9 },
            }))
          }
          handleLowCreditPopup={() => setLayer('lowCredit')}
        />
      )}
      <LowCreditPopup isVisible={layer === 'lowCredit'} onClose={close} />
      <InfoModal
        isVisible={layer === 'information'}
        closeModal={close}
        data={isWaiting ? strings.BOOST_PENDING_APPROVAL : ' '}
        statusID={ad.BoostAdRequest?.StatusID}
        boostedShowData={boostInformation(ad, strings)}
      />
    </Row>
  );
}

const useStyles = createStyles(() => ({
  buttons: { flex: 1 },
  button: { flex: 1 },
  icon: { marginHorizontal: grw(4) },
}));
