import { Share } from 'react-native';

/** Offers a text to the device's other apps; ends when the sheet closes. */
export const shareText = async (message: string) => {
  await Share.share({ message });
};
