/*
 * Lays out what a company tells about itself as one scrolling tab: description, opening hours, and
 * locations with their maps. It draws only from the profile it is given and loads nothing itself.
 * The scroll props come from the folding page around it, which also says how much room to leave at
 * the end.
 */
import { ScrollView, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { ExpandableHtmlText } from '@/components/html/ExpandableHtmlText';
import { MapEmbedView } from '@/components/location/MapEmbedView';
import { COLORS, grw } from '@/data/constants';
import type { ProfileLocation, PublicProfile } from '@/data/types';

import type { FoldingList } from '@/components/layout/FoldingPage';
import { AboutSection } from '@/components/profile/AboutSection';
import { OpeningDays } from '@/components/profile/OpeningDays';

/**
 * The folding props go to the ScrollView as they are, except endRoom, which is taken out and added
 * to the bottom padding.
 */
type Props = FoldingList & { profile: Pick<PublicProfile, 'AboutUs' | 'OfficeHours' | 'Locations'> };

/** A company's description, opening hours and locations. */
export function PublicProfileAboutTab({ profile, endRoom, ...folding }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // The defaults let the length checks and the map below run for a profile without these fields.
  // Without hours their whole section is left out, while the location section stays and shows a
  // notice.
  const { AboutUs, OfficeHours = [], Locations = [] } = profile;
  return (
    <ScrollView
      {...folding}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: grw(24) + endRoom }]}
    >
      <AboutSection title={strings.ABOUT}>
        <ExpandableHtmlText html={AboutUs} />
      </AboutSection>
      {OfficeHours.length > 0 && (
        <AboutSection title={strings.WORKING_HOURS}>
          <OpeningDays days={OfficeHours} />
        </AboutSection>
      )}
      <AboutSection title={strings.LOCATION}>
        {Locations.map((place, index) => (
          <Place key={place.UserLocationID ?? index} place={place} />
        ))}
        {!Locations.length && (
          <AppText size={14} align="center" color={COLORS.GRAY} style={styles.none}>
            {strings.NO_LOCATION_ADDED}
          </AppText>
        )}
      </AboutSection>
    </ScrollView>
  );
}

/**
 * One letter between U+0627 and U+0649 anywhere in a text is enough to match, so a name in mixed
 * scripts counts as Arabic.
 */
const ARABIC_LETTER = /[\u0627-\u0649]/;

/**
 * The address takes the side of the name, whatever its own script, so that both lines stay
 * together. A place without a name is tested as empty text and goes to flex-start.
 */
function Place({ place }: { place: ProfileLocation }) {
  const styles = useStyles();
  // A name is aligned by its own script, whatever the app's language.
  const alignSelf = ARABIC_LETTER.test(place.LocationName ?? '') ? 'flex-end' : 'flex-start';
  return (
    <View style={styles.place}>
      <MapEmbedView embedLink={place.EmbededLink} zoomValue={0.955} />
      <AppText size={14} weight="bold" style={{ alignSelf }}>
        {place.LocationName}
      </AppText>
      <AppText size={13} color={COLORS.GRAY} style={{ alignSelf }}>
        {place.StreetAddress}
      </AppText>
    </View>
  );
}

const useStyles = createStyles(() => ({
  content: { padding: grw(16), gap: grw(24) },
  none: { paddingVertical: grw(16) },
  place: { marginTop: grw(14), gap: grw(2) },
}));
