/*
 * Checks how the bank, the salary transfer and the occupation select an offer, and how the first
 * payment, the years and the monthly payment follow from it. The builders make complete figures:
 * price 10000, no first payment, 8 years, salary transferred, public sector; a row names only what
 * differs. Expected sums rest on the percentages in the offers table, so changing one there
 * changes the results below.
 */
import { OCCUPATIONS, SALARY_TRANSFERS } from '@/data/constants/lists';
import type { BankOffer } from '@/data/types';

import {
  canAfford,
  estimatedPayment,
  firstPaymentError,
  followFigures,
  longestPayback,
  needsFirstPayment,
  priceError,
  termsFor,
  type Figures,
} from './bankRules';

/**
 * The bounds are percentages and the rate is a fraction: 10 means 10 % of the price, 0.05 means 5
 * % a year.
 */
const offer = (BankTypeID: number, least: number, most: number, AverageRate = 0.05): BankOffer => ({
  BankTypeID,
  AverageRate,
  FirstPaymentPercentageMin: least,
  FirstPaymentPercentageMax: most,
});
/**
 * Keyed by bank ID. The two offers of banks 2 and 3 differ in their least percentage, so picking
 * the wrong one also shows in the first payment.
 */
const offers: Record<number, BankOffer[]> = {
  1: [offer(7, 10, 50)],
  2: [offer(1, 0, 50), offer(2, 20, 60)],
  3: [offer(3, 0, 50), offer(4, 15, 50)],
};
/**
 * Relies on the order of the list: the second option must carry the NO_SALARY_TRANSFER id, or the
 * Capital rows select the other offer.
 */
const [withTransfer, withoutTransfer] = SALARY_TRANSFERS;
const [publicSector, privateSector] = OCCUPATIONS;

/**
 * An unlisted bank gets the offers of bank 1, so the rows for bank 9 show that termsFor goes by
 * bankID even when offers are there. The overrides are spread last, which lets a row remove the
 * bank with undefined.
 */
const figures = (bankID: number, more: Partial<Figures> = {}): Figures => ({
  bankID,
  bank: { BankID: bankID, FinanceBanksData: offers[bankID] ?? offers[1] },
  transfer: withTransfer,
  occupation: publicSector,
  price: '10000',
  firstPayment: '',
  duration: 8,
  ...more,
});

// Safwa is limited to 7 years only once its terms are found, hence 8 in the last row, though a
// first payment is needed there already.
test.each<[string, Figures, number | undefined, boolean, number]>([
  ['Safwa', figures(1), 7, true, 7],
  ['Capital with the salary', figures(2), 1, false, 8],
  ['Capital without it', figures(2, { transfer: withoutTransfer }), 2, true, 7],
  ['Arab, public sector', figures(3), 3, false, 8],
  ['Arab, private sector', figures(3, { occupation: privateSector }), 4, true, 8],
  ['Arab, nothing chosen', figures(3, { occupation: undefined }), 4, true, 8],
  ['an unknown bank', figures(9), undefined, false, 8],
  ['before the terms are known', figures(1, { bank: undefined }), undefined, true, 8],
])('%s: terms %s, first payment %s, up to %s years', (_, given, type, isNeeded, years) => {
  expect(termsFor(given)?.BankTypeID).toBe(type);
  expect(needsFirstPayment(given)).toBe(isNeeded);
  expect(longestPayback(given)).toBe(years);
});

test('another kind of Safwa finance holds when the usual one is missing', () =>
  expect(termsFor(figures(1, { bank: { BankID: 1, FinanceBanksData: [offer(8, 5, 50)] } }))?.BankTypeID).toBe(
    8,
  ));

