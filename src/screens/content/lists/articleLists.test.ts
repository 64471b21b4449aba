/*
 * Checks how the news and offers searches page through a listing, using a faked GET and the real
 * store. The helper loads the first page, keeps asking for more and returns the query strings that
 * were sent, so each test judges the paging by its requests.
 */
import { apiClient } from '@/data/api/clients';
import { store } from '@/data/store';
import { clearArticleTag, setArticleTag } from '@/data/store/articleTag';
import type { PagedSearch } from '@/components/lists/pagedSearch';

import { news, offers } from './articleLists';

/** The pages asked for while the list's end is reached again and again; `withdrawn` of the articles are gone. */
async function readToTheEnd(list: PagedSearch, TotalCount: number, pageSize: number, withdrawn = 0) {
  const get = jest.spyOn(apiClient, 'get').mockReset();
  get.mockImplementation(async (path) => {
    const page = Number(/PageNO=(\d+)/.exec(path)![1]);
    // For a count of 21 with one article withdrawn, page 3 gets min(10, 21 - 1 - 20) = 0 articles,
    // while TotalCount still says 21.
    const length = Math.max(0, Math.min(pageSize, TotalCount - withdrawn - (page - 1) * pageSize));
    const articles = Array.from({ length }, (_, index) => ({ ArticleID: page * 100 + index }));
    return { status: 200, data: { TotalCount, articles, articleTags: [{ ArticleTagID: page }] } };
  });
  await list.search();
  // No case here needs more than three pages, so a search that fails to stop shows up as extra
  // requests.
  for (let turn = 0; turn < 5; turn++) await list.next();
  return get.mock.calls.map(([path]) => path.split('?')[1]);
}

const query = (page: number, tag: string, isOffer: boolean) =>
  `PageNO=${page}&UserID=undefined&SEOTag=${tag}&IsHotOffer=${isOffer}`;

// Both searches read the tag from the shared store, so one left over from another test would
// change their queries.
beforeEach(() => void store.dispatch(clearArticleTag()));

test('news are loaded until all are there, with the tags of every page', async () => {
  expect(await readToTheEnd(news, 25, 10)).toEqual([1, 2, 3].map((page) => query(page, 'undefined', false)));
  const { articles, articleTags } = store.getState().news;
  expect(articles).toHaveLength(25);
  expect(articleTags.map((tag) => tag.ArticleTagID)).toEqual([1, 2, 3]);
});

test('an article that is withdrawn meanwhile does not make the news endless', async () => {
  // The empty third page must be the last one asked for; in the next line the same page holds the
  // 21st article.
  expect(await readToTheEnd(news, 21, 10, 1)).toHaveLength(3);
  expect(await readToTheEnd(news, 21, 10)).toHaveLength(3);
});

test.each([
  [20, 2],
  [25, 3],
])('%i offers are %i pages', async (total, pages) => {
  expect(await readToTheEnd(offers, total, 10)).toHaveLength(pages);
});

test('a tag chosen in the news narrows the offers and holds further pages back', async () => {
  store.dispatch(setArticleTag({ pillID: 4, pillSEOTag: null }));
  // Without the tag, 25 offers would take three requests.
  expect(await readToTheEnd(offers, 25, 10)).toEqual([query(1, '4', true)]);
});
