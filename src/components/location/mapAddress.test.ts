/*
 * Checks that `mapAddress` returns the bare map address from a pasted embed code and undefined for
 * anything else. The cases are built by wrapping an address in a one-line iframe and then changing
 * one part of it.
 */
import { mapAddress } from './mapAddress';

const address = 'https://www.google.com/maps/embed?pb=!1m18!2sAmman';
const embed = (src: string) => `<iframe src="${src}" width="600"></iframe>`;

test('takes nothing but the address out of an embed code', () => {
  expect(mapAddress(`<script>steal()</script>${embed(`${address}&amp;hl=ar`)}<img onerror=x>`)).toBe(
    `${address}&hl=ar`,
  );
});

// The quotes arrive escaped and leave percent-encoded. Decoded to plain quotes, they would fail
// the address pattern.
test("a quote in a place's name cuts nothing off", () =>
  expect(mapAddress(embed(`${address}&#39;s%20&quot;Hill&quot;!5e0`))).toBe(
    `${address}%27s%20%22Hill%22!5e0`,
  ));

// Covers a bare address, line breaks inside the tag, plain http, lookalike hosts, a path that
// climbs out of the embed folder and unequal quotes. The host with a hyphen shows that the dots in
// the origin match only dots.
test.each([
  [''],
  [null],
  [address],
  [embed(address).replace(' width', '\nwidth')],
  [embed(address).replace(' src', '\nsrc')],
  [embed('http://www.google.com/maps/embed?pb=1')],
  [embed('https://www.google.com.evil.example/maps/embed?pb=1')],
  [embed('https://www.google.com/maps/embed/../../url?q=https://evil.example')],
  [embed('https://www.google.com/maps/embedded?pb=1')],
  [embed('https://www-google.com/maps/embed?pb=1')],
  [embed(`javascript:alert('${address}')`)],
  [`<iframe src='${address}"onload="steal()'></iframe>`],
])('draws no map for %j', (code) => expect(mapAddress(code)).toBeUndefined());
