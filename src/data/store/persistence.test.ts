/*
 * Runs the real store against an in-memory storage mock, to check which slices are written, when,
 * and what the next start gets back. Each `launch` loads the store's modules anew but shares the
 * storage, so two launches in one test act as two runs of the app on one device. Timers are fake:
 * nothing is restored or saved by a delay unless a test advances the time, which `restored` and
 * `afterWrites` do.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';

// Compiles the store before the first test's time runs.
import '.';

/** The store of a new process on the same device. */
function launch() {
  // The assertion holds because `isolateModules` runs its callback synchronously, before the
  // return.
  let module!: typeof import('.');
  jest.isolateModules(() => {
    // Hands the isolated modules this file's storage mock. Without it they would load a mock of
    // their own, and nothing would carry over between launches. `doMock` is not hoisted, so it can
    // use the imported variable.
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    module = jest.requireActual('.');
  });
  return module;
}

type Launched = ReturnType<typeof launch>;

/**
 * Awaiting the promise directly could hang, as the restore limit is a fake timer too. Time moves
 * in steps of 10 ms until the restore has ended.
 */
const restored = async ({ storeRestored }: Launched) => {
  let isOver = false;
  void storeRestored.then(() => (isOver = true));
  while (!isOver) await jest.advanceTimersByTimeAsync(10);
};
/**
 * Well above the write delay of 300 ms, so a pending save has run by then.
 */
const afterWrites = () => jest.advanceTimersByTimeAsync(2000);
/**
 * The written keys in order, of all launches since the mocks were last cleared.
 */
const writes = () => jest.mocked(AsyncStorage.setItem).mock.calls.map(([key]) => key);

const english = { type: 'localization/english' };
const firstPage = (payload: object) => ({ type: 'carResults/setBuyResults', payload });
const metaAnswer = (payload: object) => ({ type: 'meta/setMobileMeta', payload });

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  // Forgets the recorded calls but keeps the mock's implementations, so the storage still works.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('the next start has the five saved slices and nothing else', async () => {
  const first = launch();
  await restored(first);
  first.store.dispatch(english);
  first.store.dispatch({ type: 'permissions/setPermissions', payload: [{ PermissionID: 3 }] });
  first.store.dispatch({ type: 'home/updateFinder', payload: { carFinderTotalCount: 4 } });
  first.store.dispatch(firstPage({ ads: [{ PostID: 7 }], AdsCount: 1 }));
  first.store.dispatch(metaAnswer({ makes: [{ MakeID: 5 }], models: [{ ModelID: 9 }] }));
  first.store.dispatch({ type: 'cart/setCartData', payload: [{ PartID: 'x' }] });
  await afterWrites();
  const names = [
    'localization',
    'getUserPermissionsReducer',
    'homeReducer',
    'buyReducer',
    'mobileMetaReducer',
  ];
  // The order counts as well: slices are written one after another in the order of `SAVED`, not in
  // that of the actions. The cart is not among them.
  expect(writes()).toEqual(names.map((name) => `root/${name}`));

  const next = launch();
  await restored(next);
  const { localization, carResults, meta, cart } = next.store.getState();
  expect(localization.isArabic).toBe(false);
  expect(carResults.ads).toEqual([{ PostID: 7 }]);
  expect(meta.models).toEqual([{ ModelID: 9 }]);
  expect(cart.cartItems).toEqual([]);
});

test('a stored slice replaces the whole one, also an answer that came before it was read', async () => {
  const first = launch();
  await restored(first);
  first.store.dispatch(metaAnswer({ models: [{ ModelID: 1 }], CreditContact: '06' }));
  await afterWrites();

  const next = launch();
  // This answer arrives while the stored slices are still being read, so the restored slice
  // overwrites it.
  next.store.dispatch(metaAnswer({ models: [{ ModelID: 2 }], years: [{ YearCode: 2020 }] }));
  await restored(next);
  const { meta } = next.store.getState();
  expect(meta.models).toEqual([{ ModelID: 1 }]);
  // The first answer had no years, so its JSON lacks the field, and reading falls back to the
  // initial empty list. The 2020 entry is lost with the rest of the early answer.
  expect(meta.years).toEqual([]);
});

test('a burst of actions writes once, only what changed, of long lists the first page', async () => {
  const launched = launch();
  await restored(launched);
  await afterWrites();
  // Restoring from an empty storage leaves the slices in their initial state, which needs no
  // write.
  expect(writes()).toEqual([]);

  for (let page = 0; page < 20; page++) {
    launched.store.dispatch({ type: 'carResults/appendBuyResults', payload: { ads: [{ PostID: page }] } });
  }
  launched.store.dispatch({ type: 'navigation/setAdChain', payload: [{ PostID: 1 }] });
  expect(writes()).toEqual([]);
  await afterWrites();
  // The first action starts the timer and the later ones leave it running, so twenty changes end
  // in one write. The navigation slice is not persisted.
  expect(writes()).toEqual(['root/buyReducer']);

  launched.store.dispatch({ type: 'navigation/setAdChain', payload: [] });
  await afterWrites();
  expect(writes()).toHaveLength(1);

  const next = launch();
  await restored(next);
  // All twenty ads were in memory, but only the first 15 go into the stored text.
  expect(next.store.getState().carResults.ads).toHaveLength(15);
});

