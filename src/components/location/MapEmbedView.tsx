/*
 * Turns a pasted embed code into a map inside a box of fixed height. `mapAddress` takes the
 * address out of the text, and without one nothing is drawn; otherwise the address goes to a
 * separately loaded frame, together with `NoMap` as its replacement.
 */
import { Suspense } from 'react';
import { View } from 'react-native';

import { AppText, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { lazyPart } from '@/components/layout/lazyPart';
import { COLORS, grw } from '@/data/constants';

import { mapAddress } from './mapAddress';

/**
 * The dynamic import keeps the frame out of this module's static imports. While it loads, the
 * `Suspense` below has no fallback, so just the empty box shows.
 */
const MapFrame = lazyPart(async () => (await import('@/platform/MapFrame')).default, FailedNotice);

type MapEmbedViewProps = {
  /** The embed code as the user pasted it. */
  embedLink?: string | null;
  zoomValue?: number;
};

/** The map of a location; draws nothing for a text that is no embed code of the map service. */
export function MapEmbedView({ embedLink, zoomValue = 1 }: MapEmbedViewProps) {
  const strings = useStrings();
  const address = mapAddress(embedLink);
  // Comes after the hook, which has to run on every render. A bare address without its iframe
  // element also ends here.
  if (!address) return null;
  // The height is fixed, so the content below does not move when the frame arrives.
  return (
    <View
      style={{
        width: '100%',
        height: 200,
        marginBottom: grw(10),
        borderRadius: 12,
        overflow: 'hidden',
        backgroundColor: COLORS.FIELD,
      }}
    >
      <Suspense>
        <MapFrame address={address} title={strings.LOCATION} zoom={zoomValue} instead={<NoMap />} />
      </Suspense>
    </View>
  );
}

/**
 * Fills the map's box through `flex: 1`; `MapFrame` gets it as `instead` and decides when to show
 * it.
 */
function NoMap() {
  const strings = useStrings();
  return (
    <View
      style={{
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: grw(8),
        backgroundColor: COLORS.FIELD,
      }}
    >
      <Icon name="location" size={32} color={COLORS.PRIMARY} />
      <AppText size={12} color={COLORS.GRAY} align="center">
        {strings.CHECK_YOUR_INTERNET}
      </AppText>
    </View>
  );
}
