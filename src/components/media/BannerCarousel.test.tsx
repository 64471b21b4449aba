/*
 * Renders the carousel with fake timers and checks its automatic moves, its layout by width and
 * reading direction, the choice of pictures by language and what a tap does. Position is read from
 * the indicators, which are radio buttons with the current one checked. The store and the window
 * size are shared by all tests, so they are set anew before each.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Provider } from 'react-redux';

import { LookProvider } from '@/components/base';
import { store } from '@/data/store';
import { arabic, english } from '@/data/store/localization';

import { BannerCarousel, type BannerCarouselProps } from './BannerCarousel';
import { period } from './banners';

/**
 * The picture's name carries the language, and the screen name gives the banner somewhere to lead.
 */
const banner = (name: string) => ({
  MobileSliderImageEn: `${name}-en.png`,
  MobileSliderImageAr: `${name}-ar.png`,
  MobileScreenName: 'Buy',
  MobileFilterName: '?a=1',
});
const three = [banner('a'), banner('b'), banner('c')];

const draw = (props: BannerCarouselProps) =>
  render(
    <Provider store={store}>
      <LookProvider>
        <BannerCarousel {...props} />
      </LookProvider>
    </Provider>,
  );
/**
 * Wrapped in `act`, so that state changes made by the timers are rendered before the next
 * assertion.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const show = (width: number, height: number) =>
  Dimensions.set({ window: { width, height, scale: 1, fontScale: 1 } });

// Without this, a test that switches to Arabic or to a tablet's width would affect those after it.
beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(english());
  show(375, 812);
});
afterEach(() => jest.useRealTimers());

test('moves on by itself, wraps, and waits in full after a manual move', () => {
  const screen = draw({ data: three, timer: 1000 });
  const current = () =>
    ['Banner 1', 'Banner 2', 'Banner 3'].indexOf(
      screen.getByRole('radio', { checked: true }).props.accessibilityLabel,
    );
  expect(current()).toBe(0);
  for (const expected of [1, 2, 0]) {
    wait(1000);
    expect(current()).toBe(expected);
  }
  wait(900);
  // Pressed 900 ms into the period. After another 900 ms the position is still 2, so the press
  // must have restarted the wait; the last 100 ms complete it, and the list wraps to 0.
  fireEvent.press(screen.getByRole('radio', { name: 'Banner 3' }));
  wait(900);
  expect(current()).toBe(2);
  wait(100);
  expect(current()).toBe(0);
});

test('a tablet shows two at once and stops at the last pair', () => {
  show(820, 1180);
  // Three banners shown in pairs have two positions, a with b and b with c. Two banners fit at
  // once, so there are no indicators.
  expect(draw({ data: three }).getAllByRole('radio')).toHaveLength(2);
  expect(draw({ data: three.slice(1) }).queryByRole('radio')).toBeNull();
});

// Nothing, zero and negative values give the default of 20000. A 1 becomes 1000, while 3000 stays
// as it is.
test.each([
  [undefined, 20000],
  [null, 20000],
  [0, 20000],
  [-5, 20000],
  [1, 1000],
  [3000, 3000],
])('a period of %s gives %i ms', (timer, expected) => expect(period(timer)).toBe(expected));

test('a swipe decides the position from the side where reading starts', () => {
  store.dispatch(arabic());
  const screen = draw({ data: three });
  // Arabic reads from the right, so the offset 0 at the left edge is the last of three banners.
  fireEvent.scroll(screen.getByTestId('banners'), { nativeEvent: { contentOffset: { x: 0, y: 0 } } });
  // Far shorter than the default period of 20000 ms, so the change comes from the swipe and not
  // from an automatic move.
  wait(200);
  expect(screen.getByRole('radio', { checked: true })).toHaveProp('accessibilityLabel', 'إعلان 3');
});

test('banners without a picture for the language are left out', () => {
  const data = [{ ...banner('a'), MobileSliderImageEn: null }, banner('b'), banner('c')];
  const screen = draw({ data });
  expect(screen.getAllByRole('link')).toHaveLength(2);
  // The same data gains a banner, because the first one lacks just its English picture.
  act(() => void store.dispatch(arabic()));
  expect(screen.getAllByRole('link')).toHaveLength(3);
  screen.rerender(
    <Provider store={store}>
      <BannerCarousel data={[{ ...banner('a'), MobileSliderImageAr: null }]} />
    </Provider>,
  );
  // Its only banner has no Arabic picture, so the carousel draws nothing at all.
  expect(screen.toJSON()).toBeNull();
});

test('a tap hands over the banner; one that leads nowhere is inert', () => {
  const onPress = jest.fn();
  const scrollToTop = jest.fn();
  const finder = jest.fn();
  const screen = draw({
    data: [banner('a'), { ...banner('b'), MobileScreenName: null }],
    onPress,
    openCarFinder: finder,
  });
  fireEvent.press(screen.getByLabelText('Banner 1/2'));
  fireEvent.press(screen.getByLabelText('Banner 2/2'));
  // Only the first tap counts, since the second banner has no screen name. The car finder callback
  // is handed on along with the banner.
  expect(onPress.mock.calls).toEqual([[banner('a'), finder]]);

  // A single banner may be passed without an array.
  const alone = draw({ data: banner('a'), onPress, isInList: true, scrollToTop });
  fireEvent.press(alone.getByTestId('banner'));
  expect(scrollToTop).toHaveBeenCalledTimes(1);
  // The mock is shared by both renders, so this is one call from each.
  expect(onPress).toHaveBeenCalledTimes(2);
});
