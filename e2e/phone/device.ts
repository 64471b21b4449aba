import { Platform } from 'react-native';

/** A small phone of each system, with the heights of its status bar and its navigation bar. */
export const device =
  Platform.OS === 'ios'
    ? { width: 375, height: 812, scale: 3, fontScale: 1, statusBar: 44, navigationBar: 34 }
    : { width: 360, height: 640, scale: 3, fontScale: 1, statusBar: 24, navigationBar: 48 };
