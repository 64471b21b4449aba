import { serve } from '@/testing/fakeServer';

import { store } from '@/data/store';

import { renewFirstPage, showroomSearch } from './directories';

describe('a directory searched again', () => {
  const companies = (...slugs: string[]) => slugs.map((ProfileSlug) => ({ ProfileSlug }));
  const shown = companies('a', 'b', 'c', 'd');
  test.each([
    ['keeps the pages after an equal first one', ['a', 'b'], true, ['a', 'b', 'c', 'd']],
    ['starts over when others lead it', ['b', 'a'], true, ['b', 'a']],
    ['starts over when there are more or fewer', ['a', 'b'], false, ['a', 'b']],
    ['may have become empty', [], false, []],
  ])('%s', (_, first, isSameCount, expected) =>
    expect(renewFirstPage(shown, { dealers: companies(...first) }, isSameCount)).toEqual(
      companies(...expected),
    ),
  );
});

test('a refresh renews all pages, a return only the first', async () => {
  serve(() => ({ body: { dealers: [{ ProfileSlug: 'a' }], UserCount: 30, PostBanner: [] } }));
  const count = () => store.getState().showrooms.companies.length;
  await showroomSearch.search();
  await showroomSearch.next();
  await showroomSearch.search();
  expect(count()).toBe(2);
  showroomSearch.outdate();
  await showroomSearch.search();
  expect(count()).toBe(1);
});
