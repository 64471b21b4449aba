/*
 * Shows two fees of a car, the yearly one and the one for a change of owner, each in its own card.
 * The headings come from the parts metadata in the store and the amounts from the car itself.
 * Amount decides whether a fee is written out or reported as unavailable.
 */
import { View } from 'react-native';

import { AppText, createStyles, useDirection, useLocalName, useStrings } from '@/components/base';
import { cardFrame } from '@/components/styles/cardFrame';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { GarageCar } from '@/data/types';

import { Amount, FigureModal } from './FigureModal';

type Props = { isVisible: boolean; onClose: () => void; car: GarageCar };

/** What the car's licence costs in a year, and what a new owner pays for it. */
export function LicenseFeesModal({ isVisible, onClose, car }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const { isArabic } = useDirection();
  // May be undefined while the metadata isn't there. The amounts don't depend on it, so they are
  // shown all the same.
  const info = useAppSelector((state) => state.parts.partsMeta?.CarLicenseInfo);
  // A fixed pair in a fixed order, which is why the index will do as a key below. An annual fee of
  // 127 is shown with its currency, one of 0 as not available.
  const fees = [
    {
      heading: localName(info?.DescriptionRegistrationFeeAr, info?.DescriptionRegistrationFeeEn),
      amount: car.LicenseAnnualFee,
    },
    {
      heading: localName(info?.DescriptionTransferFeeAr, info?.DescriptionTransferFeeEn),
      amount: car.OwnerShipFee,
    },
  ];
  return (
    <FigureModal isVisible={isVisible} onClose={onClose} icon="licence" title={strings.LICENSE_FEES}>
      {/* The shorter Arabic headings fit side by side. */}
      <View style={isArabic ? styles.beside : styles.below}>
        {fees.map(({ heading, amount }, index) => (
          <View key={index} style={[styles.fee, isArabic && styles.half]}>
            <AppText size={12} align="center" color={COLORS.GRAY}>
              {heading}
            </AppText>
            <Amount color={COLORS.RED}>{amount}</Amount>
          </View>
        ))}
      </View>
    </FigureModal>
  );
}

/**
 * In the row both cards get equal widths and the same height. With the free space put between
 * heading and amount, the amounts line up at the bottom even if one heading takes more lines.
 */
const useStyles = createStyles((d) => ({
  below: { gap: grw(12) },
  beside: { flexDirection: d.row, gap: grw(12) },
  fee: { ...cardFrame(), gap: grw(6), padding: grw(12) },
  half: { flex: 1, justifyContent: 'space-between' },
}));
