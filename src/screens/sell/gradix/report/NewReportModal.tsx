/*
 * Shows a dialog with two stages, told apart by isContinue: first a report number is typed and
 * passed to onFind, then the same main button calls onContinue. It searches for nothing itself;
 * the caller controls the stage, the busy state and the visibility. The only thing it keeps is the
 * VIN and the report number, which start from the draft in the store.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { TextField } from '@/components/inputs/TextField';
import { COLORS, grw } from '@/data/constants';
import { store } from '@/data/store';
import { textOf } from '@/data/utils/values';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** Looks for the report with the typed number. */
  onFind: (reportNo: string) => void;
  isBusy?: boolean;
  /** The report is found: the ad shows it now. */
  isContinue?: boolean;
  onContinue: () => void;
};

/** Puts a newer report of the same car in place of the listing's. */
export function NewReportModal({ isVisible, onClose, isContinue = false, ...props }: Props) {
  const strings = useStrings();
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={onClose}
      title={isContinue ? strings.NOTE : strings.GET_NEW_REPORT_DATA}
    >
      <Content {...props} isContinue={isContinue} onClose={onClose} />
    </ModalFrame>
  );
}

/**
 * The state lives here and not in NewReportModal, so it starts afresh from the store whenever
 * ModalFrame mounts its content anew.
 */
function Content(props: Omit<Props, 'isVisible'>) {
  const { isContinue, isBusy, onClose, onFind, onContinue } = props;
  const styles = useStyles();
  const strings = useStrings();
  // Read once at mounting and without a subscription: a later change of the draft does not alter
  // the VIN shown or overwrite what is being typed.
  const [{ vin, reportNo: given }] = useState(() => store.getState().gradixListing);
  // Serves both stages. Once the report is found, the number shown as the new one is this typed
  // text, not a value read again from the draft.
  const [reportNo, setReportNo] = useState(textOf(given));
  return (
    <View style={styles.content}>
      <AppText size={14} color={COLORS.GRAY}>
        {isContinue ? strings.UPDATE_NEW_REPORT : strings.PLEASE_USE_NEW_GRADIX_REPORT_NUMBER}
      </AppText>
      <Fact name={isContinue ? strings.VIN_NUMBER : strings.VIN} value={vin} />
      {isContinue ? (
        <Fact name={strings.NEW_REPORT_NO} value={reportNo} />
      ) : (
        <TextField
          required
          label={strings.GRADIX_REPORT_NUMBER}
          value={reportNo}
          kind="reportNumber"
          onChangeText={setReportNo}
          error={!reportNo && strings.FIELD_REQUIRED}
        />
      )}
      <Row gap={12}>
        <AppButton kind="quiet" label={strings.CANCEL} onPress={onClose} style={styles.button} />
        <AppButton
          kind="main"
          label={isContinue ? strings.CONTINUE : strings.GET_REPORT}
          isBusy={isBusy}
          onPress={() => (isContinue ? onContinue() : onFind(reportNo))}
          style={styles.button}
        />
      </Row>
    </View>
  );
}

/**
 * The value may be null, as with a draft that has no VIN; the row and its name are drawn all the
 * same.
 */
function Fact({ name, value }: { name: string; value?: string | null }) {
  return (
    <Row gap={8} justify="space-between">
      <AppText size={14} color={COLORS.GRAY}>
        {name}
      </AppText>
      <AppText size={14} weight="bold">
        {value}
      </AppText>
    </Row>
  );
}

const useStyles = createStyles(() => ({
  content: { gap: grw(12), paddingHorizontal: grw(16), paddingBottom: grw(16) },
  button: { flex: 1 },
}));
