/*
 * Collects the details of a car and saves them. The outer component waits for the start lists,
 * because the inner one builds its first values from them. From then on `useForm` holds the
 * values, while the vehicle lists and the series are looked up from them and write their findings
 * back with `form.set`. A car being edited gets two corrections after the form appears: first its
 * engine and body from its series, then its group and model as the make's lists name them.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ListField } from '@/components/forms/ListField';
import { useForm, type Need } from '@/components/forms/useForm';
import { Icon } from '@/components/icons';
import { TextField } from '@/components/inputs/TextField';
import { MileageField } from '@/components/inputs/MileageField';
import { TickRow } from '@/components/inputs/TickRow';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { VinInfoModal } from '@/components/selling/VinInfoModal';
import { SeriesFields } from '@/components/vehicle/SeriesFields';
import { useSeries } from '@/components/vehicle/useSeries';
import { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { getPartsMeta } from '@/data/api/services/parts';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { COLORS, grw, PICKER_ID, STATIC_SCREEN_ID } from '@/data/constants';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';
import { useStartLists } from '@/data/store/useStartLists';
import { missingFieldsToast, showToast } from '@/data/toast';
import type { YearOption } from '@/data/filters/types';
import type { GarageCar } from '@/data/types';
import { KILOMETRES, MILES } from '@/data/vehicle/carForm';
import type { VehicleLists } from '@/data/vehicle/series';

import {
  checkGarage,
  chooseEngine,
  chooseGarageSpec,
  emptyForm,
  followGarage,
  formOfCar,
  formOfKnownSeries,
  formOfSeries,
  garageRequest,
  listedVehicle,
  listsOf,
  type GarageForm,
} from './garageForm';
import { saveCar } from './saveCar';

/**
 * `edited` and `isForGarage` together decide the main button: update for an edited car, else add
 * for the garage, else search.
 */
type GarageCarFormProps = {
  /** The car always stays in the garage; else a tick decides, and it may only be looked up. */
  isForGarage?: boolean;
  /** The car to change. */
  edited?: GarageCar;
  /** The car is saved and selected. */
  onSearch?: () => void;
  /**
   * Called only when `isForGarage` is set, since the cancel button is shown only then.
   */
  onCancel?: () => void;
  /** What was typed when the form was last in view. */
  draft?: GarageForm;
  saveDraft?: (values: GarageForm) => void;
};

/** Asks for a car so that the server can match it to its series. */
export function GarageCarForm(props: GarageCarFormProps) {
  const { isLoading, fuelTypes, BodyTypes, years } = useStartLists();
  // `CarForm` must not mount earlier: its initial values are made once, and an edited car's fuel
  // is looked up in these lists. With empty lists it would stay null.
  if (isLoading) return <LoadingIndicator />;
  return <CarForm {...props} options={listsOf(fuelTypes, BodyTypes)} years={years} />;
}

