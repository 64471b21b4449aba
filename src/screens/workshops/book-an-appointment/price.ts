import type { AppointmentMeta } from '@/data/types';
import type { InspectionPrice } from '@/data/vehicle/series';

/** The first row that applies to the car's year. */
export const priceRow = (rows: InspectionPrice[] | undefined, year: number | null | undefined) =>
  year ? rows?.find(({ StartYear, EndYear }) => StartYear <= year && year <= EndYear) : undefined;

type Discounts = Pick<AppointmentMeta, 'BuyerDiscPercentage' | 'SellerDiscPercentage'>;

/** Only one discount applies: a promo code's replaces the buyer's or seller's. */
export function discountPercent(meta: Discounts, isBuyer: boolean, promoPercent?: number | null) {
  const percent = promoPercent ?? (isBuyer ? meta.BuyerDiscPercentage : meta.SellerDiscPercentage);
  return Number(percent) || 0;
}

/** In whole dinars; without a price there is none after the discount either. */
export function discounted(price: number | null | undefined, percent: number) {
  if (price == null) return { PackagePrice: null, AfterDiscountPrice: null, DiscountAmount: 0 };
  const AfterDiscountPrice = Math.round(price - (price * percent) / 100);
  return { PackagePrice: price, AfterDiscountPrice, DiscountAmount: price - AfterDiscountPrice };
}
export type BookingPrice = ReturnType<typeof discounted>;
