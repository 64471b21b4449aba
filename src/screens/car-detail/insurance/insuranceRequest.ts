/*
 * Turns an ad into the two shapes that insurance needs: the request sent to the insurer, and the
 * car that the calculator starts from. The request carries the ad's English fields whatever the
 * app's language, while the car's names follow isArabic. Both functions only build objects;
 * sending and storing are left to the caller.
 */
import { INSURER, type InsuranceQuote } from '@/data/api/services/insurance';
import { INSURANCE_REQUESTS_EMAIL } from '@/data/constants';
import type { InsuranceCar } from '@/data/store/insuranceCar';
import type { PublicAd } from '@/data/types';
import { localName } from '@/data/utils/localName';

/** Asks the insurer for the price of an ad's car; names are English. */
export const quoteRequest = (ad: PublicAd) => ({
  CompanyName: INSURER.CompanyName,
  FuelTypeID: ad.FuelTypeID,
  FuelTypeName: ad.FuelTypeName,
  InsuranceAmount: ad.Price,
  InsuranceCalculatorLogId: null,
  InsuranceCompanyId: INSURER.InsuranceCompanyId,
  IsAgree: false,
  IsEmailSentToCompany: false,
  IsRequestSent: false,
  MakeName: ad.MakeName,
  MakeID: ad.MakeID,
  GroupName: ad.GroupName,
  ModelName: ad.ModelCode,
  ModelID: ad.ModelID,
  PostID: ad.PostID,
  ReportVin: ad.ReportVin,
  ToMailAddress: INSURANCE_REQUESTS_EMAIL,
  Year: ad.ModelYearCode,
});

/** The car with its price, as the insurance calculator starts from it. */
export function insuredCar(ad: PublicAd, quote: InsuranceQuote, isArabic: boolean): InsuranceCar {
  // Takes English first, while localName takes Arabic first. A null result becomes undefined.
  const name = (english?: string | null, arabic?: string | null) =>
    localName(isArabic, arabic, english) ?? undefined;
  // The price falls back to the on-road price when Price isn't above 0: with Price 0 and
  // PriceOnRoad 9000, carPrice is "9000".
  return {
    annualFees: quote.InstallmentFee,
    quoteID: quote.InsuranceCalculatorLogId,
    fuelTypeID: ad.FuelTypeID,
    fuelTypeName: name(ad.FuelTypeName, ad.FuelTypeArabicName),
    carPrice: String(Number(ad.Price) > 0 ? ad.Price : ad.PriceOnRoad),
    makeName: name(ad.MakeName, ad.MakeArabicName),
    makeID: ad.MakeID,
    group: name(ad.GroupName, ad.GroupArabicName),
    modelName: name(ad.ModelCode, ad.ModelArabicCode),
    modelID: ad.ModelID,
    year: ad.ModelYearCode,
    reportVin: ad.ReportVin,
    postID: ad.PostID,
    isFromDetailScreen: true,
  };
}
