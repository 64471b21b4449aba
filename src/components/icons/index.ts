export * from './Artwork';
export * from './BodyTypeIcon';
export * from './drawings';
export * from './Icon';
export type { IconName } from './glyphs';
