export type MapEmbedViewProps = {
  /** The embed code as the user pasted it. */
  EmbededLink?: string | null;
  zoomValue?: number;
  height?: number;
  /** The narrower width used on cards. */
  cardPreviewWidth?: boolean | number;
};

export function MapEmbedView(_: MapEmbedViewProps) {
  return null;
}
