/*
 * Drives the brand picker, the pills bar and the finder pop-up through presses and typing, then
 * checks the shared filters, the host's callbacks and what is on screen. Components render against
 * the real store, and lists are put in place with setLists or store actions before rendering. The
 * filters are shared by the tests, so they are reset before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { getServiceCities } from '@/data/api/services/workshops';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { changeSearch, getFilters, pillsOf, resetFilters, setLists, type FilterOption } from '@/data/filters';
import { forgetLists } from '@/data/filters/state';
import { store } from '@/data/store';
import { setHomeFirst, updateFinder } from '@/data/store/home';
import { english } from '@/data/store/localization';
import { setMobileMeta } from '@/data/store/meta';
import { setLanguage } from '@/data/strings';
import type { MobileMeta } from '@/data/types';
import { serve } from '@/testing/fakeServer';
import { settled } from '@/testing/settled';

import { BrandPickerSheet } from './BrandPickerSheet';
import { FilterPillsBar } from './FilterPillsBar';
import { FinderFilterPopup } from './FinderFilterPopup';

// Ticking a workshop service asks for that service's cities; the mock answers with none and lets
// the calls be counted.
jest.mock('@/data/api/services/workshops', () => ({ getServiceCities: jest.fn(async () => []) }));

const { BUY_SCREEN, SHOWROOM_SCREEN, WORKSHOP } = STATIC_SCREEN_ID;
const show = (element: React.ReactElement) => render(<Provider store={store}>{element}</Provider>);
/** What a tap changes follows the picture that answers it. */
const press = (name: string | RegExp, role = 'button') =>
  act(async () => {
    fireEvent.press(screen.getByRole(role as 'button', { name }));
    await settled();
  });

// The tests find elements by their English names, so the language is set in the store and in the
// strings.
beforeEach(() => {
  store.dispatch(english());
  setLanguage('english');
  resetFilters();
});

/**
 * A function, so that each call gives fresh objects and no test sees entries changed by another.
 */
const meta = () => ({
  makes: [
    { MakeID: 1, MakeName: 'Kia', IsTopMake: true, AdsCount: 4 },
    { MakeID: 2, MakeName: 'Audi', IsTopMake: false, AdsCount: 7 },
  ] as FilterOption[],
  models: [
    { MakeID: 1, ModelID: 10, ModelCode: 'Rio' },
    { MakeID: 2, ModelID: 20, ModelCode: 'A3' },
  ] as FilterOption[],
  IndependentModels: [
    { MakeID: 1, ModelID: 10 },
    { MakeID: 2, ModelID: 20 },
  ] as FilterOption[],
});
/**
 * Lists one field of the ticked entries, in list order.
 */
const chosen = (list: FilterOption[], key: keyof FilterOption) =>
  list.filter((entry) => entry.IsChecked).map((entry) => entry[key]);

test('the brand picker keeps ticked models while the user searches for the next make', async () => {
  setLists(BUY_SCREEN, meta());
  store.dispatch(updateFinder({ brandPickerArray: meta() }));
  show(<BrandPickerSheet isVisible onClose={jest.fn()} onSearch={jest.fn()} />);
  await press('Kia', 'checkbox');
  await press('Rio', 'checkbox');
  // The text matches Audi's model A3 and not the make's own name, so makes are found through their
  // models too. Kia leaves the list, but its ticks have to survive.
  fireEvent.changeText(screen.getByPlaceholderText('Search Makes'), 'a3');
  expect(screen.queryByRole('checkbox', { name: 'Kia' })).toBeNull();
  await press('Audi', 'checkbox');
  await press('A3', 'checkbox');
  expect(chosen(getFilters().search.makes, 'MakeID')).toEqual([1, 2]);
  expect(chosen(getFilters().search.models, 'ModelID')).toEqual([10, 20]);

  // A second press unticks Audi and takes its model 20 along; Kia's model 10 stays.
  await press('Audi', 'checkbox');
  expect(chosen(getFilters().search.models, 'ModelID')).toEqual([10]);
});

test('a group without any model is not ticked', async () => {
  const group = { MakeID: 1, GroupName: 'Sport' };
  // No model in the lists names the group Sport, so its row stands for an empty set of models.
  setLists(BUY_SCREEN, { ...meta(), VehicleGroups: [group], FirstMainModels: [group] });
  show(<BrandPickerSheet isVisible onClose={jest.fn()} onSearch={jest.fn()} />);
  await press('Kia', 'checkbox');
  expect(screen.getByRole('checkbox', { name: 'Sport' })).not.toBeChecked();
});

