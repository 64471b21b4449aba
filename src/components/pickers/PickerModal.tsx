import type { PickerID, ScreenID } from '@/data/constants';

export type PickerModalProps<Option> = {
  /** The kind of the options: how they are searched and drawn. */
  pickerTypeId: PickerID;
  data: readonly Option[] | null | undefined;
  setValue: (option: Option, kind: PickerID) => void;
  /** `SORT_BY` only: called after `setValue`. */
  setSortValue?: (option: Option) => void;
  onCross: () => void;
  /** The sheet is on screen while this is true. */
  flatListRender: boolean;
  fromScreenID?: ScreenID;
};

export function PickerModal<Option>(_: PickerModalProps<Option>) {
  return null;
}
