export { AddLocationModal, type AddLocationModalProps } from './AddLocationModal';
export { MapEmbedView, type MapEmbedViewProps } from './MapEmbedView';
