/*
 * Loads the inspection report behind a private link and shows it, or a notice in its place. The
 * outer component checks the route and the viewer; the inner one holds a single state that drives
 * everything. While that state is undefined the effect sends the request, the answer replaces it,
 * and a retry sets it back to undefined, which starts the effect again.
 */
import { useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/Loading';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { Screen } from '@/components/layout/Screen';
import { UnavailablePage } from '@/components/layout/UnavailablePage';
import { getPostAdMetaDataCall } from '@/data/api/services/home';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import type { InspectionReport } from '@/data/types';
import { readLinkedReport } from '@/data/utils/inspectionReport';

import { GradixReportSummaryView } from './GradixReportSummaryView';

/** The report behind a private link. Listing its car begins here too, once that is offered. */
export function GradixReportScreen({ route }: ScreenProps<'GradixReport'>) {
  const { privateUrl, reportSummary } = route.params ?? {};
  const viewerID = useAppSelector((state) => state.loginReducer.loginUser?.UserID);
  // `reportSummary` only has to be present and is not passed on. A guest has no `UserID` and gets
  // the unavailable page as well.
  if (!privateUrl || !reportSummary || !viewerID) return <UnavailablePage title="GRADIX_REPORT" />;
  // The key mounts a fresh component for another link. Without it the old report would stay,
  // because the effect loads only while the state is undefined.
  return <LinkedReport key={privateUrl} privateUrl={privateUrl} viewerID={viewerID} />;
}

function LinkedReport({ privateUrl, viewerID }: { privateUrl: string; viewerID: number }) {
  const strings = useStrings();
  const scroller = useRef<ScrollView>(null);
  // Undefined while loading, 'failed' when no answer came, null when the answer held no report to
  // show.
  const [report, setReport] = useState<InspectionReport | null | 'failed'>();

  useEffect(() => {
    if (report !== undefined) return;
    // Set by the cleanup, so an answer that arrives after unmounting, or for an earlier viewer, is
    // dropped.
    let isOver = false;
    void getPostAdMetaDataCall(viewerID, privateUrl).then((answer) => {
      if (!isOver) setReport(answer ? readLinkedReport(answer.GradixReportData) : 'failed');
    });
    return () => {
      isOver = true;
    };
  }, [report, viewerID, privateUrl]);

  return (
    <Screen title={strings.GRADIX_REPORT} isArrow scroll={{ ref: scroller }}>
      {report === undefined ? (
        <LoadingIndicator />
      ) : report === 'failed' ? (
        <FailedNotice onRetry={() => setReport(undefined)} />
      ) : report === null ? (
        <RecordNotFoundText />
      ) : (
        <GradixReportSummaryView
          gradixReport={report}
          svgReportScoreArray={report.ReportScores ?? []}
          onTurn={() => scroller.current?.scrollTo({ y: 0, animated: false })}
        />
      )}
    </Screen>
  );
}
