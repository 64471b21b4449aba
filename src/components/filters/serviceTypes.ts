import { getServiceCities } from '@/data/api/services/workshops';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { checkedIds, followFilters, getFilters, listsOf, withCheck } from '@/data/filters';

/** Tells the list behind the pop-up about a ticked service. */
export async function followServices(screenID?: ScreenID) {
  if (screenID === STATIC_SCREEN_ID.WORKSHOP) {
    const chosen = checkedIds(getFilters().search.Services, 'ObjectTypeID');
    const services = (listsOf(screenID).Services ?? []).map((service) =>
      withCheck(service, chosen.has(String(service.ObjectTypeID))),
    );
    try {
      await getServiceCities(services);
    } catch {
      // Already logged; the choice is kept, and the host searches on the next one.
      return;
    }
  }
  followFilters();
}
