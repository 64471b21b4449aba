import { getServiceCities } from '@/data/api/services/workshops';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { changePayload, checkedOnly, FilterState, isChecked, type FilterOption } from '@/data/filters';

import type { ServiceTypeListProps } from './ServiceTypeList';

async function apply(services: FilterOption[], host: ServiceTypeListProps) {
  changePayload({ Services: checkedOnly(services) });
  FilterState.Services = services;
  FilterState.isAllServiceType = services.every(isChecked);
  if (host.isFromPopUpModel && host.screenID === STATIC_SCREEN_ID.WORKSHOP) {
    host.resetCity?.();
    try {
      await getServiceCities(services);
    } catch {
      // Already logged; the choice stands, the host searches with the next one.
      return;
    }
  }
  host.handleChildDataChange();
  FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
}

export const toggleService = (id: FilterOption['ObjectTypeID'], host: ServiceTypeListProps) =>
  apply(
    FilterState.Services.map((service) =>
      service.ObjectTypeID === id ? { ...service, IsChecked: !isChecked(service) } : service,
    ),
    host,
  );

export function toggleAllServices(host: ServiceTypeListProps) {
  const IsChecked = !FilterState.isAllServiceType;
  return apply(
    FilterState.Services.map((service) => ({ ...service, IsChecked })),
    host,
  );
}
