/*
 * Shows the verified-car guarantee as a tag, whose info button opens the warranty notice in an
 * InfoModal. The open state lives here, because GuaranteeTag only reports the press.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { COLORS } from '@/data/constants';

import { GuaranteeTag } from './GuaranteeTag';

export function VerifiedCarTag() {
  const strings = useStrings();
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <GuaranteeTag
        icon="shieldCheck"
        text={strings.THIS_IS_VERIFIED_CAR}
        color={COLORS.WHITE}
        background={COLORS.PRIMARY}
        onInfo={() => setVisible(true)}
      />
      <InfoModal isVisible={isVisible} onClose={() => setVisible(false)} text={strings.WARRANTY_NOTICE} />
    </>
  );
}
