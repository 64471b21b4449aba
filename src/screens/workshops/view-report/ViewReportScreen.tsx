/*
 * Shows the initial report of one car, named by the route parameters. The answer is loaded under a
 * key made from the report's number and VIN, and `readReport` turns it into the texts on the page.
 * The details stand there from the start, while the evaluation and the comments wait for the
 * answer; until then a loading sign or a notice with a retry takes their place.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings, type AppTextProps } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Screen } from '@/components/layout/Screen';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { COLORS, grw } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';

import { readReport } from './initialReport';
import { loadInitialReport } from './requests';

/** The first, short report of an inspected car. The inspectors write it in Arabic: so is the whole page. */
export function ViewReportScreen({ route }: ScreenProps<'ViewReport'>) {
  const styles = useStyles();
  const strings = useStrings();
  const ownAccountID = useAppSelector((state) => state.ownProfile.data?.UserAccountID);
  // The defaults stand in for undefined only: a `userAccountID` of null is passed on as null.
  // Without any parameters the VIN and number are empty strings, so the page still draws.
  const { VINNumber = '', reportNo = '', userAccountID = ownAccountID } = route.params ?? {};
  // The key tells one report from another: number 7 of the car VIN gives "report 7 VIN".
  const { answer, isLoading, retry } = useAnswerFor(`report ${reportNo} ${VINNumber}`, () =>
    loadInitialReport(VINNumber, reportNo, userAccountID),
  );
  // Called before the answer is there, too: `readReport` then takes its empty default and gives an
  // empty `car` and no categories, so the page needs no separate case for the title section.
  const { car, result, categories } = readReport(answer);
  return (
    <Screen title={strings.VIEW_REPORT} isArrow isNarrow style={styles.content}>
      <AppText size={18} weight="extraBold" align="center" accessibilityRole="header">
        {strings.INITIAL_INSPECTION_REPORT}
      </AppText>
      <Section title={strings.REPORT_DETAILS}>
        <Arabic size={15} weight="bold">
          {car}
        </Arabic>
        <Row gap={12}>
          <Fact name={strings.INSPECTION_VIN_NO} value={VINNumber} />
          <Fact name={strings.REPORT_NUMBER} value={reportNo} />
        </Row>
      </Section>
      {isLoading && <LoadingIndicator style={styles.waiting} />}
      {!isLoading && !answer && <FailedNotice onRetry={retry} />}
      {answer && (
        <>
          <Section title={strings.INITIAL_EVALUATION}>
            <Arabic size={15} weight="bold">
              {result}
            </Arabic>
          </Section>
          <Section title={strings.COMMENTS}>
            {categories.map(({ id, name, lines }) => (
              <View key={id} style={styles.category}>
                <Arabic size={14} weight="bold" color={COLORS.PRIMARY_DARK}>
                  {name}
                </Arabic>
                {lines.map((line, place) => (
                  <Arabic key={place}>{line}</Arabic>
                ))}
              </View>
            ))}
          </Section>
        </>
      )}
    </Screen>
  );
}

/** Read from the right in both languages. */
function Arabic(props: AppTextProps) {
  // The style comes after the spread and replaces one given by the caller, so a `style` passed to
  // `Arabic` has no effect. Size, weight and colour go through as props of their own.
  return <AppText {...props} style={{ textAlign: 'right', writingDirection: 'rtl' }} />;
}

/**
 * The title is a header for screen readers; the box spaces and frames whatever children it gets,
 * even when there are none.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Arabic size={15} weight="extraBold" accessibilityRole="header">
        {title}
      </Arabic>
      <View style={styles.box}>{children}</View>
    </View>
  );
}

/**
 * Two of these share a row in equal halves, because the `fact` style has `flex: 1`.
 */
function Fact({ name, value }: { name: string; value: string }) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Arabic size={12} color={COLORS.GRAY}>
        {name}
      </Arabic>
      <Arabic weight="bold">{value}</Arabic>
    </View>
  );
}

/**
 * `waiting` keeps a minimum height, so the loading sign has room of its own below the details.
 */
const useStyles = createStyles(() => ({
  content: { gap: grw(16), paddingHorizontal: grw(16), paddingTop: grw(8) },
  section: { gap: grw(8) },
  box: { gap: grw(12), padding: grw(16), borderWidth: 1, borderColor: COLORS.LINE, borderRadius: 12 },
  category: { gap: grw(4) },
  fact: { flex: 1, gap: grw(2) },
  waiting: { minHeight: grw(160) },
}));
