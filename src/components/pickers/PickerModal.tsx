import { useState } from 'react';
import { FlatList } from 'react-native';

import { useStrings } from '@/components/base';
import { PICKER_ID, type PickerID } from '@/data/constants';

import { isUnavailable, kindOf, searchOptions, type OptionRecord } from './kinds';
import { OptionRow, rowHeight } from './OptionRow';
import { LoadingOptions, NothingFound, OptionSheet, sheetList } from './OptionSheet';

type PickerModalProps<Option> = {
  /** The kind of the options: how they are searched and drawn. */
  kind: PickerID;
  /** Absent while they load. */
  options: readonly Option[] | null | undefined;
  onSelect: (option: Option, kind: PickerID) => void;
  onClose: () => void;
  /** The sheet is on screen while this is true. */
  isVisible: boolean;
  /** Above the list, for a kind that serves several fields. */
  label?: string;
};

/** Each row's offset, calculated without measuring. */
function layoutOf(options: readonly OptionRecord[], id: PickerID) {
  let end = 0;
  return options.map((option, index) => {
    const length = rowHeight(option, id);
    end += length;
    return { index, length, offset: end - length };
  });
}

/**
 * The shared sheet for choosing from a list. It never closes itself: the caller clears its flag
 * in `onSelect`, or keeps the sheet open for more choices.
 */
export function PickerModal<Option>(props: PickerModalProps<Option>) {
  const { kind: id, options: given, onSelect } = props;
  const strings = useStrings();
  const [typed, setTyped] = useState('');
  const { title, heading = title, hasNoSearch } = kindOf(id);
  const options = searchOptions(given ?? [], id, typed);
  const layout = layoutOf(options as readonly OptionRecord[], id);

  function choose(option: Option) {
    if (isUnavailable(option as OptionRecord, id)) return;
    // Several cities are ticked in turn, from one search.
    if (id !== PICKER_ID.LOCATION) setTyped('');
    onSelect(option, id);
  }

  return (
    <OptionSheet
      title={(heading ? strings[heading] : (props.label ?? strings.SELECT)).trim()}
      isVisible={props.isVisible}
      onClose={props.onClose}
      search={
        hasNoSearch
          ? undefined
          : {
              text: typed,
              onChange: setTyped,
              placeholder: `${strings.SEARCH} ${title ? strings[title] : ''}`,
            }
      }
    >
      <FlatList
        {...sheetList}
        // Each search starts at its first row.
        key={typed}
        data={options}
        getItemLayout={(_, index) => layout[index]}
        initialNumToRender={14}
        keyExtractor={(_, index) => String(index)}
        ListEmptyComponent={given ? NothingFound : LoadingOptions}
        renderItem={({ item }) => (
          <OptionRow option={item as OptionRecord} id={id} onPress={() => choose(item)} />
        )}
      />
    </OptionSheet>
  );
}
