import { makes, years } from '../data/catalogue';
import { featureCategories, features } from '../data/features';
import { bodyTypes, exteriorColors, fuelTypes, transmissionTypes } from '../data/options';
import { cities } from '../data/places';
import type { User } from '../data/users';
import type { World } from '../world';

/** The lists of the forms that make an ad, with what they need of the user's account. */
export function listingLists(_world: World, user: User | null) {
  return {
    StatusID: user?.StatusID ?? null,
    WhatsAppNumber: user?.WhatsAppNumber ?? '',
    HiddenPrice: false,
    makes,
    years,
    cities,
    colors: exteriorColors,
    objectTypes: [...bodyTypes, ...fuelTypes, ...transmissionTypes],
    features,
    featureCategories,
    CarSources: [
      { ObjectTypeID: 301, TypeName: 'Agency', TypeArabicName: 'وكالة' },
      { ObjectTypeID: 302, TypeName: 'Import', TypeArabicName: 'استيراد' },
      { ObjectTypeID: 303, TypeName: 'Free zone', TypeArabicName: 'منطقة حرة' },
    ],
    UserLocation: user?.Locations ?? [],
    GradixReportData: null,
  };
}
