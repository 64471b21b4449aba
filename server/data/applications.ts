/*
 * Checks what a buyer sends before it is accepted as an application. Each check turns the fields
 * into a table of named rules, and refuseUnless throws a bad request that names the first rule
 * broken. A request that passes returns nothing.
 */
import { badRequest } from '../http/failure';
import type { Ad } from './ads';
import { banks } from './banks';

/** What buyers have sent to a bank, a seller or the insurer, with the fields of the request. */
export type Application = {
  ApplicationID: number;
  UserID: number;
  kind: 'bank' | 'simple' | 'insurance';
  fields: Record<string, unknown>;
};

type Fields = Record<string, unknown>;

/**
 * Blank text fails, and the limit of 100 characters includes spaces at the ends.
 */
const isText = (value: unknown) => typeof value === 'string' && value.trim() !== '' && value.length <= 100;
/**
 * Empty, missing and otherwise unreadable values become NaN rather than 0. Every comparison with
 * NaN is false, so the rules that compare them fail without a check of their own.
 */
const numberOf = (value: unknown) =>
  typeof value === 'number' || /^\d+(\.\d+)?$/.test(String(value)) ? Number(value) : NaN;

/**
 * Rules are tried in the order in which they are written, so that order decides which field the
 * message names.
 */
function refuseUnless(rules: Record<string, boolean>) {
  const wrong = Object.keys(rules).find((name) => !rules[name]);
  if (wrong) throw badRequest(`${wrong} is missing or wrong`);
}

const isPhone = (value: unknown) => /^\+?\d{9,15}$/.test(String(value));

/** Salaries that go to Capital bank and jobs in the public sector pay less at once. */
function offerType(bank: number, { SalaryTransferTypeID, OccupationTypeID }: Fields) {
  if (bank === 1) return 7;
  if (bank === 2) return SalaryTransferTypeID === 58 ? 2 : 1;
  return OccupationTypeID === 46 ? 3 : 4;
}

export function checkBankApplication(fields: Fields) {
  const price = numberOf(fields.FinancingAmount);
  const firstPayment = numberOf(fields.FirstPayment);
  const years = Number(fields.PayBackDuration);
  // The buyer's first payment is not passed on here; the FirstPayment rule below judges it against
  // the offer.
  const bank = banks({ price, firstPayment: 0, years }).find(
    ({ BankID }) => BankID === Number(fields.BankID),
  );
  const type = bank && offerType(bank.BankID, fields);
  // An unknown bank leaves the offer undefined, which the BankID rule reports before all others.
  const offer = bank?.FinanceBanksData.find(({ BankTypeID }) => BankTypeID === type);
  // A first payment of 3000 on 15000 is a share of 20, compared with the offer's limits in
  // percent.
  const share = (100 * firstPayment) / price;
  // Income, date of birth and nationality are required only when the application is not for a
  // client.
  const isOwn = !fields.IsClient;
  refuseUnless({
    BankID: !!offer,
    FinancingAmount: price >= 5000,
    FirstPayment:
      firstPayment < price &&
      (!offer?.FirstPaymentPercentageMin ||
        (share >= offer.FirstPaymentPercentageMin && share <= offer.FirstPaymentPercentageMax)),
    // Safwa bank's seven years are part of its terms, which the app may not have got.
    PayBackDuration: Number.isInteger(years) && years >= 1 && years <= (type === 2 ? 7 : 8),
    FirstName: isText(fields.FirstName),
    FatherName: isText(fields.FatherName),
    FamilyName: isText(fields.FamilyName),
    PhoneNumber: isPhone(fields.PhoneNumber),
    IsAgree: fields.IsAgree === true,
    MonthlyIncome: !isOwn || numberOf(fields.MonthlyIncome) >= 0,
    DateOfBirth: !isOwn || /^\d{4}-\d\d-\d\d$/.test(String(fields.DateOfBirth)),
    NationalityID: !isOwn || [1, 2].includes(Number(fields.NationalityID)),
  });
}

/**
 * Income may be missing only if IsCash is exactly true; the text "true" does not count.
 */
export const checkSimpleRequest = (fields: Fields, ad: Ad | undefined) =>
  refuseUnless({
    PostID: !!ad,
    FirstName: isText(fields.FirstName),
    PhoneNumber: isPhone(fields.PhoneNumber),
    MonthlyIncome: fields.IsCash === true || numberOf(fields.MonthlyIncome) >= 0,
  });
