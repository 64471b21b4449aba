/*
 * Runs the showroom search against a fake server that answers each request with the same single
 * dealer, and counts the stored companies after a repeated search and after outdate.
 */
import { serve } from '@/testing/fakeServer';

import { store } from '@/data/store';

import { showroomSearch } from './directories';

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
