import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { TextField } from '@/components/inputs/TextField';
import { DividerLine } from '@/components/layout/DividerLine';
import { COLORS, grw, MAX_LENGTH } from '@/data/constants';
import { CustomToast } from '@/data/toast';

import type { WarrantyTexts } from '../records';
import { checkWarranty, type WarrantyCheckResult } from '../requests';
import { WarrantyResult } from './WarrantyResult';

type State = {
  vin: string;
  /** Check was pressed with an empty field. */
  isMissing: boolean;
  result?: WarrantyCheckResult;
};

/** Looks up a car's warranty by its VIN. */
export function WarrantyCheck({ warrantyTexts }: { warrantyTexts?: WarrantyTexts }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const [{ vin, isMissing, result }, setState] = useState<State>({ vin: '', isMissing: false });
  const [isBusy, setBusy] = useState(false);
  const isShort = !!vin && vin.length < MAX_LENGTH.VIN;
  const title = localName(warrantyTexts?.WarrantyTitleAr, warrantyTexts?.WarrantyTitleEn);
  const line = localName(warrantyTexts?.WarrantyTitle1Ar, warrantyTexts?.WarrantyTitle1En);

  const type = (next: string) =>
    setState((before) => ({
      vin: next,
      isMissing: before.isMissing && !next,
      result: next ? before.result : undefined,
    }));

  async function check() {
    Keyboard.dismiss();
    if (!vin || isShort) {
      CustomToast(strings.PLEASE_ENTER_VIN);
      if (!vin) setState({ vin, isMissing: true });
      return;
    }
    setBusy(true);
    try {
      const found = (await checkWarranty(vin)) ?? {};
      // Who has emptied the field waits for nothing.
      setState((now) => (now.vin ? { ...now, result: found } : now));
      if (!found.Make) CustomToast(strings.NO_RECORD_FOUND.trim());
    } catch {
      CustomToast(strings.SOME_THING_WENT_WRONG);
    }
    setBusy(false);
  }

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
        value={vin}
        onChangeText={type}
        kind="vin"
        error={isShort ? strings.MINIMUM_17_CHARACTERS_REQUIRED : isMissing}
        returnKeyType="search"
        onSubmitEditing={() => void check()}
      />
      <AppButton kind="main" label={strings.CHECK} onPress={() => void check()} />
      {isBusy ? <LoadingIndicator size="large" /> : !!result?.Make && <WarrantyResult result={result} />}
    </View>
  );
}

const useStyles = createStyles(() => ({ content: { gap: grw(10), padding: grw(16) } }));
