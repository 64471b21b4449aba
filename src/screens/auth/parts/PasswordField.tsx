/*
 * Wraps the labelled input for passwords and keeps the hidden or shown state locally, so each
 * field on a screen is toggled by itself.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { EyeOffIcon, Icon } from '@/components/icons';
import { LabeledTextInput, type LabeledTextInputProps } from '@/components/inputs/LabeledTextInput';
import { COLORS, MAX_LENGTH } from '@/data/constants';

/**
 * The omitted props are set after the spread and belong to this component. `maxLength` and
 * `autoCapitalize` come before it, so a caller can replace them.
 */
type Props = Omit<LabeledTextInputProps, 'secureTextEntry' | 'icon' | 'onPressIcon' | 'iconLabel'>;

/** Hidden until its eye is pressed. */
export function PasswordField(props: Props) {
  const strings = useStrings();
  const [isHidden, setHidden] = useState(true);
  return (
    <LabeledTextInput
      maxLength={MAX_LENGTH.PASSWORD}
      autoCapitalize="none"
      {...props}
      // Signs of a password keep their order also in Arabic.
      isPhoneNumber={!!props.value}
      secureTextEntry={isHidden}
      icon={isHidden ? <Icon name="eye" size={20} color={COLORS.GRAY} /> : <EyeOffIcon />}
      iconLabel={isHidden ? strings.SHOW_PASSWORD : strings.HIDE_PASSWORD}
      onPressIcon={() => setHidden(!isHidden)}
    />
  );
}
