/*
 * Runs the application for car financing, from a prefilled form to the sent request.
 * firstApplication turns the route's bank and car and the user's records into starting values, and
 * the form applies followApplication and checkApplication to them. Bank terms are loaded for the
 * form and are among its needs. On submit a signed-out user is sent to sign in first; otherwise
 * the values become a request, and the user's own work details are kept for next time. A company
 * can switch to a client's form and back, with its own values parked in the session.
 */
import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { WorkFields } from '@/components/finance/WorkFields';
import { useFollowed } from '@/components/forms/useFollowed';
import { optional, useForm, type Need } from '@/components/forms/useForm';
import { TickRow } from '@/components/inputs/TickRow';
import { TextField } from '@/components/inputs/TextField';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Pulse } from '@/components/layout/Pulse';
import { Screen } from '@/components/layout/Screen';
import { StoredPicture } from '@/components/media/StoredPicture';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { keepProfileChanges } from '@/data/api/services/ownProfile';
import { API, COLORS, grw, ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import { askToSignIn } from '@/data/navigation/signInGate';
import { AppSession } from '@/data/session';
import { missingFieldsToast, showToast } from '@/data/toast';
import type { StringKey } from '@/data/strings';

import { useApplicant } from '../useApplicant';
import { ApplicantFields } from './ApplicantFields';
import {
  applicationForClient,
  checkApplication,
  financeRequest,
  firstApplication,
  followApplication,
  workRecord,
  type Application,
} from './application';
import { BANK } from './bankRules';
import { FinancingFields } from './FinancingFields';
import { sendApplication } from './requests';
import { useBankTerms } from './useBankTerms';

/**
 * The undefined in the type makes callers check the result: a bank without an entry, such as id 0
 * when none was given, gets no heading.
 */
const HEADINGS: Record<number, StringKey | undefined> = {
  [BANK.SAFWA]: 'FINANCING_WITH_SAFWA_BANK',
  [BANK.CAPITAL]: 'FINANCING_WITH_CAPITAL_BANK',
  [BANK.ARAB]: 'FINANCING_WITH_ARAB_BANK',
};

/** Asks a bank to finance a car. */
export function FinanceCustomerInformationScreen({
  route: { params },
}: ScreenProps<'FinanceCustomerInformation'>) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const { user, profile, isSignedIn, refreshControl, refreshButton } = useApplicant();
  const ad = params?.carPriceData;
  // The price is locked only when the user comes from the details screen and the car has one. A
  // price of 0 leaves the field open for typing.
  const isPriceFixed = !!params?.isFromDetailsScreen && !!ad?.Price;
  // Worked out on each render, so it takes in the user and profile as they change.
  const known = firstApplication(params, { user, profile });

  const form = useForm<Application>({
    initial: known,
    check: checkApplication,
    follow: followApplication,
    late: ['price', 'firstPayment', 'income'],
    onErrors: missingFieldsToast,
    // The bank's terms set the minimum first payment, and whether the salary must be transferred.
    needs: (): Need[] => [optional(terms)],
    async send(values) {
      // Returning here skips the request, the profile update and the success message.
      if (!isSignedIn) {
        // This page stays mounted below the sign-in and keeps its values.
        return askToSignIn({
          name: 'FinanceCustomerInformation',
          params,
          screenID: STATIC_SCREEN_ID.FINANCING,
        });
      }
      // If this rejects, nothing below runs: no profile change, no toast and no way home.
      await sendApplication(
        financeRequest(values, {
          CustomerID: user?.UserID,
          BankID: params?.bankID,
          ad,
        }),
      );
      // In a client's form the income and years start blank or belong to the client, so they must
      // not end up in the user's own profile.
      if (!values.isForClient) keepProfileChanges(workRecord(values));
      showToast(strings.FINANCE_REQUEST_SENT);
      // Clearing the session and leaving the page are handed back to the form as a function
      // instead of being run here.
      return () => {
        AppSession.getInstance().resetFinanceData();
        navigate('Home');
      };
    },
  });
  const { bankID, bank, isForClient } = form.values;
  // For a client the known values are replaced by an empty object, so that user details arriving
  // late have nothing to put into the client's form.
  useFollowed<Application>(form, isForClient ? {} : known, { user, profile });
  // This needs the form and so comes after it, which is why needs above is a function. Reading
  // terms while useForm itself is being called would fail, since the constant is not initialised
  // yet.
  const terms = useBankTerms(form, ad?.PostID);

  /** A company's own values are kept aside while it fills in the form for a client. */
  function changeApplicant() {
    // The tick is not set on its own: isForClient comes with whichever values are loaded. An own
    // income of 900 is parked when the box is ticked, the client starts with an empty one, and
    // unticking brings the 900 back.
    const session = AppSession.getInstance();
    if (isForClient) {
      // If the session holds no parked form, the freshly derived starting values take its place.
      // The current bank is put over either, so an older copy of it does not return.
      const own = (session.financeFormData as Application | null) ?? known;
      form.reset({ ...own, bank });
      session.resetFinanceData();
    } else {
      // The own values must be parked before the reset replaces them.
      session.setFinanceFormData(form.values);
      form.reset(applicationForClient(form.values, isPriceFixed));
    }
  }

  const heading = HEADINGS[bankID];
  const banner = localName(bank?.BannerImageMobileAr, bank?.BannerImageMobileEn);
  const isCompany = isSignedIn && Number(user?.RoleID) !== ROLE_IDS.INDIVIDUAL;
  return (
    <Screen
      title={strings.FINANCE}
      isArrow
      isNarrow
      screenID={STATIC_SCREEN_ID.FINANCE_APPLICATION}
      scroll={{ refreshControl }}
      style={styles.content}
    >
      {refreshButton}
      {terms.isLoading && !banner && <Pulse style={[styles.banner, styles.toCome]} />}
      {!!banner && (
        <StoredPicture address={API.BASE_STORAGE_URL + banner} fit="contain" style={styles.banner} />
      )}
      {heading && (
        <AppText size={16} weight="extraBold" align="center" accessibilityRole="header">
          {strings[heading]}
        </AppText>
      )}
      {terms.hasFailed && <FailedNotice onRetry={terms.retry} />}
      {isCompany && (
        <TickRow text={strings.SHOWROOM_REPRESENTATIVE} isChecked={isForClient} onPress={changeApplicant} />
      )}
      <SectionTitle icon="calculator" text={strings.FINANCING_INFORMATION} isAi={false} />
      <FinancingFields form={form} isPriceFixed={isPriceFixed} />
      <SectionTitle icon="bag" text={strings.WORK_INFORMATION} isAi={false} />
      <WorkFields form={form} hasOccupation={bankID !== BANK.ARAB} />
      <TextField
        label={strings.EXTRA_INCOME_AMOUNT}
        unit={strings.JOD}
        kind="amount"
        {...form.field('extraIncome')}
      />
      <SectionTitle icon="user" text={strings.CUSTOMER_INFORMATION} isAi={false} />
      <ApplicantFields form={form} />
      <TickRow text={strings.BANK_TERMS_APPLY} {...form.tick('isAgreed')} />
      <AppButton
        kind="main"
        label={strings.SUBMIT}
        disabled={!form.values.isAgreed}
        isBusy={form.isBusy}
        onPress={form.submit}
      />
    </Screen>
  );
}

/**
 * The ratio fixes the banner's height before the picture loads: 360 wide gives 181 high. The
 * placeholder shares this style, so the content below does not jump.
 */
const useStyles = createStyles(() => ({
  content: { paddingTop: grw(8), paddingHorizontal: grw(16), gap: grw(4) },
  banner: { width: '100%', aspectRatio: 720 / 362, borderRadius: grw(12), marginBottom: grw(8) },
  toCome: { backgroundColor: COLORS.LINE_LIGHT },
}));
