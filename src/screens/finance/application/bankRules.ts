import { comparePercent, monthlyPayment, percentOf } from '@/components/finance/money';
import { PUBLIC_SECTOR } from '@/components/finance/work';
import type { NamedOption } from '@/data/constants/lists';
import type { StringKey } from '@/data/strings';
import type { Bank, BankOffer } from '@/data/types';

export const BANK = { SAFWA: 1, CAPITAL: 2, ARAB: 3 } as const;
export const NO_SALARY_TRANSFER = 58;
export const LEAST_PRICE = 5000;

/** What a bank's terms depend on. */
export type Figures = {
  bankID: number;
  /** With its terms; absent until they are known. */
  bank?: Bank;
  transfer?: NamedOption;
  occupation?: NamedOption;
  price: string;
  firstPayment: string;
  /** The first payment that the app or the bank last proposed. */
  proposedPayment?: number;
  /** Years of payback. */
  duration: number;
};

const isTransferred = ({ transfer }: Figures) => transfer?.id !== NO_SALARY_TRANSFER;
const isPublic = ({ occupation }: Figures) => occupation?.id === PUBLIC_SECTOR;

/** The bank's terms for this applicant; other banks have none. */
export function termsFor(figures: Figures): BankOffer | undefined {
  const offer = (type: number) =>
    figures.bank?.FinanceBanksData?.find(({ BankTypeID }) => BankTypeID === type);
  switch (figures.bankID) {
    case BANK.SAFWA:
      return offer(7) ?? offer(8);
    case BANK.CAPITAL:
      return offer(isTransferred(figures) ? 1 : 2);
    case BANK.ARAB:
      return offer(isPublic(figures) ? 3 : 4);
  }
}

/** A secure income needs no first payment, except at Safwa bank. */
export function needsFirstPayment(figures: Figures) {
  if (figures.bankID === BANK.SAFWA) return true;
  return figures.bankID === BANK.CAPITAL ? !isTransferred(figures) : !isPublic(figures);
}

export function longestPayback(figures: Figures) {
  const isShort =
    figures.bankID === BANK.SAFWA
      ? !!termsFor(figures)
      : figures.bankID === BANK.CAPITAL && !isTransferred(figures);
  return isShort ? 7 : 8;
}

function firstPaymentAfter(change: Partial<Figures>, figures: Figures): Partial<Figures> {
  const { bankID, price, firstPayment } = figures;
  if (!needsFirstPayment(figures)) return {};
  // A price is too small for a moment while it is being typed.
  if (Number(price) < LEAST_PRICE) return 'price' in change ? {} : { firstPayment: '' };
  const least = termsFor(figures)?.FirstPaymentPercentageMin;
  if (least == null) return {};
  const isNewPrice = 'price' in change && bankID !== BANK.SAFWA;
  const hasNewTerms = 'bank' in change || 'transfer' in change || 'occupation' in change;
  if (!isNewPrice && !(hasNewTerms && !Number(firstPayment))) return {};
  const proposedPayment = percentOf(Number(price), least);
  return { firstPayment: String(proposedPayment), proposedPayment };
}

/** The first payment and years after a change; with an empty change, those for when the price loses focus. */
export function followFigures(change: Partial<Figures>, before: Figures) {
  const figures = { ...before, ...change };
  return {
    ...firstPaymentAfter(change, figures),
    duration: Math.min(figures.duration, longestPayback(figures)),
  };
}

function isFirstPaymentInRange(figures: Figures) {
  const terms = termsFor(figures);
  const least = terms?.FirstPaymentPercentageMin;
  if (!least) return true;
  const price = Number(figures.price);
  const paid = Number(figures.firstPayment);
  return (
    comparePercent(paid, price, least) >= 0 &&
    comparePercent(paid, price, terms?.FirstPaymentPercentageMax ?? 100) <= 0
  );
}

/** In whole dinars; none without the bank's terms or outside of them. */
export function estimatedPayment(figures: Figures): number | undefined {
  const terms = termsFor(figures);
  if (terms?.AverageRate == null || terms.FirstPaymentPercentageMin == null) return undefined;
  if (!isFirstPaymentInRange(figures)) return undefined;
  const financed = Number(figures.price) - Number(figures.firstPayment);
  return monthlyPayment(financed, terms.AverageRate, figures.duration);
}

export const priceError = ({ price }: Figures): StringKey | undefined =>
  Number(price) < LEAST_PRICE ? 'MINIMUM_PRICE_WARNING' : undefined;

export function firstPaymentError(figures: Figures): StringKey | undefined {
  const price = Number(figures.price);
  if (price && Number(figures.firstPayment) >= price) return 'CAR_PRICE_WARNING';
  return isFirstPaymentInRange(figures) ? undefined : 'FIRST_PAYMENT_OUT_OF_RANGE';
}

/** Half of the salary has to cover the payment. */
export const canAfford = (income: string, payment = 0) => Number(income) >= 2 * payment;