test('offline, the brand picker offers the makes and models that other pages have cached', async () => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  serve(() => 'offline');
  // An earlier test may have filled this screen's lists; dropping them, and emptying the picker's
  // array below, leaves only the makes and models cached by other pages.
  forgetLists(BUY_SCREEN);
  const { makes, models } = meta();
  store.dispatch(updateFinder({ brandPickerArray: {} }));
  store.dispatch(setHomeFirst({ makes }));
  store.dispatch(setMobileMeta({ models } as MobileMeta));
  show(<BrandPickerSheet isVisible onClose={jest.fn()} onSearch={jest.fn()} />);
  await press('Kia', 'checkbox');
  await press('Rio', 'checkbox');
  expect(chosen(getFilters().search.models, 'ModelID')).toEqual([10]);
});

test('a pill goes with its filter, or all at once, and the list searches each time', async () => {
  // Two filters are in force, so removing one pill can be told apart from clearing them all.
  changeSearch({ IsAccountLabelVerified: true, makes: [{ MakeID: 1, IsChecked: true }] });
  const onRefresh = jest.fn();
  show(<FilterPillsBar screenID={SHOWROOM_SCREEN} onRefresh={onRefresh} />);
  await press('Remove Verified');
  // Only the verified flag is switched off; the make is still in the search.
  expect(getFilters().search).toMatchObject({ IsAccountLabelVerified: false, makes: [{ MakeID: 1 }] });
  expect(onRefresh).toHaveBeenCalledTimes(1);
  await press('Clear all');
  expect(getFilters().search.makes).toEqual([]);
  expect(onRefresh).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('button', { name: /Remove/ })).toBeNull();
});

describe('the workshop finder', () => {
  // Fresh mocks for each test, so call counts start at zero.
  const host = () => ({ onClose: jest.fn(), onDone: jest.fn(), onRefresh: jest.fn() });

  test('a search without picks only closes it', async () => {
    const calls = host();
    show(<FinderFilterPopup isVisible screenID={WORKSHOP} makes={[]} {...calls} />);
    await press('Search');
    expect(calls.onDone).toHaveBeenCalledWith(true);
    // With nothing picked the host has no reason to reload, though it is still told to hide the
    // pop-up.
    expect(calls.onRefresh).not.toHaveBeenCalled();
  });

  test('another service empties city and area; a search sends what is left', async () => {
    // The areas lie in different cities, so picking Amman must offer Abdoun and hide Elsewhere.
    setLists(WORKSHOP, {
      cities: [{ CityID: 1, CityName: 'Amman' }],
      Areas: [
        { AreaID: 5, CityID: 1, AreaName: 'Abdoun' },
        { AreaID: 6, CityID: 2, AreaName: 'Elsewhere' },
      ],
      Services: [
        { ObjectTypeID: 3, TypeName: 'Tyres' },
        { ObjectTypeID: 4, TypeName: 'Oil' },
      ],
    });
    const calls = host();
    show(<FinderFilterPopup isVisible screenID={WORKSHOP} makes={meta().makes} {...calls} />);

    // An area cannot be picked before its city.
    expect(screen.getByRole('button', { name: 'Area' })).toBeDisabled();
    await press('City');
    await press('Amman');
    await press('Area');
    expect(screen.queryByText('Elsewhere')).toBeNull();
    await press('Abdoun');
    await press('Make');
    await press('Kia');
    await press('Service Type');
    // This tick comes after city, area and make were picked, and clears the first two only.
    await press('Tyres', 'checkbox');
    expect(getServiceCities).toHaveBeenCalledTimes(1);
    await press('Done');
    await press('Search');

    expect(calls.onRefresh).toHaveBeenCalledTimes(1);
    const { makes, cities, Areas, Services } = getFilters().search;
    // The cleared picks are not sent, so cities and Areas are still empty from the reset, while
    // Kia arrives as make 1.
    expect([chosen(makes, 'MakeID'), cities, Areas]).toEqual([[1], [], []]);
    expect(chosen(Services, 'ObjectTypeID')).toEqual([3]);
    // Pills appear for just the two filters that were applied.
    expect(pillsOf(getFilters(), WORKSHOP).map((pill) => pill.key)).toEqual(['makes', 'Services']);
  });
});
