/*
 * Tests what happens when a `Screen` is left, using a real native stack and the app's own store.
 * `open` puts the tested screen over `BottomTabs`, then each test leaves it by the arrow, a back
 * action or a replacement, and checks the current route and which clearing steps ran. The store is
 * shared by all the tests, so each one sets the state it depends on.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { STATIC_SCREEN_ID } from '@/data/constants';
import * as filters from '@/data/filters';
import { currentRoute, goBack, navigate, navigationRef, replace } from '@/data/navigation';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { setHasPreset } from '@/data/store/links';
import { english } from '@/data/store/localization';
import { setCurrentScreen } from '@/data/store/navigation';

import { Screen, type ScreenProps } from './Screen';

// Replaces the real clearing functions, so that a test can record which of them a screen calls.
jest.mock('@/data/filters', () => ({
  resetFilters: jest.fn(),
  clearVerifyCarCustom: jest.fn(),
  clearChargingStationFilters: jest.fn(),
  clearRoadAssistanceFilters: jest.fn(),
  clearWorkShopFilters: jest.fn(),
}));

const Stack = createNativeStackNavigator();
const Below = () => <Text>below</Text>;

/** A screen over another one. */
async function open(props: ScreenProps) {
  // Defined inside `open` to close over the props of the test. The three routes that use it
  // therefore share the same `onLeave`, `onBack` and `screenID`.
  const Top = () => <Screen title="Top" isArrow {...props} />;
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="BottomTabs" component={Below} />
          <Stack.Screen name="Finance" component={Top} />
          <Stack.Screen name="EcoDescription" component={Top} />
          <Stack.Screen name="EcoDetailForm" component={Top} />
          <Stack.Screen name="IndividualProfile" component={Below} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Navigating after the render leaves `BottomTabs` underneath, which gives the back actions
  // somewhere to go.
  await act(async () => navigate('Finance'));
}
/**
 * Two routes render the same `Below`, so screens are told apart by route name and not by text.
 */
const shown = () => currentRoute()?.name;
const arrow = () => act(async () => void fireEvent.press(screen.getByTestId('header-back')));

beforeEach(() => void store.dispatch(english()));

// The last column is how often `onLeave` must run. Replacing the screen is not a back action, so
// its count is 0.
test.each([
  ['the arrow', arrow, 1],
  ['a button of the device or a swipe', () => act(async () => goBack()), 1],
  ['another screen in its place', () => act(async () => replace('IndividualProfile')), 0],
])('leaving by %s runs the steps of the screen', async (_, leave, times) => {
  const onLeave = jest.fn();
  store.dispatch(setHasPreset(true));
  await open({ onLeave });
  await leave();
  expect(shown()).not.toBe('Finance');
  expect(onLeave).toHaveBeenCalledTimes(times);
  // The steps also clear the preset, as the screen has the default header: one run gives `false`,
  // while a replacement leaves it `true`.
  expect(store.getState().links.hasPreset).toBe(!times);
});

test.each<[keyof typeof STATIC_SCREEN_ID, (keyof typeof filters | 'resetFinanceData')[]]>([
  ['HOMEPAGE', []],
  ['WORKSHOP_DETAIL', []],
  ['SH_PUBLIC_PROFILE', []],
  ['FREEZONE', ['resetFilters']],
  ['SHOWROOM_SCREEN', ['resetFilters']],
  ['DEALERSHIP_SCREEN', ['resetFilters']],
  ['FINANCE_APPLICATION', ['resetFinanceData']],
  ['CHARGING_STATIONS', ['resetFilters']],
  ['ROAD_ASSISTANCE', ['resetFilters']],
  ['WORKSHOP', ['resetFilters']],
])('%s clears behind it %j', async (name, expected) => {
  // Each case installs its own recorders, so calls land in this case's list in the order they
  // happen.
  const steps: string[] = [];
  for (const [step, mock] of Object.entries(filters))
    if (jest.isMockFunction(mock)) mock.mockImplementation(() => void steps.push(step));
  jest
    .spyOn(AppSession.getInstance(), 'resetFinanceData')
    .mockImplementation(() => void steps.push('resetFinanceData'));
  await open({ screenID: STATIC_SCREEN_ID[name], onLeave: () => steps.push('own') });
  await arrow();
  // Order matters here: the clearing chosen by `screenID` comes first, the screen's own `onLeave`
  // last.
  expect(steps).toEqual([...expected, 'own']);
});

test('a screen can ask before it is left', async () => {
  const onLeave = jest.fn();
  const onBack = jest.fn<void, [() => void]>();
  await open({ onLeave, onBack });
  await arrow();
  expect(shown()).toBe('Finance');
  expect(onLeave).not.toHaveBeenCalled();

  // Calls the `leave` function that `onBack` received, as a confirmed question would. It repeats
  // the stopped back action, which must not ask a second time, and runs the steps just once.
  await act(async () => onBack.mock.lastCall![0]());
  expect(shown()).toBe('BottomTabs');
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test("the own profile that opened the sell flow takes the place of the flow's first page, once", async () => {
  store.dispatch(
    setCurrentScreen({
      currentScreenID: STATIC_SCREEN_ID.INDIVIDUAL_PRIVATE_PROFILE,
      currentScreenName: 'IndividualProfile',
    }),
  );
  // On `Finance` the waiting profile changes nothing: the arrow still leads to the screen below.
  await open({});
  await arrow();
  expect(shown()).toBe('BottomTabs');
  await act(async () => navigate('EcoDescription'));
  await act(async () => navigate('EcoDetailForm'));
  // Going back within the flow, from its second page to its first, is an ordinary step too.
  await act(async () => goBack());
  expect(shown()).toBe('EcoDescription');
  await arrow();
  // Leaving the first page puts the profile in its place, directly above `BottomTabs`, with no
  // page of the flow left between them.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual([
    'BottomTabs',
    'IndividualProfile',
  ]);
  // The cleared ID is what makes this happen once: a later way back finds no profile waiting.
  expect(store.getState().navigation.currentScreenID).toBeNull();
});
