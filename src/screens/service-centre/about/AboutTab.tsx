import { View } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { ProviderPlace } from '@/components/location/ProviderPlace';
import { AboutSection } from '@/components/profile/AboutSection';
import { OpeningDays } from '@/components/profile/OpeningDays';
import { grw } from '@/data/constants';

import type { WorkshopProfile } from '../records';

type Props = { centre: { answer?: WorkshopProfile; hasFailed?: boolean; retry: () => void } };

/** What the centre says about itself, when it is open and where it is. */
export function AboutTab({ centre }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  if (centre.hasFailed) return <FailedNotice onRetry={centre.retry} />;
  const { DescriptionAr, DescriptionEn, WorkShopHours } = centre.answer ?? {};
  return (
    <View style={styles.sections}>
      {!!(DescriptionAr || DescriptionEn) && (
        <AboutSection title={strings.ABOUT}>
          <AppText size={13} style={styles.text}>
            {localName(DescriptionAr, DescriptionEn)}
          </AppText>
        </AboutSection>
      )}
      {WorkShopHours && (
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

const useStyles = createStyles(() => ({
  sections: { gap: grw(24), padding: grw(16) },
  text: { lineHeight: grw(22) },
}));
