import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { MapFrameProps } from './MapFrame';

/** An iframe doesn't report that its page failed to load. */
function useIsOutOfReach(address: string) {
  const [missing, setMissing] = useState<string>();
  useEffect(() => {
    const asking = new AbortController();
    fetch(address, { method: 'HEAD', mode: 'no-cors', signal: asking.signal }).catch(
      () => !asking.signal.aborted && setMissing(address),
    );
    return () => asking.abort();
  }, [address]);
  return missing === address;
}

/** A map of the map service, drawn larger or smaller to fill its box at the given scale. */
export default function MapFrame({ address, title, zoom, instead }: MapFrameProps) {
  const side = `${100 / zoom}%`;
  const isMissing = useIsOutOfReach(address);
  return (
    <>
      <iframe
        src={address}
        title={title}
        loading="lazy"
        scrolling="no"
        allowFullScreen
        style={{
          border: 0,
          flexShrink: 0,
          width: side,
          height: side,
          transform: `scale(${zoom})`,
          transformOrigin: '0 0',
        }}
      />
      {isMissing && <View style={{ position: 'absolute', inset: 0 }}>{instead}</View>}
    </>
  );
}
