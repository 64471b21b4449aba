import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';

import { withPicker } from './systemScreen';

export type PickedFile = {
  /** Path on a phone, blob address in a browser. */
  path: string;
  mime: string;
  /** The file's own name. */
  name: string;
  /** In bytes, where the system tells. */
  size?: number;
};

const images = () => import('expo-image-picker');
const documents = () => import('expo-document-picker');

/** Loads the pickers early: a browser opens one only shortly after the tap that asked for it. */
export function preparePickers() {
  // Opening a picker retries the load and reports the failure.
  images().catch(() => {});
  documents().catch(() => {});
}

const ownName = (path: string) => path.split('/').pop() ?? path;

const picked = ({ uri, mimeType, fileName, fileSize }: ImagePickerAsset): PickedFile => ({
  path: uri,
  mime: mimeType ?? 'image/jpeg',
  name: fileName ?? ownName(uri),
  size: fileSize,
});

/** Null when the user takes none. */
export async function takePhoto(options: ImagePickerOptions): Promise<PickedFile | null> {
  const { launchCameraAsync, requestCameraPermissionsAsync } = await images();
  if (!(await requestCameraPermissionsAsync()).granted) throw new Error('The camera is not allowed');
  const { assets } = await withPicker(() => launchCameraAsync({ ...options, mediaTypes: ['images'] }));
  return assets?.[0] ? picked(assets[0]) : null;
}

/** In the order chosen; null when the user closes the gallery. */
export async function choosePhotos(options: ImagePickerOptions): Promise<PickedFile[] | null> {
  const { launchImageLibraryAsync } = await images();
  const { assets } = await withPicker(() => launchImageLibraryAsync({ ...options, mediaTypes: ['images'] }));
  return assets?.length ? assets.map(picked) : null;
}

const DOCUMENT_TYPES = [
  'image/*',
  'application/pdf',
  'application/msword',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
];

export async function chooseDocument(): Promise<PickedFile | null> {
  const { getDocumentAsync } = await documents();
  const { assets } = await withPicker(() => getDocumentAsync({ type: DOCUMENT_TYPES, base64: false }));
  if (!assets?.[0]) return null;
  const { uri, mimeType, name, size } = assets[0];
  return { path: uri, mime: mimeType ?? '', name, size };
}
