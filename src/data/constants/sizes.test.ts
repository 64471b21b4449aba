/*
 * Checks the frame's width: 430 in a wide web window, otherwise the window less twice the larger
 * inset, as in 640 - 2 × 48 = 544.
 */
import { Dimensions, Platform } from 'react-native';

import { getFrame, setSideInsets } from './sizes';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a desktop browser', 'web', 1280, [0, 0], 430],
  ['a large tablet', 'ios', 1024, [0, 0], 1024],
  ['a turned phone with a notch', 'ios', 812, [44, 44], 724],
  ['a turned phone with buttons at one side', 'android', 640, [0, 48], 544],
] as const)('the width that the app draws in on %s', (_, os, width, [left, right], expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  Dimensions.set({ window: { width, height: 700, scale: 2, fontScale: 1 } });
  // Also replaces the insets that the row before left behind.
  setSideInsets(left, right);
  expect(getFrame().width).toBe(expected);
});
