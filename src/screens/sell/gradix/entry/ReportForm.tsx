/*
 * Collects the VIN, and for a used car the report number, then passes them to startListing once
 * the option lists have come. The values can be typed, come from the route's params, or be read
 * from a pasted link, which either holds both numbers or a code to look up. Rules between fields
 * live in reportEntry: followEntry clears what a change of condition makes stale, isFilled enables
 * the next button and checkEntry finds the errors. The user's role decides which parts are shown.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { useForm } from '@/components/forms/useForm';
import { usePending } from '@/components/forms/usePending';
import { TextField } from '@/components/inputs/TextField';
import { Segments } from '@/components/inputs/Segments';
import { OrDivider } from '@/components/layout/OrDivider';
import { openBooking } from '@/components/report/booking';
import { TermsAgreementRow } from '@/components/terms/TermsAgreementRow';
import { API, COLORS, grw, ROLE_IDS } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { tables } from '@/data/strings';

import { EntryStep } from './EntryStep';
import { carNamed, checkEntry, followEntry, isFilled, readLink, type ReportEntry } from './reportEntry';
import { findReportByCode } from './requests';
import { startListing } from './startListing';
import type { EntryMeta } from './useEntryMeta';
import { useStopOnLeave } from './useStopOnLeave';

type Props = {
  /**
   * Params may be missing; the form then starts as a used car.
   */
  params: ScreenProps<'GradixReport'>['route']['params'];
  entry: EntryMeta;
  overlay: ReactNode;
};

const showTerms = () =>
  navigate('AboutUs', {
    url: `${API.UI_URL}public/terms-conditions-mobile`,
    title: tables.arabic.TERMS_AND_CONDITION,
  });

/** The seller names the car by its report, by the report's link, or as a new car by its VIN. */
export function ReportForm({ params, entry, overlay }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Without a signed-in user this is NaN, which equals no role: the condition switch stays hidden,
  // while the booking offer still shows for a used car.
  const role = Number(useAppSelector((state) => state.login.loginUser?.RoleID));
  const isDealership = role === ROLE_IDS.DEALERSHIP;
  const form = useForm<ReportEntry>({
    initial: {
      isUsed: params?.IsUsed ?? true,
      ...carNamed(params?.VINNumber, params?.reportNo),
      link: '',
      isTermsAgreed: false,
    },
    check: checkEntry,
    follow: followEntry,
    eager: ['vin'],
    // Editing these fields during the request discards its result.
    async send() {
      await form.ask(['isUsed', 'vin', 'reportNo'], async ({ isUsed, vin, reportNo }, signal) => {
        await entry.ready();
        // A new car has an empty report number, because followEntry cleared it, and is sent with
        // '0' instead. The signal is checked first since ready() can't be aborted and startListing
        // changes the draft at once.
        if (!signal.aborted) await startListing({ vin, reportNo: isUsed ? reportNo : '0', isUsed }, signal);
      });
    },
  });
  const { isUsed } = form.values;
  // True for a showroom alone; a dealership's new car keeps the step name GRADIX_REPORTS and is
  // told apart by its segments.
  const isNewCar = role === ROLE_IDS.SHOWROOM && !isUsed;

  // An effect event sees the current isUsed without being a dependency of the effect. Were isUsed
  // a dependency, a dealership's own choice would be set back to the param at once.
  const chooseCondition = useEffectEvent((isUsedNow?: boolean) => {
    if (isUsedNow !== undefined && isUsedNow !== isUsed) form.set({ isUsed: isUsedNow });
  });
  // Does nothing on the first run, as the form already started with this value; it matters when
  // the mounted screen receives another condition.
  useEffect(() => chooseCondition(params?.IsUsed), [params?.IsUsed]);

  useStopOnLeave(form);

  const { isPending: isReading, track } = usePending();
  // Takes the link field's changes, so it must store the text itself before trying to read it. A
  // link ending in report/, a VIN and a number fills both fields directly; one ending in r/abc12
  // asks the server for the report of code 'abc12'.
  function paste(link: string) {
    form.set({ link });
    const read = readLink(link);
    // Text that can't be read as a link leaves the VIN and the report number as they were.
    if (!read) return;
    if ('vin' in read) return form.set(read);
    // Editing these fields during the request discards its result.
    track(
      form.ask(
        ['link', 'vin', 'reportNo'],
        () => findReportByCode(read.code),
        (report) => report && carNamed(report.VIN, report.SerialNumber),
      ),
    );
  }

  // The fields for the report number and the link are hidden for a new car, and followEntry has
  // emptied them by then. The next button needs a VIN that isn't empty, not a full one: with 16
  // characters it can be pressed, and checkEntry then names the error. The booking offer is shown
  // to a dealership for either condition, and to others for a used car unless they are
  // individuals.
  return (
    <EntryStep
      name={isNewCar ? 'NEW_CAR' : 'GRADIX_REPORTS'}
      isNewCar={isNewCar}
      next={{ onPress: form.submit, isBusy: form.isBusy, disabled: !isFilled(form.values) }}
      overlay={overlay}
    >
      <AppText size={13} color={COLORS.GRAY} style={styles.hint}>
        {isUsed ? strings.PLEASE_USE_GRADIX_REPORT_NUMBER : strings.PLEASE_USE_VIN_NUMBER}
      </AppText>
      {isDealership && (
        <Segments
          isWide
          label={strings.CAR_STATUS}
          value={isUsed}
          options={[
            { value: true, text: strings.GRADIX_USED },
            { value: false, text: strings.VIN_NEW },
          ]}
          onChange={(chosen) => form.set({ isUsed: chosen })}
        />
      )}
      {isUsed && (
        <TextField kind="reportNumber" {...form.field('reportNo')} label={strings.GRADIX_REPORT_NUMBER} />
      )}
      <TextField kind="vin" {...form.field('vin')} label={strings.VIN} />
      {isUsed && (
        <>
          <OrDivider />
          <TextField
            {...form.field('link')}
            label={strings.LINK_GRADIX_REPORT}
            kind="link"
            onChangeText={paste}
            icon={isReading ? <LoadingIndicator size="small" /> : undefined}
            iconLabel={strings.PLEASE_WAIT}
          />
        </>
      )}
      <TermsAgreementRow {...form.tick('isTermsAgreed')} onTerms={showTerms} />
      {(isDealership || (isUsed && role !== ROLE_IDS.INDIVIDUAL)) && (
        <View style={styles.booking}>
          <AppText size={14} weight="bold" align="center">
            {strings.DONT_YOU_HAVE_GRADIX_REPORT}
          </AppText>
          <AppButton kind="quiet" label={strings.BOOK_AN_APPOINTMENT} onPress={() => void openBooking({})} />
        </View>
      )}
    </EntryStep>
  );
}

const useStyles = createStyles(() => ({
  hint: { marginBottom: grw(4) },
  booking: {
    gap: grw(12),
    marginTop: grw(16),
    padding: grw(16),
    borderRadius: grw(12),
    backgroundColor: COLORS.SMOKE_WHITE,
  },
}));
