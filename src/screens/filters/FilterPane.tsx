/*
 * Shows the options of one filter section, or a spinner or failure notice in their place. The
 * filter's look picks the section component, useFilterLists loads what the screen needs, and the
 * number of known choices decides whether the section can be shown before or without that load.
 * The section receives only its name and screen and gets its data itself.
 */
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ServiceTypeList } from '@/components/filters/ServiceTypeList';
import { useFilterLists } from '@/components/filters/useFilterLists';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { COLORS, grw } from '@/data/constants';
import { FILTERS, sectionHeading, sectionName, useChoices, type Filter } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';

import { PlaceSection, PlugSection } from './sections/BranchSections';
import { ListSection, ScoreSection } from './sections/ListSection';
import { MakeSection } from './sections/MakeSection';
import { BudgetSection, YearSection } from './sections/RangeSections';
import { BodySection, ColorSection } from './sections/TileSections';
import type { SectionProps } from './sections/types';

/** The component for each `look` of a filter. */
const LOOKS: Record<Filter['look'], ComponentType<SectionProps>> = {
  list: ListSection,
  scores: ScoreSection,
  places: PlaceSection,
  plugs: PlugSection,
  services: ServiceTypeList,
  bodies: BodySection,
  colors: ColorSection,
  makes: MakeSection,
  years: YearSection,
  prices: BudgetSection,
};

/** The choices of one section. Each tap is written into the filters at once. */
export function FilterPane({ name, screenID }: SectionProps) {
  const strings = useStrings();
  // Used here only to count what is there; more than one choice makes a section ready, so a single
  // entry still waits for the load.
  const { choices } = useChoices(name, screenID);
  const Section = LOOKS[FILTERS[name].look];
  const { isLoading, hasFailed, retry } = useFilterLists(screenID);
  // Reduced to a boolean, so the pane renders again only when years appear or vanish, not whenever
  // the meta data changes.
  const hasYears = useAppSelector((state) => !!state.meta.years?.length);
  // Orders and pairs need no lists, and all lists of cars share the years. Cached makes may lack their families.
  const isReady = choices.length > 1 || (hasYears && FILTERS[name].look === 'years');
  // The order of the cases matters. A running load hides a section that is not ready, and the
  // makes in any case; a failure shows only if there is nothing to offer; a finished load shows
  // the section even with no choices. The key remounts the section when the name changes, so two
  // filters with the same look don't share local state.
  return (
    <View
      role="tabpanel"
      aria-label={strings[sectionName(name, screenID)].trim()}
      style={{ flex: 1, backgroundColor: COLORS.WHITE }}
    >
      <AppText
        size={15}
        weight="extraBold"
        accessibilityRole="header"
        style={{ paddingHorizontal: grw(12), paddingVertical: 12 }}
      >
        {strings[sectionHeading(name, screenID)]}
      </AppText>
      {isLoading && (!isReady || name === 'makes') ? (
        <LoadingIndicator style={{ flex: 1 }} />
      ) : hasFailed && !isReady ? (
        <FailedNotice onRetry={retry} />
      ) : (
        <Section key={name} name={name} screenID={screenID} />
      )}
    </View>
  );
}
