/*
 * Renders single filter panes against a fake server and the real store, and checks what they show
 * before, during and after their lists load. The lists and filters live outside the component, so
 * the tests prepare them first and then mount a pane. They cover state that outlives a pane, lists
 * that failed before, sections that can do without lists, and makes that have to wait.
 */
import { paths, serve } from '@/testing/fakeServer';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loadFreeZoneMeta, loadShowroomMeta } from '@/data/api/services/filterLists';
import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { setLists, type FilterName } from '@/data/filters';
import { forgetLists } from '@/data/filters/state';
import { store } from '@/data/store';
import { setMobileMeta } from '@/data/store/meta';
import { chooseLanguage } from '@/data/utils/chooseLanguage';
import { settled } from '@/testing/settled';

import { FilterPane } from './FilterPane';

// The queries below go by English labels, so the language is set before each test.
beforeEach(() => chooseLanguage(false));
jest.spyOn(console, 'warn').mockImplementation(() => {});

const open = (name: FilterName, screenID: ScreenID) =>
  render(
    <Provider store={store}>
      <FilterPane name={name} screenID={screenID} />
    </Provider>,
  );

test('charging types stay open or closed when Filters are left, whatever plugs are ticked', async () => {
  const { CHARGING_STATIONS } = STATIC_SCREEN_ID;
  setLists(CHARGING_STATIONS, {
    ChargingTypes: [
      { ObjectTypeID: 1, TypeName: 'Slow' },
      { ObjectTypeID: 2, TypeName: 'Fast' },
    ],
    ChargingSubTypes: [
      { TypeID: 10, ObjectTypeID: 1, TypeName: 'Type 1' },
      { TypeID: 20, ObjectTypeID: 2, TypeName: 'CCS' },
    ],
  });
  // Waits inside act until the work started by the press has settled, so the next query sees the
  // updated pane.
  const tap = (name: string, role: 'checkbox' | 'button' = 'checkbox') =>
    act(async () => {
      fireEvent.press(screen.getByRole(role, { name }));
      await settled();
    });
  // A plug's checkbox is rendered only while its charging type is open, so the names found tell
  // which types are open.
  const plugs = () => ['Type 1', 'CCS'].filter((name) => screen.queryByRole('checkbox', { name }));

  const first = open('plugType', CHARGING_STATIONS);
  await tap('Slow');
  await tap('Type 1');
  // Unticking the only plug unticks Slow as well, but the type stays open: here open and ticked
  // part ways.
  await tap('Type 1');
  await tap('Fast');
  // The opposite case: Fast is closed by its button while it remains ticked.
  await tap('Hide Fast', 'button');
  expect(plugs()).toEqual(['Type 1']);
  first.unmount();
  open('plugType', CHARGING_STATIONS);
  // The new pane has to take the open types from outside the component; deriving them from the
  // ticks would show CCS instead of Type 1.
  expect(plugs()).toEqual(['Type 1']);
});

test.each([
  ['the free zone', 'FREEZONE', loadFreeZoneMeta, 'FreeZone'],
  ['a showroom', 'SH_PUBLIC_PROFILE', () => loadShowroomMeta('star'), 'ShowroomScreen?star'],
] as const)('the lists of %s that failed to load are asked for again', async (_, list, load, name) => {
  // The first load fails, so the pane mounts without lists and has to request them itself.
  serve(() => ({ status: 500 }));
  await load();
  serve(() => ({ body: { makes: [{ MakeID: 1, MakeName: 'Kia' }] } }));
  open('makes', STATIC_SCREEN_ID[list]);
  await act(settled);
  expect(screen.getByRole('checkbox', { name: 'Kia' })).toBeTruthy();
  // Exactly one request is expected. Paths are decoded because the showroom's screen name contains
  // a question mark.
  expect(paths().map(decodeURIComponent)).toEqual([
    `api/Post/GetMobileScreenMeta?UserID=0&ScreenName=${name}`,
  ]);
});

test('the free zone’s cars are sorted and narrowed by year also without its lists', async () => {
  // Lists that another test loaded for the free zone would hide the case meant here.
  forgetLists(STATIC_SCREEN_ID.FREEZONE);
  // The years come from the general meta data in the store, which lets the year section appear
  // although the free zone's own request fails.
  store.dispatch(setMobileMeta({ years: [{ YearCode: 2020 }] }));
  serve(() => ({ status: 500 }));
  open('sort', STATIC_SCREEN_ID.FREEZONE);
  // Checked before anything has settled: the sort options must be there while the request is still
  // running.
  expect(screen.getByRole('checkbox', { name: 'Date: Newest' })).toBeTruthy();
  open('year', STATIC_SCREEN_ID.FREEZONE);
  await act(settled);
  expect(screen.getByRole('button', { name: 'From' })).toBeTruthy();
});

test('the makes that the Buy list knows from other pages wait for the families of their models', async () => {
  const makes = [
    { MakeID: 1, MakeName: 'Kia' },
    { MakeID: 2, MakeName: 'BMW' },
  ];
  setLists(STATIC_SCREEN_ID.BUY_SCREEN, { makes });
  serve(() => ({ body: { makes, objectTypes: [] } }));
  open('makes', STATIC_SCREEN_ID.BUY_SCREEN);
  // Two makes are already known, enough for other sections to show, yet this one stays hidden
  // until the answer has arrived.
  expect(screen.queryByRole('checkbox', { name: 'Kia' })).toBeNull();
  await act(settled);
  expect(screen.getByRole('checkbox', { name: 'Kia' })).toBeTruthy();
});
