import { useState, type Ref } from 'react';
import type { View } from 'react-native';

import { Icon } from '@/components/icons';
import { PickerField, type PickerFieldProps } from '@/components/inputs/PickerField';
import { isSameDay, shownDay } from '@/components/pickers/calendar';
import { DayPickerModal } from '@/components/pickers/DayPickerModal';
import { COLORS } from '@/data/constants';

type Props = Omit<PickerFieldProps, 'text' | 'onPress' | 'icon'> & {
  ref?: Ref<View>;
  value: Date | null | undefined;
  onChange: (day: Date) => void;
  /** Repeats a failed request for the chosen day: called in place of `onChange` when that day is chosen again. */
  retry?: () => void;
  /** See `DayPickerModal`. */
  latest?: Date;
};

/** A date field that opens a calendar: `<DayField {...form.control('day')} label={strings.DATE} />`. */
export function DayField({ value, onChange, retry, latest, ...field }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerField
        {...field}
        text={shownDay(value)}
        icon={<Icon name="calendar" size={20} color={COLORS.PRIMARY} />}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <DayPickerModal
          title={field.label}
          day={value}
          latest={latest}
          onClose={() => setOpen(false)}
          onConfirm={(day) => {
            setOpen(false);
            if (retry && isSameDay(day, value)) retry();
            else onChange(day);
          }}
        />
      )}
    </>
  );
}
