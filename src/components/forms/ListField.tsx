import { useState, type Ref } from 'react';
import type { View } from 'react-native';

import { useLocalName } from '@/components/base';
import { PickerField, type PickerFieldProps } from '@/components/inputs/PickerField';
import { PickerModal } from '@/components/pickers/PickerModal';
import type { PickerID } from '@/data/constants';

type Props<Option> = Omit<PickerFieldProps, 'selectedValue' | 'onPress'> & {
  ref?: Ref<View>;
  kind: PickerID;
  /** Absent while they are on their way: the sheet says so. */
  options: readonly Option[] | undefined;
  /** What is chosen, in Arabic and English. */
  names: [arabic?: string | null, english?: string | null];
  onChoose: (option: Option) => void;
};

/** A field with the sheet from which it is filled. */
export function ListField<Option>({ kind, options, names, onChoose, ...field }: Props<Option>) {
  const localName = useLocalName();
  /** Absent until it is opened for the first time: a form has many of these. */
  const [isOpen, setOpen] = useState<boolean>();
  return (
    <>
      <PickerField {...field} selectedValue={localName(...names)} onPress={() => setOpen(true)} />
      {isOpen !== undefined && (
        <PickerModal
          flatListRender={isOpen}
          pickerTypeId={kind}
          data={options}
          fieldName={field.label}
          setValue={(option) => {
            setOpen(false);
            onChoose(option);
          }}
          onCross={() => setOpen(false)}
        />
      )}
    </>
  );
}
