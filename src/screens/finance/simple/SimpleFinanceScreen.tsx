/*
 * Lets a buyer apply for a car, with a call button beside the submit button. The route brings the
 * ad, the seller and the bank; `useApplicant` brings the user's records, from which `firstRequest`
 * makes the starting values. `checkRequest` judges the values, and `send` passes them through
 * `requestBody` to `sendRequest`. The bank and the cash choice decide which fields show, by the
 * same `asksForWork` that the check and the body use, so a hidden work question is never demanded.
 * Calling and sending both need a signed-in user.
 */
import { createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { CarSummaryCard } from '@/components/cars/CarSummaryCard';
import { WorkInput } from '@/components/finance/WorkFields';
import { PhoneField } from '@/components/forms/PhoneField';
import { useFollowed } from '@/components/forms/useFollowed';
import { useForm } from '@/components/forms/useForm';
import { Icon } from '@/components/icons';
import { NotesInput } from '@/components/inputs/NotesInput';
import { Segments } from '@/components/inputs/Segments';
import { TextField } from '@/components/inputs/TextField';
import { Screen } from '@/components/layout/Screen';
import { SellerLine } from '@/components/profile/SellerLine';
import { grw, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import { askToSignIn } from '@/data/navigation/signInGate';
import { missingFieldsToast, showToast } from '@/data/toast';
import type { CarAd } from '@/data/types';
import { callNumber } from '@/data/utils/share';

import { SocialSecurityField } from '../SocialSecurityField';
import { useApplicant } from '../useApplicant';
import { sendRequest } from './requests';
import { asksForWork, checkRequest, firstRequest, requestBody, type SimpleRequest } from './simpleRequest';

/** A buyer leaves name and number for a car, to pay in cash or by finance. */
export function SimpleFinanceScreen({ route: { params } }: ScreenProps<'SimpleFinance'>) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const { user, profile, isSignedIn, refreshControl, refreshButton } = useApplicant();
  // The params may be absent; the empty object then leaves all three undefined, and the page
  // renders without the car's card.
  const { priceData: ad, adUserProfileObj: seller, bankID } = params ?? {};
  // Built anew on each render: the form takes it as its start, and `useFollowed` compares it with
  // the earlier one to bring late records into untouched fields.
  const known = firstRequest({ user, profile });

  // This page stays mounted below the sign-in and keeps its values.
  const signIn = () =>
    askToSignIn({ name: 'SimpleFinance', params, screenID: STATIC_SCREEN_ID.SIMPLE_FINANCE });

  const form = useForm<SimpleRequest>({
    initial: known,
    // The bank is not a form value, yet it decides whether the work answers are required, so it is
    // handed in here.
    check: (values) => checkRequest(values, bankID),
    onErrors: missingFieldsToast,
    // Signed out, this opens the sign-in and sends nothing, so the buyer has to submit again
    // afterwards. `sendRequest` throws when the answer holds no data, so the toast and the way
    // home are reached only after success. The move home is returned as a function, which leaves
    // its timing to the form.
    async send(values) {
      if (!isSignedIn) return signIn();
      await sendRequest(requestBody(values, { ...params, UserID: user?.UserID }));
      showToast(strings.REQUEST_SENT);
      return () => navigate('Home');
    },
  });
  // The user and profile are passed as the trigger, since `known` is a new object on every render
  // and would set off the effect each time.
  useFollowed<SimpleRequest>(form, known, { user, profile });

  const { isCash } = form.values;
  // For bank 1 with finance chosen, employer, years and social security are asked. Choosing cash
  // hides them and the income but doesn't clear them, so switching back shows what was typed;
  // `requestBody` keeps hidden answers out of the request.
  const hasWork = asksForWork(bankID, form.values);
  return (
    <Screen
      title={strings.SIMPLE_APPLY_NOW}
      isArrow
      isNarrow
      isCross
      screenID={STATIC_SCREEN_ID.SIMPLE_FINANCE}
      scroll={{ refreshControl }}
      style={styles.content}
      footer={
        <Row gap={8}>
          <AppButton
            kind="quiet"
            accessibilityLabel={strings.CALL_NOW}
            icon={<Icon name="phone" size={22} />}
            iconStyle={styles.icon}
            onPress={() => (isSignedIn ? callNumber(ad?.ContactPhoneNumber) : signIn())}
            style={styles.call}
          />
          <AppButton
            kind="main"
            label={strings.APPLY_NOW}
            isBusy={form.isBusy}
            onPress={form.submit}
            style={styles.apply}
          />
        </Row>
      }
    >
      {refreshButton}
      {ad && <CarSummaryCard ad={ad as CarAd} />}
      <Row style={styles.seller}>
        <SellerLine
          seller={seller}
          name={seller?.CompanyName || seller?.FirstName}
          city={
            localName(seller?.CityArabicName, seller?.CityName) || localName(ad?.CityArabicName, ad?.CityName)
          }
        />
      </Row>
      <Segments
        label={strings.SIMPLE_APPLY_NOW}
        value={isCash}
        options={[
          { value: false, text: strings.SIMPLE_FINANCE_TEXT },
          { value: true, text: strings.CASH },
        ]}
        onChange={(chosen) => form.set({ isCash: chosen })}
        isWide
      />
      <TextField kind="name" label={strings.SIMPLE_FIN_NAME} {...form.field('name')} />
      <PhoneField {...form.control('phone')} />
      {!isCash && <WorkInput name="income" kind="wholeAmount" {...form.field('income')} />}
      {hasWork && (
        <>
          <WorkInput name="employer" {...form.field('employer')} />
          <WorkInput name="years" kind="wholeYears" {...form.field('years')} />
          <SocialSecurityField {...form.control('hasSocialSecurity')} />
        </>
      )}
      {bankID !== 1 && <NotesInput {...form.field('notes')} label={strings.MESSAGE_OPTIONAL} />}
    </Screen>
  );
}

/**
 * At 1 against 3, the call button gets a quarter of the width left after the gap and the submit
 * button the rest.
 */
const useStyles = createStyles(() => ({
  content: { paddingHorizontal: grw(16), paddingTop: grw(8), gap: grw(4) },
  seller: { marginVertical: grw(8) },
  call: { flex: 1 },
  apply: { flex: 3 },
  icon: { marginHorizontal: 0 },
}));
