import { useEffect, useRef } from 'react';
import { Pressable, View, type TextInput } from 'react-native';

import { createStyles, Row, useDirection, useStrings } from '@/components/base';
import { CloseIcon, FilterIcon, Icon } from '@/components/icons';
import { SearchField } from '@/components/inputs/SearchField';
import { COLORS, grw } from '@/data/constants';

import { openFilters, type FiltersCaller } from './openFilters';

type SearchBarProps = FiltersCaller & {
  placeholder?: string;
  /** Without it the field keeps its own text. */
  value?: string | null;
  onChangeText?: (text: string) => void;
  /** The search button and the keyboard's search key. */
  onSearch?: () => void;
  /** The query in force: colours the search button. */
  query?: string | null;
  onClose?: () => void;
  /** Filters are in force: a dot on the filter icon. */
  isAlerted?: boolean;
};

/** Right after the bar appears, so that the keyboard opens with it. */
const FOCUS_AFTER = 5;

/** The text search of a list, in place of its pills bar. */
export function SearchBar(props: SearchBarProps) {
  const { placeholder, value, query } = props;
  const s = useStyles();
  const strings = useStrings();
  const { flip } = useDirection();
  const field = useRef<TextInput>(null);

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Row style={s.bar}>
      <SearchField
        ref={field}
        accessibilityLabel={placeholder ?? strings.SEARCH}
        onChangeText={props.onChangeText}
        onSubmitEditing={props.onSearch}
        placeholder={placeholder}
        placeholderTextColor={COLORS.LIGHT_BLACK}
        style={s.box}
        value={value === undefined ? undefined : (value ?? '')}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.SEARCH}
          onPress={() => {
            field.current?.blur();
            props.onSearch?.();
          }}
          style={s.button}
        >
          <Icon name="search" size={20} color={query || value ? COLORS.RED : '#8E8E93'} />
        </Pressable>
      </SearchField>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings.CLOSE}
        onPress={props.onClose}
        style={s.button}
      >
        <CloseIcon style={s.cross} />
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={strings.FILTER}
        onPress={() => openFilters(props)}
        style={s.button}
      >
        <View style={{ transform: flip }}>
          <FilterIcon isAlerted={props.isAlerted} />
        </View>
      </Pressable>
    </Row>
  );
}

const useStyles = createStyles((d) => ({
  bar: { minHeight: 48, paddingHorizontal: grw(12), gap: grw(4), backgroundColor: COLORS.WHITE },
  box: { flex: 1, minWidth: 0 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cross: { width: grw(15), height: grw(15) },
}));
