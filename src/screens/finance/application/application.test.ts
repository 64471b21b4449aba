/*
 * Checks how an application is prefilled, validated, turned into a client's form and converted
 * into a request. One correct form, filled, is built from a user, a car and a bank, and the tests
 * spread small changes over it. Expected figures rest on the fixtures here, so changing a price or
 * a rate changes several results at once.
 */
import { OCCUPATIONS, SALARY_TRANSFERS } from '@/data/constants/lists';
import type { Bank, LoginUser, PublicAd } from '@/data/types';

import {
  applicationForClient,
  checkApplication,
  financeRequest,
  firstApplication,
  NATIONALITIES,
  type Application,
} from './application';

// Jest lifts this call above the imports, so the country is defined inside the factory. The
// pattern wants a 7 and eight more digits: 790000001 passes, 12 does not.
jest.mock('@/data/utils/phoneCountry', () => {
  const jordan = { CountryID: 1, CountryCode: '+962', RegExp: '/^7[0-9]{8}$/' };
  return {
    countryOfNumber: () => jordan,
    withoutDiallingCode: (phone?: string) => phone?.replace('+962', '') ?? '',
  };
});

const user: LoginUser = { UserID: 1, RoleID: 1, FirstName: 'Lina', PhoneNumber: '+962790000001' };
const ad: PublicAd = { PostID: 7, Price: 15000, ModelYearCode: 2022, ReportVin: 'VIN' };
const terms = { AverageRate: 0.05, FirstPaymentPercentageMin: 10, FirstPaymentPercentageMax: 50 };
const safwa: Bank = { BankID: 1, FinanceBanksData: [{ BankTypeID: 7, ...terms }] };
/**
 * The duration of 8 is deliberately above what the terms allow; the form is expected to bring it
 * down to 7.
 */
const params = { bankID: 1, data: safwa, carPriceData: ad, isFromDetailsScreen: true, paybackDuration: 8 };
const work = { OccupationTypeID: 47, Employer: 'Petra', MonthlyIncome: 900, EmploymentYears: 3 };

/**
 * Adds what firstApplication leaves blank. An extra income of '0' counts as answered because it is
 * a non-empty string, and month 4 is May, as Date counts months from zero.
 */
const filled: Application = {
  ...firstApplication(params, { user, profile: { LastName: 'Omar', ...work } }),
  extraIncome: '0',
  familyName: 'Haddad',
  nationality: NATIONALITIES[0],
  birthday: new Date(1990, 4, 1),
  hasSocialSecurity: true,
};
/**
 * Gives one text for each field in error. The order is that of the keys in checkApplication, and
 * toEqual compares it too.
 */
const wrongIn = (values: Application) =>
  Object.entries(checkApplication(values)).flatMap(([field, error]) => (error ? `${field} ${error}` : []));

test('the car and what is known of the user fill the form', () => {
  // The first payment is the 10 % minimum of 15000.
  expect(filled).toMatchObject({ price: '15000', firstPayment: '1500', duration: 7, employer: 'Petra' });
  expect(wrongIn(filled)).toEqual([]);
});

// Each row alters one thing in a correct form, so exactly one error may come back. An income of
// 400, for instance, is filled in but too small beside a payment of about 217.
test.each<[string, Partial<Application>, string[]]>([
  ['a foreigner', { nationality: NATIONALITIES[1] }, ['passport FIELD_REQUIRED']],
  ['a small salary', { income: '400' }, ['income MONTHLY_SALARY_WARNING']],
  ['a wrong number', { phone: { ...filled.phone, number: '12' } }, ['phone INVALID_PHONE_NUMBER']],
  ['an owner', { occupation: OCCUPATIONS[2] }, ['profession FIELD_REQUIRED']],
  ['no answer about social security', { hasSocialSecurity: null }, ['hasSocialSecurity FIELD_REQUIRED']],
])('%s', (_, change, wrong) => expect(wrongIn({ ...filled, ...change })).toEqual(wrong));

test('a client is asked for names and number alone; nothing of the user stays', () => {
  const client = applicationForClient(filled, true);
  // The second argument marks the price as fixed, so the price and first payment survive. Without
  // it, as below, both are emptied.
  expect(client).toMatchObject({ price: '15000', firstPayment: '1500', income: '', birthday: null });
  expect(wrongIn(client)).toEqual(
    ['firstName', 'fatherName', 'familyName', 'phone'].map((name) => `${name} FIELD_REQUIRED`),
  );
  expect(applicationForClient(filled)).toMatchObject({ price: '', firstPayment: '' });
});

// Bank 3 falls back to the usual occupation, while the other two send 0 for none. The employer is
// not among the fields that applicationForClient clears, so it is still there.
test.each([
  [1, 0],
  [2, 0],
  [3, 46],
])('bank %i gets occupation %i for a client whose own was not chosen', (bankID, OccupationTypeID) => {
  const client = applicationForClient({ ...filled, bankID });
  const request = financeRequest(client, { CustomerID: 1, BankID: bankID });
  expect(request).toMatchObject({ OccupationTypeID, Employer: 'Petra' });
});

test('the request of each bank', () => {
  const sender = { CustomerID: 1, BankID: 1, ad };
  expect(financeRequest(filled, sender)).toMatchObject({
    FinancingAmount: 15000,
    FirstPayment: 1500,
    // 13500 with 35 % over 84 months: 216.96
    MonthlyFinancialCommitment: 217,
    DateOfBirth: '1990-05-01',
    PhoneNumber: '+962790000001',
    IsTransferToBank: null,
    SalaryTransferTypeID: null,
    IsSocialSecurity: true,
    PostID: 7,
    ReportVin: 'VIN',
  });
  // The Capital rules follow the bankID in the form, not the BankID of the sender, which stays 1
  // here.
  const capital = { ...filled, bankID: 2, isToBank: false };
  // The first transfer option is a real transfer, so the result is true although isToBank is
  // false. With the second option isToBank decides.
  expect(financeRequest(capital, sender)).toMatchObject({ IsTransferToBank: true, SalaryTransferTypeID: 57 });
  expect(financeRequest({ ...capital, transfer: SALARY_TRANSFERS[1] }, sender).IsTransferToBank).toBe(false);
  // Keys whose value is undefined count as well, so adding or dropping any field of the request
  // breaks this.
  expect(Object.keys(financeRequest(filled, sender))).toHaveLength(41);
  // A car without a price gets the typed one.
  const typed = financeRequest({ ...filled, price: '9000' }, { ...sender, ad: { ...ad, Price: 0 } });
  expect(typed.FinancingAmount).toBe('9000');
  // 2000 differs from the proposed 1500, so it is sent as the typed string.
  const own = financeRequest({ ...filled, firstPayment: '2000' }, sender);
  expect(own).toMatchObject({ FirstPayment: '2000' });
});
