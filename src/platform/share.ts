import { Share } from 'react-native';

/** Offers a text to the device's other apps; ends when the sheet closes. */
export async function shareText(message: string): Promise<'offered' | 'copied'> {
  await Share.share({ message });
  return 'offered';
}
