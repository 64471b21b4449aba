/*
 * Drives the navigation helpers through a real `NavigationContainer` whose screens render nothing,
 * then compares the main stack's route names, the focused route and at times keys or parameters.
 * `beforeEach` mounts a new tree on the shared `navigationRef`, so a test begins on `Splash` and
 * has to leave it before it can build a stack of its own. Steps run one by one, as a helper reads
 * the state that the step before has left. The marks of opened links outlive a test in their
 * module, but match nothing later because new routes get new keys.
 */
import '@/testing/fakeServer';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { signOutUser } from '@/data/api/services/account';

import { openPayload } from './openPayload';
import { useIsScreenLeft } from './screenFocus';
import { leaveSignIn } from './signIn';
import {
  currentRoute,
  finishFlow,
  goBack,
  navigate,
  navigationRef,
  openAnew,
  openFloor,
  openInstead,
  push,
  replace,
  type RouteName,
} from '.';

const Stack = createNativeStackNavigator();
/**
 * A plain stack serves as the tab bar: the helpers reach a tab as a nested `screen` of
 * `BottomTabs`, which either kind of navigator understands.
 */
const Tabs = createNativeStackNavigator();
const Auth = createNativeStackNavigator();
const Nothing = () => null;
const isHomeLeft = jest.fn();
/**
 * Reports at each render, so the mock's last call holds the current answer while other pages cover
 * Home.
 */
const Home = () => {
  isHomeLeft(useIsScreenLeft());
  return null;
};

const BottomTabs = () => (
  <Tabs.Navigator>
    {Object.entries({ Home, Buy: Nothing, More: Nothing }).map(([name, component]) => (
      <Tabs.Screen key={name} name={name} component={component} />
    ))}
  </Tabs.Navigator>
);
const AuthStack = () => (
  <Auth.Navigator>
    <Auth.Screen name="Login" component={Nothing} />
  </Auth.Navigator>
);

/**
 * `Splash` has to come first: without an `initialRouteName` the stack starts on its first screen.
 * The names also decide which messages `openPayload` accepts, beside those of the tabs.
 */
const screens = {
  Splash: Nothing,
  BottomTabs,
  AuthStack,
  Finance: Nothing,
  ViewCarDetail: Nothing,
  ContactUs: Nothing,
};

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

/**
 * Main stack only: a tab or the login form shows up here as `BottomTabs` or `AuthStack`, so what
 * is focused inside needs `currentRoute`.
 */
const names = () => navigationRef.getRootState()!.routes.map((route) => route.name);
/**
 * `act` flushes the renders, so that nested navigators have their state before the next step reads
 * it.
 */
const does = (step: () => void) => act(step);

