/*
 * Supplies the workshop screen with its tabs, the target a route asks for, the paged lists of
 * appointments and reports, and the appointment meta. Both lists are built by ownItems, which
 * looks the user up in the store at each load and gives guests and showrooms an empty page without
 * a request.
 */
import { createPagedItems, type ItemPage } from '@/components/lists/pagedItems';
import {
  GetGradixAppointmentMeta,
  GetInspectedCars,
  GetTarvAppointments,
} from '@/data/api/services/inspections';
import { ROLL_IDS } from '@/data/constants';
import type { RouteParams } from '@/data/navigation/routes';
import { store } from '@/data/store';
import type { StringKey } from '@/data/strings';
import type { InspectedReport, InspectionAppointment } from '@/data/types';

export const TAB = { packages: 1, reports: 2, appointments: 3, about: 4 } as const;

export const TABS: { tabId: number; text: StringKey }[] = [
  { tabId: TAB.packages, text: 'INSPECTION_TYPES' },
  { tabId: TAB.reports, text: 'MY_REPORTS' },
  { tabId: TAB.appointments, text: 'MY_APPOINTMENTS' },
  { tabId: TAB.about, text: 'ABOUT_GRADIX' },
];

/** These show what belongs to a user. */
export const isPersonal = (tabId: number) => tabId === TAB.reports || tabId === TAB.appointments;

/** The workshop and the tab that the opener names. */
export function targetOf(params: RouteParams['GradixWorkshop']) {
  // The opener may wrap the target in item or pass it directly. TabID may be text: '2' becomes 2
  // and finds the reports tab, while a missing or unknown one matches no tab and leaves tabId
  // undefined.
  const target = params?.obj?.item ?? params?.obj;
  const tabId = TABS.find((tab) => tab.tabId === Number(target?.TabID))?.tabId;
  return { slug: target?.ProfileSlug, tabId };
}

/**
 * A function rather than a value, so that a sign-in or sign-out counts from the next call on.
 */
const user = () => store.getState().loginReducer.loginUser;
export const isShowroom = () => Number(user()?.RoleID) === ROLL_IDS.SHOWROOM;

const PAGE_SIZE = 10;
/**
 * One object answers each such load, so its items must not be changed in place.
 */
const nothing = { items: [], total: 0 };

/** A list of the signed-in user; guests have none, and showrooms have theirs in the own profile. */
const ownItems = <Item>(load: (PageNo: number) => Promise<ItemPage<Item> | undefined>) =>
  createPagedItems<Item>({
    pageSize: PAGE_SIZE,
    // Ties the list to its user; for a guest the key is the text 'undefined'.
    key: () => String(user()?.UserID),
    load: async (page) => (user()?.UserID && !isShowroom() ? load(page) : nothing),
  });

export const createAppointments = () =>
  ownItems<InspectionAppointment>(async (PageNo) => {
    const { UserID = 0, PhoneNumber } = user() ?? {};
    const { data } = await GetTarvAppointments({
      DrovikUserID: UserID,
      CustomerPhone: PhoneNumber || 0,
      PageNo,
    });
    // Without data the result is undefined, not an empty page, which keeps a failed load apart
    // from a list that has no entries.
    return data ? { items: data.Appointments ?? [], total: data.TotalCount ?? 0 } : undefined;
  });

export const createReports = () =>
  ownItems<InspectedReport>(async (PageNo) => {
    const { UserAccountId, PhoneNumber } = user() ?? {};
    const { data } = await GetInspectedCars({
      UserAccountId: UserAccountId || 0,
      CustomerPhone: PhoneNumber || 0,
      PageNo,
    });
    return data ? { items: data.InspectedReports ?? [], total: data.TotalCount ?? 0 } : undefined;
  });

export async function loadMeta() {
  const { data, error } = await GetGradixAppointmentMeta(user()?.UserID ?? 0);
  // Callers have to catch this; without an error, missing data comes back as undefined.
  if (error) throw error;
  return data ?? undefined;
}
