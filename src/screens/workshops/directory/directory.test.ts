/*
 * Tests the logic that directories share, without rendering: the addresses of lists, the shortened
 * services on cards, and how createProviders asks and reads answers for stations, workshops and
 * road help. The filters are shared state, so tests set them with changeSearch and read them back
 * after a search. What the fake server answers is set with serve, and requests holds what was sent
 * to it.
 */
import { requests, serve } from '@/testing/fakeServer';

import { changeSearch, getFilters, listsOf, pillsOf, resetFilters, type SearchPayload } from '@/data/filters';
import { STATIC_SCREEN_ID } from '@/data/constants';
import type { ServiceProvider } from '@/data/types';

import { stationDirectory } from '../charging/stationList';
import { createHelperDirectory } from '../road/helperList';
import { workshopDirectory } from '../workshops/workshopList';
import { createProviders } from './providers';
import { providerView, type ProviderKind } from './providerView';
import { listPath } from './sharing';

// Filters and server answers would otherwise carry over from one test to the next. Warnings are
// silenced because some tests provoke failures.
beforeEach(() => {
  resetFilters();
  serve();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

/**
 * The first argument is the name of the id field, as it differs between lists: entry('MakeID', 5)
 * gives { MakeID: 5, IsChecked: true }.
 */
const entry = (id: string, value: number, more = {}) => ({ [id]: value, IsChecked: true, ...more });

// Each row has the filters, the list's own switches and the expected path. A name joins the ids
// only when a single entry is checked and has one: "Fast & free" is added, encoded, but "Oil" is
// not, as a second service is checked beside it. A price has no place in these addresses.
test.each<[string, Partial<SearchPayload>, object, string]>([
  ['plain', {}, {}, 'list'],
  [
    'ids',
    { makes: [entry('MakeID', 5), entry('MakeID', 7)], cities: [entry('CityID', 2)] },
    {},
    'list?Make=5,7&City=2',
  ],
  [
    'no one name',
    { Services: [entry('ObjectTypeID', 1, { TypeName: 'Oil' }), entry('ObjectTypeID', 2)] },
    {},
    'list?ServiceType=1,2',
  ],
  [
    'one name',
    { ChargingTypes: [entry('ObjectTypeID', 3, { TypeName: 'Fast & free' })] },
    {},
    'list?Type=3&TypeName=Fast%20%26%20free',
  ],
  ['switches', {}, { isOpenNow: true, isNearMe: true }, 'list?open=1&nearMe=1'],
  ['other pills', { MinPrice: 9 }, {}, 'list'],
])('the path of a list: %s', (_, search, switches, path) => {
  changeSearch(search);
  expect(listPath('list', pillsOf(getFilters()), switches)).toBe(path);
});

/**
 * There are four names, so a count above 4 still gives four.
 */
const services = (count: number) =>
  ['Towing', 'Fuel', 'Tyres', 'Keys'].slice(0, count).map((TypeName) => ({ TypeName }));

// Both kinds show three names at most but cut at different counts: a workshop's dots start with
// the fourth service, those of road help with the third.
test.each<[ProviderKind, number, string]>([
  ['workshop', 2, 'Towing, Fuel'],
  ['workshop', 3, 'Towing, Fuel, Tyres'],
  ['workshop', 4, 'Towing, Fuel, Tyres...'],
  ['roadHelp', 2, 'Towing, Fuel'],
  ['roadHelp', 3, 'Towing, Fuel, Tyres...'],
])('the services on the card of a %s with %i', (kind, count, text) => {
  // Both fields are filled so that one item serves either kind.
  const item = { WorkShopServices: services(count), RoadAssistanceServices: services(count) };
  const { services: shown } = providerView(item, kind, false);
  expect(shown.map(({ name, after }) => name + after).join('')).toBe(text);
});

const stations = (count: number): ServiceProvider[] =>
  Array.from({ length: count }, (_, index) => ({ StationID: index }));

test('a link asks for its station until something else is looked for; the position is sent along', async () => {
  // With 15 of 31 stations on the first page there is more to load, so next has a second page to
  // ask for.
  serve(() => ({ body: { ChargingStations: stations(15), StationCount: 31 } }));
  const list = createProviders(stationDirectory, { slug: 'spark-1' });
  await list.search();
  list.change({ slug: null, isNearMe: true, position: { latitude: 29.5, longitude: 35 } });
  await list.search();
  await list.next();
  // Only the switch is turned off; the position stays in the list's state, which is why the last
  // request still carries it.
  list.change({ isNearMe: false });
  changeSearch({ SearchQuery: 'volt' });
  await list.search();
  const sent = requests.map(({ body }) => [
    body.PageNumber,
    body.SearchQuery,
    body.IsNearMe,
    body.Latitude,
    body.Longitude,
  ]);
  // A search starts at page 1 again and next goes on to 2. The slug is sent as the search text
  // until it is set to null.
  expect(sent).toEqual([
    [1, 'spark-1', false, null, null],
    [1, null, true, 29.5, 35],
    [2, null, true, 29.5, 35],
    [1, 'volt', false, 29.5, 35],
  ]);
});

// None of these bodies holds a workshops list, which makes them failures; the empty list served
// afterwards is a real answer.
test.each([
  ['an error in place of the list', { Message: 'An error has occurred.' }],
  ['a text', 'An error has occurred.'],
  ['nothing', ''],
])('%s is a failure, not an empty directory', async (_, body) => {
  serve(() => ({ body }));
  const list = createProviders(workshopDirectory, {});
  await list.search();
  expect(list.getState()).toMatchObject({ failed: 'list', isShown: false });
  serve(() => ({ body: { workshops: [], UserCount: 0 } }));
  await list.search();
  // The whole state is compared, so a failure left over from the first search would show up here.
  expect(list.getState()).toEqual({ phase: 'idle', isShown: true });
  expect(list.getItems()).toEqual([]);
});

test('an answer keeps what the user chose meanwhile, and names what a link gave by id', async () => {
  // Ids without names, as a link gives them.
  changeSearch({ makes: [{ MakeID: 5, IsChecked: true }], cities: [{ CityID: 3, IsChecked: true }] });
  // Changing the filter inside the handler places it between the request and its answer, as if the
  // user had ticked a service while waiting.
  serve(() => {
    changeSearch({ Services: [{ ObjectTypeID: '202', IsChecked: true }] });
    return {
      body: {
        workshops: [{ WorkShopID: 3 }],
        makes: [{ MakeID: 4 }, { MakeID: 5, MakeName: 'BMW' }],
        Services: [{ ObjectTypeID: 201 }, { ObjectTypeID: 202 }],
        cities: [{ CityID: 3, CityName: 'Irbid' }],
      },
    };
  });
  await createProviders(workshopDirectory, {}).search();
  expect(getFilters().search.makes).toEqual([{ MakeID: 5, MakeName: 'BMW', IsChecked: true }]);
  expect(getFilters().search.cities).toMatchObject([{ CityName: 'Irbid', IsChecked: true }]);
  // The text '202' is matched with the number 202, and the entry takes the server's form but keeps
  // its check mark.
  expect(getFilters().search.Services).toEqual([{ ObjectTypeID: 202, IsChecked: true }]);
});

test('the plugs that fit take the place of a car’s origin', async () => {
  // Comes checked from the server, so it becomes a filter; the charging type in the same answer is
  // unchecked and doesn't.
  const plug = { TypeID: 424, ObjectTypeID: 402, IsChecked: true };
  changeSearch({ CarOrigins: [{ ObjectTypeID: 411, IsChecked: true }] });
  serve(() => ({
    body: { ChargingStations: stations(1), ChargingTypes: [{ ObjectTypeID: 402 }], ChargingSubTypes: [plug] },
  }));
  await createProviders(stationDirectory, {}).search();
  expect(getFilters().search).toMatchObject({ CarOrigins: [], ChargingSubTypes: [plug] });
  // The link uses the plug's TypeID, 424, and not its ObjectTypeID, 402.
  expect(pillsOf(getFilters())).toMatchObject([{ link: [['SubType', '424']] }]);
});

test('road help asks by ids and loads the lists of its filters until it has them', async () => {
  changeSearch({ Services: [{ ObjectTypeID: 301, IsChecked: true }], cities: [{ CityID: 2 }] });
  let isUp = false;
  serve((path) =>
    path.includes('Meta')
      ? { status: isUp ? 200 : 500, body: { Services: [{ ObjectTypeID: 301 }], Cities: [] } }
      : { body: { RoadAssistanceData: [], TotalCount: 0 } },
  );
  const list = createProviders(createHelperDirectory(false), {});
  await list.search();
  isUp = true;
  await list.search();
  await list.search();
  const asked = requests.filter(({ url }) => url.includes('Meta'));
  // Three searches, two requests for the filter lists: the first fails, the second succeeds, and
  // the third search has no need to ask again.
  expect(asked).toHaveLength(2);
  expect(listsOf(STATIC_SCREEN_ID.ROAD_ASSISTANCE).Services).toEqual([{ ObjectTypeID: 301 }]);
  const { body } = requests.find(({ method }) => method === 'post')!;
  // City 2 is in the filters but not checked, so no city is sent.
  expect(body).toMatchObject({ FilterServices: '301', FilterCities: '', PageNO: 1, SearchQuery: null });
});
