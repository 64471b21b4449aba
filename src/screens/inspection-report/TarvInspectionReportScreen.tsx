/*
 * Shows a car's inspection report with its number on top and a reader that turns between sections.
 * The route's params carry the ad and perhaps the report; `useReport` fills in what is missing,
 * and its result is spread into the reader, the summary and the overview. Without an ad, a
 * not-found text takes the place of all this.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { Screen } from '@/components/layout/Screen';
import { AboutReport } from '@/components/report/AboutReport';
import { InspectionSummary } from '@/components/report/InspectionSummary';
import { ReportOverview } from '@/components/report/ReportOverview';
import { ReportReader } from '@/components/report/ReportReader';
import { COLORS, grw } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';

import { useReport } from './useReport';

/** The whole inspection of a car, a section at a time. */
export function TarvInspectionReportScreen({ route }: ScreenProps<'TarvInspectionReport'>) {
  const styles = useStyles();
  const strings = useStrings();
  // Used to jump to the top when the reader turns to another section, which would otherwise open
  // at the old scroll position.
  const scroller = useRef<ScrollView>(null);
  const params = route.params ?? {};
  const { responseObj: ad, adUserProfileObj: seller = {} } = params;
  // `retry` and `isLoading` are taken out so that `...report` carries only the report's data. A
  // defined `retry` means the request failed, and the overview then gives way to the notice.
  const { isLoading, retry, ...report } = useReport(params);
  // `||` also passes over an empty serial number or 0 and takes the report's own. The `!!number`
  // below keeps a bare 0 from being rendered outside a text, which React Native does not allow.
  const number = ad?.GradixSerialNumber || report.gradixReport.SerialNumber;

  return (
    <Screen title={strings.TARV_INSPECTION_REPORT} isArrow scroll={{ ref: scroller }}>
      {ad ? (
        <>
          {!!number && (
            <Row gap={4} style={styles.number}>
              <AppText size={13} color={COLORS.GRAY}>{`${strings.REPORT_NO}:`}</AppText>
              <AppText size={13} weight="bold" style={styles.digits}>{`#${number}`}</AppText>
            </Row>
          )}
          <ReportReader
            {...report}
            isLoading={isLoading}
            retry={retry}
            opensOn={params.onNewReport === false ? params.selectedItem?.id : undefined}
            onTurn={() => scroller.current?.scrollTo({ y: 0, animated: false })}
            summary={(turnTo) => (
              <>
                <AboutReport />
                <InspectionSummary ad={ad} seller={seller} {...report} isLoading={isLoading} />
                {retry ? (
                  <FailedNotice onRetry={retry} />
                ) : (
                  <ReportOverview {...report} isLoading={isLoading} isInReport onSelect={turnTo} />
                )}
              </>
            )}
          />
        </>
      ) : (
        <RecordNotFoundText />
      )}
    </Screen>
  );
}

/**
 * `digits` is forced left to right so that the # stays in front of the number in Arabic too.
 */
const useStyles = createStyles(() => ({
  number: { paddingHorizontal: grw(16), paddingVertical: grw(10) },
  digits: { writingDirection: 'ltr' },
}));
