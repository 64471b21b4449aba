/*
 * Draws one provider as a directory card: an upper part that can be pressed, with cover, name,
 * makes and services, and below it buttons for calling, the map and sharing. First providerView
 * reduces the different records to one set of fields, so the layout itself doesn't depend on the
 * kind. The buttons stand outside the Pressable, so using one doesn't also open the provider's
 * page. Call and map appear only if the record has a number or a map address.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon, type IconName } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { cardFrame } from '@/components/styles/cardFrame';
import { logScreenView } from '@/data/analytics';
import { API, COLORS, grw } from '@/data/constants';
import type { ServiceProvider } from '@/data/types';
import { callNumber, shareLink } from '@/data/utils/share';
import { isFlagSet } from '@/data/utils/values';
import { openUrl } from '@/platform/openUrl';

import { PlaceLine } from './PlaceLine';
import { providerView, type ProviderKind, type ShortName } from './providerView';

type Props = {
  provider: ServiceProvider;
  /**
   * Decides which fields providerView reads, and whether presses on call and map are logged.
   */
  kind: ProviderKind;
  /** Opens its page; without it only the buttons can be pressed. */
  onPress?: () => void;
};

/** A provider in its directory. */
export function ServiceProviderCard({ provider, kind, onPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const isArabic = useIsArabic();
  // These fields are already chosen for kind and language. The open flag, phone and map below come
  // straight from the record, under the same names for each kind.
  const { name, place, cover, picture, makes, services, path, invitation } = providerView(
    provider,
    kind,
    isArabic,
  );
  const isOpen = isFlagSet(provider.IsOpenNow);
  const { PhoneNumber: phone, GoogleMapAddress: map } = provider;
  // Does nothing for other kinds than stations. The logging isn't awaited, so it doesn't hold up
  // the call or the map.
  const note = () => {
    if (kind === 'station') void logScreenView(`Charging Point ${name} ${phone} ${map}`);
  };

  // The open badge is positioned over the card and takes no space itself. With a cover it lies on
  // the picture, at a top of 10. Without one it moves up to 4, and the head's top padding grows
  // from 12 to 34, so that the badge doesn't cover the name.
  return (
    <View style={styles.card} testID="provider">
      <Pressable
        onPress={onPress}
        disabled={!onPress}
        accessibilityRole={onPress && 'link'}
        style={({ pressed }) => pressed && styles.pressed}
      >
        {!!cover && (
          <CachedImage
            uri={cover}
            baseURL={API.BASE_STORAGE_URL}
            isCover
            priority="normal"
            style={styles.cover}
          />
        )}
        <Row gap={10} align="center" style={[styles.head, isOpen && !cover && styles.belowOpen]}>
          {!!picture && (
            <CachedImage
              uri={picture}
              baseURL={API.BASE_STORAGE_URL}
              isCover
              priority="normal"
              style={styles.picture}
            />
          )}
          <View style={styles.texts}>
            <AppText size={16} weight="bold" numberOfLines={3}>
              {name}
            </AppText>
            <PlaceLine text={place} lines={2} />
          </View>
        </Row>
        <Names list={makes} baseURL={API.GRADIX_BASE_URL} />
        <Names list={services} baseURL={API.API_URL} isTinted />
        {isOpen && (
          <View style={[styles.open, !cover && styles.openAbove]}>
            <AppText size={12} weight="bold" color={COLORS.EXCELLENT_CONDITION_TEXT}>
              {strings.OPEN_NOW}
            </AppText>
          </View>
        )}
      </Pressable>
      <Row gap={8} style={styles.buttons}>
        {!!phone && (
          <CardButton
            icon="phone"
            label={strings.CALL_NOW}
            onPress={() => {
              // Noted first, so that the press is logged whatever becomes of the call.
              note();
              callNumber(phone);
            }}
          />
        )}
        {!!map && (
          <CardButton
            icon="directions"
            label={strings.VIEW_LOCATION}
            onPress={() => {
              note();
              // The empty catch keeps a map that can't be opened from becoming an unhandled
              // rejection.
              void openUrl(map).catch(() => {});
            }}
          />
        )}
        <CardButton
          icon="share"
          label={strings.SHARE}
          onPress={() => void shareLink(`${invitation}\n${API.UI_URL}`, path)}
        />
      </Row>
    </View>
  );
}

/** The first of a provider's makes or services. */
function Names({ list, baseURL, isTinted }: { list: ShortName[]; baseURL: string; isTinted?: boolean }) {
  const styles = useStyles();
  // Without this, the padding and tint of an empty row would still show as a band.
  if (!list.length) return null;
  // The text behind each name comes ready in after: a separator, or dots where the list was cut,
  // as in "Towing, Fuel, Tyres...". The name is the key, so it must not occur twice in a list.
  return (
    <Row wrap gap={4} style={[styles.names, isTinted && styles.tinted]}>
      {list.map(({ name, icon, after }) => (
        <Row key={name} gap={5}>
          {!!icon && <CachedImage uri={icon} baseURL={baseURL} priority="normal" style={styles.icon} />}
          <AppText size={12}>{`${name}${after}`}</AppText>
        </Row>
      ))}
    </Row>
  );
}

/**
 * Only the icon is visible. The label reaches screen readers alone, so it has to say what the
 * button does.
 */
function CardButton({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  const styles = useStyles();
  return (
    <AppButton
      accessibilityLabel={label}
      onPress={onPress}
      borderColor={COLORS.PRIMARY}
      backgroundColor={COLORS.WHITE}
      icon={<Icon name={icon} size={20} color={COLORS.PRIMARY} />}
      style={styles.button}
    />
  );
}

/**
 * The badge's side comes from d.end instead of a fixed left or right, so it can follow the
 * layout's direction. The buttons divide their row equally: with neither phone nor map, sharing
 * takes the full width. Their height is a plain 44, not passed through grw.
 */
const useStyles = createStyles((d) => ({
  card: cardFrame(),
  pressed: { opacity: 0.8 },
  cover: { width: '100%', height: grw(150) },
  head: { padding: grw(12) },
  picture: { width: grw(50), height: grw(50), borderRadius: grw(8) },
  texts: { flex: 1, minWidth: 0, gap: grw(4) },
  names: { paddingHorizontal: grw(12), paddingBottom: grw(10) },
  tinted: { paddingTop: grw(10), backgroundColor: COLORS.SERVICE_BG },
  icon: { width: grw(18), height: grw(18) },
  open: {
    position: 'absolute',
    top: grw(10),
    [d.end]: grw(10),
    paddingVertical: grw(4),
    paddingHorizontal: grw(10),
    borderRadius: grw(12),
    backgroundColor: COLORS.GREEN_LIGHT,
  },
  openAbove: { top: grw(4) },
  belowOpen: { paddingTop: grw(34) },
  buttons: { padding: grw(12) },
  button: { flex: 1, height: 44 },
}));
