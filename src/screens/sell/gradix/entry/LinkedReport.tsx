/*
 * Shows the inspection report held in the loaded option lists and, on next, starts a listing of
 * that car. Until a report can be read from them, a loading indicator takes its place and the next
 * button is disabled. The form has no fields: it supplies the busy state and the abort signal for
 * the wait on ready() and the call of startListing after it.
 */
import { useRef, type ReactNode } from 'react';
import { View, type ScrollView } from 'react-native';

import { createStyles } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { useForm } from '@/components/forms/useForm';
import { grw } from '@/data/constants';
import type { PostRecord } from '@/data/types';
import { readLinkedReport } from '@/data/utils/inspectionReport';

import { EntryStep } from './EntryStep';
import { GradixReportSummaryView } from './GradixReportSummaryView';
import { startListing } from './startListing';
import type { EntryMeta } from './useEntryMeta';
import { useStopOnLeave } from './useStopOnLeave';

type Props = { entry: EntryMeta; overlay: ReactNode };

/** A showroom reads the report behind a private link, and goes on to list its car. */
export function LinkedReport({ entry: { meta, ready }, overlay }: Props) {
  const styles = useStyles();
  const scroller = useRef<ScrollView>(null);
  // While loading, meta is undefined, and after a failed load it is the text 'failed'; neither
  // holds a car.
  const car = typeof meta === 'object' ? meta.GradixReportData : undefined;
  const report = car && readLinkedReport(car);
  const next = useForm({
    initial: {},
    async send(_, signal) {
      await ready();
      const { VIN, SerialNumber } = car?.GradixReportObj ?? {};
      const start = { vin: VIN ?? '', reportNo: SerialNumber ?? '', isUsed: true };
      // ready() takes no signal, so an abort during that wait is noticed here. startListing resets
      // the draft before its own first look at the signal.
      if (!signal.aborted) await startListing({ ...start, car: car as PostRecord }, signal);
    },
  });
  useStopOnLeave(next);
  return (
    <EntryStep
      name="SUMMARY"
      next={{ onPress: next.submit, isBusy: next.isBusy, disabled: !report }}
      scroll={{ ref: scroller }}
      overlay={overlay}
    >
      {report ? (
        <View style={styles.report}>
          <GradixReportSummaryView
            gradixReport={report}
            reportScores={report.ReportScores ?? []}
            onTurn={() => scroller.current?.scrollTo({ y: 0, animated: false })}
          />
        </View>
      ) : (
        <LoadingIndicator />
      )}
    </EntryStep>
  );
}

// The report has its own side padding.
const useStyles = createStyles(() => ({ report: { marginHorizontal: -grw(16) } }));
