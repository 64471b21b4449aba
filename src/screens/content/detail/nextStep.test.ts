/*
 * Checks which links count as an offer's closing step and what remains of the text without them.
 */
import { splitNextStep } from './nextStep';

const gap = '<p><br></p>';
/**
 * The escaped ampersands show that both address and label come out decoded.
 */
const link = '<p><a href="https://a.example/x?a=1&amp;b=2">Book &amp; go</a></p>';

test.each([
  ['a link at the end', `<p>A</p>${gap}${link}`, '<p>A</p>', 'https://a.example/x?a=1&b=2'],
  ['empty lines after it', `<p>A</p>${link}${gap}`, '<p>A</p>', 'https://a.example/x?a=1&b=2'],
  ['a link before other text', `${link}<p>A</p>`, `${link}<p>A</p>`, undefined],
  ['words beside the link', '<p>A <a href="/b">B</a></p>', expect.stringContaining('<p>A <a'), undefined],
  [
    'a link that must not be opened',
    '<p>A</p><p><a href="javascript:b">B</a></p>',
    expect.anything(),
    undefined,
  ],
  ['no text', null, '', undefined],
])('%s', (_, html, text, address) => {
  const split = splitNextStep(html);
  expect([split.text, split.next?.address]).toEqual([text, address]);
  // Rows without a closing link have no label to check.
  if (split.next) expect(split.next.label).toBe('Book & go');
});
