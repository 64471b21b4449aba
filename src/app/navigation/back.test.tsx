/*
 * Checks what lies behind a page that a link, a push message or a redirect has opened: which page
 * the back button returns to, and whether its text and the shared data are as they were left. The
 * app's real table of screens runs in a stack, with a few pages replaced by small forms, and a
 * fake server answers the requests. Each step goes through `does`, and route keys tell a kept page
 * from a new one of the same name. The store and the session are shared by all tests and not reset
 * in between.
 */
import { requests, serve } from '@/testing/fakeServer';

import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { Provider } from 'react-redux';

import { editAd } from '@/components/cars/editAd';
import { openCar } from '@/components/cars/openCar';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { GalleryLayer } from '@/components/media/GalleryLayer';
import { dropGarageCar } from '@/data/api/services/garage';
import { API, STATIC_SCREEN_ID } from '@/data/constants';
import { changeSearch, getFilters } from '@/data/filters';
import { openAppLink } from '@/data/links';
import { currentRoute, goBack, navigate, navigationRef } from '@/data/navigation';
import { openPayload } from '@/data/navigation/openPayload';
import { AppSession } from '@/data/session';
import { store } from '@/data/store';
import { setComparison, type CarPick } from '@/data/store/comparison';
import { clearGradixDraft, isListingBegun, beginListing } from '@/data/store/gradixListing';
import { setPartsData } from '@/data/store/parts';
import type { CarAd } from '@/data/types';
import { settled } from '@/testing/settled';
import * as hardwareBack from '@/platform/hardwareBack';

import { onScreenChange } from '../start/screenTracking';
import { needing } from './needing';
import { mainScreens, preloadScreen } from './screens';
import { StackOf } from './stack';

jest.mock('@/platform/idle', () => ({ whenIdle: async () => {} }));

/**
 * The text lives in the component's own state, so it survives only while the page stays mounted. A
 * page built anew would show an empty field.
 */
function Form({ name = 'form' }) {
  const [text, setText] = useState('');
  return <TextInput testID={name} value={text} onChangeText={setText} />;
}

/**
 * Two forms, told apart by their test ids, so that text typed in an open dialog is checked along
 * with that of the page below it.
 */
const FormWithDialog = () => (
  <>
    <Form />
    <ModalFrame isVisible label="Dialog">
      <Form name="dialog" />
    </ModalFrame>
  </>
);

const { Splash, TutorialStack, ...others } = mainScreens;
/**
 * The entries after the spread replace the real screens. `ArticleDetail` has no `needing` here, so
 * it opens without an article, while `GradixCarDetail` keeps its real condition. `needing` copies
 * `preload` from the screen it gets, hence the empty one put on `Form`.
 */
const stack = {
  ...others,
  ContactUs: FormWithDialog,
  ArticleDetail: () => (
    <GalleryLayer isVisible label="Videos" testID="gallery" onClose={() => {}}>
      <View testID="video" />
    </GalleryLayer>
  ),
  BodyParts: Form,
  GradixCarDetail: needing(
    () => isListingBegun(store.getState().gradixListing),
    'Sell',
    Object.assign(Form, { preload: async () => {} }),
  ),
};

/**
 * Runs one step and waits for what follows from it. The first `act` doesn't wait for a promise
 * that the step returns, so a request can stay open; the second one lets the app settle.
 */
const does = async (step: () => unknown) => {
  await act(async () => void step());
  await act(settled);
};

/** The tabs that would take a press of the device's back button. */
const listening = new Map<string | undefined, () => boolean>();
/**
 * Asks the handlers in the order they were added and stops at the first that returns true. Only
 * when none takes the press does the stack go back.
 */
const pressBack = () => [...listening.values()].some((handler) => handler()) || goBack();

beforeAll(async () => {
  // With the code loaded here, these screens render at once when a test opens them, and the import
  // doesn't count towards the test's own time limit.
  for (const name of ['Home', 'Buy', 'Offers', 'ViewCarDetail', 'ShowroomScreen'] as const)
    await preloadScreen(name);
}, 300_000);

beforeEach(async () => {
  // The answer to every request unless a test calls `serve` again.
  serve(() => ({ body: null }));
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Files each handler under the route that is in front when it registers. The name is kept for
  // the removal, as another route may be in front by then.
  jest.spyOn(hardwareBack, 'onHardwareBack').mockImplementation((handler) => {
    const tab = currentRoute()?.name;
    listening.set(tab, handler);
    return () => void listening.delete(tab);
  });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef} onStateChange={onScreenChange}>
        <StackOf screens={stack} fixed={['BottomTabs']} />
      </NavigationContainer>
    </Provider>,
  );
  await act(settled);
});

