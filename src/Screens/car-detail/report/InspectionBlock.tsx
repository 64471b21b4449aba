/*
 * Stacks the summary of an inspection, an overview of the report and a button that opens the whole
 * report. All three are fed from the same props, so the report screen gets the very data that this
 * block was drawn from, plus an empty selectedItem.
 */
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { InspectionSummary } from '@/components/report/InspectionSummary';
import { ReportOverview } from '@/components/report/ReportOverview';
import { COLORS, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';
import type { InspectionReport, PublicAd, ReportScore, SellerProfile } from '@/data/types';

type Props = {
  responseObj: PublicAd;
  gradixReport: InspectionReport;
  adUserProfileObj: SellerProfile;
  svgReportScoreArray: ReportScore[];
  isLessThan24Hrs: boolean;
};

/** What the inspection found, and the way to its whole report. */
export function InspectionBlock(props: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // The summary takes the ad under the name carObject, so responseObj is split off before the rest
  // is spread. A field added to Props reaches the summary, the overview and the report screen
  // alike.
  const { responseObj, ...report } = props;
  return (
    <View>
      <InspectionSummary carObject={responseObj} {...report} hideBookAnAppointment={false} />
      <ReportOverview {...props} onNewReport={false} />
      <AppButton
        kind="quiet"
        placeHolder={strings.SEE_TARV_INSPECTION_REPORT}
        onPress={() => navigate('TarvInspectionReport', { ...props, selectedItem: {} })}
        textColor={COLORS.TARV_RED}
        borderColor={COLORS.TARV_RED}
        style={styles.button}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  button: { marginTop: grw(12), marginHorizontal: grw(16) },
}));
