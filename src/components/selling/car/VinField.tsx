import { useRef, useState } from 'react';

import { useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { TextField } from '@/components/inputs/TextField';
import { VinInfoModal } from '@/components/selling/VinInfoModal';
import { COLORS } from '@/data/constants';
import { CustomToast } from '@/data/toast';

import type { CarFormHandle } from './carForm';

type Props = {
  form: CarFormHandle;
  isLocked?: boolean;
  /** Asks whether the market has a car with this VIN already. */
  refusalOf: (vin: string) => Promise<string | undefined>;
  /** The next step may have been reached meanwhile. */
  onRefused?: () => void;
};

/** The VIN may stay empty; one that is refused is taken back. */
export function VinField({ form, isLocked = false, refusalOf, onRefused }: Props) {
  const strings = useStrings();
  const [isHelpOpen, setHelpOpen] = useState(false);
  const { vin } = form.values;
  const field = form.field('vin');
  /** An answer for a VIN that was changed meanwhile says nothing. */
  const asked = useRef<string>(undefined);

  async function check() {
    if (!vin) return;
    asked.current = vin;
    const refusal = await refusalOf(vin);
    if (!refusal || asked.current !== vin) return;
    CustomToast(refusal);
    form.set({ vin: '' });
    onRefused?.();
  }

  return (
    <>
      <TextField
        {...field}
        onChangeText={(text) => {
          asked.current = undefined;
          field.onChangeText(text);
        }}
        label={`${strings.VIN} ${strings.OPTIONAL_TEXT}`}
        disabled={isLocked}
        kind="vin"
        onBlur={() => void check()}
        icon={<Icon name="info" size={20} color={COLORS.PRIMARY} />}
        iconLabel={strings.INFO}
        onPressIcon={() => setHelpOpen(true)}
      />
      <VinInfoModal visible={isHelpOpen} closeModal={() => setHelpOpen(false)} />
    </>
  );
}
