/*
 * Tests the gallery through what a user sees: the counter after arrow, thumbnail and finger moves,
 * and the banner callback after a tap. Each test draws the gallery with the real store, and finger
 * moves are played by calling the stage's responder handlers directly.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { english } from '@/data/store/localization';

import { GalleryView } from './GalleryView';

const uri = (name: string) => ({ uri: `https://a.example/${name}.png` });

/**
 * English is set first because the tests find the buttons by their English names.
 */
function draw(props: Partial<Parameters<typeof GalleryView>[0]> = {}) {
  store.dispatch(english());
  const screen = render(
    <Provider store={store}>
      <GalleryView images={[uri('a'), uri('b'), uri('c')]} index={0} onClose={jest.fn()} {...props} />
    </Provider>,
  );
  const stage = screen.getByTestId('stage');
  // No layout happens in a test, and the stage mounts no picture until it knows its width.
  fireEvent(stage, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 300, height: 300 } } });
  return { screen, stage, counter: () => screen.getByText(/^\d+\/\d+$/).props.children };
}

/**
 * Plays one finger from start to end; equal values make a tap.
 */
function touch(stage: ReturnType<typeof draw>['stage'], from: number, to: number) {
  const event = (x: number) => ({
    nativeEvent: { touches: [{ pageX: x, pageY: 0 }] },
    touchHistory: { touchBank: [], numberActiveTouches: 0, mostRecentTimeStamp: 0 },
  });
  act(() => {
    stage.props.onResponderGrant(event(from));
    // Each move has a time of its own: the responder leaves out repeated ones.
    stage.props.onResponderMove({
      ...event(to),
      touchHistory: { ...event(to).touchHistory, mostRecentTimeStamp: 1 },
    });
    stage.props.onResponderRelease(event(to));
  });
}

// Previous at the first picture makes the place -1, which wraps to the third; Next returns to 0.
test('arrows go round both ends, thumbnails jump', () => {
  const { screen, counter } = draw();
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
  press('Previous');
  expect(counter()).toBe('3/3');
  press('Next');
  expect(counter()).toBe('1/3');
  fireEvent.press(screen.getByRole('radio', { name: 'Photo 3' }));
  expect(counter()).toBe('3/3');
});

// Exactly 50 in either direction still stays; the picture turns from 51, to the next one when the
// finger moves left.
test.each([
  [-50, '1/3'],
  [-51, '2/3'],
  [50, '1/3'],
  [51, '3/3'],
])('a finger that moves by %i leaves %s', (distance, expected) => {
  const { stage, counter } = draw();
  touch(stage, 200, 200 + distance);
  expect(counter()).toBe(expected);
});

test('a tap opens what a banner points to, and nothing for other pictures', () => {
  // Only the second picture has a MobileSliderImageEn, which marks it as a banner.
  const onBannerPress = jest.fn();
  const banner = { ...uri('b'), MobileSliderImageEn: 'b.png', MobileScreenName: 'Buy' };
  const props = { images: [uri('a'), banner], onBannerPress };
  touch(draw(props).stage, 100, 100);
  expect(onBannerPress).not.toHaveBeenCalled();
  touch(draw({ ...props, index: 1 }).stage, 100, 100);
  expect(onBannerPress).toHaveBeenCalledWith(banner);
});
