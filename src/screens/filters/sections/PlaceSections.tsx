/*
 * Builds the flat rows of two nested lists and hands them to CheckList. Each parent yields its own
 * row, followed by its children at level 1 while it is open. Presses go to the rules modules,
 * which get the screen, the id or the option, and the rows are rebuilt from the store on the next
 * render.
 */
import { useStrings, useLocalName } from '@/components/base';
import { CheckList, type CheckRow } from '@/components/filters/CheckList';
import { API, STATIC_SCREEN_ID } from '@/data/constants';
import { isChecked, useFilterState, type FilterOption } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';
import { isFlagSet } from '@/data/utils/values';

import { openChargingType, toggleChargingSubType, toggleChargingType } from '../rules/charging';
import { citiesOf, openCity, toggleAllCities, toggleArea, toggleCity } from '../rules/places';
import type { SectionProps } from './types';

/** Cities; on the workshop list each opens into its areas. */
export function Location({ screenID }: SectionProps) {
  const strings = useStrings();
  const localName = useLocalName();
  const filters = useFilterState();
  const hasAreas = screenID === STATIC_SCREEN_ID.WORKSHOP;

  // The prefix in the key keeps area 3 apart from city 3, as both end up in the same list.
  const areaRow = (area: FilterOption): CheckRow => ({
    key: `area ${area.AreaID}`,
    name: localName(area.AreaArabicName, area.AreaName),
    level: 1,
    isChecked: isChecked(area),
    onPress: () => toggleArea(area),
  });
  const rows = citiesOf(screenID, filters).flatMap((city): CheckRow[] => {
    // The open state is a flag on the city itself. On other screens it is ignored even when set,
    // so no areas and no caret appear there.
    const isOpen = hasAreas && isFlagSet(city.IsExpanded);
    return [
      {
        key: `city ${city.CityID}`,
        name: localName(city.CityArabicName, city.CityName),
        isChecked: isChecked(city),
        onPress: () => toggleCity(screenID, city.CityID),
        caret: hasAreas ? { isOpen, onPress: () => openCity(city.CityID) } : undefined,
      },
      ...(isOpen ? filters.WorkShopAreas.filter((area) => area.CityID === city.CityID).map(areaRow) : []),
    ];
  });
  // With no cities the list stays truly empty instead of showing a lone row for all of them.
  if (rows.length)
    rows.unshift({
      key: 'all',
      name: strings.ALL,
      isChecked: filters.isAllLocation,
      onPress: () => toggleAllCities(screenID),
    });
  return <CheckList rows={rows} />;
}

/** Charging types, each with its sub-types. */
export function ChargingTypeFilter() {
  const localName = useLocalName();
  const { ChargingTypes, ChargingSubTypes } = useFilterState();
  // Unlike cities, charging types keep their open state in a slice of its own, keyed by type id.
  const opened = useAppSelector((state) => state.expanded.expandedStates);
  const nameOf = (option: FilterOption) => localName(option.TypeArabicName, option.TypeName);

  const rows = ChargingTypes.flatMap((type): CheckRow[] => {
    const id = type.ObjectTypeID;
    // A type that was never opened has no entry, which counts as closed.
    const isOpen = Boolean(opened[id!]);
    const subTypes = isOpen ? ChargingSubTypes.filter((subType) => subType.ObjectTypeID === id) : [];
    return [
      {
        key: `type ${id}`,
        name: nameOf(type),
        isBold: true,
        isChecked: isChecked(type),
        onPress: () => toggleChargingType(id),
        caret: { isOpen, onPress: () => openChargingType(id) },
      },
      ...subTypes.map((subType): CheckRow => ({
        key: `sub-type ${subType.TypeID}`,
        name: nameOf(subType),
        level: 1,
        picture: subType.Icon ? API.API_URL + subType.Icon : undefined,
        pictureSize: 32,
        isChecked: isChecked(subType),
        onPress: () => toggleChargingSubType(subType),
      })),
    ];
  });
  return <CheckList rows={rows} />;
}
