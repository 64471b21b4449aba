/*
 * Sets the order of the centre's tabs, works out which centre and tab a navigation asks for, and
 * makes the lists of the user's own cars and appointments. Both lists turn their server answer
 * into the same pair of items and total.
 */
import { createOwnItems } from '@/components/lists/ownItems';
import { loadCars } from '@/data/api/services/serviceCentre';
import { SERVICE_CENTRE_TAB } from '@/data/constants';
import type { RouteParams } from '@/data/navigation/routes';
import type { StringKey } from '@/data/strings';

import type { BrevaneAppointment, BrevaneVehicle } from './records';
import { loadAppointments } from './requests';

/** In the order of the tab bar. */
export const TABS: { tabID: number; text: StringKey }[] = [
  { tabID: SERVICE_CENTRE_TAB.services, text: 'BREVANE_SERVICES' },
  { tabID: SERVICE_CENTRE_TAB.cars, text: 'MY_CARS' },
  { tabID: SERVICE_CENTRE_TAB.appointments, text: 'MY_APPOINTMENTS' },
  { tabID: SERVICE_CENTRE_TAB.warranty, text: 'CHECK_WARRANTY' },
  { tabID: SERVICE_CENTRE_TAB.about, text: 'ABOUT_BREVANE' },
];

/** The centre and the tab that the opener names; a tab that doesn't exist is the first one. */
export function targetOf(params: RouteParams['BrevaneDetail']) {
  // The details may lie in `obj.item` or in `obj` itself, and with no params at all both values
  // are undefined.
  const { ProfileSlug, TabID } = params?.obj?.item ?? params?.obj ?? {};
  const known = TABS.find(({ tabID }) => tabID === Number(TabID))?.tabID ?? SERVICE_CENTRE_TAB.services;
  // Without a `TabID` the tab stays undefined, so the caller can tell "no tab named" from an
  // unknown one.
  return { slug: ProfileSlug, tabID: TabID ? known : undefined };
}

export const createCars = () =>
  createOwnItems<BrevaneVehicle>(async (user, page) => {
    // A failed request gives undefined, which differs from an empty list with a total of 0.
    const answer = await loadCars(user, page).catch(() => undefined);
    return answer && { items: answer.getvehicles ?? [], total: answer.TotalCount ?? 0 };
  });

export const createAppointments = () =>
  createOwnItems<BrevaneAppointment>(async (user, page) => {
    const answer = await loadAppointments(user, page).catch(() => undefined);
    return answer && { items: answer.getallAppointmentForCustomer ?? [], total: answer.TotalCount ?? 0 };
  });