// Each result is laid over the old figures, so a field that followFigures leaves out keeps its
// value. New terms fill only an empty first payment, while a new price replaces a typed one,
// except at Safwa. Sums are rounded to whole dinars: 20 % of 12343 is 2468.6, so 2469, and 5.1 %
// of 5500 is exactly 280.5, so 281.
test.each<[string, Figures, Partial<Figures>, string, number]>([
  ['the terms arrive', figures(1), { bank: figures(1).bank }, '1000', 7],
  ['Safwa keeps what was typed', figures(1, { firstPayment: '1500' }), { price: '20000' }, '1500', 7],
  ['no salary transfer any more', figures(2), { transfer: withoutTransfer }, '2000', 7],
  [
    'the same with a first payment',
    figures(2, { firstPayment: '3000' }),
    { transfer: withoutTransfer },
    '3000',
    7,
  ],
  [
    'a price without salary transfer',
    figures(2, { transfer: withoutTransfer }),
    { price: '12343' },
    '2469',
    7,
  ],
  [
    'a percentage that binary fractions miss',
    figures(3, { occupation: privateSector, bank: { BankID: 3, FinanceBanksData: [offer(4, 5.1, 50)] } }),
    { price: '5500' },
    '281',
    8,
  ],
  ['a price in the private sector', figures(3, { occupation: privateSector }), { price: '12345' }, '1852', 8],
  ['a price in the public sector', figures(3, { firstPayment: '70' }), { price: '20000' }, '70', 8],
  ['a price on its way', figures(1, { firstPayment: '1000' }), { price: '250' }, '1000', 7],
  ['one that was left below the least', figures(1, { firstPayment: '1000', price: '4999' }), {}, '', 7],
  ['the same where none is needed', figures(2, { firstPayment: '400' }), { price: '4999' }, '400', 8],
])('%s', (_, before, change, firstPayment, duration) =>
  expect({ ...before, ...followFigures(change, before) }).toMatchObject({ firstPayment, duration }),
);

const free = (rate: number) => ({ BankID: 2, FinanceBanksData: [offer(1, 0, 50, rate)] });
// At a rate of 0 only the rounding counts: 6006 / 12 is 500.5, so 501, and 8000 / 24 is 333.3, so
// 333. With interest, 6000 is financed for 5 years at 5 %: 7500 over 60 months is 125.
test.each<[string, Figures, number | undefined]>([
  ['halves go up', figures(2, { bank: free(0), price: '6006', duration: 1 }), 501],
  ['less than a half goes down', figures(2, { bank: free(0), price: '8000', duration: 2 }), 333],
  ['the first payment is not financed', figures(1, { firstPayment: '4000', duration: 5 }), 125],
  ['outside of the terms', figures(1, { firstPayment: '999' }), undefined],
  ['an unknown bank', figures(9), undefined],
])('estimate: %s', (_, given, payment) => expect(estimatedPayment(given)).toBe(payment));

// The offer allows 10 to 50 % of 10000, both ends included. The whole price is out of range too,
// but firstPaymentError compares it with the price first.
test.each([
  ['', 'FIRST_PAYMENT_OUT_OF_RANGE'],
  ['999', 'FIRST_PAYMENT_OUT_OF_RANGE'],
  ['1000', undefined],
  ['5000', undefined],
  ['5001', 'FIRST_PAYMENT_OUT_OF_RANGE'],
  ['10000', 'CAR_PRICE_WARNING'],
])('a first payment of "%s" for 10000: %s', (firstPayment, error) =>
  expect(firstPaymentError(figures(1, { firstPayment }))).toBe(error),
);

// This offer's least percentage is 0, which ends the range check before the upper bound is looked
// at; only the comparison with the price stops 10000.
test('the whole price is no first payment', () => {
  expect(firstPaymentError(figures(2, { firstPayment: '10000' }))).toBe('CAR_PRICE_WARNING');
  expect(firstPaymentError(figures(2))).toBeUndefined();
});

// Both limits are inclusive: 5000 passes, and 2 × 300 just fits a salary of 600, while 2 × 301 is
// 602.
test('the least price and the share of the salary', () => {
  expect(priceError(figures(1, { price: '4999' }))).toBe('MINIMUM_PRICE_WARNING');
  expect(priceError(figures(1, { price: '5000' }))).toBeUndefined();
  expect(canAfford('600', 301)).toBe(false);
  expect(canAfford('600', 300)).toBe(true);
});
