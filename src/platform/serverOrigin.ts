import Constants from 'expo-constants';

/** The demo server runs on the machine that serves the code to the phone. */
export function serverOrigin(): string {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:8090`;
}
