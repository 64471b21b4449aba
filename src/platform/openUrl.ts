import { Linking } from 'react-native';

import { checkScheme } from './urlSchemes';

/** Hands an address to the system; fails for schemes that the app never opens and when no app takes it. */
export const openUrl = async (url: string): Promise<void> => {
  checkScheme(url);
  await Linking.openURL(url);
};
