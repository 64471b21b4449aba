import { API } from '@/data/constants';
import { navigate } from '@/data/navigation';
import type { ReportMedium } from '@/data/types';

export const addresses = (media: ReportMedium[]) =>
  media.map(({ EncryptedName }) => ({ uri: `${API.BASE_STORAGE_URL}${EncryptedName}` }));

/** Shows photos of the report over the whole screen, beginning with the one at that place. */
export const openPhotos = (photos: ReportMedium[], currentIndexImage: number | null = null) =>
  navigate('AnimatedImageView', {
    imageViewObj: { Images: addresses(photos), currentIndexImage },
  });
