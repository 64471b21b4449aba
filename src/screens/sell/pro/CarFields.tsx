/*
 * Renders the car's part of a sell request on top of a form that the parent owns. Fields read
 * `form.values` and write back through `form.set`, so validation, sending and resetting stay with
 * the parent. The state kept here is which dialog is open. Choices about the vehicle pass through
 * `followVehicle` before they reach the form, because one choice can affect other fields.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createStyles, useIsArabic, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { ListField } from '@/components/forms/ListField';
import type { Form } from '@/components/forms/useForm';
import { Icon } from '@/components/icons';
import { TextField } from '@/components/inputs/TextField';
import { MileageField } from '@/components/inputs/MileageField';
import { NotesInput } from '@/components/inputs/NotesInput';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { CarConditionInfoModal } from '@/components/report/CarConditionInfoModal';
import { SectionTitle } from '@/components/selling/SectionTitle';
import { VinInfoModal } from '@/components/selling/VinInfoModal';
import type { useVehicleLists } from '@/components/vehicle/useVehicleLists';
import { VehicleFields } from '@/components/vehicle/VehicleFields';
import { PhoneVerificationModal } from '@/components/verification/PhoneVerificationModal';
import { usedCarConditions } from '@/data/api/services/listingOptions';
import { COLORS, PICKER_ID, ROLE_IDS } from '@/data/constants';
import { withoutDiallingCode } from '@/data/utils/phoneCountry';
import type { AdMeta, LoginUser } from '@/data/types';
import { noVehicle } from '@/data/vehicle/identity';

import { followVehicle, type ProRequest } from './proRequest';

/**
 * `meta` may be absent, so the pickers must cope without options. `UserID` is required here
 * because the phone verification dialog is given it.
 */
type Props = {
  form: Form<ProRequest>;
  meta?: AdMeta;
  lists: ReturnType<typeof useVehicleLists>;
  user: LoginUser & { UserID: number };
};

/**
 * One value names the open dialog, so two can't be open at once; undefined means that none is.
 */
type Dialog = 'vin' | 'condition' | 'phone';

/** The fields that describe the car. */
export function CarFields({ form, meta, lists, user }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  const [dialog, setDialog] = useState<Dialog>();
  // `make` is needed on its own because opening the make picker resets the vehicle with
  // `noVehicle` and then puts the current make back. `condition` is cleared in the same step, and
  // its field stays disabled until there is a `model` again.
  const { make, model, city, condition, source, phoneNumber, country } = form.values;
  // Kept as a variable because the field's own `error` is replaced by a readable message. That
  // prop has to come after the spread, since the later one wins in JSX.
  const vin = form.field('vin');
  const closeDialog = () => setDialog(undefined);

  // The years are copied before being reversed, since `reverse` works in place and would alter the
  // shared `meta` on each render. The phone number can't be typed here: pressing its field opens
  // the verification dialog. That dialog hands `setState` an updater function, so it is called
  // with the current number and country, and its result is merged into the form. Where no number
  // without a dialling code can be derived, the field shows the number as stored.
  return (
    <View>
      <TextField
        {...vin}
        kind="vin"
        error={vin.error && strings.MINIMUM_17_CHARACTERS_REQUIRED}
        label={strings.VIN_OR_CHASSIS_NO}
        icon={<Icon name="info" size={20} color={COLORS.PRIMARY} />}
        iconLabel={strings.INFO}
        onPressIcon={() => setDialog('vin')}
      />
      <TextField
        label={`${strings.PLATE_NUMBER} (${strings.OPTIONAL})`}
        value={form.values.plateNumber ?? ''}
        onChangeText={(plateNumber) => form.set({ plateNumber })}
        kind="shortPlate"
      />
      <ListField
        {...form.mark('city')}
        label={strings.CITY}
        kind={PICKER_ID.CITY}
        options={meta?.cities}
        names={[city.CityArabicName, city.CityName]}
        onChoose={(chosen) => form.set({ city: chosen })}
      />
      <VehicleFields
        value={form.values}
        onChange={(change, field) => form.set(followVehicle(change, field, lists.known))}
        // Clears the fields that depend on the make.
        onOpen={(field) => field === 'make' && form.set({ ...noVehicle, make, condition: null })}
        makes={meta?.makes}
        years={[...(meta?.years ?? [])].reverse()}
        lists={lists}
        isGroupOptional
        mark={form.mark}
      />
      <PhoneNumberInput
        {...form.mark('phoneNumber')}
        country={country}
        value={withoutDiallingCode(phoneNumber) ?? phoneNumber}
        disabled
        onPress={() => setDialog('phone')}
      />
      <SectionTitle icon="clipboard" text={strings.DETAILS} isAi={false} />
      <View>
        <ListField
          {...form.mark('condition')}
          label={strings.CAR_CONDITION}
          kind={PICKER_ID.USED_CAR_CONDITION}
          options={usedCarConditions}
          names={[condition?.NameAr, condition?.Name]}
          onChoose={(chosen) => form.set({ condition: chosen })}
          disabled={!model}
        />
        {/* Over the field, not in it, so that it works while the field is disabled. */}
        <IconButton
          icon="info"
          size={20}
          color={COLORS.PRIMARY}
          label={strings.INFO}
          onPress={() => setDialog('condition')}
          style={styles.info}
        />
      </View>
      <TextField
        {...form.field('price')}
        label={strings.ASKING_PRICE}
        kind="wholeAmount"
        unit={strings.JOD}
      />
      <ListField
        {...form.mark('source')}
        label={strings.CAR_SOURCE}
        kind={PICKER_ID.CAR_SOURCES}
        options={meta?.CarSources}
        names={[source?.TypeArabicName, source?.TypeName]}
        onChoose={(chosen) => form.set({ source: chosen })}
      />
      <MileageField
        {...form.field('mileage')}
        unit={form.values.mileageUnit}
        units={['KM', 'Miles']}
        onChangeUnit={(mileageUnit) => form.set({ mileageUnit })}
      />
      <NotesInput {...form.field('notes')} label={strings.DESCRIBE_YOUR_CAR} />
      <VinInfoModal isVisible={dialog === 'vin'} onClose={closeDialog} />
      <CarConditionInfoModal isVisible={dialog === 'condition'} onClose={closeDialog} />
      <PhoneVerificationModal
        isVisible={dialog === 'phone'}
        onClose={closeDialog}
        number={withoutDiallingCode(phoneNumber)}
        country={country}
        userID={user.UserID}
        roleID={user.RoleID ?? ROLE_IDS.INDIVIDUAL}
        locale={isArabic ? 'ar' : 'en'}
        setState={(update) => form.set(update({ phoneNumber, country }) as Partial<ProRequest>)}
      />
    </View>
  );
}

/**
 * Absolute positioning takes the info button out of the layout, so it lies over the condition
 * field without moving it. The horizontal edge comes from `d.end` and not from a fixed side, so
 * the offset of 46 is measured from whichever edge the direction gives.
 */
const useStyles = createStyles((d) => ({ info: { position: 'absolute', top: 22, [d.end]: 46 } }));
