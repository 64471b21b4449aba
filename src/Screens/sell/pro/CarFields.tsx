/*
 * Renders the car request form and connects its choices to the lists they depend on. Values live
 * in the form passed in and options in the lists passed in; only the open picker and the open
 * dialog are kept here. Pressing a picker field goes through open, and the one PickerModal hands
 * its option to choose, which writes the form and, where needed, asks for the next list. Fields
 * are disabled to hold the order: make, year, then group and model, then condition.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useIsArabic, useLocalName, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { Icon } from '@/components/icons';
import type { useForm } from '@/components/forms/useForm';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { NotesInput } from '@/components/inputs/NotesInput';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { PickerField } from '@/components/inputs/PickerField';
import { PickerModal } from '@/components/pickers/PickerModal';
import { CarConditionInfoModal } from '@/components/report/CarConditionInfoModal';
import { VinInfoModal } from '@/components/selling/VinInfoModal';
import { PhoneVerificationModal } from '@/components/verification/PhoneVerificationModal';
import { usedCarConditionArray } from '@/data/api/services/listingOptions';
import { COLORS, MAX_LENGTH, PICKER_ID, ROLL_IDS, STATIC_SCREEN_ID, type PickerID } from '@/data/constants';
import { slicedynamicNumber } from '@/data/filters';
import type { LoginUser } from '@/data/types';

import type { ProRequest } from './proRequest';
import { UnitChoice } from './UnitChoice';
import type { CarLists } from './useCarLists';

/**
 * user must carry a UserID, since the phone verification needs it; a missing RoleID falls back to
 * the individual role.
 */
type Props = {
  form: ReturnType<typeof useForm<ProRequest>>;
  lists: CarLists;
  user: LoginUser & { UserID: number };
};

/**
 * One value for three dialogs, so two can never be open together.
 */
type Dialog = 'vin' | 'condition' | 'phone';

