import type { MapFrameProps } from './MapFrame';

/** A map of the map service, drawn larger or smaller to fill its box at the given scale. */
export default function MapFrame({ address, title, zoom }: MapFrameProps) {
  const side = `${100 / zoom}%`;
  return (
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
  );
}
