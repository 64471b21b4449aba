/*
 * Feeds onConnected a first state and then a series of reports, and counts how often it announces
 * a return.
 */
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';

import { settled } from '@/testing/settled';

import { onConnected } from './network';

jest.mock('expo-network', () => ({ getNetworkStateAsync: jest.fn(), addNetworkStateListener: jest.fn() }));

test.each([
  [false, [true], 1],
  [true, [true], 0],
  [true, [false, true, true], 1],
])('connected at first: %s, then %j: the connection returned %i times', async (first, later, times) => {
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ isConnected: first });
  const returned = jest.fn();
  onConnected(returned);
  // The first state has to arrive before the reports, since it no longer counts once a report has
  // come.
  await settled();
  const [report] = jest.mocked(addNetworkStateListener).mock.lastCall!;
  later.forEach((isConnected) => report({ isConnected }));
  expect(returned).toHaveBeenCalledTimes(times);
});
