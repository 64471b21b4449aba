export * from './BannerCarousel';
export * from './CachedImage';
export * from './ImageSliderModal';
export * from './types';
export * from './VideoGalleryModal';
