import type { PhotoTile } from '@/data/media/photoSlots';
import type { StringKey } from '@/data/strings';

const tile = (label: StringKey, fileName: string, guide: PhotoTile['guide']): PhotoTile => ({
  label,
  fileName,
  guide,
  isMandatory: true,
});

/** The sides of a car that an ad made from photos needs. */
export const CAR_TILES: readonly PhotoTile[] = [
  tile('FRONT', 'Front.png', 0),
  tile('RIGHT', 'Right.png', 1),
  tile('REAR', 'Rear.png', 2),
  tile('LEFT', 'Left.png', 3),
  tile('MILEAGE', 'Mileage.png', 4),
];

export const LICENCE_TILES: readonly PhotoTile[] = [
  { label: 'LICENSE_FRONT_SIDE', fileName: 'LicenseFront.png' },
  { label: 'LICENSE_BACK_SIDE', fileName: 'LicenseBack.png' },
];

/** How the server numbers what the tiles show. */
export const CAR_TYPES = [98, 103, 99, 104, 102];
export const LICENCE_TYPES = [100, 101];
