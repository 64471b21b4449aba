import type { PagePicture, PublicAd } from '@/data/types';

export type CarImageGalleryProps = {
  carImages: PagePicture[];
  /** Where it starts. */
  index?: number | null;
  /** The ad; a sold one hides its pictures. */
  responseObj?: Pick<PublicAd, 'IsActive' | 'StatusID'>;
  /** On top of the car's page. */
  isCarDetail?: boolean;
};

/** An ad's pictures one at a time; a tap opens them full screen. */
export function CarImageGallery(_: CarImageGalleryProps) {
  return null;
}
