/*
 * Shows the yearly insurance fee of a car and lets the user apply for it. Pressing the card or its
 * button runs the same apply function from useApplication, which asks the insurer for a quote,
 * puts the car with that quote in the store and opens the calculator. The answer may come late, so
 * it's used only if the same ad and the same page are still in front. Both press targets are held
 * back while a request runs.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useDirection, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { InsurerLogo } from '@/components/finance/InsurerLogo';
import { logCustomEvent } from '@/data/analytics';
import { askInsurer } from '@/data/api/services/insurance';
import { COLORS, EVENT_NAMES, grw } from '@/data/constants';
import { currentRoute, navigate } from '@/data/navigation';
import { ROUTES } from '@/data/navigation/routes';
import { store } from '@/data/store';
import { setInsuranceCar } from '@/data/store/insuranceCar';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { PublicAd } from '@/data/types';
import { groupThousands } from '@/data/utils/values';

import { insuredCar, quoteRequest } from './insuranceRequest';

type InsuranceOfferCardProps = { ad: PublicAd };

/** What a year's insurance of the car costs. */
export function InsuranceOfferCard({ ad }: InsuranceOfferCardProps) {
  const styles = useStyles();
  const strings = useStrings();
  // A missing or unreadable fee becomes 0 or NaN. Neither is above 0, so the card shows "N/A",
  // whereas 310 shows as "310 JD" in English.
  const fee = Number(ad.InstallmentFee);
  const { apply, isAsking } = useApplication(ad);
  return (
    <Pressable
      onPress={apply}
      disabled={isAsking}
      accessible={false}
      testID="insurance-card"
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.offer}>
        <AppText size={12} color={COLORS.WHITE}>
          {strings.ANNUAL_POLICY_PREMIUM}
        </AppText>
        <AppText size={20} weight="extraBold" color={COLORS.WHITE} testID="insurance-fee">
          {fee > 0 ? `${groupThousands(fee)} ${strings.JOD}` : 'N/A'}
        </AppText>
        <AppButton
          kind="secondary"
          label={strings.APPLY_NOW}
          onPress={apply}
          isBusy={isAsking}
          textColor={COLORS.INSURANCE_COMPANY_BACKGROUND_COLOR}
          backgroundColor={COLORS.WHITE}
          style={styles.button}
        />
      </View>
      <View style={styles.logo}>
        <InsurerLogo />
      </View>
    </Pressable>
  );
}

/** Requests a quote and opens the calculator with it, unless another car is shown by then. */
function useApplication(ad: PublicAd) {
  const { isArabic } = useDirection();
  const [isAsking, setAsking] = useState(false);
  // The ad on show at this moment, readable from an apply call that began in an earlier render.
  // The cleanup empties it when the ad changes or the card goes away.
  const shown = useRef<number>(undefined);
  useEffect(() => {
    shown.current = ad.PostID;
    return () => {
      shown.current = undefined;
    };
  }, [ad.PostID]);

  async function apply() {
    // Written as "not above 0" so that NaN is refused too; "0 or less" would let it through to the
    // insurer.
    if (!(Number(ad.InstallmentFee) > 0)) return showToast(Strings.VEHICLE_NOT_AVAILABLE_FOR_INSURANCE);
    const page = currentRoute()?.key;
    // Both halves are needed: the ad can change while the page stays, and another page can cover
    // this one while the card remains mounted.
    const isInView = () => shown.current === ad.PostID && currentRoute()?.key === page;
    setAsking(true);
    const { quote, problem } = await askInsurer(quoteRequest(ad));
    // Comes before the check below, so that the card is usable again even when the answer is
    // dropped.
    setAsking(false);
    if (!isInView()) return;
    // Checked after isInView, so a problem isn't reported over a page it has nothing to do with.
    if (!quote) return showToast(problem);
    // The store is filled before navigating, so the car is already there when the calculator
    // opens.
    store.dispatch(setInsuranceCar(insuredCar(ad, quote, isArabic)));
    navigate('Insurance', { isFromDetailScreen: true });
    void logCustomEvent(EVENT_NAMES.insurance_navigation, {
      PostID: String(ad.PostID),
      ScreenName: ROUTES.Insurance.reportedAs,
    });
  }
  return { apply, isAsking };
}

const useStyles = createStyles((d) => ({
  card: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(12),
    marginVertical: grw(14),
    marginHorizontal: grw(16),
    padding: grw(14),
    borderRadius: grw(12),
    backgroundColor: COLORS.INSURANCE_COMPANY_BACKGROUND_COLOR,
  },
  pressed: { opacity: 0.85 },
  offer: { width: grw(115), gap: grw(4) },
  button: { minHeight: 44, marginTop: grw(6), borderRadius: grw(10) },
  logo: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: grw(10),
    backgroundColor: COLORS.WHITE,
  },
}));
