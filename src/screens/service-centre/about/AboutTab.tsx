/*
 * Shows the centre's description, opening days and location from the profile that the parent has
 * loaded. Loading is checked first, then failure, and only then the content, so a retry that sets
 * isLoading again brings back the placeholder. The tab requests nothing itself; the retry button
 * calls the parent's `retry`.
 */
import { View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { FailedPage } from '@/components/layout/FailedPage';
import { Pulse } from '@/components/layout/Pulse';
import { OutlinePicture, OutlineText } from '@/components/lists/Outlines';
import { ProviderPlace } from '@/components/location/ProviderPlace';
import { AboutSection } from '@/components/profile/AboutSection';
import { OpeningDays } from '@/components/profile/OpeningDays';
import { grw } from '@/data/constants';

import type { WorkshopProfile } from '../records';

type Props = {
  centre: { answer?: WorkshopProfile; isLoading: boolean; hasFailed?: boolean; retry: () => void };
};

/** What the centre says about itself, when it is open and where it is. */
export function AboutTab({ centre }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  if (centre.isLoading)
    return (
      <Pulse style={styles.sections}>
        <OutlineText width="100%" />
        <OutlineText width="80%" />
        <OutlinePicture height={grw(240)} style={styles.outline} />
        <OutlinePicture height={grw(200)} style={styles.outline} />
      </Pulse>
    );
  if (centre.hasFailed) return <FailedPage onRetry={centre.retry} />;
  // The empty object covers a missing answer: the first two sections are then left out and only
  // the location remains.
  const { DescriptionAr, DescriptionEn, WorkShopHours } = centre.answer ?? {};
  // The `!!` matters: for an empty list, `length &&` would yield 0, and React Native does not
  // accept a bare number outside a Text. A description in either language is enough to show its
  // section.
  return (
    <View style={styles.sections}>
      {!!(DescriptionAr || DescriptionEn) && (
        <AboutSection title={strings.ABOUT}>
          <AppText size={13} style={styles.text}>
            {localName(DescriptionAr, DescriptionEn)}
          </AppText>
        </AboutSection>
      )}
      {!!WorkShopHours?.length && (
        <AboutSection title={strings.WORKING_HOURS}>
          <OpeningDays days={WorkShopHours} />
        </AboutSection>
      )}
      <AboutSection title={strings.LOCATION}>
        <ProviderPlace {...centre.answer} />
      </AboutSection>
    </View>
  );
}

/**
 * Placeholder and content share `sections`, so gaps and padding stay the same when the profile
 * arrives.
 */
const useStyles = createStyles(() => ({
  sections: { gap: grw(24), padding: grw(16) },
  outline: { borderRadius: grw(12) },
  text: { lineHeight: grw(22) },
}));