/**
 * Returns the step instead of running it, since the table of cases below is built before any app
 * is rendered.
 */
const link = (path: string) => () => openAppLink(API.UI_URL + path);
const push = (screenName: string, dataObj?: string) => () =>
  openPayload({ navAction: 'push', screenName, dataObj });

/** Whether a swipe from the edge leaves the page in front. */
const canSwipe = () => {
  const { key } = navigationRef.getRootState()!.routes.at(-1)!;
  // A page of the stack is recognised by the route key in its `screenId`. `deep: false` stops at
  // the outermost match, as `find` throws when it gets more than one.
  const page = screen.root.find(
    ({ props }: { props: Record<string, unknown> }) => props.screenId === key && 'gestureEnabled' in props,
    { deep: false },
  );
  return page.props.gestureEnabled;
};

test('a tab that is left as soon as it is back in front leaves the back button to the next', async () => {
  await does(() => navigate('Buy'));
  expect(canSwipe()).toBe(false);
  // Without its article, the page leads on to the Offers tab.
  await does(push('OfferDetailPage'));
  expect(currentRoute()?.name).toBe('Offers');
  // A handler left behind by `Buy` would still be asked by `pressBack` and could take a press
  // meant for `Offers`.
  expect([...listening.keys()]).toEqual(['Offers']);
});

// The last column is the route in front once redirects are done: `ViewCarDetail` without a car
// ends on `Buy`.
test.each([
  ["a car's link", link('search/view-car-details/a-car'), 'ViewCarDetail'],
  ['a search link', link('search-cars?Make=1'), 'Buy'],
  ['a link to a tab', link('hot-offer-list'), 'Offers'],
  ['a link to Home', link(''), 'Home'],
  ['a push message', push('ContactUs'), 'ContactUs'],
  ['a push message without its data', push('ViewCarDetail'), 'Buy'],
])('back from %s finds the form that was being filled in', async (_, open, shown) => {
  await does(() => navigate('ContactUs'));
  for (const name of ['form', 'dialog'])
    fireEvent.changeText(screen.getByTestId(name), `half a sentence in the ${name}`);
  const form = currentRoute()?.key;
  await does(open);
  expect(currentRoute()).toMatchObject({ name: shown });
  // The name alone can't tell when `ContactUs` opens over `ContactUs`; the new page must have a
  // key of its own.
  expect(currentRoute()?.key).not.toBe(form);
  // Hidden dialogs fade out first.
  await act(() => new Promise((done) => setTimeout(done, 200)));
  // iPhones have no other way out of tabs.
  expect(canSwipe()).toBe(true);
  await does(pressBack);
  expect(currentRoute()?.key).toBe(form);
  for (const name of ['form', 'dialog'])
    expect(screen.getByTestId(name).props.value).toBe(`half a sentence in the ${name}`);
});

test('one press leads back from the cars that links and messages have opened, one after the other', async () => {
  await does(() => navigate('ContactUs'));
  const form = currentRoute()?.key;
  await does(link('search/view-car-details/a'));
  // From there to another one.
  await does(() => openCar({ PostID: 2, PostSlug: 'b' } as CarAd, STATIC_SCREEN_ID.VIEW_CAR_DETAIL));
  await does(push('ViewCarDetail', '{"item":{"PostSlug":"c"}}'));
  // The chain starts again with the message's car: a and b, opened before it, are no longer in it.
  expect(store.getState().navigation.adChain).toEqual([{ PostSlug: 'c' }]);
  await does(link('search/view-car-details/d'));
  expect(currentRoute()?.params).toMatchObject({ item: { PostSlug: 'd' } });
  await does(pressBack);
  expect(currentRoute()?.key).toBe(form);

  // What was asked for on the page before doesn't open over the next car.
  let answer = () => {};
  serve(() => new Promise((done) => (answer = () => done({ body: { post: { PostID: 1 } } }))));
  await does(link('search/view-car-details/a'));
  await does(() => editAd(1));
  // Each request overwrites `answer`, so the one for the edit is kept before the next link sends
  // its own.
  const answerEdit = answer;
  await does(link('search/view-car-details/e'));
  await does(() => answerEdit());
  expect(currentRoute()?.params).toMatchObject({ item: { PostSlug: 'e' } });
  await does(pressBack);

  // A link on the page itself leads back to it.
  await does(link('search/view-car-details/a'));
  const page = currentRoute()?.key;
  // Unlike `link`, this passes true as the last argument, and back then leads to car a instead of
  // leaving the cars altogether.
  await does(() => openAppLink(`${API.UI_URL}search/view-car-details/b`, false, [], true));
  await does(pressBack);
  expect(currentRoute()).toMatchObject({ key: page, params: { item: { PostSlug: 'a' } } });
});

