import { act, fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { handleDynamicLink } from '@/data/links';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';

import { SitePage, type SitePageProps } from './SitePage';

jest.mock('@/data/links', () => ({ handleDynamicLink: jest.fn() }));

function draw(props: Partial<SitePageProps> = {}) {
  store.dispatch(english());
  const screen = render(
    <Provider store={store}>
      <SitePage showMapUrl="https://a.example" {...props} />
    </Provider>,
  );
  const page = screen.getByLabelText('Details');
  const send = (data: string) => fireEvent(page, 'message', { nativeEvent: { data } });
  return { screen, page, send };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a tall note folds behind a button, a short one has none', () => {
  const { screen, send } = draw({ isSellerNote: true });
  send('not a message');
  send('{"height":150}');
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByTestId('page')).toHaveStyle({ flexBasis: 150 });
  send('{"height":600}');
  expect(screen.getByTestId('page')).toHaveStyle({ flexBasis: 140 });
  fireEvent.press(screen.getByText('Read more...'));
  expect(screen.getByTestId('page')).toHaveStyle({ flexBasis: 600 });
  expect(screen.getByText('Read less')).toBeTruthy();
});

test('tapped links go to the router, all other loads stay in the page', () => {
  const { page } = draw();
  const load = (navigationType: string) =>
    page.props.onShouldStartLoadWithRequest({ navigationType, url: 'https://a.example/x' });
  expect(load('other')).toBe(true);
  expect(handleDynamicLink).not.toHaveBeenCalled();
  expect(load('click')).toBe(false);
  expect(handleDynamicLink).toHaveBeenCalledWith('https://a.example/x');
});

test('a page that cannot be had says so and can be asked for again', () => {
  const { screen, page } = draw();
  act(() => page.props.onLoadStart());
  act(() => page.props.onError());
  expect(screen.getByText('Try again')).toBeTruthy();
  act(() => page.props.onLoadStart());
  expect(screen.queryByText('Try again')).toBeNull();
});
