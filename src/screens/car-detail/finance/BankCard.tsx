/*
 * Shows a bank's finance products as a table: a column for each offer and a row for each figure,
 * with the logo and the apply button below. The local helper row builds the plain figures, and
 * Rate draws the cell of the rate row, which a single bank has. While new figures load, spinners
 * take the place of the numbers, but labels and units stay, so the card keeps its layout. The card
 * holds no state; a press goes straight to onApply.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { DividerLine } from '@/components/layout/DividerLine';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import { arabicUnit } from '@/data/strings/arabicUnits';
import type { Bank, BankOffer } from '@/data/types';

/**
 * Keyed by BankID. The undefined in the type makes the compiler insist on a fallback for other
 * banks.
 */
const looks: Record<number, { card: string; button: string } | undefined> = {
  1: { card: COLORS.SAFWA_BANK_COLOR, button: COLORS.SAFWA_BANK_BUTTON_TEXT_COLOR },
  2: { card: COLORS.CAPITAL_BANK_2_COLOR, button: COLORS.CAPITAL_BANK_COLOR },
  3: { card: COLORS.ARAB_BANK_COLOR, button: COLORS.ARAB_BANK_COLOR },
};
const plain = { card: COLORS.PRIMARY_DARK, button: COLORS.PRIMARY_DARK };

/**
 * These two are IDs of different kinds: the first is compared with BankID, the second with an
 * offer's BankTypeID.
 */
const WITH_RATE = 1;
const FROM_THIS_RATE = 7;

type Props = { bank: Bank; isLoading: boolean; onApply: () => void };

/** One bank's finance products beside each other. */
export function BankCard({ bank, isLoading, onApply }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const localName = useLocalName();
  // The card's colour and the button's are taken as a pair, so a bank without an entry gets both
  // from plain.
  const { card, button } = looks[bank.BankID] ?? plain;
  // Mapped without a check, so the caller must pass a bank that has offers. FinanceBanksSection
  // filters out the others.
  const offers = bank.FinanceBanksData;
  // The bank with the rate row has a wider logo, whose width also depends on the language; its
  // height is the same as for the rest.
  const logoWidth = bank.BankID === WITH_RATE ? (isArabic ? 130 : 150) : 95;

  // The Arabic word is picked for the number of years, so it is worked out for each offer. The
  // other language uses one fixed word.
  const years = ({ PayBackDuration }: BankOffer) =>
    isArabic ? arabicUnit(Number(PayBackDuration), 'year') : strings.YEAR_INDEFINITE;

  // Value and unit are functions of the offer, so one call fills the row for each column. The unit
  // is drawn outside the loading branch and stays beside the spinner. The divider belongs to the
  // row, so callers add none.
  const row = (
    label: string,
    value: (offer: BankOffer) => ReactNode,
    unit?: (offer: BankOffer) => string,
  ) => (
    <>
      <Row gap={4} style={styles.row}>
        <AppText size={12} color={COLORS.WHITE} style={styles.label}>
          {label}
        </AppText>
        {offers.map((offer) => (
          <Row key={offer.BankTypeID} gap={4} justify="center" wrap style={styles.value}>
            {isLoading ? (
              <ActivityIndicator size="small" color={COLORS.WHITE} style={styles.spinner} />
            ) : (
              <AppText size={15} weight="extraBold" color={COLORS.WHITE} align="center">
                {value(offer)}
              </AppText>
            )}
            {!!unit && (
              <AppText size={12} color={COLORS.WHITE}>
                {unit(offer)}
              </AppText>
            )}
          </Row>
        ))}
      </Row>
      <Line />
    </>
  );

  // The first row opens with an empty cell as wide as the labels, which keeps the product names
  // above their own figures.
  return (
    <View style={[styles.card, { backgroundColor: card }]} testID={`bank-${bank.BankID}`}>
      <Row gap={4} style={styles.row}>
        <View style={styles.label} />
        {offers.map((offer) => (
          <AppText
            key={offer.BankTypeID}
            size={13}
            weight="bold"
            align="center"
            color={COLORS.WHITE}
            style={styles.value}
          >
            {localName(offer.FinanceNameAr, offer.FinanceNameEn)}
          </AppText>
        ))}
      </Row>
      {offers.length > 1 && <Line />}
      {bank.BankID === WITH_RATE && (
        <>
          <Row gap={4} style={styles.row}>
            <AppText size={12} color={COLORS.WHITE} style={styles.label}>
              {strings.RATE}
            </AppText>
            {offers.map((offer) => (
              <Rate key={offer.BankTypeID} offer={offer} isLoading={isLoading} />
            ))}
          </Row>
          <Line />
        </>
      )}
      {row(strings.PAYBACK_DURATION, (offer) => offer.PayBackDuration, years)}
      {row(
        strings.FIRST_PAYMENTS,
        (offer) => offer.FirstPayment,
        () => strings.JOD,
      )}
      {row(
        strings.MONTHLY_PAYMENT,
        (offer) => offer.MonthlyFinancialCommitment,
        () => strings.JOD,
      )}
      <View style={styles.room} />
      <Row justify="space-between" style={styles.foot}>
        <CachedImage
          uri={localName(bank.LogoAr, bank.LogoEn)}
          baseURL={API.API_URL}
          priority="normal"
          style={{ width: grw(logoWidth), height: grw(60) }}
          accessibilityLabel={localName(bank.TitleAr, bank.TitleEn)}
        />
        <AppButton
          kind="secondary"
          label={strings.APPLY_NOW}
          onPress={onApply}
          backgroundColor={button}
          style={styles.button}
        />
      </Row>
    </View>
  );
}

