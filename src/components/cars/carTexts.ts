import type { StringTable } from '@/data/strings';
import type { CarAd } from '@/data/types';
import {
  groupThousands,
  plainOf,
  showsDutyFree,
  showsDutyPaid,
  showsFinancePrice,
  showsPrice,
} from '@/data/utils/values';
import { localName } from '@/data/utils/localName';

import type { CarPageAd } from './CarSummaryCard';

type Text = string | number | null | undefined;
const words = (...texts: Text[]) => texts.filter(plainOf).join(' ');

/** Year and make. */
export const carTitle = (ad: CarPageAd, isArabic: boolean) =>
  words(
    ad.ModelYearCode,
    localName(isArabic, ad.CarMakeArabic ?? ad.MakeArabicName, ad.CarMake ?? ad.MakeName),
  );

/** Model and trim. */
export function carModel(ad: CarPageAd, isArabic: boolean) {
  const trim = localName(isArabic, ad.PriceTitleAR, ad.PriceTitleEN);
  return words(
    localName(isArabic, ad.CarModelArabic ?? ad.ModelArabicCode, ad.CarModel ?? ad.ModelCode),
    // The marks keep the plus of "GLX+" at its end. An isolate would also turn "A3 S line" around.
    isArabic && trim ? `\u200e${trim}\u200e` : trim,
  );
}

/** All of it in one line. The name that comes ready made is English. */
export const carFullTitle = (ad: CarAd, isArabic: boolean) =>
  isArabic && ad.CarMakeArabic
    ? words(carTitle(ad, isArabic), carModel(ad, isArabic))
    : words(ad.ModelYearCode, ad.VehicleFullName);

/** The distance driven; nothing when it is not known. */
export function carMileage({ Mileage, MileageUnitTypeID }: CarAd, strings: StringTable) {
  if (Mileage == null || Mileage === '') return undefined;
  return `${groupThousands(Mileage)} ${MileageUnitTypeID === 2 ? strings.KM : strings.MILES}`;
}

export const carPrice = (ad: CarAd, strings: StringTable) =>
  showsPrice(ad)
    ? `${groupThousands(ad.Price)} ${ad.Currency === 'USD' ? strings.USD : strings.JOD}`
    : undefined;

export const monthlyPrice = (ad: CarAd, strings: StringTable) =>
  showsFinancePrice(ad) ? `${groupThousands(ad.FinancePrice)} ${strings.JOD}/${strings.MONTH}` : undefined;

export function dutyLabel(ad: CarAd, strings: StringTable) {
  if (showsDutyPaid(ad)) return strings.DUTY_PAID_PRICE;
  return showsDutyFree(ad) ? strings.DUTY_FREE_PRICE : undefined;
}
