import '@/testing/fakeServer';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { signOutUser } from '@/data/api/services/account';

import { openPayload } from './openPayload';
import {
  currentRoute,
  goBack,
  navigate,
  navigationRef,
  openAnew,
  popRoot,
  push,
  replace,
  type RouteName,
} from '.';

const Stack = createNativeStackNavigator();
const Tabs = createNativeStackNavigator();
const Auth = createNativeStackNavigator();
const Nothing = () => null;

const BottomTabs = () => (
  <Tabs.Navigator>
    {['Home', 'Buy', 'More'].map((name) => (
      <Tabs.Screen key={name} name={name} component={Nothing} />
    ))}
  </Tabs.Navigator>
);
const AuthStack = () => (
  <Auth.Navigator>
    <Auth.Screen name="Login" component={Nothing} />
  </Auth.Navigator>
);

const screens = { Splash: Nothing, BottomTabs, AuthStack, Finance: Nothing, ViewCarDetail: Nothing };

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {Object.entries(screens).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

const names = () => navigationRef.getRootState()!.routes.map((route) => route.name);
const does = (step: () => void) => act(step);

test.each<[string, () => void, RouteName[], RouteName]>([
  ['a tab', () => navigate('More'), ['BottomTabs'], 'More'],
  ['the tabs', () => replace('BottomTabs'), ['BottomTabs'], 'Home'],
  ['a pushed screen', () => push('Finance'), ['BottomTabs', 'Finance'], 'Finance'],
  ['the sign-in', () => navigate('AuthStack'), ['BottomTabs', 'AuthStack'], 'Login'],
])('%s opened over the splash leaves no splash beneath', (_, open, routes, shown) => {
  does(open);
  expect(names()).toEqual(routes);
  expect(currentRoute()?.name).toBe(shown);
});

describe('over the tabs', () => {
  beforeEach(() => does(() => replace('BottomTabs')));

  test('navigate returns to the open screen with its new parameters', () => {
    does(() => push('ViewCarDetail', { item: { PostID: 1 } }));
    does(() => push('Finance'));
    does(() => navigate('ViewCarDetail', { item: { PostID: 2 } }));
    expect(names()).toEqual(['BottomTabs', 'ViewCarDetail']);
    expect(currentRoute()?.params).toEqual({ item: { PostID: 2 } });
  });

  test('push stacks a second screen of the same name', () => {
    does(() => push('ViewCarDetail', { item: { PostID: 1 } }));
    does(() => push('ViewCarDetail', { item: { PostID: 2 } }));
    expect(names()).toEqual(['BottomTabs', 'ViewCarDetail', 'ViewCarDetail']);
  });

  test('a tab opens by its bare name from a nested screen', () => {
    does(() => push('Finance'));
    does(() => navigate('AuthStack'));
    does(() => navigate('Buy'));
    expect(names()).toEqual(['BottomTabs']);
    expect(currentRoute()?.name).toBe('Buy');
  });

  test('replace and popRoot act on the main stack from inside a nested one', () => {
    does(() => push('Finance'));
    does(() => navigate('AuthStack'));
    does(() => replace('ViewCarDetail'));
    expect(names()).toEqual(['BottomTabs', 'Finance', 'ViewCarDetail']);
    does(() => popRoot(9));
    expect(names()).toEqual(['BottomTabs']);
    does(goBack);
    expect(names()).toEqual(['BottomTabs']);
  });
});

describe('a push message', () => {
  const message = (screenName: string, navAction = 'push', dataObj?: string) => ({
    screenName,
    navAction,
    dataObj,
  });
  const open = (...screens: RouteName[]) => {
    does(() => replace('BottomTabs'));
    screens.forEach((name) => does(() => push(name as 'Finance')));
  };

  test.each([
    ['opened from outside over its open screen closes all others first', false, ['BottomTabs', 'Finance']],
    ['tapped in the app stacks its screen', true, ['BottomTabs', 'Finance', 'ViewCarDetail', 'Finance']],
  ])('%s', (_, isInFront, routes) => {
    open('Finance', 'ViewCarDetail');
    does(() => openPayload(message('Finance'), { isInFront }));
    expect(names()).toEqual(routes);
  });

  test('tapped in the app takes the place of an equal screen on top', () => {
    open('ViewCarDetail');
    does(() =>
      openPayload(message('ViewCarDetail', 'push', '{"item":{"PostSlug":"a"}}'), { isInFront: true }),
    );
    expect(names()).toEqual(['BottomTabs', 'ViewCarDetail']);
    expect(currentRoute()?.params).toEqual({ item: { PostSlug: 'a' } });
  });

  test('returns to the open screen when it navigates, and knows the tabs', () => {
    open('Finance', 'ViewCarDetail');
    does(() => openPayload(message('Finance', 'navigate')));
    expect(names()).toEqual(['BottomTabs', 'Finance']);
    does(() => openPayload(message('Buy', 'navigate')));
    expect(currentRoute()?.name).toBe('Buy');
  });

  test.each([
    ['an unknown screen', message('Nowhere')],
    ['parameters that are no JSON', message('Finance', 'push', '{item')],
    ['parameters that are no record', message('Finance', 'push', '[1]')],
    ['another action', message('Finance', 'reset')],
    ['no data', {}],
  ])('with %s opens nothing', (_, payload) => {
    open('ViewCarDetail');
    does(() => openPayload(payload));
    expect(names()).toEqual(['BottomTabs', 'ViewCarDetail']);
  });
});

test('a screen opened anew closes the one of its name that was left open', () => {
  does(() => navigate('Home'));
  does(() => openAnew('Finance'));
  const first = currentRoute()?.key;
  does(() => push('ViewCarDetail'));
  does(() => openAnew('Finance'));
  expect(names()).toEqual(['BottomTabs', 'Finance']);
  expect(currentRoute()?.key).not.toBe(first);
});

test('a sign-out closes all pages, also those below the tabs that a link has opened', async () => {
  for (const name of ['Buy', 'Finance', 'BottomTabs', 'ViewCarDetail'] as const)
    does(() => push(name as 'Finance'));
  expect(names()).toEqual(['BottomTabs', 'Finance', 'BottomTabs', 'ViewCarDetail']);
  await act(() => signOutUser('Home'));
  expect(names()).toEqual(['BottomTabs']);
  expect(currentRoute()?.name).toBe('Home');
});
