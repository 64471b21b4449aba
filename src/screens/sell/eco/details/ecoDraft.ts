import type { CarForm } from '@/components/selling/car/carForm';
import type { EcoDraft } from '@/data/types';
import { isElectric } from '@/data/vehicle/series';

/** The form as the next steps and the server know it. */
export const draftOf = (car: CarForm): Partial<EcoDraft> => ({
  IsCustomPaid: car.isDutyPaid,
  askingPrice: car.price,
  hideCarPrice: car.isPriceHidden,
  priceWithoutCustom: car.dutyFreePrice,
  priceUnit: car.priceUnit,
  make: car.make,
  year: car.year,
  group: car.group,
  model: car.model,
  cityID: car.city?.CityID ?? null,
  cityName: car.city?.CityName ?? null,
  cityNameArabic: car.city?.CityArabicName ?? null,
  mileage: car.mileage,
  mileageUnitID: car.mileageUnit,
  transmission: car.transmission,
  fuelType: car.fuelType,
  engineCapacity: isElectric(car.fuelType) ? '' : car.engineCapacity,
  bodyType: car.bodyType,
  exteriorColor: car.exteriorColor,
  interiorColor: car.interiorColor,
  VIN: car.vin || null,
  features: car.features,
  featureCategories: car.featureCategories,
  selectedFeatures: car.features.filter(({ IsSelected }) => IsSelected),
});
