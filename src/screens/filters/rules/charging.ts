/*
 * Keeps charging types and their sub-types, the plugs, consistent when one is ticked. Both toggles
 * build new lists from FilterState and pass them to save, which updates the search payload and
 * FilterState together. Whether a type is open is kept apart, in the store, so it can differ from
 * the tick.
 */
import { changePayload, checkedOnly, FilterState, isChecked, type FilterOption } from '@/data/filters';
import { store } from '@/data/store';
import { setExpandedState } from '@/data/store/expanded';

function save(types: FilterOption[], subTypes: FilterOption[]) {
  // The payload gets only the ticked options, while FilterState keeps the full lists, from which
  // the next toggle starts.
  changePayload({ ChargingTypes: checkedOnly(types), ChargingSubTypes: checkedOnly(subTypes) });
  FilterState.ChargingTypes = types;
  FilterState.ChargingSubTypes = subTypes;
  // Flipped rather than set, so its value differs after every save.
  FilterState.isFilterAppLied = !FilterState.isFilterAppLied;
}

const isOpen = (id: FilterOption['ObjectTypeID']) => Boolean(store.getState().expanded.expandedStates[id!]);

/**
 * Without a second argument the current state is reversed; toggleChargingType passes one to force
 * it.
 */
export const openChargingType = (id: FilterOption['ObjectTypeID'], open = !isOpen(id)) =>
  store.dispatch(setExpandedState({ id: id!, isExpanded: open }));

/** A checked type opens; an unchecked one closes and loses its sub-types. */
export function toggleChargingType(id: FilterOption['ObjectTypeID']) {
  const isOn = !FilterState.ChargingTypes.some((type) => type.ObjectTypeID === id && isChecked(type));
  save(
    FilterState.ChargingTypes.map((type) =>
      type.ObjectTypeID === id ? { ...type, IsChecked: isOn, IsExpanded: isOn } : type,
    ),
    isOn
      ? FilterState.ChargingSubTypes
      : FilterState.ChargingSubTypes.map((subType) =>
          subType.ObjectTypeID === id ? { ...subType, IsChecked: false } : subType,
        ),
  );
  openChargingType(id, isOn);
}

/** A type is checked exactly while any of its sub-types is. */
export function toggleChargingSubType({ TypeID, ObjectTypeID }: FilterOption) {
  const subTypes = FilterState.ChargingSubTypes.map((subType) =>
    subType.TypeID === TypeID ? { ...subType, IsChecked: !isChecked(subType) } : subType,
  );
  // Computed from the new list: with two plugs ticked, removing one keeps the type on, and
  // removing the second turns it off.
  const isOn = subTypes.some((subType) => subType.ObjectTypeID === ObjectTypeID && isChecked(subType));
  save(
    FilterState.ChargingTypes.map((type) =>
      type.ObjectTypeID === ObjectTypeID ? { ...type, IsChecked: isOn } : type,
    ),
    subTypes,
  );
}
