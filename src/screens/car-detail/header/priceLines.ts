import type { StringTable } from '@/data/strings';
import type { PublicAd } from '@/data/types';
import {
  formatLocale,
  isFlagSet,
  isShowCallForPrice,
  isShowOnRoadPrice,
  isShowPrice,
} from '@/data/utils/values';

/** The price lines of the page; each has its own condition. */
export function priceLines(ad: PublicAd, strings: StringTable) {
  const unit = ad.DutyFreePriceCurrency === 'JD' ? strings.JOD : strings.USD;
  return {
    asking: isShowPrice(ad) ? `${formatLocale(ad.Price)} ${strings.JOD}` : undefined,
    /** The notice that the seller, not the app, set the price. */
    hasNotice: isShowPrice(ad) && !isFlagSet(ad.IsPriceHidden),
    dutyFree: isShowOnRoadPrice(ad) ? `${formatLocale(ad.PriceOnRoad)} ${unit}` : undefined,
    isOnCall: isShowCallForPrice(ad, 1),
  };
}
