import { INSPECTION_PACKAGE } from '@/data/constants';
import type { FilterOption } from '@/data/filters/types';
import type { InspectionAppointment, InspectionPackageOption } from '@/data/types';
import { textOf } from '@/data/utils/values';
import type { VehicleIdentity } from '@/data/vehicle/identity';
import type { InspectionPrice, VehicleSeries } from '@/data/vehicle/series';

const isNamed = (a: unknown, b: unknown) => !!a && !!b && String(a).toLowerCase() === String(b).toLowerCase();

/** What the series of a car costs to inspect in the year it was built; nothing while it isn't known. */
export function seriesPrice(
  series: VehicleSeries | undefined,
  { make, year, group, model }: VehicleIdentity,
  fuelType: FilterOption | null,
): InspectionPrice | undefined {
  if (!series || !fuelType || !year) return undefined;
  const fuel = String(fuelType.TypeName).toLowerCase();
  const row = series.VehicleSeries?.find(
    ({ EnglishMakeName, ModelVariant, FuelType1 }) =>
      isNamed(EnglishMakeName, make?.MakeName) &&
      (isNamed(ModelVariant, group?.GroupName) || isNamed(ModelVariant, model?.ModelCode)) &&
      textOf(FuelType1).toLowerCase().includes(fuel),
  );
  return series.InspectionPricings?.find(
    ({ SerialNumber, StartYear, EndYear }) =>
      SerialNumber === row?.SerialNumber && StartYear <= year && year <= EndYear,
  );
}

/** The package's price and what is left of it after a discount of some percent, in dinars. */
export function packagePrice(
  kind: InspectionPackageOption | null,
  series: InspectionPrice | undefined,
  percent: number | string | null | undefined,
) {
  const prices: Record<number, number | null | undefined> = {
    [INSPECTION_PACKAGE.PREMIUM]: series?.PremiumPrice,
    [INSPECTION_PACKAGE.CORE]: series?.CorePrice,
    [INSPECTION_PACKAGE.BASIC]: series?.BasicPrice,
    [INSPECTION_PACKAGE.ELECTRO]: kind?.Price,
  };
  const full = Number(prices[kind?.PackageID ?? 0]) || 0;
  const discount = Math.round((full * (Number(percent) || 0)) / 100);
  return { full, discount, rest: full - discount };
}

/** The price agreed at the booking, if the appointment has one. */
export function agreedPrice({ PackagePrice, DiscountAmount, AfterDiscountPrice }: InspectionAppointment) {
  const full = Number(PackagePrice);
  const discount = Number(DiscountAmount) || 0;
  return full ? { full, discount, rest: Number(AfterDiscountPrice || full - discount) } : undefined;
}

export type PackagePrice = ReturnType<typeof packagePrice>;
