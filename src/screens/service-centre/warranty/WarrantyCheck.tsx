/*
 * Takes a VIN, asks the server about it and shows the warranty below the form when the answer
 * names a make. The VIN and the last result live in one form state, so a result can't outlast the
 * VIN it was found for. The button and the keyboard's search key both go through `form.submit`.
 * The title and the line above the field come from the centre and are left out when empty.
 */
import { View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/forms/useForm';
import { TextField } from '@/components/inputs/TextField';
import { DividerLine } from '@/components/layout/DividerLine';
import { narrowColumn } from '@/components/styles/narrowColumn';
import { COLORS, grw, MAX_LENGTH } from '@/data/constants';
import { showToast } from '@/data/toast';

import type { WarrantyTexts } from '../records';
import { checkWarranty, type WarrantyCheckResult } from '../requests';
import { WarrantyResult } from './WarrantyResult';

/** Looks up a car's warranty by its VIN. */
export function WarrantyCheck({ warrantyTexts }: { warrantyTexts?: WarrantyTexts }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // `send` may use `form` because it runs after this call has returned.
  const form = useForm<{ vin: string; result?: WarrantyCheckResult }>({
    initial: { vin: '' },
    // Editing the VIN clears the result.
    follow: ({ vin }) => (vin === undefined ? {} : { result: undefined }),
    // The empty field is tested first, so the message about length is kept for a VIN that was
    // begun. `MAX_LENGTH.VIN` serves as the least length here, so a VIN of exactly that length
    // passes.
    check: ({ vin }) => ({
      vin: !vin
        ? 'FIELD_REQUIRED'
        : vin.length < MAX_LENGTH.VIN
          ? 'MINIMUM_17_CHARACTERS_REQUIRED'
          : undefined,
    }),
    eager: ['vin'],
    onErrors: () => showToast(strings.PLEASE_ENTER_VIN),
    async send() {
      await form.ask(
        ['vin'],
        ({ vin }) => checkWarranty(vin),
        (result) => {
          // The result is stored even without a make; the test of `Make` in the markup then keeps
          // it off the screen, and this toast is all the user sees.
          if (!result?.Make) showToast(strings.NO_RECORD_FOUND.trim());
          return { result };
        },
      );
    },
  });
  const { result } = form.values;
  const title = localName(warrantyTexts?.WarrantyTitleAr, warrantyTexts?.WarrantyTitleEn);
  const line = localName(warrantyTexts?.WarrantyTitle1Ar, warrantyTexts?.WarrantyTitle1En);

  return (
    <View style={styles.content}>
      {!!title && (
        <AppText size={16} weight="extraBold" accessibilityRole="header">
          {title}
        </AppText>
      )}
      {!!line && (
        <AppText size={13} color={COLORS.GRAY}>
          {line}
        </AppText>
      )}
      <DividerLine />
      <TextField
        label={strings.VIN}
        {...form.field('vin')}
        kind="vin"
        returnKeyType="search"
        onSubmitEditing={form.submit}
      />
      <AppButton kind="main" label={strings.CHECK} isBusy={form.isBusy} onPress={form.submit} />
      {!!result?.Make && <WarrantyResult result={result} />}
    </View>
  );
}

const useStyles = createStyles(() => ({
  content: { ...narrowColumn, gap: grw(10), padding: grw(16) },
}));
