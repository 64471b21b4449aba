/*
 * Tests the splitting of long texts and the order of calls against a map in place of the device's
 * storage. The fake enforces limits on size and key names, so a chunk that is too large fails the
 * write.
 */
import * as SecureStore from 'expo-secure-store';

import { secureStore } from './secureStore';

/**
 * Jest moves the mock above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockEntries = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: jest.fn(async (key: string) => mockEntries.get(key) ?? null),
  setItemAsync: jest.fn(async (key: string, text: string) => {
    // Counts bytes, not characters: 500 code points of four bytes make 2000 and still fit.
    if (Buffer.byteLength(text) > 2048) throw new Error('too large');
    if (!/^[\w.-]+$/.test(key)) throw new Error('bad key');
    mockEntries.set(key, text);
  }),
  deleteItemAsync: jest.fn(async (key: string) => mockEntries.delete(key)),
}));

const long = (letter: string) => letter.repeat(3000);

beforeEach(() => mockEntries.clear());

// The leading `x` puts each emoji's surrogate pair at an odd index, so cutting at an even number
// of UTF-16 units would break one.
test.each(['null', '', long('س'), `x${long('🚗')}`])('gives back what it was given', async (text) => {
  await secureStore.setItem('loginUser', text);
  expect(await secureStore.getItem('loginUser')).toBe(text);
});

// The first two calls are not awaited; the queue still runs them in order. Each write removes the
// chunks of the one before, so only the short entry remains.
test('a sign-out right after a save wins and leaves no piece behind', async () => {
  secureStore.setItem('loginUser', long('a'));
  secureStore.setItem('loginUser', long('b'));
  await secureStore.setItem('loginUser', 'null');
  expect([...mockEntries]).toEqual([['loginUser', 'null']]);
});

test('a write that breaks off leaves the old text', async () => {
  await secureStore.setItem('loginUser', long('a'));
  const working = jest.mocked(SecureStore.setItemAsync).getMockImplementation()!;
  // The first new chunk is stored and the second fails. The entry itself is written last, so it
  // still points to the old set.
  jest
    .mocked(SecureStore.setItemAsync)
    .mockImplementationOnce(working)
    .mockRejectedValueOnce(new Error('killed'));
  await expect(secureStore.setItem('loginUser', long('b'))).rejects.toThrow('killed');
  expect(await secureStore.getItem('loginUser')).toBe(long('a'));
});
