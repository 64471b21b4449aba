/*
 * Gets a quote for a car's insurance and then sends the request for it, both from one form. The
 * calculate button submits the form, which checks the car alone and stores the fee; only a fee
 * above zero together with the agreed terms enables the second button. That one runs sendRequest,
 * which asks guests to sign in, checks owner and car, and on success leaves for the success page.
 * The car may come from the store, put there by a detail page, and then its fields are locked.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { InsurerLogo } from '@/components/finance/InsurerLogo';
import { SumBox } from '@/components/finance/SumBox';
import { ListField } from '@/components/forms/ListField';
import { useFollowed } from '@/components/forms/useFollowed';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Screen } from '@/components/layout/Screen';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { BannerRoom } from '@/components/media/BannerRoom';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { InsuranceTermsModal } from '@/components/terms/InsuranceTermsModal';
import { TermsAgreementRow } from '@/components/terms/TermsAgreementRow';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { askInsurer } from '@/data/api/services/insurance';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { COLORS, grw, PICKER_ID, STATIC_SCREEN_ID } from '@/data/constants';
import { openBanner } from '@/data/links/openBanner';
import { replace, type ScreenProps } from '@/data/navigation';
import { askToSignIn } from '@/data/navigation/signInGate';
import { store } from '@/data/store';
import { useAppDispatch, useAppSelector } from '@/data/store/hooks';
import { clearInsuranceCar } from '@/data/store/insuranceCar';
import { missingFieldsToast, showToast } from '@/data/toast';
import { noVehicle } from '@/data/vehicle/identity';
import { afterPaint } from '@/platform/afterPaint';
import { isTyping, reveal } from '@/platform/reveal';

import { useApplicant } from '../useApplicant';
import {
  checkCar,
  checkOwner,
  firstInsurance,
  followInsurance,
  insuranceRequest,
  ownerOf,
  quoteRequest,
  type Insurance,
} from './insurance';
import { OwnerFields } from './OwnerFields';
import { getInsuranceMeta } from './requests';

/** The insurer covers this many model years. */
const YEARS = 12;

/** The fields that a quote depends on. */
const INSURED = ['make', 'year', 'group', 'model', 'fuel', 'price'] as const;

