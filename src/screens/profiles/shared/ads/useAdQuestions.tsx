/*
 * Keeps the question that is open about an ad and renders the dialog that belongs to it. ask
 * stores question and ad, AdDialog chooses the dialog, and a confirmed action calls the server and
 * then updates the page through the profile context. The caller has to render the returned dialog
 * itself, or asking shows nothing.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { AD_STATUS } from '@/components/cars/ownAdActions';
import { DeactivateCarSheet } from '@/components/cars/DeactivateCarSheet';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { AdInfoModal } from '@/components/profile/AdInfoModal';
import { deleteOwnAd, markAdSold, republishAd } from '@/data/api/services/ownAds';
import { grh, ROLE_IDS } from '@/data/constants';
import type { OwnAd } from '@/data/types';

import { useProfilePage } from '../profileContext';
import { TrimEditModal } from './TrimEditModal';

/** The actions that need a dialog first. */
export type AdQuestion = 'deactivate' | 'activate' | 'delete' | 'trim' | 'note' | 'buyers';

type Asked = { question: AdQuestion; ad: OwnAd };

/** The confirmations and notices before an action on the user's own ad. */
export function useAdQuestions() {
  const [asked, setAsked] = useState<Asked>();
  return {
    // Each call makes a new object, and close compares by identity. If the user moves from
    // 'deactivate' to 'delete' while a sale is still being saved, the sale's close finds another
    // object and leaves the delete dialog open.
    ask: (question: AdQuestion, ad: OwnAd) => setAsked({ question, ad }),
    // A late response must not close the next dialog.
    dialog: asked && (
      <AdDialog
        {...asked}
        ask={setAsked}
        close={() => setAsked((now) => (now === asked ? undefined : now))}
      />
    ),
  };
}

type Props = Asked & { ask: (next: Asked) => void; close: () => void };

function AdDialog({ question, ad, ask, close }: Props) {
  const strings = useStrings();
  const { profile, user, showStatus, reload } = useProfilePage();
  // Number() accepts the role as a number or as digits; a missing user gives NaN, which matches no
  // role.
  const isShowroom = Number(user?.RoleID) === ROLE_IDS.SHOWROOM;

  async function sell() {
    // A failed call returns here, so the dialog stays open and the page unchanged.
    if (!(await markAdSold(ad.PostID))) return;
    close();
    reload();
  }
  // Once the ad is published again the page is sent to the pending status, not to approved.
  async function offerAgain() {
    if (!(await republishAd(ad.PostID))) return;
    close();
    showStatus(AD_STATUS.pending);
    reload();
  }
  async function remove() {
    // The second argument tells whether the ad already has the deleted status.
    if (!(await deleteOwnAd(ad.PostID, ad.StatusID === AD_STATUS.deleted))) return;
    close();
    showStatus(AD_STATUS.deleted);
  }
  // Showrooms delete no ads.
  const renderDelete = (isBusy: boolean) =>
    !isShowroom && (
      <AppButton
        kind="danger"
        label={strings.DELETE}
        onPress={() => ask({ question: 'delete', ad })}
        disabled={isBusy}
        style={{ marginTop: grh(24) }}
      />
    );

  switch (question) {
    case 'deactivate':
      return (
        <ConfirmationDialog
          isVisible
          title={`${strings.SOLD}!`}
          question={strings.CONFIRMATION_MARK_SOLD}
          confirmLabel={isShowroom ? strings.SOLD : strings.YES}
          onConfirm={sell}
          onClose={close}
          renderFooter={renderDelete}
        />
      );
    // Deleting is offered here only for an approved ad, and renderDelete still withholds it from
    // showrooms.
    case 'activate':
      return (
        <ConfirmationDialog
          isVisible
          title={`${strings.RE_PUBLISH}!`}
          question={strings.RE_PUBLISH_CONFIRMATION}
          confirmLabel={strings.RE_PUBLISH_CAR}
          onConfirm={offerAgain}
          onClose={close}
          renderFooter={ad.StatusID === AD_STATUS.approved ? renderDelete : undefined}
        />
      );
    case 'delete':
      return (
        <DeactivateCarSheet
          isVisible
          onClose={close}
          statusID={ad.StatusID}
          ad={ad}
          statusTab={1}
          onDelete={remove}
        />
      );
    case 'trim':
      return <TrimEditModal ad={ad} onClose={close} />;
    case 'note':
      return <AdInfoModal heading={strings.DECLINED_REASON} text={ad.DeclinedNote} isHtml onClose={close} />;
    // The profile's list covers several ads, so it is cut down to the buyers of this one.
    case 'buyers':
      return (
        <AdInfoModal
          buyers={profile.InterestedBuyers?.filter(({ PostID }) => PostID === ad.PostID)}
          onClose={close}
        />
      );
  }
}