/** What the owner tells about the car. */
export function CarFields({ form, lists, user }: Props) {
  const strings = useStrings();
  const isArabic = useIsArabic();
  const localName = useLocalName();
  const [picker, setPicker] = useState<PickerID>();
  const [dialog, setDialog] = useState<Dialog>();
  // city is read below without a null check, unlike make, model, condition and source, so the form
  // must hold a city object from the first render.
  const { make, year, group, model, city, condition, source, phoneNumber, country } = form.values;
  const closeDialog = () => setDialog(undefined);

  // Built anew on each render, so a picker that is already open gets its rows when a list arrives.
  // Until the meta data is there, the entries taken from it are undefined.
  const options: Partial<Record<PickerID, readonly object[] | undefined>> = {
    [PICKER_ID.CITY]: lists.meta?.cities,
    [PICKER_ID.MAKE]: lists.meta?.makes,
    [PICKER_ID.YEAR]: lists.years,
    [PICKER_ID.GROUP]: lists.groups,
    [PICKER_ID.MODEL]: lists.models,
    [PICKER_ID.USED_CAR_CONDITION]: usedCarConditionArray,
    [PICKER_ID.CAR_SOURCES]: lists.meta?.CarSources,
  };

  // Opening any picker while the meta data is missing asks for it again, which lets a failed first
  // load recover. The make picker clears the dependent fields on opening, before anything is
  // chosen.
  function open(id: PickerID) {
    if (!lists.meta) lists.loadMeta();
    // What hangs on the make is chosen anew.
    if (id === PICKER_ID.MAKE) form.set({ year: null, group: null, model: null, condition: null });
    setPicker(id);
  }

  function choose(option: any) {
    // Closing first does not disturb the switch: picker is still the value of this render, and
    // only the next one sees undefined.
    setPicker(undefined);
    switch (picker) {
      case PICKER_ID.CITY:
        return form.set({ city: option });
      case PICKER_ID.MAKE:
        // The same make needs no new request while its models are loaded. If its request failed or
        // is still running, hasModels is false and choosing it again loads again.
        if (option.MakeID === make?.MakeID && lists.hasModels) return;
        form.set({ make: option });
        return lists.chooseMake(option);
      case PICKER_ID.YEAR:
        // Choosing the year already set would only repeat the request. After the make picker was
        // opened the year is null, so picking 2020 once more passes this test and loads the
        // series.
        if (option.YearCode === year || !make) return;
        form.set({ year: option.YearCode });
        return lists.chooseYear(make, option.YearCode);
      case PICKER_ID.GROUP:
        if (option.GroupName === group) return;
        form.set({ group: option.GroupName });
        // No request here: the hook filters the models it already has by this name.
        return lists.chooseGroup(option.GroupName);
      case PICKER_ID.MODEL:
        return form.set({ model: option });
      case PICKER_ID.USED_CAR_CONDITION:
        return form.set({ condition: option });
      case PICKER_ID.CAR_SOURCES:
        return form.set({ source: option });
    }
  }

  // Shown in both the group and the model field, as isLoading does not tell which request is
  // running.
  const waiting = lists.isLoading ? <LoadingIndicator size="small" /> : undefined;
  // Bundles the icon, its handler and its label, so that an input takes them in one spread.
  const info = (shown: Dialog, label: string) => ({
    icon: <Icon name="info" size={20} color={COLORS.PRIMARY} />,
    onPressIcon: () => setDialog(shown),
    iconLabel: label,
  });
  // The phone number is not typed here: the input is read-only and a press opens the verification
  // modal. That modal passes setState an updater function, as for React state, so it is called
  // with the current number and country and its result is merged into the form. PickerModal needs
  // an id even while closed, which is why the make stands in when no picker is open.
  return (
    <View>
      <LabeledTextInput
        {...form.field('vin')}
        {...info('vin', strings.VIN)}
        inputErrorText={strings.MINIMUM_17_CHARACTERS_REQUIRED}
        placeholder={strings.VIN_OR_CHASSIS_NO}
        isShowAsterisk
        maxLength={MAX_LENGTH.VIN}
        autoCapitalize="characters"
      />
      <LabeledTextInput
        placeholder={`${strings.PLATE_N0} (${strings.OPTIONAL})`}
        value={form.values.plateNumber ?? ''}
        onChangeText={(plateNumber) => form.set({ plateNumber })}
        maxLength={MAX_LENGTH.VIN}
      />
      <PickerField
        {...form.mark('city')}
        label={strings.CITY}
        isShowAsterisk
        selectedValue={localName(city.CityArabicName, city.CityName)}
        onPress={() => open(PICKER_ID.CITY)}
      />
      <PickerField
        {...form.mark('make')}
        label={strings.MAKE}
        isShowAsterisk
        selectedValue={localName(make?.MakeArabicName, make?.MakeName)}
        onPress={() => open(PICKER_ID.MAKE)}
      />
      <PickerField
        {...form.mark('year')}
        label={strings.YEAR}
        isShowAsterisk
        selectedValue={year}
        disabledPicker={!make}
        onPress={() => open(PICKER_ID.YEAR)}
      />
      {lists.hasGroups && (
        <PickerField
          {...form.mark('group')}
          label={strings.GROUP}
          isShowAsterisk
          selectedValue={group}
          disabledPicker={!year || lists.isLoading}
          icon={waiting}
          onPress={() => open(PICKER_ID.GROUP)}
        />
      )}
      <PickerField
        {...form.mark('model')}
        label={strings.MODEL}
        isShowAsterisk
        selectedValue={localName(model?.ModelArabicCode, model?.ModelCode)}
        disabledPicker={!make || !year || lists.isLoading}
        icon={waiting}
        onPress={() => open(PICKER_ID.MODEL)}
      />
      <PhoneNumberInput
        {...form.mark('phoneNumber')}
        country={country}
        value={slicedynamicNumber(phoneNumber) ?? phoneNumber}
        isShowAsterisk
        editable={false}
        onPress={() => setDialog('phone')}
        screenID={STATIC_SCREEN_ID.PRO_CAR_FORM}
      />
      <PickerField
        {...form.mark('condition')}
        label={strings.CAR_CONDITION}
        isShowAsterisk
        selectedValue={localName(condition?.NameAr, condition?.Name)}
        disabledPicker={!model}
        icon={
          <IconButton
            icon="info"
            size={20}
            color={COLORS.PRIMARY}
            label={strings.CAR_CONDITION}
            onPress={() => setDialog('condition')}
          />
        }
        onPress={() => open(PICKER_ID.USED_CAR_CONDITION)}
      />
      <LabeledTextInput
        {...form.field('price')}
        placeholder={strings.ASKING_PRICE}
        isShowAsterisk
        keyboardType="number-pad"
        currencyUnit={strings.JOD}
      />
      <PickerField
        {...form.mark('source')}
        label={strings.CAR_SOURCE}
        isShowAsterisk
        selectedValue={localName(source?.TypeArabicName, source?.TypeName)}
        onPress={() => open(PICKER_ID.CAR_SOURCES)}
      />
      <UnitChoice value={form.values.mileageUnit} onChange={(mileageUnit) => form.set({ mileageUnit })}>
        <LabeledTextInput
          {...form.field('mileage')}
          placeholder={strings.MILAGE}
          isShowAsterisk
          keyboardType="number-pad"
        />
      </UnitChoice>
      <NotesInput {...form.field('notes')} placeholder={strings.DESCRIBE_YOUR_CAR} />

      <PickerModal
        flatListRender={picker !== undefined}
        pickerTypeId={picker ?? PICKER_ID.MAKE}
        data={picker && options[picker]}
        setValue={choose}
        onCross={() => setPicker(undefined)}
      />
      <VinInfoModal visible={dialog === 'vin'} closeModal={closeDialog} />
      <CarConditionInfoModal visible={dialog === 'condition'} closeModal={closeDialog} />
      <PhoneVerificationModal
        visible={dialog === 'phone'}
        closeModal={closeDialog}
        phoneValue={slicedynamicNumber(phoneNumber)}
        country={country}
        UserID={user.UserID}
        RoleID={user.RoleID ?? ROLL_IDS.INDIVIDUAL}
        locale={isArabic ? 'ar' : 'en'}
        isArabic={isArabic}
        setState={(update) => form.set(update({ phoneNumber, country }) as Partial<ProRequest>)}
      />
    </View>
  );
}
