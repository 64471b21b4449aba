/*
 * Starts AppRoot with its network, push, link and secure storage calls replaced, and checks the
 * order of the start, the listeners left behind and the screen it ends on. The replacements note
 * their names in mockSteps and mockListeners when the app calls them. start prepares the saved
 * user, link and tutorial flag, renders and waits, so a test only has to compare the outcome.
 */
import { act, render, screen } from '@testing-library/react-native';

import { currentRoute, navigationRef } from '@/data/navigation';
import { store } from '@/data/store';
import { setGridViews } from '@/data/store/carResults';
import { setLoginUser } from '@/data/store/login';
import { startLink } from '@/platform/links';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { settled } from '@/testing/settled';

import { AppRoot } from './AppRoot';
import { prepareStart } from './splash/startSteps';

const mockSteps: string[] = [];
/**
 * Jest lifts the jest.mock calls above the imports, so a factory can run before mockSteps has its
 * value. A function declaration already exists then, and the array is touched only when the
 * returned function is called.
 */
function mockStep<Answer>(name: string, answer?: Answer) {
  return () => {
    mockSteps.push(name);
    return answer as Answer;
  };
}

/** What the app listens to at the moment, once for each listener. */
const mockListeners: string[] = [];
/**
 * Returns the remover. It takes out one entry, so two listeners of one name need two removals.
 */
function mockListen(name: string) {
  mockSteps.push(name);
  mockListeners.push(name);
  return () => void mockListeners.splice(mockListeners.indexOf(name), 1);
}

jest.mock('@/data/api/services/home', () => ({
  ...jest.requireActual('@/data/api/services/home'),
  getMobileMeta: mockStep('meta', Promise.resolve()),
  // Wrapped to put the id of the call into the name: user 7 gives 'home 7'.
  getHomePage: (id: number) => mockStep(`home ${id}`)(),
  getHomeFirst: mockStep('home first'),
}));
jest.mock('@/platform/push', () => ({
  push: {
    resetBadge: mockStep('badge', Promise.resolve()),
    onMessage: () => mockListen('messages'),
    onOpen: () => mockListen('openings'),
    openingMessage: mockStep('opening message', Promise.resolve(null)),
  },
}));
jest.mock('@/screens/home/HomeScreen', () => ({ HomeScreen: () => null }));
let mockTap = (_link: string) => {};
jest.mock('@/platform/links', () => ({
  // Keeps the app's handler, so that a test can play a tapped link through mockTap.
  onLink: (open: typeof mockTap) => {
    mockTap = open;
    return { remove: mockListen('links') };
  },
  startLink: jest.fn(),
}));
jest.mock('@/platform/secureStore', () => ({ secureStore: { getItem: jest.fn(), setItem: jest.fn() } }));

const user = { UserID: 7, access_token: 'token' };

async function start({ link = null as string | null, seen = true } = {}) {
  jest.mocked(startLink).mockImplementation(async () => mockStep('start link', link)());
  jest
    .mocked(secureStore.getItem)
    .mockImplementation(async () => mockStep('saved user', JSON.stringify(user))());
  await storage.setItem('tutorialBit', String(seen));
  render(<AppRoot />);
  await act(settled);
}

beforeEach(() => {
  // mockListeners is not emptied here, so its check also covers listeners left by earlier tests.
  mockSteps.length = 0;
  store.dispatch(setLoginUser(null));
});

test('the start runs in its order and ends on the tabs, signed in again', async () => {
  // Set to true first, so the false expected below shows that the start has reset it.
  store.dispatch(setGridViews({ BuyGridView: true }));
  await start();
  expect(mockSteps).toEqual([
    'badge',
    'saved user',
    'links',
    'start link',
    'messages',
    'openings',
    'opening message',
    'meta',
    // The user is back.
    'openings',
    'opening message',
    'home 7',
    'home first',
  ]);
  expect(store.getState().login.loginUser).toEqual(user);
  expect(store.getState().carResults.BuyGridView).toBe(false);
  expect(currentRoute()?.name).toBe('Home');
});

test('mounted again, as when Android recreates the activity, it listens to links and pushes once', async () => {
  await start();
  screen.unmount();
  await start();
  // A missed removal would show as a name listed twice. Sorting makes the order of registration
  // irrelevant.
  expect([...mockListeners].sort()).toEqual(['links', 'messages', 'openings']);
});

test('the first start opens the language choice', async () => {
  await start({ seen: false });
  expect(currentRoute()?.name).toBe('LanguageSelection');
});

test.each([
  ['a page', 'public/check-warranty', ['BottomTabs', 'BottomTabs', 'ServiceCenter']],
  ['a page that needs the saved user', 'my-cars', ['BottomTabs', 'BottomTabs', 'PartsCarSearch']],
])('a start link opens %s, without the tutorial', async (_, path, routes) => {
  await start({ link: `http://localhost:8090/${path}`, seen: false });
  // Compares the whole stack from the bottom up, so the screens beneath the opened one are checked
  // too.
  expect(navigationRef.getRootState()?.routes.map((route) => route.name)).toEqual(routes);
});

test('a link that is tapped while the app starts is opened in place of the start link', async () => {
  jest.mocked(startLink).mockResolvedValue('http://localhost:8090/my-cars');
  prepareStart();
  // The tap arrives before AppRoot is rendered, so it has to be kept until there is navigation to
  // open it.
  mockTap('http://localhost:8090/public/check-warranty');
  await start();
  expect(currentRoute()?.name).toBe('ServiceCenter');
});

test('a start link that opens nothing leads on to the tabs', async () => {
  await start({ link: 'http://localhost:8090/https://wa.me/1' });
  expect(currentRoute()?.name).toBe('Home');
});
