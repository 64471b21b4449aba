// The code that users install, on Android and iOS. Alone: npx jest e2e/release
import { Platform } from 'react-native';

import { startYoga } from '../phone/layout';
import { startDemoServer, stopDemoServer } from '../phone/network';
import { load, pressBackButton, see, start, startAgain, tap } from './app';
import { buildBundle } from './bundle';

/** A package names it for browsers. */
const BROWSERS_ONLY = ['Image'];
/**
 * Needed after each start, as the storage keeps nothing between them.
 */
const FIRST_STEPS = ['English', 'tutorial-next', 'tutorial-skip'];
/**
 * The order counts: Buy is last, so that its page is open for the tap on 'See all cars'.
 */
const TABS = { Offers: 'Latest offers', Sell: 'Continue', More: 'Contact us', Buy: 'See all cars' };

// A first run compiles the whole app, and the machine may be busy.
jest.setTimeout(600_000);

let bundle: Awaited<ReturnType<typeof buildBundle>>;
/**
 * Shared by the tests: the second one relies on the app that the first has started.
 */
let phone: object;
beforeAll(async () => {
  await startYoga();
  await startDemoServer();
  bundle = await buildBundle(Platform.OS);
  phone = load(bundle.code);
});
afterAll(stopDemoServer);

test('a release starts and opens its tabs, a car, a form and a dialog', async () => {
  await start(phone);
  for (const button of FIRST_STEPS) await tap(button);
  see('What are you looking for?');
  for (const [tab, content] of Object.entries(TABS)) {
    await tap(`tab-${tab}`);
    see(content);
  }

  await tap('See all cars');
  await tap('car');
  see('car-page');
  await (Platform.OS === 'android' ? pressBackButton() : tap('header-back'));

  await tap('tab-More');
  await tap('Insurance');
  // The star belongs to the name here, as `see` compares labels without removing it.
  await tap('* Car make');
  await tap('Kia');
  see('Send request');
  see('Kia');
  await tap('header-back');
  see('tab-More');
});

test('started again before it has ended, a release opens its pages', async () => {
  await startAgain(phone);
  for (const button of [...FIRST_STEPS, 'tab-More', 'Insurance']) await tap(button);
  see('Send request');
});

test('a release declares all variables that it uses', () => {
  const { code, undeclared } = bundle;
  // Lost is a name that the phone's global object lacks, that the code never tests with `typeof`,
  // and that isn't listed for browsers.
  const isLost = (name: string) =>
    !(name in phone) && !code.includes(`typeof ${name}`) && !BROWSERS_ONLY.includes(name);
  // Shows that Hermes's warnings were read at all; without them the list would be empty and the
  // next check would pass.
  expect(undeclared).toContain('Promise');
  expect(undeclared.filter(isLost)).toEqual([]);
});
