import { Share } from 'react-native';

import { withSystemScreen } from './systemScreen';

/** Offers a text to the device's other apps; ends when the sheet closes. */
export async function shareText(message: string): Promise<'offered' | 'copied'> {
  await withSystemScreen(() => Share.share({ message }));
  return 'offered';
}
