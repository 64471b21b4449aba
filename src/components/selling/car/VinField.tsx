/*
 * Renders the VIN input with an info icon that opens a help dialog. Leaving the field starts the
 * isRefused check without waiting for it; the answer is dropped here, since the check itself
 * erases a refused VIN through the form. Only the dialog's visibility is local state.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { TextField } from '@/components/inputs/TextField';
import { VinInfoModal } from '@/components/selling/VinInfoModal';
import { COLORS } from '@/data/constants';

import type { CarFormHandle } from './carRules';

type Props = {
  form: CarFormHandle;
  /**
   * Disables the input; the help dialog does not depend on it.
   */
  isLocked?: boolean;
  /** From `useVinCheck`. */
  isRefused: (vin: string) => Promise<boolean>;
};

/** The VIN may stay empty. */
export function VinField({ form, isLocked = false, isRefused }: Props) {
  const strings = useStrings();
  const [isHelpOpen, setHelpOpen] = useState(false);
  return (
    <>
      <TextField
        {...form.field('vin')}
        label={`${strings.VIN} ${strings.OPTIONAL_TEXT}`}
        disabled={isLocked}
        kind="vin"
        onBlur={() => void isRefused(form.values.vin)}
        icon={<Icon name="info" size={20} color={COLORS.PRIMARY} />}
        iconLabel={strings.INFO}
        onPressIcon={() => setHelpOpen(true)}
      />
      <VinInfoModal isVisible={isHelpOpen} onClose={() => setHelpOpen(false)} />
    </>
  );
}