test("the brand picker's lists are not written; those that an earlier version wrote are still read", async () => {
  const brands = (MakeID: number) => ({ makes: [{ MakeID }] });
  const stored = JSON.stringify({ own: { carFinderTotalCount: 4, brandPickerArray: brands(5) } });
  await AsyncStorage.setItem('root/homeReducer', stored);
  const first = launch();
  await restored(first);
  expect(first.store.getState().home.brandPickerArray).toEqual(brands(5));
  first.store.dispatch({ type: 'home/updateFinder', payload: { brandPickerArray: brands(6) } });
  await afterWrites();
  expect(await AsyncStorage.getItem('root/homeReducer')).not.toContain('MakeID');

  jest.clearAllMocks();
  // The slice is a new object, so a save is scheduled, but its text leaves out the brand lists and
  // equals the stored one, so nothing is written.
  first.store.dispatch({ type: 'home/updateFinder', payload: { brandPickerArray: brands(7) } });
  await afterWrites();
  expect(writes()).toEqual([]);
  const next = launch();
  await restored(next);
  const { home } = next.store.getState();
  expect([home.carFinderTotalCount, home.brandPickerArray]).toEqual([4, []]);
});

test('an answer that repeats the stored one is not written again', async () => {
  const first = launch();
  await restored(first);
  first.store.dispatch(metaAnswer({ makes: [{ MakeID: 5 }] }));
  await afterWrites();

  const next = launch();
  await restored(next);
  // Gives a new slice object whose JSON equals the text read at the start, so the write is
  // skipped. The one recorded write is the first launch's.
  next.store.dispatch(metaAnswer({ makes: [{ MakeID: 5 }] }));
  await afterWrites();
  expect(writes()).toEqual(['root/mobileMetaReducer']);
  next.store.dispatch(metaAnswer({ makes: [{ MakeID: 6 }] }));
  await afterWrites();
  expect(writes()).toHaveLength(2);
});

test('leaving the app writes at once', async () => {
  // Has to be in place before the launch, because restoring registers the listener.
  const addListener = jest.spyOn(AppState, 'addEventListener');
  const launched = launch();
  await restored(launched);
  launched.store.dispatch(english);
  // Short of the 300 ms delay, so the save is still pending when the app goes to the background.
  await jest.advanceTimersByTimeAsync(20);
  expect(writes()).toEqual([]);
  addListener.mock.calls.forEach(([, listener]) => listener('background'));
  // No time passes; this just lets the promises of the started write run.
  await jest.advanceTimersByTimeAsync(0);
  expect(writes()).toEqual(['root/localization']);
});

test('an unreadable or empty copy starts anew, the others come back', async () => {
  // Cut-off JSON and a bare `null` both throw while being read, and the error is caught for each
  // slice separately. The empty record is readable, but all its fields fall back to their initial
  // values.
  await AsyncStorage.multiSet([
    ['root/buyReducer', '{"own":{"ads":['],
    ['root/homeReducer', 'null'],
    ['root/mobileMetaReducer', '{"own":{},"same":{}}'],
    ['root/localization', '{"own":{"isArabic":false},"same":{}}'],
  ]);
  const launched = launch();
  await restored(launched);
  const { localization, carResults, home, meta } = launched.store.getState();
  expect(localization.isArabic).toBe(false);
  expect(carResults.ads).toEqual([]);
  expect(home.isLoading).toBe(true);
  expect(meta.models).toEqual([]);
});

test('a full storage keeps the stored copy and saves again later', async () => {
  const launched = launch();
  await restored(launched);
  launched.store.dispatch(firstPage({ ads: [{ PostID: 1 }] }));
  await afterWrites();
  const stored = await AsyncStorage.getItem('root/buyReducer');

  // Just the next write fails; later ones work again.
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('QuotaExceededError'));
  launched.store.dispatch(firstPage({ ads: [{ PostID: 2 }] }));
  await afterWrites();
  expect(await AsyncStorage.getItem('root/buyReducer')).toBe(stored);

  // The change is in another slice, but the failed one was never marked as saved, so this write
  // includes it.
  launched.store.dispatch(english);
  await afterWrites();
  expect(await AsyncStorage.getItem('root/buyReducer')).toContain('"PostID":2');
});

test('a storage that does not answer neither holds up the start nor loses what it has', async () => {
  await AsyncStorage.setItem('root/localization', '{"own":{"isArabic":false},"same":{}}');
  jest.clearAllMocks();
  const getItem = jest.mocked(AsyncStorage.getItem);
  const working = getItem.getMockImplementation();
  // Reads never settle, so the start goes on only when the restore limit of 3000 ms runs out.
  getItem.mockImplementation(() => new Promise(() => {}));
  const launched = launch();
  await restored(launched);
  getItem.mockImplementation(working);
  await afterWrites();
  expect(launched.store.getState().localization.isArabic).toBe(true);
  // The slices are still in their initial state, so none is written over the stored copy, which
  // still says false.
  expect(writes()).toEqual([]);
});
