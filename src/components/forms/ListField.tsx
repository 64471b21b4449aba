import { useState, type Ref } from 'react';
import type { View } from 'react-native';

import { useLocalName } from '@/components/base';
import { PickerField, type PickerFieldProps } from '@/components/inputs/PickerField';
import { PickerModal } from '@/components/pickers/PickerModal';
import type { PickerID } from '@/data/constants';

type Props<Option> = Omit<PickerFieldProps, 'text' | 'onPress'> & {
  ref?: Ref<View>;
  kind: PickerID;
  /** Undefined while loading; the sheet then shows a loading state. */
  options: readonly Option[] | undefined;
  /** The name of the chosen option. */
  names: [arabic?: string | null, english?: string | null];
  onChoose: (option: Option) => void;
};

/** A select field that opens its options in a bottom sheet. */
export function ListField<Option>({ kind, options, names, onChoose, ...field }: Props<Option>) {
  const localName = useLocalName();
  /** Undefined until first opened: the sheet is mounted lazily, since a form has many of them. */
  const [isOpen, setOpen] = useState<boolean>();
  return (
    <>
      <PickerField {...field} text={localName(...names)} onPress={() => setOpen(true)} />
      {isOpen !== undefined && (
        <PickerModal
          isVisible={isOpen}
          kind={kind}
          options={options}
          label={field.label}
          onSelect={(option) => {
            setOpen(false);
            onChoose(option);
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