/**
 * Expects AverageRate as a fraction: 0.045 is shown as "4.50 %". The text is forced left to right
 * so that the percent sign stays behind the number in Arabic too.
 */
function Rate({ offer, isLoading }: { offer: BankOffer; isLoading: boolean }) {
  const styles = useStyles();
  const strings = useStrings();
  // This product's rate is a lower bound, so it gets a "starting from" text and a cell without the
  // 30% basis to make room for it.
  const isLeast = offer.BankTypeID === FROM_THIS_RATE;
  return (
    <Row gap={4} justify="center" style={isLeast ? styles.wide : styles.value}>
      {isLeast && (
        <AppText size={12} color={COLORS.WHITE}>
          {strings.STARTING_FROM}
        </AppText>
      )}
      {isLoading ? (
        <ActivityIndicator size="small" color={COLORS.WHITE} style={styles.spinner} />
      ) : (
        <AppText size={15} weight="extraBold" color={COLORS.WHITE} style={styles.leftToRight}>
          {(offer.AverageRate * 100).toFixed(2)} %
        </AppText>
      )}
    </Row>
  );
}

function Line() {
  const styles = useStyles();
  return <DividerLine style={styles.line} />;
}

/**
 * Labels take 30% and each value starts from 30%, so two offers fill 90% and share what the gaps
 * leave over. The values may shrink, which lets further columns fit.
 */
const useStyles = createStyles(() => ({
  // Two fit side by side on a tablet.
  card: {
    flexGrow: 1,
    flexBasis: grw(290),
    padding: grw(12),
    borderRadius: grw(12),
    overflow: 'hidden',
  },
  row: { minHeight: grw(40) },
  label: { width: '30%' },
  value: { flexGrow: 1, flexBasis: '30%', flexShrink: 1 },
  wide: { flexGrow: 1 },
  // As tall as the number that it replaces.
  spinner: { height: grw(22) },
  leftToRight: { writingDirection: 'ltr' },
  line: { borderColor: 'rgba(255,255,255,0.45)' },
  // Aligns the buttons of both products at the bottom.
  room: { flexGrow: 1, minHeight: grw(12) },
  foot: {
    paddingHorizontal: grw(12),
    borderRadius: grw(10),
    backgroundColor: COLORS.WHITE,
  },
  button: { minHeight: 44, minWidth: grw(112), paddingHorizontal: grw(16) },
}));
