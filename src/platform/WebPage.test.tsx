/*
 * Checks which addresses the phone's page loads, hands to the system or drops, and how often it
 * reports a start. The first test runs the handlers through the library's own decision function,
 * the second fires the load events by hand.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import WebPage from './WebPage';

const { createOnShouldStartLoadWithRequest } = jest.requireActual('react-native-webview/lib/WebViewShared');

test.each([
  ['tel:+96265000000', 'outside'],
  ['mailto:support@tarv.example', 'outside'],
  ['https://cars.example/terms', 'in the page'],
  ['intent://scan#Intent;end', 'nowhere'],
])('on Android 11, %s opens %s', async (url, place) => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // With this answer the library opens nothing itself, so an address that is opened went through
  // the page's own handler.
  jest.mocked(Linking.canOpenURL).mockResolvedValue(false);
  const open = jest.mocked(Linking.openURL).mockClear();
  render(<WebPage source={{ uri: 'https://cars.example' }} title="Page" onLinkPress={() => {}} />);
  const { originWhitelist, onShouldStartLoadWithRequest } = screen.getByLabelText('Page').props;

  const load = jest.fn();
  const ask = createOnShouldStartLoadWithRequest(load, originWhitelist, onShouldStartLoadWithRequest);
  ask({ nativeEvent: { url, navigationType: 'other' } });
  // Lets the promise of `canOpenURL` settle before the calls are counted.
  await new Promise(process.nextTick);
  expect(load.mock.calls[0][0]).toBe(place === 'in the page');
  expect(open.mock.calls).toEqual(place === 'outside' ? [[url]] : []);
});

// A start counts until `onLoad` has noted the address, and again after `onError` has cleared it.
test.each([
  ['changes its address by script', ['onLoadStart', 'onLoad', 'onLoadStart'], 1],
  ['fails on Android and is asked for again', ['onLoadStart', 'onLoad', 'onError', 'onLoadStart'], 2],
  ['is redirected', ['onLoadStart', 'onLoadStart', 'onLoad'], 2],
])('a page that %s', (_, events, starts) => {
  const onLoadStart = jest.fn();
  render(<WebPage source={{ uri: 'https://cars.example' }} title="Page" onLoadStart={onLoadStart} />);
  for (const event of events) act(() => screen.getByLabelText('Page').props[event]?.());
  expect(onLoadStart).toHaveBeenCalledTimes(starts);
});
