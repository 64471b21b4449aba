/*
 * Compares the file names of this folder: `page.web.ts`, for instance, needs a `page.ts` beside
 * it.
 */
import { readdirSync } from 'node:fs';

test('a file for browsers ends like the one for phones, which hides it otherwise', () => {
  const files = readdirSync(__dirname);
  const forBrowsers = files.filter((name) => /\.web\.tsx?$/.test(name));
  // Without a match the next check would pass on an empty list.
  expect(forBrowsers.length).toBeGreaterThan(0);
  expect(forBrowsers.filter((name) => !files.includes(name.replace('.web', '')))).toEqual([]);
});
