/*
 * Builds the list of services on offer for a car, together with what each one does when chosen. An
 * entry has one kind of behaviour: a function that opens a page, the name of a figure, or the mark
 * for body parts, so whoever shows the list branches on the key that is present. The openers read
 * the store at the moment of the tap, not when the list is built, so the one shared array stays
 * valid when the login or the language changes. An electric car gets a new array with the charging
 * stations at its end.
 */
import type { ServiceName } from '@/components/icons/serviceDrawings';
import { INSPECTION_TAB, PROFILE_TAB, ROLE_IDS, SERVICE_CENTRE_TAB } from '@/data/constants/ids';
import { changeSearch, resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import { store } from '@/data/store';
import type { StringKey } from '@/data/strings';
import type { GarageCar, PartsCategory } from '@/data/types';
import { localName } from '@/data/utils/localName';
import { isElectric } from '@/data/vehicle/series';

/** The shop's main categories. */
const CATEGORY = { parts: 109, tyres: 110, body: 111 } as const;

/** Shown over the grid. */
export type Figure = 'marketValue' | 'licenseFees';

export type Service = {
  title: StringKey;
  icon: ServiceName;
  /** Needs a selected car. */
  needsCar?: true;
} & ({ open: (car: GarageCar | null) => void } | { figure: Figure } | { isBodyParts: true });

/**
 * The id goes through `Number` before the strict comparison, so a category sent as "109" matches
 * 109. The result is undefined while the categories have not loaded or when none has the id.
 */
const categoryOf = (id: number): PartsCategory | undefined =>
  store.getState().parts.MainCategories?.find(({ MainCategoryID }) => Number(MainCategoryID) === id);

export const bodyCategory = () => categoryOf(CATEGORY.body);

/**
 * A category that isn't found does not stop the navigation; the page then opens with `category`
 * undefined.
 */
function openCategory(route: 'PartsListing' | 'TyresDetail', id: number) {
  const category = categoryOf(id);
  const { isArabic } = store.getState().localization;
  navigate(route, {
    headerName: localName(isArabic, category?.CategoryNameAr, category?.CategoryName),
    category,
  });
}

function openReports() {
  const { login, meta } = store.getState();
  // Without a logged-in user this is `Number(undefined)`, so NaN, which equals no role: guests go
  // on to the workshop page below.
  if (Number(login.loginUser?.RoleID) === ROLE_IDS.SHOWROOM)
    return navigate('ShowroomPrivateProfile', { TabID: PROFILE_TAB.inspected });
  navigate('GradixWorkshop', {
    obj: { ProfileSlug: meta.GradixProfileSlug, TabID: INSPECTION_TAB.reports },
  });
}

function openServiceHistory() {
  const ProfileSlug = store.getState().meta.BrevaneProfileSlug;
  navigate('BrevaneDetail', { obj: { ProfileSlug, TabID: SERVICE_CENTRE_TAB.cars } });
}

function openRoadAssistance() {
  // Comes before the navigation, so that the page does not start with the filters of an earlier
  // search.
  resetFilters();
  navigate('RoadAssistance');
}

/** The workshops for the car's make. */
function openWorkshops(car: GarageCar | null) {
  if (car) {
    const { MakeID, MakeName, MakeArabicName } = car;
    // Set before navigating, so the make is already in the search when the page opens. Without a
    // car the search is left as it stands.
    changeSearch({ makes: [{ MakeID, MakeName, MakeArabicName, IsChecked: true }] });
  }
  navigate('Workshops', { carData: car ?? undefined });
}

const services: Service[] = [
  { title: 'GRADIX_REPORT', icon: 'inspection', open: openReports },
  {
    title: 'PARTS',
    icon: 'parts',
    needsCar: true,
    open: () => openCategory('PartsListing', CATEGORY.parts),
  },
  { title: 'ROAD_ASSISTANCE', icon: 'roadAssistance', open: openRoadAssistance },
  { title: 'MAINTENANCE_RECORDS', icon: 'maintenanceRecords', open: openServiceHistory },
  {
    title: 'TYRES',
    icon: 'tyres',
    needsCar: true,
    open: () => openCategory('TyresDetail', CATEGORY.tyres),
  },
  { title: 'MARKET_VALUE', icon: 'marketValue', needsCar: true, figure: 'marketValue' },
  { title: 'MAINTENANCE_WORKSHOPS', icon: 'workshops', open: openWorkshops },
  { title: 'BODY_PARTS', icon: 'bodyParts', needsCar: true, isBodyParts: true },
  { title: 'LICENSE_FEES', icon: 'licence', needsCar: true, figure: 'licenseFees' },
];

/**
 * Kept out of `services` because it is appended for electric cars alone.
 */
const charging: Service = {
  title: 'CHARGING_STATIONS',
  icon: 'chargePoints',
  open: () => navigate('ChargingStations'),
};

/** What the app does for the selected car; electric ones also need a plug. */
export const servicesFor = (car: GarageCar | null) =>
  isElectric(car && { ObjectTypeID: car.FuelTypeID }) ? [...services, charging] : services;
