/*
 * Drives a paged search by hand to check that pages load one at a time, that superseded answers
 * are dropped and that each failure gets its own kind, and checks separately when a renewed first
 * page keeps the later ones. Each test builds its own search: a request lands in `asked`, and
 * answering it lets `show` write into `shown`. Changing `filters.key` stands for the user choosing
 * another list. Since requests wait until they are answered, a test can also answer them out of
 * order.
 */
import { createPagedSearch, renewFirstPage } from './pagedSearch';

type Page = { name: string };

/** A list whose answers arrive when the test says so. */
function setUp(total = 3) {
  const asked: { page: number; answer: (value: Page | null | undefined) => Promise<void> }[] = [];
  const shown: string[] = [];
  const filters: { key: string; follows?: string } = { key: 'all' };
  const search = createPagedSearch<Page>({
    key: () => filters.key,
    load: (page) =>
      new Promise((resolve) => {
        asked.push({
          page,
          answer: async (value) => {
            resolve(value);
            // Resolving only queues the rest of the search's `load`. This wait lets it run, so
            // state and `shown` are settled when the test goes on.
            await new Promise(process.nextTick);
          },
        });
      }),
    show(answer, page) {
      if (page === 1) shown.length = 0;
      shown.push(answer.name);
      // With `follows` set, the key changes inside `show`, which is after the search compared the
      // keys and before it reads the key again.
      filters.key = filters.follows ?? filters.key;
      return page;
    },
    hasMore: (pages) => pages < total,
  });
  return { search, asked, shown, filters };
}

test('pages are asked for one at a time, and one that failed is asked for again', async () => {
  const { search, asked, shown } = setUp(2);
  void search.search();
  // Ignored, because the first page is still loading and the phase is not idle.
  void search.next();
  await asked[0].answer({ name: 'first' });
  void search.next();
  // The call before has already set the phase to `more`, so this one asks for nothing.
  void search.next();
  await asked[1].answer(undefined);
  expect(search.getState()).toEqual({ phase: 'idle', isShown: true, failed: 'more' });
  void search.next();
  // The plain call before it stops at `failed: 'more'`; the retry passes and asks for page 2
  // again, since the count of pages is still 1.
  void search.next(true);
  await asked[2].answer({ name: 'second' });
  // Two pages of two are loaded, so `hasMore(2)` is false and no third request appears.
  void search.next();
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 2]);
  expect(shown).toEqual(['first', 'second']);
});

test('an answer for filters that were changed meanwhile is dropped', async () => {
  const { search, asked, shown, filters } = setUp();
  void search.search();
  filters.key = 'red';
  void search.search();
  await asked[1].answer({ name: 'red cars' });
  // The older answer arrives last. Its turn is 1 while the newest is 2, so it returns before
  // `show`.
  await asked[0].answer({ name: 'all cars' });
  expect(shown).toEqual(['red cars']);
});

test('a list whose answer changes its own filters goes on with the next page', async () => {
  const { search, asked, filters, shown } = setUp();
  filters.key = 'German';
  filters.follows = 'type 2';
  void search.search();
  await asked[0].answer({ name: 'first' });
  void search.next();
  expect(search.getState()).toEqual({ phase: 'more', isShown: true });
  await asked[1].answer({ name: 'second' });
  // The search took over the key `type 2` after the first answer, so nothing differs here and no
  // third request follows.
  await search.follow();
  expect(asked).toHaveLength(2);
  expect(shown).toEqual(['first', 'second']);
});

// The key decides whether the second search is a refresh: `all` equals the loaded key and keeps
// the list in view, `red` does not. For another list, null gives `missing` and undefined gives
// `list`.
test.each([
  ['the same list outlives a failed refresh', 'all', undefined, { isShown: true, failed: 'refresh' }],
  [
    'another list that fails shows nothing of the old one',
    'red',
    undefined,
    { isShown: false, failed: 'list' },
  ],
  ['a list that does not exist says so', 'red', null, { isShown: false, failed: 'missing' }],
])('%s', async (_, key, answer, expected) => {
  const { search, asked, filters } = setUp();
  void search.search();
  await asked[0].answer({ name: 'all cars' });
  filters.key = key;
  void search.search();
  await asked[1].answer(answer);
  expect(search.getState()).toEqual({ phase: 'idle', ...expected });
});

// The later pages survive only if the count is the same and the first page matches by key. An
// empty first page matches any beginning, so it is the false count flag that lets the list become
// empty.
describe('a list searched again', () => {
  test.each([
    ['keeps the pages after an equal first one', ['a', 'b'], true, ['a', 'b', 'c', 'd']],
    ['starts over when others lead it', ['b', 'a'], true, ['b', 'a']],
    ['starts over when there are more or fewer', ['a', 'b'], false, ['a', 'b']],
    ['may have become empty', [], false, []],
  ])('%s', (_, first, isSameCount, expected) =>
    expect(renewFirstPage(['a', 'b', 'c', 'd'], first, isSameCount, (name) => name)).toEqual(expected),
  );
});
