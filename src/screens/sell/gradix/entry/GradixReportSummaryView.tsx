/*
 * Shows an inspection report in a reader whose summary adds a table of the car's details. The
 * reader hands the summary a turnTo function, which the overview calls when a section is selected.
 * The table takes its rows from carDetails and the fuel type's name from the store.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { AboutReport } from '@/components/report/AboutReport';
import { ReportOverview } from '@/components/report/ReportOverview';
import { ReportReader } from '@/components/report/ReportReader';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { InspectionReport, ReportScore } from '@/data/types';

import { carDetails } from './carDetails';

/**
 * Everything but onTurn is passed on as one bundle to both the reader and the overview, so a prop
 * added here reaches both.
 */
type Props = {
  gradixReport: InspectionReport;
  reportScores: ReportScore[];
  /** Called when the section changes, to scroll to its top. */
  onTurn: () => void;
};

/** A report that has no ad yet, with the details of its car. */
export function GradixReportSummaryView({ onTurn, ...report }: Props) {
  return (
    <ReportReader
      {...report}
      onTurn={onTurn}
      summary={(turnTo) => (
        <>
          <AboutReport />
          <ReportOverview {...report} isInReport onSelect={turnTo} />
          <CarDetails report={report.gradixReport} />
        </>
      )}
    />
  );
}

function CarDetails({ report }: { report: InspectionReport }) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const type = useAppSelector((state) => state.meta.fuelTypes)?.find(
    ({ ObjectTypeID }) => ObjectTypeID === report.EngineTypeID,
  );
  // Stays an empty string while the fuel types are absent from the store or none matches the
  // report's EngineTypeID.
  const engine = (isArabic ? type?.TypeArabicName : type?.TypeName) ?? '';
  return (
    <View style={styles.details}>
      <AppText size={14} weight="bold" accessibilityRole="header">
        {strings.YOUR_CAR_DETAILS}
      </AppText>
      <View style={styles.table}>
        {carDetails(report, engine, strings).map(({ title, value }, index) => (
          <Row
            key={title}
            gap={16}
            justify="space-between"
            style={[styles.row, index % 2 === 0 && styles.odd]}
          >
            <AppText size={13} color={COLORS.GRAY}>
              {title}
            </AppText>
            <AppText size={13} weight="bold" align="end" style={styles.value}>
              {value}
            </AppText>
          </Row>
        ))}
      </View>
    </View>
  );
}

/**
 * The odd style falls on indexes 0, 2 and 4, the first, third and fifth rows; the table's hidden
 * overflow clips their background to its rounded corners.
 */
const useStyles = createStyles(() => ({
  details: { gap: grw(12), padding: grw(16) },
  table: { borderRadius: grw(12), overflow: 'hidden', borderWidth: 1, borderColor: COLORS.LINE },
  row: { minHeight: grw(44), paddingVertical: grw(8), paddingHorizontal: grw(12) },
  odd: { backgroundColor: COLORS.FIELD },
  value: { flex: 1 },
}));
