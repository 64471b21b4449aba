/*
 * Shows the buy-back guarantee as a tag and opens its terms from the info button. The open state
 * lives here, and the language is passed on because the modal chooses its texts by isArabic.
 */
import { useState } from 'react';

import { useDirection, useStrings } from '@/components/base';
import { COLORS } from '@/data/constants';

import { BuyBackTermsModal } from './BuyBackTermsModal';
import { GuaranteeTag } from './GuaranteeTag';

export function BuyBackTag() {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <GuaranteeTag
        icon="undo"
        text={strings.THIS_CAR_IS_SUBJECT_TO_BUYBACK_FEATURE}
        color={COLORS.PRIMARY_DARK}
        background={COLORS.YELLOW_LIGHT}
        onInfo={() => setVisible(true)}
      />
      <BuyBackTermsModal isVisible={isVisible} onClose={() => setVisible(false)} isArabic={isArabic} />
    </>
  );
}
