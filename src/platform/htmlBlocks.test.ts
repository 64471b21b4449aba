/*
 * Tests how HTML becomes stacked blocks, by sending it through parseHtml and then htmlBlocks with
 * one fixed set of looks. The first table compares the blocks written as a string, the second
 * looks at the style of the last run of text, and the last test checks box styles and links.
 */
import { htmlBlocks, type HtmlBlock } from './htmlBlocks';
import { parseHtml } from './parseHtml';

/**
 * The expected values below rest on these: 1.5em of the base size 14 is 21, and `end` means right
 * because the layout runs from left to right.
 */
const looks = {
  base: { fontSize: 14, fontFamily: 'Regular', color: 'black' },
  tags: { b: { fontFamily: 'Bold' }, ul: { paddingLeft: 20 }, a: { color: 'blue' } },
  classes: { 'ql-align-center': { textAlign: 'center' }, 'ql-indent-1': { paddingLeft: 24 } },
  isRightToLeft: false,
} as const;
const layOut = (html: string) => htmlBlocks(parseHtml(html), looks);

/** Lines of text as they stand on the screen; boxes in brackets. */
const shown = (blocks: HtmlBlock[]): string =>
  blocks
    .map((block) => {
      if (block.kind === 'text') return block.texts.map(({ text }) => text).join('');
      // The marker stands directly before the content, so a list with the single entry A reads
      // [[•A]]: the outer brackets are the list, the inner ones its entry.
      if (block.kind === 'box') return `[${block.marker?.text ?? ''}${shown(block.blocks)}]`;
      return block.kind === 'rule' ? '---' : `<${block.address}>`;
    })
    .join('|');

// In the first case the runs become "A ", "clean " and "car ": a space after a space is dropped,
// and the end of the paragraph takes the last one.
test.each([
  ['spaces count once, over all elements', ' A <b> clean </b>\n car ', 'A clean car'],
  ['spaces between paragraphs count nothing', '<p>A</p>\n <p>B</p>', '[A]|[B]'],
  ['breaks', 'A<br> B<br>', 'A\nB'],
  ['an empty line stays', '<p>A</p><p><br></p><p>B</p>', '[A]|[ ]|[B]'],
  ['spaces that must not break stay', '<p>A&nbsp; B</p>', '[A\u00a0 B]'],
  ['text as it was typed', '<pre>A\n  B</pre>', '[A\n  B]'],
  ['text beside paragraphs', 'A<div>B<p>C</p>D</div>E', 'A|[B|[C]|D]|E'],
  ['lists', '<ul><li>A</li> <li>B</li></ul><ol start="3"><li>C</li></ol>', '[[•A]|[•B]]|[[3.C]]'],
  [
    'lists by letters, in each other',
    '<ol type="a"><li>A<ul><li>B</li></ul></li><li>C</li></ol>',
    '[[a.A|[[•B]]]|[b.C]]',
  ],
  ['pictures, maps and rules', 'A<img src="b.png">C<hr><iframe src="d"></iframe>', 'A|<b.png>|C|---|<d>'],
  ['tables', '<table><tbody><tr><td>A</td><td>B</td></tr></tbody></table>', '[[[[A]|[B]]]]'],
])('%s', (_, html, expected) => expect(shown(layOut(html))).toBe(expected));

test.each([
  ['<b>A</b>', { fontFamily: 'Bold' }],
  ['<span style="font-weight:700;font-size:1.5em">A</span>', { fontFamily: 'Bold', fontSize: 21 }],
  ['<b><span style="font-weight:normal">A</span></b>', { fontFamily: 'Regular' }],
  ['<u>A<s>B</s></u>', { textDecorationLine: 'underline line-through' }],
  ['<p class="ql-align-center"><i>A</i></p>', { textAlign: 'center', fontStyle: 'italic' }],
  ['<div style="text-align:end;color:red"><p>A</p></div>', { textAlign: 'right', color: 'red' }],
])('the look of %s', (html, expected) => {
  // Follows the last block down through the boxes, because inherited styles show only on the text
  // inside.
  const lastText = (blocks: HtmlBlock[]): object | undefined => {
    const last = blocks.at(-1);
    return last?.kind === 'box'
      ? lastText(last.blocks)
      : last?.kind === 'text'
        ? last.texts.at(-1)?.style
        : undefined;
  };
  // Only the listed properties are compared, so what comes from the base style may be there too.
  expect(lastText(layOut(html))).toMatchObject(expected);
});

test('boxes keep what is theirs, and links reach what stands in them', () => {
  expect(layOut('<p class="ql-indent-1">A</p>')).toMatchObject([{ kind: 'box', style: { paddingLeft: 24 } }]);
  expect(layOut('<a href="https://a.example"><img src="b.png"><b>C</b></a>')).toMatchObject([
    { kind: 'picture', link: 'https://a.example' },
    { texts: [{ text: 'C', link: 'https://a.example', style: { color: 'blue' } }] },
  ]);
});
