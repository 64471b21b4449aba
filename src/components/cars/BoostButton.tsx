/*
 * Turns the state of an ad's boost request into a button whose caption and press target come from
 * `boostStep`. A press opens one layer: the modal that buys a boost, or an information dialog
 * about the current one. If the purchase fails for lack of credit, the modal gives way to the
 * low-credit popup.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { BoostAdRequest, BoostDuration, BoostTexts, CarAd } from '@/data/types';
import { shownDate } from '@/data/utils/values';

import { BoostAdModal } from './BoostAdModal';
import { LowCreditPopup } from './LowCreditPopup';
import { boostStep } from './ownAdActions';

/**
 * The button props are spread last, so a caller can replace the defaults, including the caption,
 * the colours and even `onPress`.
 */
type Props = AppButtonProps & {
  ad: Pick<CarAd, 'PostID' | 'BoostAdRequest'>;
  durations?: BoostDuration[] | null;
  texts?: BoostTexts | null;
  /** For a page with its own copy of the ad; the own profile's copy is always updated. */
  onBoosted?: (request: BoostAdRequest) => void;
};

/** Boosts an ad (listed first for a while), or shows the status of its boost. */
export function BoostButton({ ad, durations, texts, onBoosted, ...button }: Props) {
  const strings = useStrings();
  const userID = useAppSelector((state) => state.login.loginUser?.UserID);
  // One value for all three layers, so no two can be open at once.
  const [layer, setLayer] = useState<'boost' | 'information' | 'lowCredit'>();
  // Closes whichever layer is open. The boost modal gets a narrower version that acts only while
  // `boost` is showing, so a late call from it can't remove the low-credit popup.
  const close = () => setLayer(undefined);
  // After a purchase, its fields are passed to `onBoosted` with the new request ID and `StatusID`
  // 9, the same status that selects the pending-approval text below.
  const boost = ad.BoostAdRequest;
  const step = boostStep(boost, strings);
  // Comes after all hooks, whose order must not change between renders. Without a step, any open
  // layer disappears along with the button.
  if (!step) return null;
  return (
    <>
      <AppButton
        kind="secondary"
        label={step.text}
        onPress={() => setLayer(step.opens)}
        icon={<Icon name="rocket" size={18} strokeWidth={0} color={COLORS.WHITE} />}
        iconStyle={{ marginHorizontal: grw(4) }}
        textColor={COLORS.BLACK}
        backgroundColor={COLORS.GOLDEN_F9AE17}
        {...button}
      />
      {layer === 'boost' && (
        <BoostAdModal
          onClose={() => setLayer((now) => (now === 'boost' ? undefined : now))}
          postID={ad.PostID}
          userID={userID ?? 0}
          durations={durations}
          texts={texts}
          onBoosted={(BoostRequestID) => onBoosted?.({ ...boost, BoostRequestID, StatusID: 9 })}
          onLowCredit={() => setLayer('lowCredit')}
        />
      )}
      {layer === 'lowCredit' && <LowCreditPopup onClose={close} />}
      {layer === 'information' && (
        <InfoModal
          isVisible
          onClose={close}
          text={boost?.StatusID === 9 ? strings.BOOST_PENDING_APPROVAL : ' '}
          statusID={boost?.StatusID}
          expiry={{
            label: strings.BOOSTED_AD_WILL_EXPIRE,
            date: shownDate(boost?.ExpiryDate),
          }}
        />
      )}
    </>
  );
}
