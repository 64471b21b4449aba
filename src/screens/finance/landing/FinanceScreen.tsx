/*
 * Lays out the finance landing page: a heading, three selling points, the banks side by side and a
 * card for the budget calculator. The state of the bank request decides what stands in the middle:
 * the bank cards, a placeholder or a failure notice with a retry. The rest of the page does not
 * wait for that answer. A bank's card handles its own press, sign-in included, while the
 * calculator opens directly.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Artwork, Icon, IMAGES } from '@/components/icons';
import { DividerLine } from '@/components/layout/DividerLine';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Pulse } from '@/components/layout/Pulse';
import { Screen } from '@/components/layout/Screen';
import { cardFrame } from '@/components/styles/cardFrame';
import { wholeWords } from '@/components/styles/wholeWords';
import { getFinanceBanks } from '@/data/api/services/workshops';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { COLORS, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';

import { CalculatorCardIcon } from '../drawings';
import { BankChoice } from './BankChoice';

/** Leads to a bank's application form, or to the budget calculator. */
export function FinanceScreen() {
  const styles = useStyles();
  const strings = useStrings();
  // The answer is tested before `isLoading`, so banks already in hand stay on show during a
  // reload, and the failure notice needs both to be absent. An empty list is still an answer: with
  // no rows or one, the section is simply left out. Rows A, B and C give cards for B and C with a
  // single line between them.
  const { answer: banks, isLoading, retry } = useAnswerFor('banks', () => getFinanceBanks({ ScreenID: 2 }));
  return (
    <Screen title={strings.FINANCE} isArrow isNarrow style={styles.content}>
      <Row justify="center" gap={8}>
        <AppText size={18} weight="extraBold">
          {strings.FINANCE_YOUR_CAR_TEXT}
        </AppText>
        <Artwork name={IMAGES.TARV_LOGO} height={grw(28)} label="Tarv" />
      </Row>
      <View style={styles.features}>
        <Feature text={strings.LOW_DOCUMENTATION_HEAD} strong={strings.LOW_DOCUMENTATION_TAIL} />
        <Feature text={strings.COMPETITIVE_RATE_HEAD} strong={strings.COMPETITIVE_RATE_TAIL} />
        <Feature text={strings.QUICK_LOAN_APPROVAL} />
      </View>
      <DividerLine />
      {banks ? (
        // The first row is not for this page.
        banks.length > 1 && (
          <View style={styles.banks}>
            {banks.slice(1).map((bank, place) => (
              <Fragment key={bank.BankID}>
                {place > 0 && <View style={styles.between} />}
                <BankChoice bank={bank} />
              </Fragment>
            ))}
          </View>
        )
      ) : isLoading ? (
        <Pulse style={styles.waiting} />
      ) : (
        <FailedNotice onRetry={retry} />
      )}
      <CalculatorCard />
    </Screen>
  );
}

/**
 * The `strong` part is nested inside the outer text, so both run on and wrap as one sentence. Its
 * own outer blanks are trimmed and one space is put before it, so the gap does not hang on how the
 * translation was typed. Without `strong` the text stands alone.
 */
function Feature({ text, strong }: { text: string; strong?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.feature}>
      <View style={styles.arrow}>
        <Icon name="forward" size={18} color={COLORS.RED} />
      </View>
      <AppText size={12} weight="bold" align="center">
        {text}
        {!!strong && (
          <AppText size={12} weight="extraBold" color={COLORS.AVERAGE_CONDITION_TEXT}>
            {` ${strong.trim()}`}
          </AppText>
        )}
      </AppText>
    </View>
  );
}

/**
 * Navigates without asking for a sign-in. The drawing is slightly smaller in Arabic, 58 by 41
 * against 63 by 46 before `grw`, and the help text takes the width left between drawing and
 * button.
 */
function CalculatorCard() {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  return (
    <Row gap={12} style={styles.calculator}>
      <CalculatorCardIcon width={grw(isArabic ? 58 : 63)} height={grw(isArabic ? 41 : 46)} />
      <AppText size={13} weight="bold" style={styles.help}>
        {strings.TARV_CALCULATOR_HELP}
      </AppText>
      <AppButton
        kind="secondary"
        label={strings.CALCULATE_NOW}
        onPress={() => navigate('FinanceCalculator')}
      />
    </Row>
  );
}

/**
 * `between` sets no height and relies on the row to stretch it to that of the cards. `waiting` has
 * a fixed height, which holds room for the cards, so the calculator below moves less when they
 * arrive.
 */
const useStyles = createStyles(() => ({
  content: { paddingHorizontal: grw(16), paddingTop: grw(20), gap: grw(20) },
  // The same order in both languages.
  features: {
    flexDirection: 'row',
    gap: grw(8),
    paddingVertical: grw(16),
    paddingHorizontal: grw(8),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  feature: { flex: 1, ...wholeWords, alignItems: 'center', gap: grw(8) },
  arrow: { padding: grw(8), borderRadius: grw(20), backgroundColor: COLORS.WHITE },
  banks: { ...cardFrame(), flexDirection: 'row' },
  between: { width: 1, backgroundColor: COLORS.LINE },
  waiting: { height: grw(292), borderRadius: grw(12), backgroundColor: COLORS.LINE_LIGHT },
  calculator: { ...cardFrame(), paddingVertical: grw(16), paddingHorizontal: grw(12) },
  help: { flex: 1 },
}));
