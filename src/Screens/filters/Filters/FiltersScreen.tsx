/*
 * Shows the filter sections beside the pane of the selected one, with buttons to clear or search.
 * The selected section is local state, copied into the shared filter state whenever it changes.
 * Leaving runs through useLeaving: the header, the search button and the hardware back button
 * apply the filters and then return to the list, while a removal started by navigation applies
 * them on its way out. A shared flag lets just the first of these through.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { FiltersHeader } from '@/components/filters/FiltersHeader';
import { DividerLine } from '@/components/layout/DividerLine';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grw, type PickerID } from '@/data/constants';
import { currentSortBy, FilterState, setFilterPickerId } from '@/data/filters';
import type { ScreenProps } from '@/data/navigation';
import { Strings } from '@/data/strings';
import { onHardwareBack } from '@/platform/hardwareBack';

import { FilterPane } from './FilterPane';
import { applyFilters, clearFilters, returnToList, type FiltersCaller } from './leaving';
import { SectionColumn } from './SectionColumn';
import { firstSection, sectionHeading } from './sections';

/** Edits the search of the list that opened it. Every way out applies the choices; only a list searches. */
export function FiltersScreen({ route }: ScreenProps<'Filters'>) {
  // Without route params the caller is an empty object, so screenID is undefined in everything
  // below.
  const { filterObj: caller = {}, filterId, filterPress } = route.params ?? {};
  const { screenID } = caller;
  const s = useStyles();
  const strings = useStrings();
  const { bottom } = useSafeArea();
  const { isLeaving, leave } = useLeaving(caller);
  // A section named in the route counts only together with filterPress; otherwise firstSection
  // chooses, given the one remembered from the last visit. This is read on the first render alone,
  // so later changes of the params do not move the selection.
  const [section, setSection] = useState<PickerID>(
    (filterPress && filterId) || firstSection(screenID, FilterState.pickerTypeId),
  );

  // The next visit opens here again.
  useEffect(() => {
    const heading = sectionHeading(section, screenID);
    // A section without a heading is stored with a null label.
    setFilterPickerId({ pickerTypeId: section, label: heading ? Strings[heading] : null });
    FilterState.sortByArray = currentSortBy(screenID);
  }, [section, screenID]);

  return (
    <>
      <FiltersHeader title={strings.FILTER} isArrow isCross onPress={leave} />
      <DividerLine />
      <Row align="stretch" style={s.body}>
        <SectionColumn screenID={screenID} selected={section} onSelect={setSection} />
        <FilterPane section={section} screenID={screenID} />
      </Row>
      <Row gap={12} style={[s.buttons, { paddingBottom: bottom + 12 }]}>
        <AppButton
          kind="quiet"
          placeHolder={strings.CLEAR_ALL_FILTER_BUTTON}
          onPress={() => clearFilters(screenID)}
          style={s.button}
        />
        <AppButton
          kind="main"
          placeHolder={strings.SEARCH_BUTTON}
          onPress={leave}
          disabled={isLeaving}
          style={s.button}
        />
      </Row>
    </>
  );
}

/** Search, the cross, the back button and a swipe back all do the same, once. */
function useLeaving(caller: FiltersCaller) {
  const navigation = useContext(NavigationContext);
  const [isLeaving, setLeaving] = useState(false);
  // A ref, because it changes at once: two presses before the next render would both still see
  // isLeaving as false.
  const isDone = useRef(false);
  const latest = useRef(caller);
  // Runs after every render, so a handler registered earlier still applies the filters for the
  // current caller.
  useEffect(() => {
    latest.current = caller;
  });

  function leaveOnce() {
    if (isDone.current) return;
    isDone.current = true;
    setLeaving(true);
    // The return is handed over as a callback, which leaves its moment to applyFilters.
    applyFilters(latest.current, () => returnToList(latest.current.screenID));
  }

  // Keeps the function of the first render for the listener below, which is registered once. That
  // is sound because leaveOnce reads changing values through refs, and the state setter stays the
  // same. A prop read directly in leaveOnce would go stale here.
  const leave = useRef(leaveOnce);
  useEffect(
    () =>
      onHardwareBack(() => {
        leave.current();
        return true;
      }),
    [],
  );
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', () => {
        // Also true when returnToList itself removes this screen, so the filters are not applied a
        // second time.
        if (isDone.current) return;
        isDone.current = true;
        // No callback here: the removal is already under way and is not prevented, so there is
        // nowhere left to return to.
        applyFilters(latest.current);
      }),
    [navigation],
  );
  return { isLeaving, leave: leaveOnce };
}

const useStyles = createStyles(() => ({
  body: { flex: 1, minHeight: 0 },
  buttons: {
    paddingTop: 12,
    paddingHorizontal: grw(16),
    borderTopWidth: 1,
    borderColor: COLORS.LINE_DISABLED_COLOR,
    backgroundColor: COLORS.WHITE,
  },
  button: { flex: 1 },
}));