test('a showroom that a message opens searches without the filters of the list below', async () => {
  await does(() => navigate('Buy'));
  changeSearch({ MinYear: 2018 });
  await does(push('ShowroomScreen', '{"obj":{"item":{"ProfileSlug":"a-showroom"}}}'));
  const searches = requests.filter(({ url }) => url.endsWith('GetShowroomPublicProfile'));
  // The list also requires that there is exactly one such request.
  expect(searches.map(({ body }) => body.MinYear)).toEqual([null]);
  await does(pressBack);
  expect(getFilters().search.MinYear).toBe(2018);
});

test('a video stops when a push message opens its page over it', async () => {
  await does(() => navigate('ArticleDetail'));
  screen.getByTestId('video');
  await does(push('ContactUs'));
  await act(() => new Promise((done) => setTimeout(done, 200)));
  // Pages below another one count as hidden, so hidden elements are searched too: the video must
  // be unmounted, not just covered.
  expect(screen.queryAllByTestId('video', { includeHiddenElements: true })).toHaveLength(0);
});

test('an ad in progress is found again behind one that was begun over it', async () => {
  store.dispatch(beginListing({ vin: 'FIRST', reportNo: '1' }));
  await does(() => navigate('GradixCarDetail'));
  fireEvent.changeText(screen.getByTestId('form'), 'the first');
  await does(link('check-warranty'));
  // The draft goes while its page is covered. It has to be back in the store when the page is in
  // front again, or `needing` could lead on to `Sell`.
  await does(() => store.dispatch(clearGradixDraft()));
  await does(goBack);
  expect(currentRoute()?.name).toBe('GradixCarDetail');
  expect(screen.getByTestId('form').props.value).toBe('the first');
  expect(store.getState().gradixListing.vin).toBe('FIRST');
});

test('what the screens share is as a page left it, whatever was chosen over it', async () => {
  const session = AppSession.getInstance();
  // Marks every shared value with the same number, so that `chosen` shows at a glance whose choice
  // is in place: after `choose(2)` all five values carry a 2.
  const choose = (GarageID: number) => {
    const car = { selectedYear: GarageID } as CarPick;
    store.dispatch(setComparison({ firstCar: car, secondCar: car }));
    store.dispatch(setPartsData({ selectedCar: { GarageID }, tyreParts: [{ Code: `${GarageID}` }] }));
    session.setFinanceFormData({ income: GarageID });
  };
  const chosen = () => {
    const { comparison, parts } = store.getState();
    const { firstCar, secondCar } = comparison;
    return [firstCar, secondCar, parts.selectedCar, parts.tyreParts, session.financeFormData];
  };
  // Both cars are in the garage, so either may be selected again until `dropGarageCar(2)` below.
  store.dispatch(setPartsData({ garageCars: [{ GarageID: 1 }, { GarageID: 2 }] }));
  choose(2);
  const left = chosen();
  await does(() => navigate('BodyParts'));
  await does(link('car-comparison'));
  choose(1);
  await does(goBack);
  expect(chosen()).toEqual(left);

  // Where no body parts are being chosen for it, the car may change.
  await does(goBack);
  await does(() => navigate('ContactUs'));
  await does(link('check-warranty'));
  choose(1);
  await does(goBack);
  expect(store.getState().parts.selectedCar).toEqual({ GarageID: 1 });

  // A car that is gone from the garage isn't selected again.
  choose(2);
  await does(() => navigate('BodyParts'));
  await does(link('check-warranty'));
  await does(() => dropGarageCar(2));
  await does(goBack);
  expect(store.getState().parts.selectedCar).toBeNull();
});

test('the message that started the app does not open again when Home opens over a page', async () => {
  AppSession.getInstance().notification = { navAction: 'push', screenName: 'ContactUs' };
  await does(() => navigate('BottomTabs'));
  expect(currentRoute()?.name).toBe('ContactUs');
  await does(link('check-warranty'));
  await does(() => navigate('Home'));
  expect(currentRoute()?.name).toBe('Home');
  // The session outlives the test, so the message is removed by hand.
  AppSession.getInstance().notification = null;
});
