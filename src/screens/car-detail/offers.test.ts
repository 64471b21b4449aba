/*
 * Checks where a finance application leads and what the insurance functions make of an ad.
 * Everything runs on plain objects, with no screen and no request.
 */
import type { PublicAd } from '@/data/types';

import { bankApplication } from './finance/applyForFinance';
import { insuredCar, quoteRequest } from './insurance/insuranceRequest';

/**
 * Price is 0 and only the on-road price is set, so the tests below reach the fallback for the
 * car's price.
 */
const ad: PublicAd = {
  PostID: 7,
  Price: 0,
  PriceOnRoad: 9000,
  MakeName: 'Kia',
  MakeArabicName: 'كيا',
  ModelCode: 'Rio',
  ModelArabicCode: 'ريو',
  FuelTypeName: 'Gasoline',
  FuelTypeArabicName: 'بنزين',
};
const seller = { UserID: 3 };
const bank = { BankID: 2, FinanceBanksData: [] };

test('a bank gets the application with its offers, but a lead goes to the seller', () => {
  expect(bankApplication(ad, seller, bank, 5)).toEqual({
    name: 'FinanceCustomerInformation',
    params: { bankID: 2, data: bank, carPriceData: ad, isFromDetailsScreen: true, paybackDuration: 5 },
  });
  // The flag alone changes the screen and its parameters: the seller is passed along, and the
  // bank's data and payback duration are not.
  const lead = { ...ad, IsLeadGeneration: 1 };
  expect(bankApplication(lead, seller, bank, 5)).toEqual({
    name: 'SimpleFinance',
    params: { priceData: lead, adUserProfileObj: seller, bankID: 2 },
  });
});

test('the insurer is asked in English, the calculator starts in the language of the app', () => {
  expect(quoteRequest(ad)).toMatchObject({ InsuranceAmount: 0, MakeName: 'Kia', ModelName: 'Rio' });
  const quote = { InstallmentFee: 310, InsuranceCalculatorLogId: 55 };
  expect(insuredCar(ad, quote, true)).toMatchObject({
    annualFees: 310,
    quoteID: 55,
    carPrice: '9000',
    makeName: 'كيا',
    modelName: 'ريو',
    fuelTypeName: 'بنزين',
  });
  // A Price above 0 wins over the on-road 9000.
  expect(insuredCar({ ...ad, Price: 8000 }, quote, false)).toMatchObject({
    carPrice: '8000',
    makeName: 'Kia',
  });
  // A missing Arabic name falls back to the English one, even in Arabic.
  expect(insuredCar({ ...ad, MakeArabicName: null }, quote, true).makeName).toBe('Kia');
});
