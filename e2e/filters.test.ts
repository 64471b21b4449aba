/*
 * Checks that the filters chosen for a car search reach the server and can be taken away again.
 * `openBuy` brings the app to the list, the small helpers find visible controls by their label,
 * and `nextSearch` ties a step to the search it causes. Comparing whole lists of searches shows
 * superfluous ones as well as wrong ones.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { journeys, openApp, type App, type Language } from './app';

journeys();

const words = {
  ar: {
    close: 'إغلاق',
    make: 'الشركة الصانعة',
    brand: 'كيا',
    model: 'سيراتو',
    year: /^سنة الصنع/,
    budget: /^الميزانية/,
    from: 'من',
    to: 'إلى',
    search: 'بحث',
    clear: 'مسح الكل',
    pills: ['النوع', '2015', '40000'],
    remove: 'إزالة',
  },
  en: {
    close: 'Close',
    make: 'Make',
    brand: 'Kia',
    model: 'Cerato',
    year: /^Year/,
    budget: /^Your budget/,
    from: 'From',
    to: 'To',
    search: 'Search',
    clear: 'Clear all',
    pills: ['Makes', '2015', '40000'],
    remove: 'Remove',
  },
};

/**
 * Cuts each search down to make, model, lowest year and highest price, in that order, which the
 * expected rows below follow.
 */
const searches = ({ sent }: App) =>
  sent
    .filter(({ path }) => path.includes('/SearchAds'))
    .map(({ body }) => [body.FilterMakes, body.FilterModels, body.MinYear, body.MaxPrice]);

/** The car search that the last step caused; any further one would stand in the way of the next. */
async function nextSearch(app: App, count: number) {
  // `count` includes all searches since the start. With three already sent, a call for the fourth
  // returns everything from index 3 on, so an extra search makes the result longer and the
  // comparison fails.
  await app.page.waitForResponse(
    (response) => response.url().includes('/SearchAds') && searches(app).length >= count,
  );
  return searches(app).slice(count - 1);
}

const button = ({ page }: App, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const section = ({ page }: App, name: RegExp) => page.getByRole('tab', { name }).filter({ visible: true });
const option = ({ page }: App, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).filter({ visible: true }).first();

/**
 * The tab opens with a choice of makes. It is closed again once its options are there, so the
 * tests start at the list with no make chosen.
 */
async function openBuy(language: Language) {
  const app = await openApp({ language });
  await app.page.getByTestId('tab-Buy').click();
  await option(app, words[language].brand).waitFor();
  await button(app, words[language].close).click();
  return app;
}

for (const language of ['ar', 'en'] as const) {
  test(`search by make, model, year and budget, then remove each pill (${language})`, async () => {
    const word = words[language];
    const app = await openBuy(language);
    await button(app, word.make).click();
    await option(app, word.brand).click();
    await option(app, word.model).click();

    await section(app, word.year).click();
    await button(app, word.from).click();
    await button(app, '2015').click();
    await section(app, word.budget).click();
    await button(app, word.to).click();
    await button(app, '40,000').click();
    // What is chosen stands under its section at once.
    await section(app, /2015$/).waitFor();
    await section(app, /40,000$/).waitFor();

    const before = searches(app).length;
    const applied = nextSearch(app, before + 1);
    // The wait has to be set up first, as the answer may come right after the click. The last
    // button of this name is the one taken.
    await button(app, word.search).last().click();
    assert.deepEqual(await applied, [['23', '2303', 2015, 40000]]);

    // What is left after each pill. The first removal takes the model along with the make, since a
    // model can't stand without one; the year and the budget follow.
    const left = [
      [null, null, 2015, 40000],
      [null, null, null, 40000],
      [null, null, null, null],
    ];
    for (const [index, pill] of word.pills.entries()) {
      // The filters made search `before + 1`, so the pills cause numbers `before + 2` to `before +
      // 4`.
      const next = nextSearch(app, before + 2 + index);
      await button(app, `${word.remove} ${pill}`).click();
      assert.deepEqual(await next, [left[index]]);
    }
    await button(app, word.make).waitFor();
    // One search for the filters and three for the pills: choosing options must not have sent any
    // of its own.
    assert.equal(searches(app).length, before + 4);
    assert.deepEqual(app.errors, []);
  });
}

test('"Clear all" stays in Filters, and going back applies what is chosen', async () => {
  const word = words.en;
  const app = await openBuy('en');
  await button(app, word.make).click();
  await option(app, word.brand).click();
  await section(app, /Kia$/).waitFor();
  assert.equal(await option(app, word.brand).isChecked(), true);
  await button(app, word.clear).click();
  // Reading the checkbox also shows that the filters are still open after clearing.
  assert.equal(await option(app, word.brand).isChecked(), false);

  await option(app, 'Toyota').click();
  // The number is taken only now, so that searches sent before this step don't count as the one
  // awaited.
  const applied = nextSearch(app, searches(app).length + 1);
  await app.page.goBack();
  // A single number means that Toyota alone is applied and the cleared Kia hasn't come back.
  assert.match(String((await applied)[0][0]), /^\d+$/);
  await button(app, `${word.remove} Makes`).waitFor();
});
