import type { StringTable } from '@/data/strings';
import type { PublicAd } from '@/data/types';
import {
  formatLocale,
  isFlagSet,
  isShowCallForPrice,
  isShowOnRoadPrice,
  isShowPrice,
} from '@/data/utils/values';

/** What the page says of the price; each line by its own rule. */
export function priceLines(ad: PublicAd, strings: StringTable) {
  const unit = ad.DutyFreePriceCurrency === 'JD' ? strings.JOD : strings.USD;
  return {
    asking: isShowPrice(ad) ? `${formatLocale(ad.Price)} ${strings.JOD}` : undefined,
    /** The seller's word, not the app's. */
    hasNotice: isShowPrice(ad) && !isFlagSet(ad.IsPriceHidden),
    dutyFree: isShowOnRoadPrice(ad) ? `${formatLocale(ad.PriceOnRoad)} ${unit}` : undefined,
    isOnCall: isShowCallForPrice(ad, 1),
  };
}
