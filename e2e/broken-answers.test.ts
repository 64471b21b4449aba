/*
 * Checks that pages survive server answers of an unexpected shape. Each entry of `allPages` gets a
 * test that intercepts its request, fetches the real answer, lets `changed` rewrite it by one rule
 * of `brokenShapes`, and loads the page with the result. The `errors` list collects across the
 * rules, so the first shape that breaks the page is the one named in the failed assertion.
 */
import assert from 'node:assert/strict';
import { describe, test } from 'node:test';

import { allPages, openFor } from './answeredPages';
import { journeys } from './app';

journeys();

type Json = null | string | number | boolean | Json[] | { [field: string]: Json };

/** The answer with each value changed that the rule has something for. */
const changed = (value: Json, rule: (value: Json) => Json | undefined): Json => {
  const other = rule(value);
  // A replaced value is not searched further, so 'empty entries' turns `[[1], 2]` into `[null]`.
  // Only `undefined` means "go on inside"; `null` is a replacement, which 'empty fields' relies
  // on.
  if (other !== undefined) return other;
  if (Array.isArray(value)) return value.map((entry) => changed(entry, rule));
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([field, inner]) => [field, changed(inner, rule)]));
};

const brokenShapes: Record<string, (value: Json) => Json | undefined> = {
  'records for lists': (value) => (Array.isArray(value) ? {} : undefined),
  'texts for lists': (value) => (Array.isArray(value) ? 'none' : undefined),
  'records for texts': (value) => (typeof value === 'string' ? {} : undefined),
  'lists for texts': (value) => (typeof value === 'string' ? [{ Text: value }] : undefined),
  'empty entries': (value) => (Array.isArray(value) ? [null] : undefined),
  'empty fields': (value) => (value && typeof value === 'object' ? undefined : null),
};

// They share nothing but the server's data, which they leave as they are.
describe('each page', { concurrency: 2 }, () => {
  for (const [name, path, request] of allPages) {
    test(`${name}: an answer of another shape ends neither the page nor the next start`, async () => {
      const { page, url, errors, address } = await openFor(path);
      page.on('console', (message) => {
        if (/TypeError|RangeError/.test(message.text())) errors.push(message.text());
      });
      for (const [shape, rule] of Object.entries(brokenShapes)) {
        // The answer of the page before can still be on its way.
        await page.unrouteAll({ behavior: 'ignoreErrors' });
        await page.route(request, async (route) => {
          const response = await route.fetch();
          await route.fulfill({ response, json: changed((await response.json()) as Json, rule) });
        });
        // The wait starts before the navigation, or a quick answer could be missed.
        const answered = page.waitForResponse(request);
        await page.goto(address);
        await answered;
        await page.waitForTimeout(300);
        assert.deepEqual(errors, [], shape);
        assert.doesNotMatch(await page.locator('body').ariaSnapshot(), /object Object/, shape);
      }
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      // Starts once more with real answers, so anything kept from the broken ones would show up
      // here.
      await page.goto(url);
      await page.getByText('What are you looking for?').waitFor();
      assert.deepEqual(errors, []);
    });
  }
});
