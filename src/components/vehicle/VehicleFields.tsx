import { useState, type Ref } from 'react';
import { ActivityIndicator, type View } from 'react-native';

import { createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { PickerField } from '@/components/inputs/PickerField';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { PickerModal } from '@/components/pickers/PickerModal';
import { COLORS, PICKER_ID, type PickerID } from '@/data/constants';
import type { FilterOption, YearOption } from '@/data/filters/types';
import { chooseVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

import type { useVehicleLists } from './useVehicleLists';

type Field = keyof VehicleIdentity;

type VehicleFieldsProps = {
  value: VehicleIdentity;
  /** Called with the choice and the fields that it clears; not for a choice that changes nothing. */
  onChange: (change: Partial<VehicleIdentity>, field: Field) => void;
  /** A field's list is about to open. */
  onOpen?: (field: Field) => void;
  /** "Make" unless given. */
  makeLabel?: string;
  /** "Group" unless given. */
  groupLabel?: string;
  makes?: readonly FilterOption[];
  years?: readonly YearOption[];
  lists: ReturnType<typeof useVehicleLists>;
  /** The model may be chosen before its group. */
  isGroupOptional?: boolean;
  /** Shows the chosen make's logo. */
  hasLogo?: boolean;
  /** Names the group as its list does, in English. */
  hasEnglishGroup?: boolean;
  /** Fields whose value is known for sure. */
  isLocked?: (field: Field) => boolean;
  /** A field's error: `form.mark`. */
  mark?: (field: Field) => { ref?: Ref<View>; error?: string; required?: boolean };
  /** Shown under the field, even while it has an error. */
  hints?: { year?: string };
};

const KINDS: Record<Field, PickerID> = {
  make: PICKER_ID.MAKE,
  year: PICKER_ID.YEAR,
  group: PICKER_ID.GROUP,
  model: PICKER_ID.MODEL,
};

/**
 * Make, year, group and model, each opened by the one before it:
 *
 *     const lists = useVehicleLists(form.values);
 *     <VehicleFields value={form.values} onChange={form.set} makes={meta.makes} years={years} lists={lists} mark={form.mark} />
 */
export function VehicleFields({
  value,
  onChange,
  onOpen,
  makeLabel,
  groupLabel,
  makes,
  years,
  lists,
  isGroupOptional,
  hasLogo,
  hasEnglishGroup,
  isLocked = () => false,
  mark,
  hints,
}: VehicleFieldsProps) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const [picker, setPicker] = useState<{ field: Field; isOpen: boolean }>({ field: 'make', isOpen: false });
  const { make, year, group, model } = value;
  const hasGroups = lists.groups.length > 0;
  // A kept car may know only one name of its group.
  const shownGroup = lists.groups.find(({ GroupName }) => GroupName === group?.GroupName) ?? group;
  const isWaiting = lists.isLoading && <ActivityIndicator size="small" color={COLORS.PRIMARY} />;

  const options = { make: makes, year: years, group: lists.groups, model: lists.models }[picker.field];
  const close = () => setPicker({ field: picker.field, isOpen: false });
  const open = (field: Field) => () => {
    onOpen?.(field);
    setPicker({ field, isOpen: true });
  };

  function choose(option: FilterOption & Partial<YearOption>) {
    close();
    const { field } = picker;
    const change = chooseVehicle(value, field, field === 'year' ? option.YearCode! : option);
    if (change) onChange(change, field);
  }

  return (
    <>
      <Row gap={8} align="flex-start">
        <PickerField
          {...mark?.('make')}
          style={styles.make}
          label={makeLabel ?? strings.MAKE}
          text={localName(make?.MakeArabicName, make?.MakeName)}
          picture={hasLogo ? make?.ImgURL : undefined}
          disabled={isLocked('make')}
          onPress={open('make')}
        />
        <PickerField
          {...mark?.('year')}
          style={styles.year}
          hint={hints?.year}
          label={strings.YEAR}
          text={year}
          disabled={!make || isLocked('year')}
          onPress={open('year')}
        />
      </Row>
      {lists.hasFailed && <FailedNotice onRetry={lists.retry} />}
      {(hasGroups || group) && (
        <PickerField
          {...mark?.('group')}
          required={mark?.('model').required}
          label={groupLabel ?? strings.GROUP}
          text={
            hasEnglishGroup
              ? shownGroup?.GroupName
              : localName(shownGroup?.GroupArabicName, shownGroup?.GroupName)
          }
          disabled={!year || lists.isLoading || isLocked('group')}
          icon={!!year && !group && isWaiting}
          onPress={open('group')}
        />
      )}
      <PickerField
        {...mark?.('model')}
        label={strings.MODEL}
        text={localName(model?.ModelArabicCode, model?.ModelCode)}
        disabled={
          !year ||
          lists.isLoading ||
          !lists.models.length ||
          (hasGroups && !group && !isGroupOptional) ||
          isLocked('model')
        }
        icon={!!year && !hasGroups && isWaiting}
        onPress={open('model')}
      />
      <PickerModal<FilterOption & Partial<YearOption>>
        key={picker.field}
        isVisible={picker.isOpen}
        kind={KINDS[picker.field]}
        options={options}
        onSelect={choose}
        onClose={close}
      />
    </>
  );
}

const useStyles = createStyles(() => ({ make: { flex: 3 }, year: { flex: 2 } }));
