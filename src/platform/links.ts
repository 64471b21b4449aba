import { Linking } from 'react-native';

/** The link that started the app. */
export const startLink = (_site: string): Promise<string | null> => Linking.getInitialURL();

/** Links that open the running app. */
export const onLink = (open: (link: string) => void) =>
  Linking.addEventListener('url', ({ url }) => open(url));
