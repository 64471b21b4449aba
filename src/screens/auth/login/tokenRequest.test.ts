/*
 * Pins how the sign-in request is written and how its answers are read, with `fetch` spied on.
 * Each test queues one response through `answer`, calls `requestToken`, and then checks the
 * recorded request or the settled promise.
 */
import { requestToken } from './tokenRequest';

const fetched = jest.spyOn(globalThis, 'fetch');
/**
 * Serves one call: with nothing queued the spy calls through to the real `fetch`.
 */
const answer = (status: number, body: string) =>
  fetched.mockResolvedValueOnce(new Response(body, { status }));

test('signs of a password reach the server as they were typed, without the main client’s headers', async () => {
  answer(200, '{"access_token":"t"}');
  await requestToken('+962790000003', 'a&b=c+d%20 é');
  const [address, { headers, body } = {}] = fetched.mock.calls[0];
  expect(address).toMatch(/[^/]\/token$/);
  expect(headers).toEqual({
    Accept: 'application/json',
    'Content-Type': 'application/x-www-form-urlencoded',
    Language: 'en',
  });
  // An unescaped plus would be decoded as a space in a form body.
  expect(body).toMatch(/^UserName=%2B962790000003&Password=/);
  expect([...new URLSearchParams(body as string)]).toEqual([
    ['UserName', '+962790000003'],
    ['Password', 'a&b=c+d%20 é'],
    ['grant_type', 'password'],
    ['Language', 'en'],
  ]);
});

test('a refusal is read whatever its status', async () => {
  const refusal = { error: 'confirmation_error', error_description: '12' };
  answer(400, JSON.stringify(refusal));
  await expect(requestToken('a', 'b')).resolves.toEqual(refusal);
});

// The first body is not JSON; the others hold neither a token nor an error description.
test.each([
  ['a web page', 200, '<html>'],
  ['a broken server', 500, '{"Message":"An error has occurred."}'],
  ['an empty record', 200, 'null'],
])('%s signs nobody in', async (_, status, body) => {
  answer(status, body);
  await expect(requestToken('a', 'b')).rejects.toBeTruthy();
});
