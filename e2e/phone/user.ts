// What a user does. After each step the window in front must be without faults.
import { CommonActions } from '@react-navigation/native';

import { apiClient } from '@/data/api/clients';
import { signOutUser } from '@/data/api/services/account';
import { API } from '@/data/constants/settings';
import { openAppLink } from '@/data/links';
import { currentRoute, navigate, navigationRef, type RouteName } from '@/data/navigation';
import { store } from '@/data/store';
import { arabic, english } from '@/data/store/localization';
import { Strings, tables, type StringKey } from '@/data/strings';
import { emptySignIn, signInByPassword } from '@/screens/auth/login/signIn';

import { faultsIn } from './faults';
import { frontWindow, settleAfter } from './phone';
import { isScroller, labelOf, shownIn, type NativeView } from './views';

export type Account = 'guest' | 'ahmad' | 'showroom' | 'dealer';
export type Language = 'Arabic' | 'English';

export type Step = () => Promise<void>;

/** A `testID`, or how a label begins in English. For the server's texts, a pattern with both languages. */
type Name = string | RegExp;

/** What was found since the test began. */
export const faults = new Set<string>();

/**
 * Waits for the app to rest before it looks, so passing states of a transition don't count. The
 * page's name is read after the action, so a fault belongs to the page the step ended on, and the
 * set keeps a repeated one once.
 */
async function perform(action: () => unknown) {
  await settleAfter(action);
  for (const fault of faultsIn(frontWindow())) faults.add(`${currentRoute()?.name}: ${fault}`);
}

/**
 * Whom the app is signed in as, kept from one `beginAs` to the next. It changes only once the
 * whole switch has gone through.
 */
let signedIn: Account = 'guest';

/** Closes all pages, and goes on from the More tab as that user. */
export async function beginAs(account: Account, language: Language) {
  const routes = [{ name: 'BottomTabs', params: { screen: 'More' } }];
  const closeAll = () => navigationRef.dispatch(CommonActions.reset({ index: 0, routes }));
  await settleAfter(() => {
    closeAll();
    store.dispatch(language === 'Arabic' ? arabic() : english());
  });
  // By now the pages are closed and the language is set, which is all the same user needs.
  if (account === signedIn) return;
  if (signedIn !== 'guest') await settleAfter(signOutUser);
  const values = { ...emptySignIn, name: `${account}@tarv.example`, password: 'demo1234' };
  if (account !== 'guest') await settleAfter(() => signInByPassword(values, new AbortController().signal));
  // Signing out or in may have moved the navigation, so the pages are closed once more.
  await settleAfter(closeAll);
  signedIn = account;
}

export const expectPage =
  (name: RouteName): Step =>
  async () =>
    expect(currentRoute()?.name).toBe(name);

export const open =
  (page: RouteName): Step =>
  async () => {
    await perform(() => navigate(page));
    await expectPage(page)();
  };

export const follow =
  (path: string, page: RouteName): Step =>
  async () => {
    await perform(() => openAppLink(new URL(path, API.UI_URL).href, false, [], true));
    await expectPage(page)();
  };

function called(name: Name) {
  if (typeof name !== 'string') return (view: NativeView) => name.test(labelOf(view));
  // Several keys may share one English text; the translation of each is accepted. This runs when a
  // step does, so `Strings` is read at that moment, after any change of language.
  const keys = (Object.keys(tables.english) as StringKey[]).filter(
    (key) => tables.english[key].trim() === name,
  );
  // The name itself stays in the list for labels that no key matches in full, so a mere beginning
  // of an English text works too.
  const texts = [name, ...keys.map((key) => Strings[key].trim())];
  // The label of a required field begins with a star.
  return (view: NativeView) =>
    view.props.testID === name || texts.some((text) => labelOf(view).replace(/^\* /, '').startsWith(text));
}

const inFront = () => shownIn(frontWindow());
/**
 * `readWindows` hands a Pressable's handler to its outermost native view and not to the views
 * inside, so a button is found once, with its whole text as label.
 */
const controls = () => inFront().filter((view) => view.onPress);
const inputs = () => inFront().filter((view) => view.type === 'TextInput');

function find(name: Name, views: NativeView[]) {
  const view = views.find(called(name));
  if (!view)
    throw new Error(`No ${name} on ${currentRoute()?.name}, only: ${views.map(labelOf).join(' | ')}`);
  return view;
}

const press = (control: NativeView) =>
  perform(() => control.onPress!({ nativeEvent: {}, stopPropagation() {}, preventDefault() {} }));

export const tap =
  (name: Name): Step =>
  () =>
    press(find(name, controls()));

export const openDialog =
  (name: Name): Step =>
  async () => {
    // Views are built anew after a commit, so they can't be compared; the ref of the window's
    // first child stays the same while that component stays mounted.
    const below = frontWindow().children[0].refs[0];
    await press(find(name, controls()));
    if (frontWindow().children[0].refs[0] === below) throw new Error(`${name} opened no dialog.`);
  };

/** Takes the first option of a field's sheet. */
export const choose =
  (field: Name): Step =>
  async () => {
    await openDialog(field)();
    await press(controls().find(({ owners }) => owners[0] === 'OptionRow')!);
  };

export const fill =
  (field: Name, text: string): Step =>
  () =>
    perform(() => find(field, inputs()).props.onChangeText(text));

/** Lists then render their next rows, and headers collapse. */
export const scrollTo =
  (y: number): Step =>
  async () => {
    // The last in paint order, so of nested vertical lists the inner one scrolls.
    const { props, box, children } = inFront().findLast(
      (view) => isScroller(view) && !view.props.horizontal,
    )!;
    // Held within what the list can scroll: with content of 1500 in a box of 600, a `y` of 2000
    // becomes 900. Content shorter than the box gives 0.
    const contentOffset = { x: 0, y: Math.max(0, Math.min(y, children[0].box.height - box.height)) };
    const nativeEvent = { contentOffset, contentSize: children[0].box, layoutMeasurement: box };
    await perform(() => props.onScroll({ nativeEvent, timeStamp: Date.now(), persist() {} }));
  };

/** Parts are shown for a car of the garage. */
export const parkCar: Step = () =>
  settleAfter(() =>
    apiClient.post('api/parts/saveGarageInfo', {
      MakeID: 39,
      ModelID: 3904,
      Year: 2018,
      FuelTypeID: 1,
      IsShowGarage: true,
    }),
  );
