/*
 * Draws a provider's place as a card with its name, followed by the map or a notice in its stead.
 * The card opens `GoogleMapAddress` on a press, while the map is drawn from the separate embed
 * code.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import type { ServiceProvider } from '@/data/types';

import { MapEmbedView } from './MapEmbedView';
import { PlaceCard } from './PlaceCard';

type Place = Pick<ServiceProvider, 'LocationName' | 'GoogleMapAddress' | 'LocationEmbededLink'>;

/** The address, which leads to the map service, and the map. */
export function ProviderPlace({ LocationName, GoogleMapAddress, LocationEmbededLink }: Place) {
  const styles = useStyles();
  const strings = useStrings();
  // A `GoogleMapAddress` alone is not enough to draw anything. An embed code without a name still
  // gives a card, with an empty line.
  if (!LocationName && !LocationEmbededLink) return null;
  return (
    <>
      <PlaceCard lines={[LocationName]} map={GoogleMapAddress} />
      {LocationEmbededLink ? (
        <MapEmbedView embedLink={LocationEmbededLink} />
      ) : (
        <View style={styles.noMap}>
          <AppText color={COLORS.GRAY}>{strings.NO_LOCATION_PREVIEW}</AppText>
        </View>
      )}
    </>
  );
}

/**
 * The notice is 200 high, like the map's box.
 */
const useStyles = createStyles(() => ({
  noMap: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: grw(12),
    backgroundColor: COLORS.FIELD,
  },
}));
