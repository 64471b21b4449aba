import type { StringTable } from '@/data/strings';
import type { PublicAd } from '@/data/types';
import {
  groupThousands,
  isFlagSet,
  showsCallForPrice,
  showsOnRoadPrice,
  showsPrice,
} from '@/data/utils/values';

/** The price lines of the page; each has its own condition. */
export function priceLines(ad: PublicAd, strings: StringTable) {
  const unit = ad.DutyFreePriceCurrency === 'JD' ? strings.JOD : strings.USD;
  return {
    asking: showsPrice(ad) ? `${groupThousands(ad.Price)} ${strings.JOD}` : undefined,
    /** The notice that the seller, not the app, set the price. */
    hasNotice: showsPrice(ad) && !isFlagSet(ad.IsPriceHidden),
    dutyFree: showsOnRoadPrice(ad) ? `${groupThousands(ad.PriceOnRoad)} ${unit}` : undefined,
    isOnCall: showsCallForPrice(ad, 1),
  };
}