function CarForm({
  isForGarage = false,
  edited,
  onSearch,
  onCancel,
  draft,
  saveDraft,
  options,
  years,
}: GarageCarFormProps & { options: VehicleLists; years?: YearOption[] }) {
  const styles = useStyles();
  const strings = useStrings();
  const makes = useAppSelector((state) => state.parts.Makes);
  // An empty list counts as missing, so it is requested again.
  const hasMakes = !!makes?.length;
  // Of the answer only its loading state and its retry are used here; the makes themselves are
  // read from the store.
  const catalogue = useAnswerFor(hasMakes ? undefined : 'makes', () => getPartsMeta(STATIC_SCREEN_ID.MY_CAR));
  // Which explanation is open; undefined closes the dialog.
  const [help, setHelp] = useState<'vin' | 'registration'>();

  const form = useForm<GarageForm>({
    // A draft wins over the edited car's record, so what was typed before is not replaced.
    initial: () => draft ?? (edited ? formOfCar(edited, options) : emptyForm(options, isForGarage)),
    saveDraft,
    follow: followGarage,
    check: checkGarage,
    eager: ['vin', 'registrationNumber'],
    onErrors: missingFieldsToast,
    // A function, because `series` and `lists` are declared further down and need `form`
    // themselves; reading them right here would throw. The lists are needed only for an edited
    // car, whose group and model may still have to be corrected.
    needs: (): Need[] => [series, { isLoading: !!edited && lists.isLoading, retry: lists.retry }],
    async send(values, _, formID) {
      // A null `GarageID` stands for a car that is new to the garage.
      const problem = await saveCar(garageRequest(values, edited?.GarageID ?? null), formID);
      // This outcome ends without a message. Any other problem is a key of `strings`, which the
      // next line shows.
      if (problem === 'signed out') return;
      if (problem) return showToast(strings[problem]);
      if (isForGarage) showToast(edited ? strings.UPDATED_SUCCESSFULLY : strings.ADDED_TO_GARAGE);
      // The paths for a problem above don't return this function, so the reset belongs to a
      // successful save alone and a failed one leaves the entries in place.
      return () => {
        // The tick goes back to its start as well: set for the garage, cleared for a mere search.
        form.reset(emptyForm(options, isForGarage));
        onSearch?.();
      };
    },
  });
  const car = form.values;
  const lists = useVehicleLists(car, { needsSeries: true });
  // This converter serves a newly chosen model, where nothing is known yet. A kept car uses the
  // one passed to `loadSeries` below.
  const series = useSeries(form, options, (found) => formOfSeries(found, options));

  // The record of a kept car has the number of its series but not its engine or body as the form
  // needs them, so these are looked up. A draft already holds such choices and is left alone.
  const fill = useEffectEvent(() => {
    if (edited && !draft) series.loadSeries(car, (found) => formOfKnownSeries(found, edited, car, options));
  });
  // Runs once, when the form appears. Another `edited` car passed later does not fill the form
  // again; that takes a new mount.
  useEffect(() => fill(), []);

  // Another group or model would end the request for the series.
  const listed =
    edited && !series.isLoading && !series.hasFailed ? listedVehicle(car, lists.known) : undefined;
  // The effect depends on this flag and not on `listed`, which is a new object on each render and
  // would start the effect each time. Once "E-CLASS" has been replaced by the list's "E-Class",
  // `listedVehicle` returns undefined and the flag falls back to false.
  const isListedOtherwise = !!listed;
  // `listed` is set whenever this runs, because the effect checks the flag made from it.
  const rename = useEffectEvent(() => form.set(listed!));
  useEffect(() => {
    if (isListedOtherwise) rename();
  }, [isListedOtherwise]);

  // Gives a text field its info icon; a press opens the explanation that `shown` names.
  const info = (shown: typeof help, label: string) => ({
    icon: <Icon name="info" size={20} color={COLORS.PRIMARY} />,
    iconLabel: label,
    onPressIcon: () => setHelp(shown),
  });
  // Taken out of the JSX because the error is replaced there: whatever is wrong with the number,
  // even if it is empty, the field shows the message about its length.
  const vin = form.field('vin');
  const registrationNumber = form.field('registrationNumber');

  // Pressing the main button while signed out leads to the sign-in and submits nothing. The engine
  // code shows up only when the series offers some, and it may stay open, as `checkGarage` has no
  // rule for it.
  return (
    <View>
      {!hasMakes && !catalogue.isLoading && <FailedNotice onRetry={catalogue.retry} />}
      <VehicleFields
        value={car}
        onChange={series.chooseVehicle}
        makes={makes}
        years={years}
        lists={lists}
        hasLogo
        mark={form.mark}
        hints={{ year: lists.isYearUnknown ? strings.NO_SERIES_FOUND : undefined }}
      />
      <SeriesFields
        specs={car}
        onChoose={(choice) => form.set(chooseGarageSpec(car, choice))}
        onTypeCapacity={(engineCapacity) => form.set({ engineCapacity })}
        mark={form.mark}
        isLoading={series.isLoading}
        isDisabled={!car.model}
        isInAnyOrder
      />
      {car.engineCodes.length > 0 && (
        <ListField
          label={`${strings.ENGINE_CODE} (${strings.OPTIONAL})`}
          kind={PICKER_ID.ENGINE_CODE}
          options={car.engineCodes}
          names={[car.engineCode?.EngineCodeName, car.engineCode?.EngineCodeName]}
          onChoose={(code) => form.set(chooseEngine(car, code))}
        />
      )}
      <MileageField
        {...form.field('mileage')}
        unit={car.mileageUnit}
        units={[KILOMETRES, MILES]}
        onChangeUnit={(mileageUnit) => form.set({ mileageUnit })}
      />
      <Row gap={8} style={styles.notice}>
        <Icon name="info" size={20} color={COLORS.PRIMARY_DARK} />
        <AppText size={12} color={COLORS.PRIMARY_DARK} style={styles.noticeText}>
          {strings.VIN_REGISTRATION_MANDATORY.replace('\n', ' ')}
        </AppText>
      </Row>
      <TextField
        {...vin}
        {...info('vin', strings.VIN)}
        kind="vin"
        error={vin.error && strings.MINIMUM_17_CHARACTERS_REQUIRED}
        label={strings.VIN}
      />
      <TextField
        {...registrationNumber}
        {...info('registration', strings.REGISTRATION_NUMBER)}
        kind="registrationNumber"
        error={registrationNumber.error && strings.MINIMUM_10_DIGITS_REQUIRED}
        label={strings.REGISTRATION_NUMBER}
      />
      <Row gap={8} align="flex-start">
        <TextField
          {...form.field('plateCode')}
          kind="plateCode"
          label={strings.CODE}
          placeholder="  _ _  "
          style={styles.plateCode}
        />
        <TextField
          {...form.field('plateNumber')}
          kind="plateNumber"
          label={strings.PLATE_NUMBER}
          placeholder=""
          style={styles.grow}
        />
      </Row>
      {!isForGarage && <TickRow text={strings.ADD_TO_GARAGE} {...form.tick('isKept')} />}
      <Row gap={12} style={styles.buttons}>
        {isForGarage && (
          <AppButton kind="quiet" label={strings.CANCEL} onPress={onCancel} style={styles.grow} />
        )}
        <AppButton
          kind="main"
          label={edited ? strings.UPDATE : isForGarage ? strings.ADD_TEXT : strings.SEARCH}
          isBusy={form.isBusy}
          onPress={() => (isSignedIn() ? form.submit() : signInForGarage())}
          style={styles.grow}
        />
      </Row>
      <VinInfoModal
        isVisible={!!help}
        isRegistration={help === 'registration'}
        onClose={() => setHelp(undefined)}
      />
    </View>
  );
}

/** The app comes back to the garage as it was left. */
export const signInForGarage = () =>
  askToSignIn({ name: 'PartsCarSearch', screenID: STATIC_SCREEN_ID.MY_CAR });

const useStyles = createStyles(() => ({
  notice: {
    marginVertical: grw(8),
    padding: grw(12),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  noticeText: { flex: 1 },
  plateCode: { width: grw(88) },
  grow: { flex: 1 },
  buttons: { marginTop: grw(12) },
}));
