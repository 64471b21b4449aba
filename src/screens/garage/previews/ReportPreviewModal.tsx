/*
 * Previews the built-in sample report in a dialog, with a button that opens the same report in
 * full. Both views get one constant object, so nothing is requested to fill the preview.
 */
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { PageScroll } from '@/components/layout/PageScroll';
import { openReport } from '@/components/report/openReport';
import { ReportOverview } from '@/components/report/ReportOverview';
import { COLORS, grw } from '@/data/constants';

import { sampleCar, sampleReport, sampleScores, sampleSeller } from './sampleReport';

/**
 * Kept outside the component, so it is the same object on every render. isInReport is passed
 * separately to the overview and so isn't handed to openReport.
 */
const report = {
  gradixReport: sampleReport,
  reportScores: sampleScores,
  ad: sampleCar,
  seller: sampleSeller,
  isTooNew: false,
};

/** A sample inspection report. */
export function ReportPreviewModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalFrame isVisible={isVisible} onClose={onClose} title={strings.GRADIX_REPORT} isScrollable={false}>
      <PageScroll style={styles.overview}>
        <ReportOverview {...report} isInReport={false} />
      </PageScroll>
      <View style={styles.footer}>
        <AppButton kind="main" label={strings.SEE_FULL_REPORT} onPress={() => openReport(report)} />
      </View>
    </ModalFrame>
  );
}

/**
 * The overview may shrink, which keeps the footer with its button in view when the report is
 * taller than the dialog.
 */
const useStyles = createStyles(() => ({
  overview: { flexShrink: 1 },
  footer: { padding: grw(16), borderTopWidth: 1, borderColor: COLORS.LINE },
}));
