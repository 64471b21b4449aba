// The main pages and dialogs, as Android and iOS lay them out. `faults.ts` says what fails.
// Alone: npx jest e2e/phone -t 'the garage'
import { format } from 'node:util';
import { Platform } from 'react-native';

import { storage } from '@/platform/storage';

import { startDemoServer, stopDemoServer } from './network';
import { startApp, stopApp } from './phone';
import {
  beginAs,
  choose,
  expectPage,
  faults,
  fill,
  follow,
  open,
  openDialog,
  parkCar,
  scrollTo,
  tap,
  type Account,
  type Language,
  type Step,
} from './user';

/**
 * Steps are built here but run when a test awaits them, so several rows can share them.
 */
const openCar = [open('FreeZone'), tap('car')];
/**
 * Shared by the ad from a report and the new car, which fill in the form differently.
 */
const openReportForm = follow('/sell-post/none', 'GradixReport');
/**
 * The free ad turns these labels into one `choose` step each, in this order, after its price and
 * mileage are filled in.
 */
const CAR_FIELDS = [
  'Make',
  'Year',
  'Model',
  'City',
  'Transmission',
  'Fuel type',
  'Engine capacity',
  'Body type',
  'Exterior color',
  'Interior color',
];

/** iOS shows each row in the other language. An account's rows stand together, since a sign-in takes time. */
const pages: [name: string, account: Account, onAndroid: Language, ...steps: Step[]][] = [
  ['Home', 'guest', 'Arabic', open('Home'), scrollTo(1500), scrollTo(3000)],
  ['the Buy list', 'guest', 'English', open('Buy'), tap('See all cars'), tap('Grid view')],
  ['the free zone', 'guest', 'Arabic', open('FreeZone'), scrollTo(900)],
  ['filters', 'guest', 'English', open('FreeZone'), tap('Filters'), tap('Your budget'), tap('Body type')],
  ['a car and the next one', 'guest', 'English', ...openCar, tap('Next car')],
  ['a report', 'guest', 'Arabic', ...openCar, tap('See TARV Inspection report'), tap('next-section')],
  ['showrooms', 'guest', 'Arabic', open('ShowRoom'), scrollTo(900), tap('company')],
  ['dealerships', 'guest', 'English', open('Dealership'), scrollTo(900), tap('company')],
  ['workshops', 'guest', 'Arabic', follow('/workshop-listing?ServiceType=201', 'Workshops'), scrollTo(900)],
  ['offers and news', 'guest', 'English', open('Offers'), open('Articles'), tap('article')],
  ['finance', 'guest', 'Arabic', open('Finance'), open('FinanceCalculator')],
  ['insurance and its terms', 'guest', 'English', open('Insurance'), openDialog('Terms & conditions')],
  [
    'the sign-in',
    'guest',
    'English',
    open('Login'),
    fill('Phone number', '790000001'),
    tap('Sign in'),
    expectPage('WhatsAppVerification'),
    open('Register'),
  ],

  ['More and notifications', 'ahmad', 'English', open('More'), open('Notifications')],
  ['own ads and favourites', 'ahmad', 'Arabic', open('IndividualProfile'), tap('Favorite'), tap('Account')],
  [
    'a free ad',
    'ahmad',
    'English',
    open('Sell'),
    tap('Continue'),
    tap('Next'),
    fill('Price', '12000'),
    fill('Mileage', '31000'),
    ...CAR_FIELDS.map(choose),
    tap('Next'),
    tap('Continue'),
    openDialog('Front'),
    tap('Continue'),
    open('EcoOptionsForm'),
  ],
  [
    'an ad from a report',
    'ahmad',
    'Arabic',
    openReportForm,
    fill('Gradix report number', '820001'),
    fill('VIN', 'JTNB11HK5K3000001'),
    tap('I agree to the'),
    tap('Next'),
    fill('Price', '17350'),
    tap('Next'),
    tap('Continue'),
    tap('Next'),
    expectPage('GradixCarNotes'),
  ],
  ['a Pro sale and its terms', 'ahmad', 'English', open('ProCarForm'), openDialog('Terms & conditions')],
  ['booking an inspection', 'ahmad', 'Arabic', open('BookAnAppointment'), openDialog('Appointment date')],
  [
    'booking a service',
    'ahmad',
    'Arabic',
    follow('/workshop-profile/brevane-service-centre', 'BrevaneDetail'),
    openDialog('Book Appointment'),
    tap(/2021/),
  ],
  ['the garage', 'ahmad', 'English', open('PartsCarSearch'), tap('Cars'), openDialog('Add new car')],
  ['a loan', 'ahmad', 'English', follow('/financing?BankID=1', 'FinanceCustomerInformation')],

  [
    'parts and the cart',
    'showroom',
    'Arabic',
    parkCar,
    follow('/parts', 'PartsMainCategories'),
    tap(/Spare parts|قطع الصيانة/),
    tap('Add'),
    open('CartListing'),
  ],
  ['bids', 'showroom', 'English', open('ShowroomPrivateProfile'), tap('Bidding')],
  ['packages', 'showroom', 'Arabic', open('ShowroomPrivateProfile'), tap('Packages'), tap('Credit')],

  ['the own dealership', 'dealer', 'Arabic', open('DealershipPrivateProfile'), tap('Models'), tap('Account')],
  [
    'a new car',
    'dealer',
    'English',
    openReportForm,
    tap('VIN (new)'),
    fill('VIN', 'W1KAF4GB5RR000005'),
    tap('I agree to the'),
    tap('Next'),
    openDialog('Add location'),
  ],
];

// A first run compiles the whole app, and the machine may be busy.
jest.setTimeout(300_000);

// The order matters: errors are caught from the start, the server has its port before the app
// sends anything, and the stored flag is there before the app runs.
beforeAll(async () => {
  // Turns an error on the console into a fault of the page. This also covers failed requests, as
  // the adapter in `network.ts` logs an answer of 300 or above. `format` fills in placeholders
  // like `%s`, and the set keeps a repeated message once.
  jest.spyOn(console, 'error').mockImplementation((...parts) => faults.add(`Console: ${format(...parts)}`));
  await startDemoServer();
  // Written before `startApp`, so that the app finds it at its first look into the storage.
  await storage.setItem('tutorialBit', 'true');
  await startApp();
});
// Waits until the server's process has exited, so that it doesn't outlive the run, and then stops
// the app.
afterAll(async () => {
  await stopDemoServer();
  stopApp();
});
// The set is shared by all tests. Without this, the faults of one page would also fail the pages
// after it.
afterEach(() => faults.clear());

// Makes one test per row. Android and iOS runs read the same table, so a row is checked in both
// languages once both have run.
for (const [name, account, onAndroid, ...steps] of pages) {
  // Home, for example, is listed as Arabic: Android shows it in Arabic and iOS in English.
  const onIos = onAndroid === 'Arabic' ? 'English' : 'Arabic';
  const language = Platform.OS === 'android' ? onAndroid : onIos;
  // The title starts with the row's name, which is what `-t` can select.
  test(`${name}, as ${account} in ${language}`, async () => {
    // Comes before the steps, which rely on the account and the language being set.
    await beginAs(account, language);
    // One at a time, since a step acts on the page that the one before it left open.
    for (const step of steps) await step();
    // Faults gather in the set during the steps instead of stopping them, so a failure lists what
    // was found on all pages of the row. Spread into an array, the messages show up in Jest's
    // comparison with the empty list.
    expect([...faults]).toEqual([]);
  });
}
