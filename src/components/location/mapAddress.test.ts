import { mapAddress } from './mapAddress';

const address = 'https://www.google.com/maps/embed?pb=!1m18!2sAmman';
const embed = (src: string) => `<iframe src="${src}" width="600"></iframe>`;

test('takes nothing but the address out of an embed code', () => {
  expect(mapAddress(`<script>steal()</script>${embed(`${address}&amp;hl=ar`)}<img onerror=x>`)).toBe(
    `${address}&hl=ar`,
  );
});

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
