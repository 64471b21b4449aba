import type { PickedFile } from './filePicker';

/** In pixels. */
const LONGEST_SIDE = 2000;
const QUALITY = 0.7;

const jpegName = (name: string) => (/\.jpe?g$/i.test(name) ? name : `${name.replace(/\.\w+$/, '')}.jpg`);

/** A JPEG copy that is small enough to upload and to show. Decodes the whole photo: call it for one at a time. */
export async function shrinkPhoto(photo: PickedFile): Promise<PickedFile> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const context = ImageManipulator.manipulate(photo.path);
  // Left to the garbage collector, the bitmaps of several photos would be in memory together.
  const held: { release(): void }[] = [context];
  try {
    let image = await context.renderAsync();
    held.push(image);
    if (Math.max(image.width, image.height) > LONGEST_SIDE) {
      context.resize(image.width > image.height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
      image = await context.renderAsync();
      held.push(image);
    } else if (photo.mime === 'image/png') {
      // It may be a logo, whose transparent parts a JPEG would fill with black.
      return photo;
    }
    const { uri } = await image.saveAsync({ format: SaveFormat.JPEG, compress: QUALITY });
    return { path: uri, mime: 'image/jpeg', name: jpegName(photo.name) };
  } finally {
    held.forEach((object) => object.release());
  }
}
