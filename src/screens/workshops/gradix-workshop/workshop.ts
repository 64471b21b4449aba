/*
 * Holds what the workshop's page needs besides its views: the tabs, the reading of its route
 * parameters and the sources of the user's own appointments and reports. Both sources take a user
 * and a page number, ask the inspection services and bring the answer into the same form of items
 * and total.
 */
import { createOwnItems } from '@/components/lists/ownItems';
import { getAppointmentMeta, getAppointments, getInspectedCars } from '@/data/api/services/inspections';
import { INSPECTION_TAB, ROLE_IDS } from '@/data/constants';
import type { RouteParams } from '@/data/navigation/routes';
import { store } from '@/data/store';
import type { StringKey } from '@/data/strings';
import type { InspectedReport, InspectionAppointment } from '@/data/types';

export const TABS: { tabID: number; text: StringKey }[] = [
  { tabID: INSPECTION_TAB.packages, text: 'INSPECTION_TYPES' },
  { tabID: INSPECTION_TAB.reports, text: 'MY_REPORTS' },
  { tabID: INSPECTION_TAB.appointments, text: 'MY_APPOINTMENTS' },
  { tabID: INSPECTION_TAB.about, text: 'ABOUT_GRADIX' },
];

/** These show what belongs to a user. */
export const isPersonal = (tabID: number) =>
  tabID === INSPECTION_TAB.reports || tabID === INSPECTION_TAB.appointments;

/** The workshop and the tab that the opener names. */
export function targetOf(params: RouteParams['GradixWorkshop']) {
  // Openers pass the workshop either directly in `obj` or one level deeper in `obj.item`; the
  // deeper one wins.
  const target = params?.obj?.item ?? params?.obj;
  // Only a tab listed in `TABS` passes. A missing or unreadable `TabID` becomes NaN, which equals
  // nothing, so the result is undefined.
  const tabID = TABS.find((tab) => tab.tabID === Number(target?.TabID))?.tabID;
  return { slug: target?.ProfileSlug, tabID };
}

/**
 * Reads the store at the moment of the call and doesn't subscribe, so a component using it isn't
 * redrawn when the user changes.
 */
const user = () => store.getState().login.loginUser;
export const isShowroom = () => Number(user()?.RoleID) === ROLE_IDS.SHOWROOM;

/** Showrooms see theirs in their own profile. */
const nothing = { items: [], total: 0 };

export const createAppointments = () =>
  createOwnItems<InspectionAppointment>(async ({ UserID = 0, PhoneNumber }, PageNo) => {
    // Answers before any request is sent.
    if (isShowroom()) return nothing;
    const { data } = await getAppointments({
      DrovikUserID: UserID,
      CustomerPhone: PhoneNumber || 0,
      PageNo,
    });
    // No data gives undefined instead of a page with a total of 0, which keeps a missing answer
    // distinct from an empty list.
    return data ? { items: data.Appointments ?? [], total: data.TotalCount ?? 0 } : undefined;
  });

export const createReports = () =>
  createOwnItems<InspectedReport>(async ({ UserAccountId, PhoneNumber }, PageNo) => {
    if (isShowroom()) return nothing;
    const { data } = await getInspectedCars({
      UserAccountId: UserAccountId || 0,
      CustomerPhone: PhoneNumber || 0,
      PageNo,
    });
    return data ? { items: data.InspectedReports ?? [], total: data.TotalCount ?? 0 } : undefined;
  });

export const loadMeta = () => getAppointmentMeta(user()?.UserID ?? 0);
