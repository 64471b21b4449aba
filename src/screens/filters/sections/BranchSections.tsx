/*
 * Draws check lists whose choices open into sub-choices: cities into areas, charging types into
 * plugs. Each section hands BranchSection a function for its sub-rows and a record of what is
 * open, and BranchSection flattens choices and open sub-rows into one list for CheckList. What is
 * chosen comes from the filters, while what is open is kept apart from them. A tap on a choice
 * affects both, a tap on its caret only the second.
 */
import { useState } from 'react';

import { useLocalName, useStrings } from '@/components/base';
import { CheckList, type CheckRow } from '@/components/filters/CheckList';
import { API, STATIC_SCREEN_ID } from '@/data/constants';
import { checkedIds, listsOf, toggleArea, togglePlug, useChoices, useFilters } from '@/data/filters';
import { createRecord } from '@/data/utils/record';

import type { SectionProps } from './types';

/**
 * True and false are set by taps; undefined means nothing is recorded and the default applies.
 */
type Opened = Record<string, boolean | undefined>;

type Branches = SectionProps & {
  /** The rows below a choice; without it choices have none. */
  rowsOf?: (id: string) => CheckRow[];
  isBold?: boolean;
  opened: Opened;
  setOpened: (opened: Opened) => void;
  /** Sub-choices neither expand nor collapse the choice that they tick. */
  isFirm?: boolean;
};

/** Choices with sub-choices: a chosen one stays expanded until its caret collapses it. */
function BranchSection({ name, screenID, rowsOf, isBold, opened, setOpened, isFirm = false }: Branches) {
  const strings = useStrings();
  const { choices, isAll, choose, chooseAll } = useChoices(name, screenID);
  const rows = choices.flatMap(({ id, name: label, isChosen }): CheckRow[] => {
    // With nothing recorded, a choice is open while it is chosen, unless isFirm keeps it closed. A
    // recorded false wins over that, so a chosen city can stay collapsed.
    const isOpen = Boolean(rowsOf) && (opened[id] ?? (isChosen && !isFirm));
    const row = {
      key: id,
      name: label,
      isBold,
      isChecked: isChosen,
      onPress() {
        // isChosen is still the value before the tap, so !isChosen opens a firm choice that is
        // being ticked and closes one being unticked. For the others the record is cleared, so a
        // city collapsed by its caret opens again when it is next chosen.
        setOpened({ ...opened, [id]: isFirm ? !isChosen : undefined });
        choose(id);
      },
      caret: rowsOf && { isOpen, onPress: () => setOpened({ ...opened, [id]: !isOpen }) },
    };
    // rowsOf is certain to exist here, because isOpen can't be true without it.
    return isOpen ? [row, ...rowsOf!(id)] : [row];
  });
  if (chooseAll && rows.length)
    rows.unshift({ key: 'all', name: strings.ALL, isChecked: isAll, onPress: chooseAll });
  return <CheckList rows={rows} />;
}

/** Cities; on the workshop list each opens into its areas. */
export function PlaceSection(props: SectionProps) {
  const localName = useLocalName();
  // Lives in the component, so it starts empty whenever the section is mounted again.
  const [opened, setOpened] = useState<Opened>({});
  const { Areas = [] } = useFilters((filters) => listsOf(props.screenID, filters));
  const chosen = checkedIds(
    useFilters(({ search }) => search.Areas),
    'AreaID',
  );
  // Ids are compared as strings, since choices carry string ids. The prefix in the key keeps area
  // 10 apart from city 10, as both stand in the same list.
  const areasOf = (cityID: string) =>
    Areas.filter((area) => String(area.CityID) === cityID).map((area): CheckRow => ({
      key: `area ${area.AreaID}`,
      name: localName(area.AreaArabicName, area.AreaName),
      level: 1,
      isChecked: chosen.has(String(area.AreaID)),
      onPress: () => toggleArea(area),
    }));
  return (
    <BranchSection
      {...props}
      rowsOf={props.screenID === STATIC_SCREEN_ID.WORKSHOP ? areasOf : undefined}
      opened={opened}
      setOpened={setOpened}
    />
  );
}

/** Charging types stay expanded or collapsed until the app is closed. */
const plugTypes = createRecord<Opened>({});
const usePlugTypes = plugTypes.use;

/** Charging types, each with its plugs. */
export function PlugSection(props: SectionProps) {
  const localName = useLocalName();
  // Takes the whole record, as BranchSection copies it when it changes one entry.
  const opened = usePlugTypes((now) => now);
  const { ChargingSubTypes = [] } = useFilters((filters) => listsOf(props.screenID, filters));
  const chosen = checkedIds(
    useFilters(({ search }) => search.ChargingSubTypes),
    'TypeID',
  );
  // A plug without an icon gets no picture, rather than the bare base address.
  const plugsOf = (typeID: string) =>
    ChargingSubTypes.filter((plug) => String(plug.ObjectTypeID) === typeID).map((plug): CheckRow => ({
      key: `plug ${plug.TypeID}`,
      name: localName(plug.TypeArabicName, plug.TypeName),
      level: 1,
      picture: plug.Icon ? API.API_URL + plug.Icon : undefined,
      pictureSize: 32,
      isChecked: chosen.has(String(plug.TypeID)),
      onPress: () => togglePlug(plug),
    }));
  return (
    <BranchSection {...props} rowsOf={plugsOf} isBold opened={opened} setOpened={plugTypes.change} isFirm />
  );
}
