/*
 * Presses a ListViewCarCard on three screens and checks that the car opens on each, but that its
 * view is logged for two of them alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { store } from '@/data/store';
import type { CarAd } from '@/data/types';

import { ListViewCarCard } from './ListViewCarCard';
import { logCarView, openCar } from './openCar';

// Jest lifts this above the imports, so the card gets the fakes and no real navigation or logging
// runs.
jest.mock('./openCar', () => ({ logCarView: jest.fn(), openCar: jest.fn() }));

test.each<[keyof typeof STATIC_SCREEN_ID, number]>([
  ['BUY_SCREEN', 1],
  ['FREEZONE', 1],
  ['SHOWROOM_SCREEN', 0],
])('a car opened from %s is reported %i times', (list, times) => {
  // The fakes outlive a single case; without this, calls from the row before would be counted
  // again.
  jest.clearAllMocks();
  const screenID = STATIC_SCREEN_ID[list] as ScreenID;
  // Any field makes the record non-empty; an empty one would draw nothing to press.
  const item = { PostID: 3, CarMake: 'Kia' } as CarAd;
  render(
    <Provider store={store}>
      <ListViewCarCard ad={item} screenID={screenID} />
    </Provider>,
  );
  fireEvent.press(screen.getByTestId('car'));
  expect(openCar).toHaveBeenCalledWith(item, screenID);
  // Compares number and arguments at once: 1 expects one call with the ad and screen, 0 expects an
  // empty list.
  expect(jest.mocked(logCarView).mock.calls).toEqual(Array(times).fill([item, screenID]));
});
