import { Image } from 'expo-image';
import { memo, type ReactNode, type Ref } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppText } from '@/components/base';
import { ChevronDownIcon } from '@/components/icons';
import { API, COLORS, grw } from '@/data/constants';
import { textOf } from '@/data/utils/values';

import { ColorSwatch } from './ColorSwatch';
import {
  Asterisk,
  fieldBorder,
  FieldLabel,
  pressedField,
  useFieldMessage,
  useFieldStyles,
  type FieldError,
} from './FieldParts';

export type PickerFieldProps = {
  ref?: Ref<View>;
  label: string;
  /** Shows a red asterisk before the label. */
  required?: boolean;
  /** An empty text, no value and "null-null" count as nothing chosen. */
  text?: string | number | null;
  onPress?: () => void;
  disabled?: boolean;
  error?: FieldError;
  /** Shown under the field; red while there is an error. */
  hint?: string;
  /** Shows the label on the border also while nothing is chosen. */
  hasTopLabel?: boolean;
  isColor?: boolean;
  /** Without the "#". */
  colorCode?: string | null;
  /** Path under `API.GRADIX_BASE_URL`. */
  picture?: string | null;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const isNothing = (value: unknown) => value == null || value === '' || value === 'null-null';

/** The select-style field of the listing, booking, garage and parts forms. */
export const PickerField = memo(function PickerField({ ref, ...props }: PickerFieldProps) {
  const { label, text, disabled = false, error } = props;
  const s = useFieldStyles();
  const isChosen = !isNothing(text);
  const { told, message } = useFieldMessage(props);

  return (
    <View ref={ref} style={[s.frame, props.style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isChosen ? `${label}, ${textOf(text)}` : label}
        aria-disabled={disabled}
        {...told}
        disabled={disabled}
        onPress={props.onPress}
        style={({ pressed }) => [s.box, fieldBorder(error), disabled && s.disabled, pressed && pressedField]}
      >
        <View style={s.shown}>
          <AppText size={14} color={isChosen ? COLORS.GRAY_33 : COLORS.GRAY} numberOfLines={1}>
            {!isChosen && props.required && <Asterisk size={14} />}
            {isChosen ? text : label}
          </AppText>
        </View>
        {props.picture && (
          <Image
            accessibilityLabel=""
            source={API.GRADIX_BASE_URL + props.picture}
            contentFit="contain"
            style={{ width: grw(28), height: grw(28) }}
          />
        )}
        {props.isColor && <ColorSwatch code={props.colorCode} />}
        {props.icon}
        <View style={s.end}>
          <ChevronDownIcon />
        </View>
        {(isChosen || props.hasTopLabel) && <FieldLabel text={label} isStarred={props.required} />}
      </Pressable>
      {message}
    </View>
  );
});
