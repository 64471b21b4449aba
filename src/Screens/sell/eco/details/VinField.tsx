/*
 * Takes an optional VIN and asks the server about it when the input loses focus. A refused VIN is
 * explained in a toast and removed from both the form and the stored draft. The info icon opens a
 * help dialog.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { VinInfoModal } from '@/components/selling/VinInfoModal';
import { COLORS, MAX_LENGTH } from '@/data/constants';
import { store } from '@/data/store';
import { updateEcoPackageData } from '@/data/store/EcoPackageReducer';
import { CustomToast } from '@/data/toast';

import type { CarFormHandle } from './CarDetailsForm';
import { vinRefusal } from './requests';

/** The VIN may stay empty; one that the market has already is taken back. */
export function VinField({ form }: { form: CarFormHandle }) {
  const strings = useStrings();
  const [isHelpOpen, setHelpOpen] = useState(false);
  const { vin } = form.values;

  async function check() {
    // An empty VIN is allowed, so it needs no request.
    if (!vin) return;
    // The user is read from the store at the moment of asking. Nothing waits for this answer, so
    // the user can go on to the next step while it is under way.
    const refusal = await vinRefusal(vin, store.getState().loginReducer.loginUser);
    if (!refusal) return;
    CustomToast(refusal);
    form.set({ vin: '' });
    // The next step may have been reached meanwhile.
    store.dispatch(updateEcoPackageData({ VIN: '' }));
  }

  return (
    <>
      <LabeledTextInput
        {...form.field('vin')}
        placeholder={`${strings.VIN} ${strings.OPTIONAL_TEXT}`}
        autoCapitalize="characters"
        maxLength={MAX_LENGTH.VIN}
        onBlur={() => void check()}
        icon={<Icon name="info" size={20} color={COLORS.PRIMARY} />}
        iconLabel={strings.VIN}
        onPressIcon={() => setHelpOpen(true)}
      />
      <VinInfoModal visible={isHelpOpen} closeModal={() => setHelpOpen(false)} />
    </>
  );
}
