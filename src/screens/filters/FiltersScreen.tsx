/*
 * Lets the user edit a list's filters in two columns, the sections on the left and the options of
 * the selected one on the right. The choices are written while the user taps, so leaving only has
 * to apply them. That happens in apply, which the screen calls on the way back and which hands
 * over to applyFilters and returnToList.
 */
import { useDeferredValue, useEffect, useState } from 'react';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { FiltersHeader } from '@/components/filters/FiltersHeader';
import { DividerLine } from '@/components/layout/DividerLine';
import { Screen } from '@/components/layout/Screen';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { firstSection, rememberSection, resetFilters } from '@/data/filters';
import { goBack, type ScreenProps } from '@/data/navigation';
import { afterPaint } from '@/platform/afterPaint';

import { FilterPane } from './FilterPane';
import { applyFilters, returnToList } from './leaving';
import { SectionColumn } from './SectionColumn';

/**
 * Edits the search of the list that opened it. Leaving in any way applies the choices; the list sends the
 * request.
 */
export function FiltersScreen({ route }: ScreenProps<'Filters'>) {
  const { filterObj: caller = {}, section: asked } = route.params ?? {};
  // Without a caller the Buy list's filters are edited.
  const { screenID = STATIC_SCREEN_ID.BUY_SCREEN } = caller;
  const s = useStyles();
  const strings = useStrings();
  const [isLeaving, setLeaving] = useState(false);
  // A section asked for by the route goes before the one that firstSection gives.
  const [section, setSection] = useState(asked ?? firstSection(screenID));
  // Deferred: the tapped section is highlighted first, its options render after.
  const shownSection = useDeferredValue(section);

  // The next visit opens here again.
  useEffect(() => rememberSection(screenID, section), [screenID, section]);

  function apply(leave: () => void) {
    // Once the state has changed, further attempts to leave end here, so the choices are not
    // applied a second time.
    if (isLeaving) return;
    setLeaving(true);
    // The work goes through afterPaint so that the disabled Search button can be drawn first. For
    // the Buy list returnToList navigates to Buy and does not call leave; for the free zone it
    // calls leave.
    afterPaint(() => applyFilters(caller, () => returnToList(screenID, leave)));
  }

  // The header and the Search button only call goBack; applying hangs on onBack. Clearing resets
  // this screen's filters and stays here.
  return (
    <Screen
      header={<FiltersHeader title={strings.FILTER} onPress={goBack} />}
      isScrolling={false}
      onBack={apply}
      footer={
        <Row gap={12}>
          <AppButton
            kind="quiet"
            label={strings.CLEAR_ALL_FILTER_BUTTON}
            onPress={() => resetFilters(screenID)}
            style={s.button}
          />
          <AppButton
            kind="main"
            label={strings.SEARCH_BUTTON}
            onPress={goBack}
            disabled={isLeaving}
            style={s.button}
          />
        </Row>
      }
    >
      <DividerLine />
      <Row align="stretch" style={s.body}>
        <SectionColumn screenID={screenID} selected={section} onSelect={setSection} />
        <FilterPane name={shownSection} screenID={screenID} />
      </Row>
    </Screen>
  );
}

/**
 * Where flex items are at least as tall as their content, as in browsers, minHeight 0 lets the row
 * shrink to the screen so that its columns can scroll inside.
 */
const useStyles = createStyles(() => ({
  body: { flex: 1, minHeight: 0 },
  button: { flex: 1 },
}));
