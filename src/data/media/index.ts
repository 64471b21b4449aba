export * from './pick';
export {
  closeImageUploadModal,
  filterCarAdImages,
  openAIImageSlider,
  openImageUploadModal,
  type ImageSliderState,
  type ImageUploadState,
  type UploadedImage,
} from './state';
export { uploadImageAsset } from './upload';
