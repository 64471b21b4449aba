/*
 * Shows a service centre's description, opening days and location from an answer that the parent
 * loads. A failed request replaces the whole tab with a notice whose button calls the parent's
 * `retry`. Until the answer arrives the first two sections are left out, while the location
 * section is drawn without a name.
 */
import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { MapEmbedView } from '@/components/location/MapEmbedView';
import { AboutSection } from '@/components/profile/AboutSection';
import { OpeningDays } from '@/components/profile/OpeningDays';
import { COLORS, grw } from '@/data/constants';
import { openUrl } from '@/platform/openUrl';
import { View } from 'react-native';

import type { WorkshopProfile } from '../records';

/**
 * One such letter anywhere in the name is enough. The pattern has no g flag, so `test` keeps no
 * position between renders.
 */
const ARABIC_LETTER = /[\u0627-\u0649]/;

/**
 * `hasFailed` is looked at first and hides even an answer that is present.
 */
type Props = { centre: { answer?: WorkshopProfile; hasFailed?: boolean; retry: () => void } };

/** What the centre says about itself, when it is open and where it is. */
export function AboutTab({ centre }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  if (centre.hasFailed) return <FailedNotice onRetry={centre.retry} />;
  // Before the answer arrives the empty object makes every field undefined, where taking undefined
  // apart would throw.
  const { DescriptionAr, DescriptionEn, WorkShopHours, LocationName, LocationEmbededLink, GoogleMapAddress } =
    centre.answer ?? {};
  // The `!!` turns empty texts into false, since React Native allows no bare text inside a View.
  // The place name becomes a link only with a map address: colour, role, press and underline all
  // depend on it and should change together. A failure to open the address is swallowed, so the
  // press then does nothing.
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
        {!!LocationName && (
          <AppText
            size={14}
            weight="bold"
            color={GoogleMapAddress ? COLORS.PRIMARY : COLORS.BLACK}
            accessibilityRole={GoogleMapAddress ? 'link' : undefined}
            onPress={GoogleMapAddress ? () => void openUrl(GoogleMapAddress).catch(() => {}) : undefined}
            style={[
              styles.place,
              // It stands on the side where its own letters begin, in either language of the app.
              { alignSelf: ARABIC_LETTER.test(LocationName) ? 'flex-end' : 'flex-start' },
              !!GoogleMapAddress && styles.linked,
            ]}
          >
            {LocationName}
          </AppText>
        )}
        <MapEmbedView EmbededLink={LocationEmbededLink} />
      </AboutSection>
    </View>
  );
}

const useStyles = createStyles(() => ({
  sections: { gap: grw(24), padding: grw(16) },
  text: { lineHeight: grw(22) },
  place: { paddingVertical: grw(8) },
  linked: { textDecorationLine: 'underline' },
}));