/** What a car's insurance costs, and the request for it. */
export function InsuranceScreen({ route: { params } }: ScreenProps<'Insurance'>) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const dispatch = useAppDispatch();
  const meta = useAnswerFor('insurance', getInsuranceMeta);
  // The catch turns a failed reload into a message, so the refresh that awaits it does not fail as
  // well.
  const { user, profile, isSignedIn, refreshControl, refreshButton } = useApplicant(() =>
    meta.reload().catch(() => showToast(strings.SOMETHING_WENT_WRONG)),
  );
  // The stored car can change while this page is open. The state below takes only its first value,
  // so the lock, the request and the clean-up afterwards keep to the car that the page was opened
  // with.
  const stored = useAppSelector((state) => state.insuranceCar.car);
  /** The car of the page that led here. */
  const [car] = useState(params?.isFromDetailScreen ? stored : null);
  const years = useAppSelector((state) => state.meta.years);
  const [isShowingTerms, setShowingTerms] = useState(false);
  const asker = { UserID: user?.UserID, isArabic };
  // Both flags are needed: without the route's flag car is null, and the stored car must carry its
  // own. The lock covers the vehicle and the fuel; the price stays editable.
  const isLocked = !!car?.isFromDetailScreen;
  // Empty until there is a fee, because the box is mounted only then; hence the test before
  // scrolling to it.
  const feeBox = useRef<View>(null);

  const form = useForm<Insurance>({
    initial: () => firstInsurance({ user, profile }, car),
    check: (values) => checkCar(values, isLocked),
    follow: followInsurance,
    onErrors: missingFieldsToast,
    async send() {
      // The old fee goes first, so a failed quote leaves none behind that could be sent. It also
      // makes hasFee false, which puts the busy state on the calculate button.
      form.set({ fee: null });
      await form.ask(
        INSURED,
        (values) => askInsurer(quoteRequest(values, asker)),
        ({ quote, problem }) => {
          // The fee and its log ID are handed back as one change, so both stem from the same
          // quote. Without a quote only the problem is shown.
          if (quote) return { fee: quote.InstallmentFee, quoteID: quote.InsuranceCalculatorLogId };
          showToast(problem);
        },
      );
      // On phones the fee appears below the screen's edge.
      return () => void afterPaint(() => feeBox.current && !isTyping() && reveal(feeBox.current));
    },
  });
  // A locked car's values are withheld, since its fields cannot be changed and need no choices.
  const lists = useVehicleLists(isLocked ? noVehicle : form.values);
  useFollowed<Insurance>(form, ownerOf({ user, profile }), { user, profile });

  const sendRequest = async (values: Insurance) => {
    // This comes before the checks because the owner's fields are shown only to signed-in users; a
    // guest would otherwise get errors for fields that are not on the page.
    if (!isSignedIn) {
      // This page stays mounted below the sign-in and keeps its values.
      return askToSignIn({ name: 'Insurance', params, screenID: STATIC_SCREEN_ID.INSURANCE_SCREEN });
    }
    // The quote checked only the car, and its fields may have been edited since, so both checks
    // run here. Passed fields may be present with undefined, which is why the values are tested
    // and not the number of keys.
    const wrong = { ...checkOwner(values), ...checkCar(values, isLocked) };
    if (Object.values(wrong).some(Boolean)) {
      missingFieldsToast();
      return wrong;
    }
    const { quote, problem, isRefused } = await askInsurer(insuranceRequest(values, asker, car));
    if (!quote) {
      // A refusal removes the fee, so a new quote is needed before sending again. After other
      // failures it stays, and the same request can be repeated.
      if (isRefused) form.set({ fee: null });
      return showToast(problem);
    }
    // Another car may have taken its place.
    if (store.getState().insuranceCar.car === car) dispatch(clearInsuranceCar());
    showToast(strings.YOUR_REQUEST_HAS_BEEN_SENT_TO_INSURANCE_COMPANY);
    // Replacing this page means that going back from the success message does not return to the
    // form already sent.
    return () => replace('SuccessMessageScreen', { title: strings.INSURANCE });
  };

  const { fuel, fee, isTermsAgreed } = form.values;
  // A null fee becomes 0 and an undefined one NaN; neither is above 0, so one test covers a
  // missing and a zero fee.
  const hasFee = Number(fee) > 0;
  const banners = meta.answer?.SlidersData?.[0];
  // Absent lists are still to come.
  const { makes, objectTypes } = { ...(!meta.isLoading && { makes: [], objectTypes: [] }), ...meta.answer };
  // Both buttons share form.isBusy, and hasFee decides which one shows it: the calculation runs
  // without a fee, the request with one.
  return (
    <Screen
      title={strings.INSURANCE_INDEFINITE}
      isArrow
      isNarrow
      screenID={STATIC_SCREEN_ID.INSURANCE_SCREEN}
      scroll={{ refreshControl }}
      style={styles.content}
      overlay={<InsuranceTermsModal isVisible={isShowingTerms} onClose={() => setShowingTerms(false)} />}
    >
      {refreshButton}
      {meta.isLoading && !banners && <BannerRoom />}
      {banners && <BannerCarousel data={banners} onPress={openBanner} />}
      <View style={styles.insurer}>
        <AppText size={13} color={COLORS.GRAY}>
          {strings.INSURANCE_IN_COOPERATION_WITH}
        </AppText>
        <InsurerLogo />
      </View>
      <View style={styles.offer}>
        <AppText size={13}>{strings.INSURANCE_DESCRIPTION_1}</AppText>
        <AppText size={13}>{strings.INSURANCE_DESCRIPTION_2}</AppText>
      </View>
      {isSignedIn && <OwnerFields form={form} />}
      <View>
        <SectionTitle icon="car" text={strings.VEHICLE_INFORMATION} isAi={false} />
        {meta.hasFailed && <FailedNotice onRetry={meta.retry} />}
        <VehicleFields
          value={form.values}
          onChange={form.set}
          makeLabel={strings.VEHICLE_TYPE}
          makes={makes}
          years={years?.slice(0, YEARS)}
          lists={lists}
          isLocked={() => isLocked}
          mark={form.mark}
          hints={{ year: strings.VALID_FOR_CARS_NOT_OLDER_THAN_10_YEARS }}
        />
        <ListField
          {...form.mark('fuel')}
          label={strings.FUEL_TYPE}
          kind={PICKER_ID.FUEL_TYPE}
          options={objectTypes}
          names={[fuel?.TypeArabicName, fuel?.TypeName]}
          onChoose={(chosen) => form.set({ fuel: chosen })}
          disabled={isLocked}
        />
        <TextField {...form.field('price')} kind="amount" label={strings.CAR_PRICE} unit={strings.JOD} />
      </View>
      <AppButton
        kind="secondary"
        label={strings.CALCULATE}
        isBusy={form.isBusy && !hasFee}
        onPress={form.submit}
      />
      {hasFee && <SumBox ref={feeBox} caption={strings.ANNUAL_FEES} sum={fee} testID="insurance-fee" />}
      <TermsAgreementRow {...form.tick('isTermsAgreed')} onTerms={() => setShowingTerms(true)} />
      <AppButton
        kind="main"
        label={strings.SEND_REQUEST}
        disabled={!hasFee || !isTermsAgreed}
        isBusy={form.isBusy && hasFee}
        onPress={() => form.run(sendRequest)}
      />
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  content: { paddingTop: grw(8), paddingHorizontal: grw(16), gap: grw(12) },
  offer: { gap: grw(4) },
  insurer: { alignItems: 'center', gap: grw(6) },
}));
