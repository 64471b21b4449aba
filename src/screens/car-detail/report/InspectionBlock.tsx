/*
 * Shows the short form of a car's inspection: the summary on top, then the overview or a retry
 * notice, then a button to the full report. The loading state comes in through the inspection
 * prop, and the retry calls the reload passed in with it, so nothing is fetched or stored here.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { InspectionSummary } from '@/components/report/InspectionSummary';
import { openReport } from '@/components/report/openReport';
import { ReportOverview } from '@/components/report/ReportOverview';
import { COLORS, grw } from '@/data/constants';
import { readyScreen } from '@/data/navigation/readyScreen';
import type { InspectionReport, PublicAd, ReportScore, SellerProfile } from '@/data/types';

import type { CarExtras } from '../useCarExtras';

type Props = {
  ad: PublicAd;
  gradixReport: InspectionReport;
  seller: SellerProfile;
  reportScores: ReportScore[];
  isTooNew: boolean;
  inspection: CarExtras['inspection'];
  reload: () => void;
};

/** The inspection's summary, with a link to the full report. */
export function InspectionBlock({ inspection, reload, ...report }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Runs once for each mount, and hands React whatever readyScreen returns as the effect's
  // cleanup.
  useEffect(() => readyScreen('TarvInspectionReport'), []);
  const isLoading = inspection === 'loading';
  return (
    <View>
      <InspectionSummary {...report} isLoading={isLoading} hidesInvitation={false} />
      {inspection === 'failed' ? (
        <FailedNotice onRetry={reload} />
      ) : (
        <ReportOverview {...report} isLoading={isLoading} isInReport={false} />
      )}
      <AppButton
        kind="quiet"
        label={strings.SEE_TARV_INSPECTION_REPORT}
        onPress={() => openReport(report, { selectedItem: {} })}
        textColor={COLORS.RED}
        borderColor={COLORS.RED}
        style={styles.button}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  button: { marginTop: grw(12), marginHorizontal: grw(16) },
}));
