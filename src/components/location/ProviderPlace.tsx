import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import type { ServiceProvider } from '@/data/types';
import { openUrl } from '@/platform/openUrl';

import { MapEmbedView } from './MapEmbedView';

type Place = Pick<ServiceProvider, 'LocationName' | 'GoogleMapAddress' | 'LocationEmbededLink'>;

/** The address, which leads to the map service, and the map. */
export function ProviderPlace({ LocationName, GoogleMapAddress, LocationEmbededLink }: Place) {
  const styles = useStyles();
  const strings = useStrings();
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

const useStyles = createStyles(() => ({
  address: { minHeight: 44, justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
  noMap: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: grw(12),
    backgroundColor: COLORS.FIELD,
  },
}));
