/*
 * Shows the About tab of a company as one scrolling page with three sections: its own text, its
 * opening hours and its locations. Everything comes from the profile passed in, and nothing is
 * loaded or kept here. The props of the folding page go on to the scroll view, except `endRoom`,
 * which is added to the space below the last section.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings, useLocalName } from '@/components/base';
import { ExpandableHtmlText } from '@/components/html/ExpandableHtmlText';
import { DividerLine } from '@/components/layout/DividerLine';
import { MapEmbedView } from '@/components/location/MapEmbedView';
import { COLORS, grw } from '@/data/constants';
import type { OfficeHour, ProfileLocation, PublicProfile } from '@/data/types';

import type { FoldingList } from '@/components/layout/FoldingPage';
import { openingHours } from '@/components/profile/openingHours';

type Props = FoldingList & { profile: Pick<PublicProfile, 'AboutUs' | 'OfficeHours' | 'Locations'> };

/** What a company tells about itself, when it is open and where it is. */
export function PublicProfileAboutTab({ profile, endRoom, ...folding }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Lists that are undefined become empty, so `map` and `length` work below. Without locations a
  // line of text says so; without office hours the section keeps only its heading.
  const { AboutUs, OfficeHours = [], Locations = [] } = profile;
  return (
    <ScrollView
      {...folding}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: grw(24) + endRoom }]}
    >
      <Section title={strings.ABOUT}>
        <ExpandableHtmlText html={AboutUs} />
      </Section>
      <Section title={strings.WORKING_HOURS}>
        <Row wrap justify="center">
          {OfficeHours.map((day) => (
            <Day key={day.Id} day={day} />
          ))}
        </Row>
      </Section>
      <Section title={strings.LOCATION}>
        {Locations.map((place, index) => (
          <Place key={place.UserLocationID ?? index} place={place} />
        ))}
        {!Locations.length && (
          <AppText size={14} align="center" color={COLORS.GRAY} style={styles.none}>
            {strings.NO_LOCATION_ADDED}
          </AppText>
        )}
      </Section>
    </ScrollView>
  );
}

/**
 * The title has the header role, so a screen reader can announce it as a heading.
 */
function Section({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <AppText size={14} weight="bold" color={COLORS.GRAY} accessibilityRole="header">
        {title}
      </AppText>
      <DividerLine />
      {children}
    </View>
  );
}

/**
 * One day of the week, its name above a framed box with its hours. `openingHours` gets the strings
 * along with the day, as it has no access to hooks of its own here.
 */
function Day({ day }: { day: OfficeHour }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  return (
    <View style={styles.day}>
      <AppText size={12} weight="bold" align="center">
        {localName(day.ArabicDay, day.Day)}
      </AppText>
      <View style={styles.hours}>
        <AppText size={12} align="center" numberOfLines={1} style={styles.clock}>
          {openingHours(day, strings)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Runs from alef to alef maksura in Unicode. Without the `g` flag `test` keeps no position between
 * calls, so one constant serves all places.
 */
const ARABIC_LETTER = /[\u0627-\u0649]/;

/**
 * A single Arabic letter anywhere in the name is enough: "Marina مارينا" goes to 'flex-end',
 * "Marina" to 'flex-start'. A missing name is tested as an empty string and goes to 'flex-start'.
 * The address takes the side of the name, whatever its own letters are.
 */
function Place({ place }: { place: ProfileLocation }) {
  const styles = useStyles();
  // A name stands on the side where its own letters begin, in either language of the app.
  const alignSelf = ARABIC_LETTER.test(place.LocationName ?? '') ? 'flex-end' : 'flex-start';
  return (
    <View style={styles.place}>
      <MapEmbedView EmbededLink={place.EmbededLink} zoomValue={0.955} />
      <AppText size={14} weight="bold" style={{ alignSelf }}>
        {place.LocationName}
      </AppText>
      <AppText size={13} color={COLORS.GRAY} style={{ alignSelf }}>
        {place.StreetAddress}
      </AppText>
    </View>
  );
}

/**
 * Two days of 47% with their small margins fit in a row and a third wraps. Seven days make three
 * pairs and a last one, which the centred row puts in the middle.
 */
const useStyles = createStyles(() => ({
  content: { padding: grw(16), gap: grw(24) },
  section: { gap: grw(10) },
  none: { paddingVertical: grw(16) },
  day: { width: '47%', margin: grw(4), gap: grw(4) },
  hours: {
    paddingVertical: grw(10),
    borderWidth: 1,
    borderColor: COLORS.LIGHT_GRAY,
    borderRadius: grw(12),
    backgroundColor: COLORS.SMOKE_WHITE,
  },
  // The clock reads from the left in both languages.
  clock: { writingDirection: 'ltr' },
  place: { marginTop: grw(14), gap: grw(2) },
}));
