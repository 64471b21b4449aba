// Stands in for the screen, and for the native services that Expo's preset leaves out.
import { TextDecoder } from 'node:util';
import { Dimensions, Platform } from 'react-native';

import { device as mockDevice } from './device';
import './network';

Dimensions.set({ window: mockDevice, screen: mockDevice });

// Animations jump to their end.
Object.defineProperty(Platform, 'isDisableAnimations', { value: true });

// Expo's decoder supports only UTF-8, which isn't enough to read font files.
Object.assign(globalThis, { TextDecoder });

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    frame: { x: 0, y: 0, width: mockDevice.width, height: mockDevice.height },
    insets: { top: mockDevice.statusBar, bottom: mockDevice.navigationBar, left: 0, right: 0 },
  },
}));

jest.mock('react-native/Libraries/Components/ToastAndroid/NativeToastAndroid', () => ({
  __esModule: true,
  default: { getConstants: () => ({}), show() {} },
}));

jest.mock('expo-video', () => {
  const player = { status: 'idle', play() {}, addListener: () => ({ remove() {} }) };
  return { VideoView: 'VideoView', useVideoPlayer: () => player };
});

jest.mock('@/platform/push', () => ({
  push: {
    resetBadge: async () => {},
    onMessage: () => () => {},
    onOpen: () => () => {},
    openingMessage: async () => null,
  },
}));
jest.mock('@/platform/pushToken', () => ({ getPushToken: async () => null, askToNotify: async () => {} }));
jest.mock('@/platform/links', () => ({ onLink: () => ({ remove() {} }), startLink: async () => null }));
