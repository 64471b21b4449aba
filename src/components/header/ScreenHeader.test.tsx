import { fireEvent, render } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';

import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import * as filters from '@/data/filters';
import * as navigation from '@/data/navigation';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { setCartData } from '@/data/store/CartReducer';
import { setCheckDeepLinking } from '@/data/store/deepLinkingReducer';
import { english } from '@/data/store/localization';
import { setCurrentAdsArray, setCurrentScreen } from '@/data/store/NavReducer';
import type { CarAd } from '@/data/types';

import { backPress } from './backPress';
import { ScreenHeader, type ScreenHeaderProps } from './ScreenHeader';

const steps: string[] = [];
const step =
  (name: string) =>
  (...args: unknown[]) =>
    void steps.push([name, ...args.slice(0, 1)].join(' '));

jest.mock('@/data/navigation', () => ({ goBack: jest.fn(), navigate: jest.fn() }));
jest.mock('@/data/filters', () => ({
  resetFilters: jest.fn(),
  clearVerifyCarCustom: jest.fn(),
  clearChargingStationFilters: jest.fn(),
  clearRoadAssistanceFilters: jest.fn(),
  clearWorkShopFilters: jest.fn(),
}));
jest.mock('@/data/utils/share', () => ({ onShareProfile: jest.fn() }));

beforeEach(() => {
  steps.length = 0;
  for (const [name, mock] of Object.entries({ ...navigation, ...filters }))
    if (jest.isMockFunction(mock)) mock.mockReset().mockImplementation(step(name));
  jest.spyOn(AppSession.getInstance(), 'resetFinanceData').mockImplementation(step('resetFinanceData'));
  store.dispatch(english());
  store.dispatch(setCurrentAdsArray([]));
  store.dispatch(setCurrentScreen({ currentScreenID: null, currentScreenName: null }));
});

const ad = (PostID: number) => ({ PostID }) as CarAd;

test.each<[keyof typeof STATIC_SCREEN_ID, string[]]>([
  ['HOMEPAGE', ['goBack']],
  ['WORKSHOP_DETAIL', ['goBack']],
  ['SH_PUBLIC_PROFILE', ['clearFilters', 'clearVerifyCarCustom', 'goBack']],
  ['DEALER_PUBLIC_PROFILE', ['clearFilters', 'clearVerifyCarCustom', 'goBack']],
  ['INDIVIDUAL_PRIVATE_PRF', ['navigate More']],
  ['FREEZONE', ['resetFilters', 'clearFilters', 'goBack']],
  ['SHOWROOM_SCREEN', ['resetFilters', 'clearFilters', 'goBack']],
  ['DEALERSHIP_SCREEN', ['resetFilters', 'clearFilters', 'goBack']],
  ['PARTLIST_MODAL', ['onPress']],
  ['FINANCE_APPLICATION', ['resetFinanceData', 'goBack']],
  ['CHARGING_STATIONS', ['resetFilters', 'clearChargingStationFilters', 'goBack']],
  ['ROAD_ASSISTANCE', ['resetFilters', 'clearRoadAssistanceFilters', 'goBack']],
  ['WORKSHOP', ['resetFilters', 'clearWorkShopFilters', 'goBack']],
])('back on %s', (screen, expected) => {
  store.dispatch(setCheckDeepLinking(true));
  backPress({
    screenID: STATIC_SCREEN_ID[screen],
    clearFilters: step('clearFilters'),
    onPress: step('onPress'),
  });
  expect(steps).toEqual(expected);
  expect(store.getState().deepLinkingReducer.checkDeepLinking).toBe(false);
});

test('a car page walks back through the cars that were opened one from another', () => {
  store.dispatch(setCurrentAdsArray([ad(1), ad(2), ad(3)]));
  const back = () => backPress({ screenID: STATIC_SCREEN_ID.BUY_SCREEN, onBackPress: step('onBackPress') });
  const left = () => store.getState().NavReducer.currentAdsArray.map((entry) => entry.PostID);

  back();
  expect(navigation.navigate).toHaveBeenLastCalledWith('ViewCarDetail', {
    item: ad(2),
    screenID: STATIC_SCREEN_ID.VIEW_CAR_DETAIL,
    backHandler: true,
  });
  expect(left()).toEqual([1, 2]);
  back();
  back();
  expect(left()).toEqual([]);
  back();
  expect(left()).toEqual([]);
  expect(steps).toEqual([
    'onBackPress',
    'navigate ViewCarDetail',
    'onBackPress',
    'navigate ViewCarDetail',
    'goBack',
    'goBack',
  ]);
});

test('the own profile that opened the sell flow comes first, once', () => {
  store.dispatch(
    setCurrentScreen({
      currentScreenID: STATIC_SCREEN_ID.INDIVIDUAL_PRIVATE_PRF,
      currentScreenName: 'IndividualProfile',
    }),
  );
  backPress({});
  backPress({});
  expect(steps).toEqual(['navigate IndividualProfile', 'goBack', 'goBack']);
});

const draw = (props: ScreenHeaderProps) =>
  render(
    <Provider store={store}>
      <ScreenHeader {...props} />
    </Provider>,
  );

test.each<[string, ScreenHeaderProps, boolean]>([
  ['a plain header', {}, true],
  ['a car page', { isCarDetail: true }, false],
  ['a public showroom page', { screenID: STATIC_SCREEN_ID.SH_PUBLIC_PROFILE as ScreenID }, false],
])('hardware back on %s', (_, props, isTaken) => {
  const add = jest.spyOn(BackHandler, 'addEventListener');
  draw(props);
  expect(add.mock.lastCall![1]({} as never)).toBe(isTaken);
  expect(steps).toEqual(isTaken ? ['goBack'] : []);
  add.mockRestore();
});

test('the cart shows its rows, not their quantities, and hides when empty', () => {
  store.dispatch(setCartData([]));
  const screen = draw({ isCartIcon: true });
  expect(screen.queryByRole('button')).toBeNull();
  screen.unmount();

  const row = { PurchasedQuantity: 3 } as ReturnType<
    typeof store.getState
  >['CartReducer']['cartItems'][number];
  store.dispatch(setCartData([row, row]));
  const full = draw({ isCartIcon: true });
  full.getByText('2');
  fireEvent.press(full.getByRole('button'));
  expect(steps).toEqual(['navigate CartListing']);
});
