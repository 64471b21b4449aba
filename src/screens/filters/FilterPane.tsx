import type { ComponentType } from 'react';
import { View } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ServiceTypeList } from '@/components/filters/ServiceTypeList';
import { useBuyMeta } from '@/components/filters/useBuyMeta';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { COLORS, grw, PICKER_ID, STATIC_SCREEN_ID, type PickerID } from '@/data/constants';

import { sectionHeading } from './sections';
import {
  ConditionSection,
  DutySection,
  FuelSection,
  ScoreSection,
  SortSection,
  WarrantySection,
} from './sections/CheckSections';
import { MakeSection } from './sections/MakeSection';
import { ChargingTypeFilter, Location } from './sections/PlaceSections';
import { BudgetSection, YearSection } from './sections/RangeSections';
import { BodyTypeSection, ExteriorColorSection, InteriorColorSection } from './sections/TileSections';
import type { SectionProps } from './sections/types';

const ServiceTypeSection = () => <ServiceTypeList handleChildDataChange={() => {}} />;

const SECTIONS: Partial<Record<PickerID, ComponentType<SectionProps>>> = {
  [PICKER_ID.SORT_BY]: SortSection,
  [PICKER_ID.MAKE]: MakeSection,
  [PICKER_ID.YEAR]: YearSection,
  [PICKER_ID.BUDGET]: BudgetSection,
  [PICKER_ID.VERIFIED]: WarrantySection,
  [PICKER_ID.CAR_CUSTOM]: DutySection,
  [PICKER_ID.CONDITION]: ConditionSection,
  [PICKER_ID.GRADIX]: ScoreSection,
  [PICKER_ID.LOCATION]: Location,
  [PICKER_ID.FUEL_TYPE_ID]: FuelSection,
  [PICKER_ID.BODY_TYPE_ID]: BodyTypeSection,
  [PICKER_ID.EXTERIOR_COLOR]: ExteriorColorSection,
  [PICKER_ID.INTERIOR_COLOR]: InteriorColorSection,
  [PICKER_ID.TYPE]: ChargingTypeFilter,
  [PICKER_ID.SERVICE_TYPE]: ServiceTypeSection,
};

/** Sections whose choices the app knows by itself. */
const OWN_CHOICES: PickerID[] = [PICKER_ID.SORT_BY, PICKER_ID.VERIFIED, PICKER_ID.CAR_CUSTOM];

/** The choices of one section. Each tap is written into the filters at once. */
export function FilterPane({ section, screenID }: SectionProps & { section: PickerID }) {
  const strings = useStrings();
  const heading = sectionHeading(section, screenID);
  const Section = SECTIONS[section];
  const { isLoading, hasFailed, retry } = useBuyMeta(
    screenID === STATIC_SCREEN_ID.BUY_SCREEN || screenID === STATIC_SCREEN_ID.HOMEPAGE,
  );
  return (
    <View style={{ flex: 1, backgroundColor: COLORS.WHITE }}>
      {heading && (
        <AppText
          size={15}
          weight="extraBold"
          accessibilityRole="header"
          style={{ paddingHorizontal: grw(12), paddingVertical: 12 }}
        >
          {strings[heading]}
        </AppText>
      )}
      {isLoading ? (
        <LoadingIndicator style={{ flex: 1 }} />
      ) : hasFailed && !OWN_CHOICES.includes(section) ? (
        <FailedNotice onRetry={retry} />
      ) : (
        Section && <Section key={section} screenID={screenID} />
      )}
    </View>
  );
}
