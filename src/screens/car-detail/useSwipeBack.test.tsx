/*
 * Draws a page with useSwipeBack around the controls that compete with it for a touch, drags
 * across one of them and counts the calls of goBack. A level swipe to the right should go back
 * once; a drag that scrolls, turns round or belongs to a control or dialog should not. The hook
 * gives handlers on iOS only, so the rows that expect 1 depend on that platform.
 */
import { drag, draw } from '@/testing/touch';

import { Dimensions, Pressable, ScrollView, View } from 'react-native';
import { Provider } from 'react-redux';

import { PaybackDurationSlider } from '@/components/finance/PaybackDurationSlider';
import { goBack } from '@/data/navigation';
import { store } from '@/data/store';
import { setAdChain } from '@/data/store/navigation';
import type { CarAd } from '@/data/types';
import { ModalWindow } from '@/platform/ModalWindow';

import { CarImageGallery } from './gallery/CarImageGallery';
import { useSwipeBack } from './useSwipeBack';

jest.mock('@/data/navigation', () => ({ ...jest.requireActual('@/data/navigation'), goBack: jest.fn() }));

/**
 * With isScrolled the controls sit inside the page's scroller, which can then take a touch away
 * from them; otherwise they are its siblings.
 */
function Page({ isScrolled }: { isScrolled: boolean }) {
  const { page, scroller } = useSwipeBack();
  const controls = (
    <>
      <PaybackDurationSlider length={8} onChange={() => {}} />
      <CarImageGallery photos={[{ EncryptedName: 'a' }, { EncryptedName: 'b' }]} />
    </>
  );
  return (
    <View testID="page" {...page}>
      <ScrollView testID="text" {...scroller}>
        {isScrolled && controls}
      </ScrollView>
      {!isScrolled && controls}
      <ScrollView horizontal testID="strip" />
      <ModalWindow label="Dialog" onBack={() => {}}>
        <View testID="dialog">
          <Pressable testID="button" />
        </View>
      </ModalWindow>
    </View>
  );
}

// In the bow, 80 down at 250 across is more than the 50 allowed at least, but less than 250, so it
// still counts as a swipe.
test.each<[string, string, (number | [x: number, y: number])[], number, isScrolled?: boolean]>([
  ['a swipe', 'page', [60, 130], 1],
  ['a swipe in a bow', 'page', [60, 90, [130, 28], [170, 42], [210, 58], [250, 80]], 1],
  ['a swipe that turns round', 'page', [60, 200, 130], 0],
  ['a swipe that scrolls the page a little', 'text', [60, 130, 140], 1],
  ['a scroll of the page that turns round', 'text', [60, 130, 200, 140], 0],
  ['a long scroll of the page that ends further', 'text', [60, 130, [140, 90]], 0],
  ['a drag of the finance slider', 'payback-slider', [60, 130], 0],
  ['a drag of a photo', 'car-photos', [60, 130], 0],
  ['a drag that has turned the photo', 'car-photos', [60, 130, 200, 260], 0],
  ['a drag of the finance slider that scrolls the page first', 'payback-slider', [3, 60, 130, 140], 0, true],
  ['a drag of a photo that scrolls the page a little', 'car-photos', [60, 130, 140], 0, true],
  ['a quick scroll of a strip', 'strip', [60, 130], 0],
  ['a swipe over a dialog', 'dialog', [60, 130], 0],
  ["a swipe over a dialog's button", 'button', [60, 130], 0],
])('%s to the right', async (_, place, path, times, isScrolled = false) => {
  // The rows share this mock, and each count must start at 0.
  jest.mocked(goBack).mockClear();
  Dimensions.set({ window: { width: 375, height: 812, scale: 1, fontScale: 1 } });
  // With an empty chain the page wouldn't take the touch; one entry is enough.
  store.dispatch(setAdChain([{} as CarAd]));
  await draw(
    <Provider store={store}>
      <Page isScrolled={isScrolled} />
    </Provider>,
  );
  // A bare 60 becomes [60, 2], almost level.
  await drag(place, ...path.map((to): [number, number] => (typeof to === 'number' ? [to, 2] : to)));
  expect(goBack).toHaveBeenCalledTimes(times);
});
