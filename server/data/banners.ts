/*
 * Turns a short banner name into a full banner row. The name selects the target screen in a table
 * and also forms the picture paths, so a new banner needs both a table entry and pictures under
 * the same name. The list helpers at the end call banner() for several names without a position.
 */
import type { BannerShape } from '../pictures/banner';

/** Banners name the screen they lead to and, after "?", the filters it opens with. */
type Banner = {
  id: number;
  SliderID: number;
  BannerPosition: number | null;
  MobileScreenName: string | null;
  MobileFilterName: string | null;
  LandingURL: string | null;
  MobileSliderImageEn: string;
  MobileSliderImageAr: string;
  SliderImageEn: string;
  SliderImageAr: string;
  SliderSpeed: number;
};

export const SLIDER_SPEED = 5000;

type Target = [screen: string | null, filter?: string | null, landing?: string | null];
/**
 * The order of the keys matters, since IDs come from it: an entry put in the middle changes the ID
 * of those after it.
 */
const targets: Record<string, Target> = {
  finder: ['Home'],
  electric: ['Buy', 'search-cars?FuelTypes=3'],
  hybrid: ['Buy', 'search-cars?FuelTypes=4,5'],
  freezone: ['FreeZone', 'freezone-cars'],
  finance: ['FinanceCustomerInformation', 'BankID=1'],
  inspection: ['GradixWorkshop', 'gradix-inspection'],
  insurance: ['Insurance'],
  service: ['BrevaneDetail', 'brevane-service-centre'],
  charging: ['ChargingStations', 'charging-station-listing?open=1', '/charging-station-listing'],
  workshops: ['Workshops', 'workshop-listing?ServiceType=201', '/workshop-listing'],
  road: ['RoadAssistance', 'road-assistance-listing', '/road-assistance-listing'],
  sell: ['Sell'],
  compare: ['CarComparison'],
  parts: ['PartsMainCategories'],
  offers: ['Offers'],
  showroom: ['ShowRoom', 'showroom-search-result?Verified=1'],
};
const names = Object.keys(targets);

export function banner(name: string, position: number | null = null, shape: BannerShape = 'wide'): Banner {
  // A name without an entry throws here, and the string-keyed type does not catch it at compile
  // time.
  const [screen, filter, landing] = targets[name];
  // Position moves the ID by hundreds: electric is 2 without a position and 202 at position 2. IDs
  // stay distinct while there are fewer than 100 names.
  const id = names.indexOf(name) + 1 + (position ?? 0) * 100;
  return {
    id,
    SliderID: id,
    BannerPosition: position,
    MobileScreenName: screen,
    MobileFilterName: filter ?? null,
    LandingURL: landing ?? null,
    MobileSliderImageEn: `banners/${name}-${shape}-en.svg`,
    MobileSliderImageAr: `banners/${name}-${shape}-ar.svg`,
    SliderImageEn: `banners/${name}-wide-en.svg`,
    SliderImageAr: `banners/${name}-wide-ar.svg`,
    SliderSpeed: SLIDER_SPEED,
  };
}
/**
 * The arrow function is needed: passing banner straight to map would hand it the index as
 * position.
 */
export const banners = (...list: string[]) => list.map((name) => banner(name));
/** For carousels that are lower or higher than the common ones. */
export const shapedBanners = (shape: BannerShape, ...list: string[]) =>
  list.map((name) => banner(name, null, shape));
