/*
 * Opens the routes one by one in a real navigation container, first with the least parameters
 * their types allow, then without any. The first round must not end in the crash page, the second
 * must end on the fallback route. `open` mounts a new stack for each case and returns the route
 * that is in front after all redirects.
 */
import { serve } from '@/testing/fakeServer';

import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { currentRoute, navigate, navigationRef, type RouteName, type RouteParams } from '@/data/navigation';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import { settled } from '@/testing/settled';

import { mainScreens, preloadScreen, screens } from './screens';
import { StackOf } from './stack';

// What a screen leaves for later is drawn too.
jest.mock('@/platform/idle', () => ({ whenIdle: async () => {} }));

/**
 * The routes whose parameters can't be left out. `least` is typed by it, so a route that starts to
 * require parameters fails to compile until it gets an entry there.
 */
type Needy = {
  /**
   * Where undefined is allowed, the name becomes `never` and drops out of the union.
   */
  [Name in RouteName]: undefined extends RouteParams[Name] ? never : Name;
}[RouteName];

const item = { ProfileSlug: 'city-cars' };

/** The least that can be given to the routes that ask for parameters. */
const least: { [Name in Needy]: RouteParams[Name] } = {
  AnimatedImageView: { imageViewObj: { Images: [], currentIndexImage: 0 } },
  DealershipScreen: { obj: { item } },
  ShowroomScreen: { obj: { item } },
  WhatsAppVerification: { phoneNumber: '+962790000001' },
  RegisterWhatsAppAuthentication: {
    phoneVerificationObj: { Id: 1, Language: 'en', PhoneNumber: '+962790000001', isEmail: false },
  },
  OtpAuthentication: { typedValue: { email: 'a@b.jo', Id: 1 } },
  UpdatePassword: { Reset_token: '123456', UserIDToken: 1 },
  WorkshopDetail: { detailItem: {} },
  ChargingStationDetail: { detailItem: {} },
  RoadAssistanceDetail: { detailItem: {} },
};

const names = Object.keys(screens).filter(
  (name) => !['Splash', 'TutorialStack', 'LanguageSelection', 'TutorialSlider'].includes(name),
) as RouteName[];

const { Splash, TutorialStack, ...others } = mainScreens;
/**
 * `Start` comes first, so the stack opens on an empty page and the route under test is always
 * reached by navigating to it.
 */
const stack = { Start: () => null, ...others };

async function open(name: RouteName, params?: object) {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <StackOf screens={stack} />
      </NavigationContainer>
    </Provider>,
  );
  // The cast is needed because `name` may be any route here, so its parameters can't be matched to
  // it by type.
  await act(async () => navigate(name, params as never));
  await act(settled);
  return currentRoute()?.name;
}

const crashed = () => screen.queryByTestId('crashed');

// A first run compiles their code, which may take minutes and is no part of opening them.
beforeAll(async () => {
  for (const name of names) await preloadScreen(name);
}, 300_000);

beforeEach(() => {
  store.dispatch(english());
  serve(() => ({ body: null }));
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

// Routes that have no entry in `least` get undefined.
test.each(names)('%s opens with its least parameters', async (name) => {
  await open(name, (least as Partial<RouteParams>)[name as Needy]);
  expect(crashed()).toBeNull();
});

test.each<[RouteName, RouteName]>([
  ['AnimatedImageView', 'Home'],
  ['ArticleDetail', 'Articles'],
  ['ChargingStationDetail', 'ChargingStations'],
  ['ComparisonList', 'CarComparison'],
  ['DealershipScreen', 'Dealership'],
  ['GradixCarDetail', 'Sell'],
  ['FinanceCustomerInformation', 'Finance'],
  ['OfferDetailPage', 'Offers'],
  ['OtpAuthentication', 'Login'],
  ['BookAnAppointment', 'GradixWorkshop'],
  ['PartsSubCategories', 'PartsMainCategories'],
  ['PaymentDetails', 'PaymentTabScreen'],
  ['RegisterWhatsAppAuthentication', 'Register'],
  ['RoadAssistanceDetail', 'RoadAssistance'],
  ['ShowroomScreen', 'ShowRoom'],
  ['SimpleFinance', 'Buy'],
  ['UpdatePassword', 'Login'],
  ['ViewCarDetail', 'Buy'],
  ['WhatsAppVerification', 'Login'],
  ['WorkshopDetail', 'Workshops'],
])('%s opened without its data leads to %s', async (name, instead) => expect(await open(name)).toBe(instead));
