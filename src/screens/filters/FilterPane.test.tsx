import { paths, serve } from '@/testing/fakeServer';

import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { loadFreeZoneMeta, loadShowroomMeta } from '@/data/api/services/home';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { store } from '@/data/store';
import { chooseLanguage } from '@/data/utils/chooseLanguage';
import { settled } from '@/testing/settled';

import { FilterPane } from './FilterPane';

jest.spyOn(console, 'warn').mockImplementation(() => {});

test.each([
  ['the free zone', 'FREEZONE', loadFreeZoneMeta, 'FreeZone'],
  ['a showroom', 'SH_PUBLIC_PROFILE', () => loadShowroomMeta('star'), 'ShowroomScreen?star'],
] as const)('the lists of %s that failed to load are asked for again', async (_, list, load, name) => {
  chooseLanguage(false);
  serve(() => ({ status: 500 }));
  await load();
  serve(() => ({ body: { makes: [{ MakeID: 1, MakeName: 'Kia' }], objectTypes: [] } }));
  render(
    <Provider store={store}>
      <FilterPane name="makes" screenID={STATIC_SCREEN_ID[list]} />
    </Provider>,
  );
  await act(settled);
  expect(screen.getByRole('checkbox', { name: 'Kia' })).toBeTruthy();
  expect(paths().map(decodeURIComponent)).toEqual([
    `api/Post/GetMobileScreenMeta?UserID=0&ScreenName=${name}`,
  ]);
});
