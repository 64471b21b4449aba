/*
 * Tests the embedded site page by calling the web view's own handlers, so nothing is loaded. The
 * link router is a mock, and the timers are fake and never advanced, so the height changes only
 * through messages that a test sends.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { openAppLink } from '@/data/links';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';

import { SitePage } from './SitePage';

jest.mock('@/data/links', () => ({ openAppLink: jest.fn() }));

function draw() {
  store.dispatch(english());
  const screen = render(
    <Provider store={store}>
      <SitePage url="https://a.example" />
    </Provider>,
  );
  const page = screen.getByLabelText('Details');
  const send = (data: string) => fireEvent(page, 'message', { nativeEvent: { data } });
  return { screen, page, send };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the page is as high as it says', () => {
  const { screen, send } = draw();
  send('{"height":600}');
  // Text that is no JSON yields no height, so the 600 from the message before it stays.
  send('not a message');
  expect(screen.getByTestId('page')).toHaveStyle({ flexBasis: 600 });
});

// The result tells the web view whether to load the address itself. A click returns false and goes
// to the router instead; without that, both would open it.
test('tapped links go to the router, all other loads stay in the page', () => {
  const { page } = draw();
  const load = (navigationType: string) =>
    page.props.onShouldStartLoadWithRequest({ navigationType, url: 'https://a.example/x' });
  expect(load('other')).toBe(true);
  expect(openAppLink).not.toHaveBeenCalled();
  expect(load('click')).toBe(false);
  expect(openAppLink).toHaveBeenCalledWith('https://a.example/x');
});

test('a page that cannot be had says so and can be asked for again', () => {
  const { screen, page } = draw();
  act(() => page.props.onLoadStart());
  act(() => page.props.onError());
  expect(screen.getByText('Try again')).toBeTruthy();
  // It is the start of a new load that removes the notice, not the press on its button.
  act(() => page.props.onLoadStart());
  expect(screen.queryByText('Try again')).toBeNull();
});