// The first, third and last rows reset the stack through `leaveSplash`; `replace` instead swaps
// the splash's own route, and the new tabs start on their first screen, Home.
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
    // No link is open, so `navigate` pops: Finance closes, and the route that showed car 1 now
    // gets car 2.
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

  test('replace acts on the main stack from inside a nested one', () => {
    does(() => push('Finance'));
    does(() => navigate('AuthStack'));
    // The action names the main stack's key as its target. Without that the focused `Login` would
    // be replaced inside `AuthStack`.
    does(() => replace('ViewCarDetail'));
    expect(names()).toEqual(['BottomTabs', 'Finance', 'ViewCarDetail']);
    // Two steps close `ViewCarDetail` and Finance; the third finds nothing to go back to and falls
    // to `navigate('Home')`, which leaves the tabs in place.
    for (let times = 0; times < 3; times += 1) does(goBack);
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
    // The cast picks a signature with optional parameters, as a union of names fits none.
    screens.forEach((name) => does(() => push(name as 'Finance')));
  };

  test.each(['push', 'navigate'])('by %s opens its screen over an equal one, and knows the tabs', (way) => {
    open('ViewCarDetail');
    does(() => openPayload(message('ViewCarDetail', way, '{"item":{"PostSlug":"a"}}')));
    expect(names()).toEqual(['BottomTabs', 'ViewCarDetail', 'ViewCarDetail']);
    expect(currentRoute()?.params).toEqual({ item: { PostSlug: 'a' } });
    // The tabs at place 0 lie below the message's floor at 3, so a second `BottomTabs` goes on
    // top. The next message finds those right below its own place 4, takes 3 as its floor and
    // returns to them: still four routes.
    does(() => openPayload(message('Buy', way)));
    expect(names()).toEqual(['BottomTabs', 'ViewCarDetail', 'ViewCarDetail', 'BottomTabs']);
    expect(currentRoute()?.name).toBe('Buy');
    does(() => openPayload(message('BottomTabs', 'navigate')));
    expect(names()).toHaveLength(4);
  });

  // `openPayload` gives up before `openFloor` here: the name is missing or unknown, the data fails
  // to parse or is an array, or the action is neither `push` nor `navigate`.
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

describe('what a link has opened over a form', () => {
  const link = (...[name, params]: [name: RouteName, params?: object]) =>
    openFloor(() => push(name as 'Finance', params as undefined));
  // Over a sign-in that is open already this adds no route; `openFloor` then marks the open one as
  // the floor, unless its callback has returned a promise.
  const signIn = () => openFloor(() => navigate('AuthStack'));
  const form = ['BottomTabs', 'Finance', 'ViewCarDetail'];

  // The last column is what should stand above the three pages of the form. In the row that keeps
  // its tabs, Buy brings a second `BottomTabs` at place 3, and More closes `ContactUs` down to it.
  test.each<[string, (() => void)[], string[]]>([
    ['opens its own screens', [() => link('ContactUs'), () => navigate('Finance')], ['ContactUs', 'Finance']],
    [
      'returns to them',
      [() => link('Finance'), () => navigate('ContactUs'), () => navigate('Finance')],
      ['Finance'],
    ],
    ['has its own tabs', [() => link('ContactUs'), () => navigate('Buy')], ['BottomTabs']],
    ['keeps them', [() => link('Buy'), () => push('ContactUs'), () => navigate('More')], ['BottomTabs']],
    [
      'stays apart when it is replaced',
      [() => link('ContactUs'), () => replace('AuthStack'), () => navigate('Finance')],
      ['AuthStack', 'Finance'],
    ],
    ['gives way to another screen', [() => link('ContactUs'), () => openInstead('Finance')], ['Finance']],
    [
      'opens a screen anew',
      [() => link('Finance'), () => push('ContactUs'), () => openAnew('Finance')],
      ['Finance'],
    ],
    [
      'ends its flow',
      [() => link('Finance'), () => push('ContactUs'), () => finishFlow('Finance', 'ContactUs')],
      ['ContactUs'],
    ],
    ['goes on after a sign-in', [signIn, () => leaveSignIn({ to: 'back', name: 'Finance' })], ['Finance']],
    [
      'goes on over a page of the same name',
      [signIn, () => leaveSignIn({ to: 'back', name: 'ViewCarDetail' })],
      ['ViewCarDetail'],
    ],
    [
      'goes on after a sign-in that was open already',
      [() => navigate('AuthStack'), signIn, () => leaveSignIn({ to: 'back', name: 'Finance' })],
      ['Finance'],
    ],
    [
      'leaves an open sign-in as it is while its list loads',
      [
        () => navigate('AuthStack'),
        () => void openFloor(async () => {}),
        () => leaveSignIn({ to: 'back', name: 'ViewCarDetail' }),
      ],
      [],
    ],
    [
      'closes a sign-in that it came over',
      [() => navigate('AuthStack'), () => link('ContactUs'), () => leaveSignIn({ to: 'back' })],
      ['ContactUs'],
    ],
    [
      'leads to the tabs after a sign-in',
      [() => link('ContactUs'), () => navigate('AuthStack'), () => leaveSignIn({ to: 'replace' })],
      ['BottomTabs'],
    ],
  ])('%s', (_, steps, above) => {
    does(() => replace('BottomTabs'));
    for (const name of ['Finance', 'ViewCarDetail'] as const) does(() => push(name as 'Finance'));
    const below = navigationRef.getRootState()!.routes;
    steps.forEach(does);
    expect(names()).toEqual([...form, ...above]);
    // Whole routes are compared, not just names: the same keys show that the form's pages were
    // kept and not opened again.
    expect(navigationRef.getRootState()!.routes.slice(0, 3)).toEqual(below);
  });

  test('is forgotten once it is closed', () => {
    does(() => replace('BottomTabs'));
    for (const name of ['Finance', 'ViewCarDetail'] as const) does(() => push(name as 'Finance'));
    does(() => link('ContactUs'));
    does(goBack);
    // The closed page's key is still remembered, but no open route has it, so the floor is 0 and
    // `navigate` may pop down to the form's Finance.
    does(() => navigate('Finance'));
    expect(names()).toEqual(['BottomTabs', 'Finance']);
  });
});

// The boolean is what Home should be told last. A sign-in or a link doesn't count as leaving it,
// but a link over Finance does, since Finance was opened from Home in the usual way.
test.each<[string, boolean, (() => void)[]]>([
  ['a sign-in', false, [() => navigate('AuthStack')]],
  ['a link', false, [() => openFloor(() => push('Finance'))]],
  ['what a link leads on to', false, [() => openFloor(() => push('Finance')), () => push('ContactUs')]],
  ['another tab, after a link', true, [() => openFloor(() => push('Finance')), () => navigate('Buy')]],
  ['another screen', true, [() => push('Finance')]],
  ['another screen and a link', true, [() => push('Finance'), () => openFloor(() => push('ContactUs'))]],
])('with %s in front, a screen is left for good: %s', (_, isLeft, steps) => {
  does(() => navigate('Home'));
  steps.forEach(does);
  expect(isHomeLeft).toHaveBeenLastCalledWith(isLeft);
});

test('a screen opened anew closes the one of its name that was left open', () => {
  does(() => navigate('Home'));
  does(() => openAnew('Finance'));
  const first = currentRoute()?.key;
  does(() => push('ViewCarDetail'));
  does(() => openAnew('Finance'));
  expect(names()).toEqual(['BottomTabs', 'Finance']);
  // The names alone would be the same if the open Finance had been returned to; a different key
  // shows a new instance.
  expect(currentRoute()?.key).not.toBe(first);
});

test('a sign-out closes all pages, also those below the tabs that a link has opened', async () => {
  // `BottomTabs` is not itself in the `tabs` group, so `push` stacks a second one over Finance,
  // while Buy leaves the splash for the first.
  for (const name of ['Buy', 'Finance', 'BottomTabs', 'ViewCarDetail'] as const)
    does(() => push(name as 'Finance'));
  expect(names()).toEqual(['BottomTabs', 'Finance', 'BottomTabs', 'ViewCarDetail']);
  await act(() => signOutUser('Home'));
  expect(names()).toEqual(['BottomTabs']);
  expect(currentRoute()?.name).toBe('Home');
});
