import { renewFirstPage } from './directories';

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
