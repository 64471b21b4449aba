/*
 * Shows the tag for a car under guarantee, together with the dialog that explains it. Pressing the
 * tag's info control sets the local flag that opens the dialog, and closing the dialog clears it.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useDirection, useStrings } from '@/components/base';
import { InfoModal } from '@/components/dialogs/InfoModal';
import { COLORS } from '@/data/constants';

import { GuaranteeTag } from './GuaranteeTag';

/**
 * Both languages are kept here, so a change of wording has to be made twice.
 */
const NOTE = {
  arabic:
    'السيارات المكفولة : هذه السيارة حاصلة على كفالة من شركة بريفان ( Bosch مركز صيانة بوش) يرجى التواصل مع المعرض لمعرفة تفاصيل الكفالة ونقاط التغطية',
  english:
    'Under Warranty: This car is under warranty from Brevane (Bosch car service), please contact the showroom for warranty details and coverage.',
};

export function VerifiedCarTag({ style }: { style?: StyleProp<ViewStyle> }) {
  const strings = useStrings();
  // Read on each render, so the note follows the current language.
  const { isArabic } = useDirection();
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <GuaranteeTag
        icon="shieldCheck"
        text={strings.THIS_IS_VERIFIED_CAR}
        color={COLORS.WHITE}
        background={COLORS.VERIFIED_LABEL_BACKGROUND}
        onInfo={() => setVisible(true)}
        style={style}
      />
      <InfoModal
        isVisible={isVisible}
        closeModal={() => setVisible(false)}
        data={isArabic ? NOTE.arabic : NOTE.english}
      />
    </>
  );
}
