import { makes, years } from '../data/catalogue';
import { featureCategories, features } from '../data/features';
import { bodyTypes, exteriorColors, fuelTypes, transmissionTypes } from '../data/options';
import { cities } from '../data/places';
import { followLink, inspectedCar } from '../data/inspections';
import type { User } from '../data/users';
import type { World } from '../world';

/** The report behind a private link, by the link's code; for the ads' reports the code is their number. */
function linkedReport(world: World, user: User, code: string) {
  const inspection = followLink(world, user, code);
  if (inspection) return inspectedCar(inspection);
  const car = [...world.ads.values()].find((ad) => ad.GradixSerialNumber === code);
  return car ? inspectedCar({ car }) : null;
}

/** The lists of the forms that make an ad, with what they need of the user's account. */
export function listingLists(world: World, user: User | null, privateUrl?: string | null) {
  return {
    StatusID: user?.StatusID ?? null,
    WhatsAppNumber: user?.WhatsAppNumber ?? '',
    /** From this price on companies may hide it. */
    HiddenPrice: 50_000,
    makes,
    /** Oldest first here: the forms reverse them. */
    years: [...years].reverse(),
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
    GradixReportData: user && privateUrl ? linkedReport(world, user, privateUrl) : null,
  };
}
