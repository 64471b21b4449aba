import { Image } from 'expo-image';
import { memo, type ReactNode, type Ref } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { ChevronDownIcon } from '@/components/icons';
import { API, COLORS, grw } from '@/data/constants';

import { ColorSwatch } from './ColorSwatch';
import {
  Asterisk,
  fieldBorder,
  FieldLabel,
  FieldMessage,
  pressedField,
  useFieldMessage,
  useFieldStyles,
} from './FieldParts';

export type PickerFieldProps = {
  ref?: Ref<View>;
  label: string;
  /** A red mark before the label. */
  isShowAsterisk?: boolean;
  /** An empty text, no value and "null-null" count as nothing chosen. */
  selectedValue?: string | number | null;
  onPress?: () => void;
  disabledPicker?: boolean;
  /** Makes the value text itself inert; the rest of the box still answers. */
  disabledModel?: boolean;
  /** Shows the label on the border also while nothing is chosen. */
  topLabel?: boolean;
  /** Red border and the message line. */
  inputError?: boolean;
  /** Red border alone. */
  borderError?: boolean;
  /** The message line as a hint. */
  showHelperText?: boolean;
  inputErrorText?: string;
  isColorPicker?: boolean;
  /** Without the "#". */
  ColorCode?: string | null;
  /** Path under `API.GRADIX_BASE_URL`. */
  imageUrl?: string | null;
  icon?: ReactNode;
  /** The field chooses among the user's car locations. */
  loc?: boolean;
  carLocationArray?: readonly unknown[] | null;
  selectedLocation?: string | null;
  style?: StyleProp<ViewStyle>;
  parentStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

const isNothing = (value: unknown) => value == null || value === '' || value === 'null-null';

/** What the field shows as chosen; nothing when it shows its label. */
function pickedText({ selectedValue, loc, carLocationArray, selectedLocation }: PickerFieldProps) {
  if (!isNothing(selectedValue)) return String(selectedValue);
  // A user with few locations sees the first one before choosing.
  const isPreset = loc && (carLocationArray?.length ?? 0) <= 2;
  if (!isPreset || isNothing(selectedLocation) || selectedLocation === 'undefined - undefined')
    return undefined;
  return selectedLocation as string;
}

/** The select-style field of the listing, booking, garage and parts forms. */
export const PickerField = memo(function PickerField({ ref, ...props }: PickerFieldProps) {
  const { label, disabledPicker = false, inputError } = props;
  const s = useFieldStyles();
  const strings = useStrings();
  const text = pickedText(props);
  const message = props.inputErrorText ?? strings.FIELD_REQUIRED;
  const isChosen = !isNothing(props.selectedValue);
  const { id, told } = useFieldMessage(!!inputError, message);

  return (
    <View ref={ref} style={[s.frame, props.parentStyle]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[label, text].filter(Boolean).join(', ')}
        aria-disabled={disabledPicker}
        {...told}
        disabled={disabledPicker}
        onPress={props.onPress}
        style={({ pressed }) => [
          s.box,
          fieldBorder(inputError || props.borderError),
          disabledPicker && s.disabled,
          pressed && pressedField,
          props.style,
        ]}
        testID={props.testID}
      >
        <View style={s.shown}>
          <AppText
            size={14}
            color={isChosen ? COLORS.GRAY_33 : COLORS.GRAY}
            numberOfLines={1}
            // Taking the touch on the words keeps it from the box.
            onPress={props.disabledModel ? () => undefined : undefined}
            suppressHighlighting
          >
            {text === undefined && props.isShowAsterisk && <Asterisk size={14} />}
            {text ?? label}
          </AppText>
        </View>
        {props.imageUrl && (
          <Image
            source={API.GRADIX_BASE_URL + props.imageUrl}
            contentFit="contain"
            style={{ width: grw(28), height: grw(28) }}
          />
        )}
        {props.isColorPicker && <ColorSwatch code={props.ColorCode} />}
        {props.icon}
        <View style={s.end}>
          <ChevronDownIcon />
        </View>
        {(isChosen || props.topLabel) && <FieldLabel text={label} isStarred={props.isShowAsterisk} />}
      </Pressable>
      {(props.showHelperText || inputError) && (
        <FieldMessage id={id} color={inputError ? COLORS.RED : COLORS.GRAY}>
          {message}
        </FieldMessage>
      )}
    </View>
  );
});
