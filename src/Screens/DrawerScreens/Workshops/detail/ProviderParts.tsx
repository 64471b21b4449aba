/*
 * Renders the building blocks of a service provider's page: the head with pictures, name and
 * place, chips for makes or services, and the address with its map. They work from their props
 * alone and keep no state. Chips and place return null when they have nothing to show, so a caller
 * can mount them without checking first. The side on which an address stands depends on its own
 * letters, not on the app's language.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { MapEmbedView } from '@/components/location/MapEmbedView';
import { CachedImage } from '@/components/media/CachedImage';
import { AboutSection } from '@/components/profile/AboutSection';
import { API, COLORS, grw } from '@/data/constants';
import type { ServiceProvider } from '@/data/types';
import { openUrl } from '@/platform/openUrl';

import { PlaceLine } from '../directory/PlaceLine';

/**
 * Each field may be missing. An absent cover or picture is left out whole, so no gap or empty
 * frame stays behind, and the texts then take the full row.
 */
type HeadProps = {
  cover?: string | null;
  picture?: string | null;
  name?: string | null;
  place?: string | null;
};

/** Who it is: the pictures, the name and where. */
export function ProviderHead({ cover, picture, name, place }: HeadProps) {
  const styles = useStyles();
  return (
    <View style={styles.top}>
      {!!cover && (
        <CachedImage uri={cover} baseURL={API.BASE_STORAGE_URL} isCoverMode fastImageStyle={styles.cover} />
      )}
      <Row gap={12}>
        {!!picture && (
          <CachedImage
            uri={picture}
            baseURL={API.BASE_STORAGE_URL}
            isCoverMode
            fastImageStyle={styles.picture}
          />
        )}
        <View style={styles.texts}>
          <AppText size={18} weight="extraBold" numberOfLines={2} accessibilityRole="header">
            {name}
          </AppText>
          <PlaceLine text={place} lines={2} />
        </View>
      </Row>
    </View>
  );
}

/**
 * The name doubles as the React key, so it must not occur twice in one list. baseURL applies to
 * the icons, which an entry may lack.
 */
type ChipsProps = { title: string; entries: { name: string; icon?: string | null }[]; baseURL: string };

/** All makes or all services. */
export function ProviderChips({ title, entries, baseURL }: ChipsProps) {
  const styles = useStyles();
  // Leaves before AboutSection, as otherwise its title would stand over nothing.
  if (!entries.length) return null;
  return (
    <AboutSection title={title}>
      <Row wrap gap={8}>
        {entries.map(({ name, icon }) => (
          <Row key={name} gap={6} style={styles.chip}>
            {!!icon && <CachedImage uri={icon} baseURL={baseURL} fastImageStyle={styles.icon} />}
            <AppText size={12} weight="bold">
              {name}
            </AppText>
          </Row>
        ))}
      </Row>
    </AboutSection>
  );
}

/**
 * LocationName is what the user reads, GoogleMapAddress is what a press opens, and
 * LocationEmbededLink feeds the embedded map.
 */
type Place = Pick<ServiceProvider, 'LocationName' | 'GoogleMapAddress' | 'LocationEmbededLink'>;

/** The address, which leads to the map service, and the map. */
export function ProviderPlace({ LocationName, GoogleMapAddress, LocationEmbededLink }: Place) {
  const styles = useStyles();
  const strings = useStrings();
  // One of the two is enough. With a name alone, the address stands above the "no preview" box;
  // with a map alone, the address line is dropped. GoogleMapAddress by itself shows nothing, as it
  // only serves the name. Without it the name is plain text and the press is disabled, which is
  // why onPress can take it as present.
  if (!LocationName && !LocationEmbededLink) return null;
  return (
    <>
      {!!LocationName && (
        <Pressable
          disabled={!GoogleMapAddress}
          accessibilityRole={GoogleMapAddress ? 'link' : undefined}
          onPress={() => void openUrl(GoogleMapAddress!).catch(() => {})}
          style={styles.address}
        >
          <PlaceName text={LocationName} isLink={!!GoogleMapAddress} />
        </Pressable>
      )}
      {LocationEmbededLink ? (
        <MapEmbedView EmbededLink={LocationEmbededLink} />
      ) : (
        <View style={styles.noMap}>
          <AppText color={COLORS.GRAY}>{strings.NO_LOCATION_PREVIEW}</AppText>
        </View>
      )}
    </>
  );
}

/**
 * One hit anywhere decides: 'Gate 4 شارع' goes to the right, 'Gate 4' to the left. It has no g
 * flag, so test keeps no position between calls; with one, repeated renders could give different
 * answers.
 */
const ARABIC_LETTER = /[\u0627-\u0649]/;

/** Stands on the side where its own letters begin, in either language of the app. */
export function PlaceName({ text, isLink }: { text: string; isLink?: boolean }) {
  const styles = useStyles();
  return (
    <AppText
      size={14}
      color={isLink ? COLORS.INSURANCE_COMPANY_BACKGROUND_COLOR : COLORS.BLACK}
      style={[{ textAlign: ARABIC_LETTER.test(text) ? 'right' : 'left' }, isLink && styles.link]}
    >
      {text}
    </AppText>
  );
}

/**
 * In texts, flex with minWidth 0 lets the column shrink beside the picture, so that a long name
 * wraps instead of pushing out of the row. The address keeps a height of at least 44 for the
 * finger, unscaled by grw.
 */
const useStyles = createStyles(() => ({
  top: { gap: grw(14) },
  cover: { width: '100%', height: grw(180), borderRadius: grw(12) },
  picture: { width: grw(60), height: grw(60), borderRadius: grw(12) },
  texts: { flex: 1, minWidth: 0, gap: grw(4) },
  chip: {
    paddingVertical: grw(8),
    paddingHorizontal: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LIGHT_GRAY,
    borderRadius: grw(12),
  },
  icon: { width: grw(20), height: grw(20) },
  address: { minHeight: 44, justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
  noMap: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: grw(12),
    backgroundColor: COLORS.SEARCH_BAR_BACKGROUND,
  },
}));
