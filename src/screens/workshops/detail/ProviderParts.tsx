/*
 * Draws the two blocks that the detail pages share: a head with pictures, name and place, and a
 * titled section of chips. Both only render their props and leave out what is missing, down to the
 * whole section when there are no chips. Callers choose the texts for the language beforehand.
 * They also pass the base address of the chips' icons, while the head's pictures use the storage
 * address.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { AboutSection } from '@/components/profile/AboutSection';
import { API, COLORS, grw } from '@/data/constants';

import { PlaceLine } from '../directory/PlaceLine';

type HeadProps = {
  cover?: string | null;
  picture?: string | null;
  name?: string | null;
  place?: string | null;
};

/** The provider's pictures, name and location. */
export function ProviderHead({ cover, picture, name, place }: HeadProps) {
  const styles = useStyles();
  // The double negation turns an empty string into false, as React Native doesn't accept a bare
  // string inside a View.
  return (
    <View style={styles.top}>
      {!!cover && <CachedImage uri={cover} baseURL={API.BASE_STORAGE_URL} isCover style={styles.cover} />}
      <Row gap={12}>
        {!!picture && (
          <CachedImage uri={picture} baseURL={API.BASE_STORAGE_URL} isCover style={styles.picture} />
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
 * The name is also the React key of its chip, so names must be unique within entries.
 */
type ChipsProps = { title: string; entries: { name: string; icon?: string | null }[]; baseURL: string };

/** All makes or all services. */
export function ProviderChips({ title, entries, baseURL }: ChipsProps) {
  const styles = useStyles();
  // Leaving here drops the heading too, so no title stands over an empty section.
  if (!entries.length) return null;
  return (
    <AboutSection title={title}>
      <Row wrap gap={8}>
        {entries.map(({ name, icon }) => (
          <Row key={name} gap={6} style={styles.chip}>
            {!!icon && <CachedImage uri={icon} baseURL={baseURL} style={styles.icon} />}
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
 * In texts, flex with a minWidth of 0 lets a long name wrap beside the picture instead of pushing
 * the row wider.
 */
const useStyles = createStyles(() => ({
  top: { gap: grw(14) },
  cover: { width: '100%', height: grw(200), borderRadius: grw(12) },
  picture: { width: grw(60), height: grw(60), borderRadius: grw(12) },
  texts: { flex: 1, minWidth: 0, gap: grw(4) },
  chip: {
    paddingVertical: grw(8),
    paddingHorizontal: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  icon: { width: grw(20), height: grw(20) },
}));
