/*
 * Lays out a car's history from a report: the source, the facts from inside and outside the
 * country, the body type, and then the dated records. `historyFacts` and `historyRecords` pick the
 * data out of the report, while the code here decides what is shown in place of a gap. For a car
 * that is too new, a notice replaces the whole section.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { DividerLine } from '@/components/layout/DividerLine';
import { COLORS, grw } from '@/data/constants';
import type { InspectionReport, ReportSheetColumn } from '@/data/types';
import { Circle, Svg } from '@/platform/svg';

import { historyFacts, historyRecords, recordDate } from './history';
import { TooNewNotice } from './ReportNotice';

type CarHistorySectionProps = { report?: InspectionReport | null; isTooNew?: boolean };

/** The car's history in Jordan and abroad. */
export function CarHistorySection({ report, isTooNew }: CarHistorySectionProps) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // This return has to stay below the hooks: if it came before them, a change of `isTooNew` would
  // change the number of hooks between renders, which React doesn't allow.
  if (isTooNew) return <TooNewNotice />;
  const { inside, outside } = historyFacts(report);
  // There are two kinds of gap. An empty list gives the line for no record, while a row with an
  // empty `TextValue` keeps its name and shows `nothing`, which is 'N/A' for the inside facts and
  // a longer string for the outside ones. The position is enough as a key, since `Fact` keeps no
  // state.
  const facts = (rows: ReportSheetColumn[], nothing: string) =>
    rows.length ? (
      rows.map((row, index) => (
        <Fact
          key={index}
          name={localName(row.ArabicName, row.EnglishName) ?? ''}
          value={row.TextValue || nothing}
        />
      ))
    ) : (
      <AppText color={COLORS.GRAY}>{strings.NO_RECORD_FOUND.trim()}</AppText>
    );

  // A missing report and an empty body type both show '-'. A record without a description keeps
  // its line with the date and place but gets no box below it.
  return (
    <View style={styles.history}>
      <Heading>{strings.SOURCE}</Heading>
      <AppText size={14}>{strings.HISTORY_PROVIDER}</AppText>
      <DividerLine />
      <Heading>{strings.VEHICLE_HISTORY_INSIDE_JORDAN}</Heading>
      {facts(inside, 'N/A')}
      <Heading>{strings.VEHICLE_HISTORY_OUTSIDE_JORDAN}</Heading>
      {facts(outside, strings.NO_HISTORY_OUTSIDE_JORDAN)}
      <Heading>{strings.CAR_TECHNICAL_SPECS}</Heading>
      <Fact name={strings.BODY_TYPE} value={report?.BodyTypeName || '-'} />
      {historyRecords(report).map((record, index) => (
        <View key={index} style={styles.record} testID="history-record">
          {/* The date stands at the left in both languages. */}
          <View style={styles.when}>
            <RecordDotIcon />
            <AppText size={13} weight="bold">
              {recordDate(record.RecordDate)}
            </AppText>
            <AppText color={COLORS.GRAY} style={styles.where}>
              {record.Location}
            </AppText>
          </View>
          {!!record.Description && (
            <AppText size={13} style={styles.what}>
              {record.Description}
            </AppText>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The header role lets a screen reader move from one part of the history to the next.
 */
const Heading = ({ children }: { children: ReactNode }) => (
  <AppText size={14} weight="bold" color={COLORS.PRIMARY_DARK} accessibilityRole="header">
    {children}
  </AppText>
);

/**
 * Both texts may shrink, so a long name and a long value each wrap within the row and neither
 * pushes the other out.
 */
function Fact({ name, value }: { name: string; value: string }) {
  const styles = useStyles();
  return (
    <Row justify="space-between" gap={12} style={styles.fact}>
      <AppText size={14} color={COLORS.GRAY} style={styles.name}>
        {name}
      </AppText>
      <AppText size={14} align="end" style={styles.value}>
        {value}
      </AppText>
    </Row>
  );
}

/**
 * Only decoration, so it is hidden from screen readers. The stroke of 2 lies half outside the
 * radius of 3, which makes the dot reach 4 from its centre and just fill the width of 8.
 */
const RecordDotIcon = () => (
  <Svg width={grw(8)} height={grw(9)} viewBox="0 0 8 9" aria-hidden>
    <Circle cx={4} cy={4.5} r={3} fill="#FFFFFF" stroke="#FF0000" strokeWidth={2} />
  </Svg>
);

/**
 * `where` takes the rest of the line and aligns its text to the right, opposite the date.
 */
const useStyles = createStyles(() => ({
  history: { gap: grw(10) },
  fact: {
    padding: grw(12),
    borderRadius: grw(12),
    backgroundColor: COLORS.FIELD,
  },
  name: { flexShrink: 1 },
  value: { flexShrink: 1 },
  record: { gap: grw(6), marginTop: grw(6) },
  when: { flexDirection: 'row', alignItems: 'center', gap: grw(8) },
  where: { flex: 1, textAlign: 'right' },
  what: { padding: grw(12), borderRadius: grw(12), backgroundColor: COLORS.LINE_LIGHT },
}));
