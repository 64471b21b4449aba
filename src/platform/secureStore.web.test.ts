/*
 * Tests the encrypted browser store against a small in-memory IndexedDB and Node's Web Crypto.
 * Each `load` evaluates the module afresh, as a page reload would, while the `entries` map carries
 * over what was saved and lets a test look at it directly.
 */
import { webcrypto } from 'node:crypto';

/** As much of a database as one object store needs. */
function createDatabase() {
  const entries = new Map<string, unknown>();
  // The caller attaches its callbacks after it has the request, so the work waits for a timer.
  // `result` is set before the callbacks run, because both read it.
  const answer = (work: () => unknown) => {
    const request: { result?: unknown; onsuccess?: () => void; onupgradeneeded?: () => void } = {};
    setTimeout(() => {
      request.result = work();
      request.onupgradeneeded?.();
      request.onsuccess?.();
    });
    return request;
  };
  const objectStore = () => ({
    get: (key: string) => answer(() => entries.get(key)),
    count: () => answer(() => entries.size),
    put: (value: unknown, key: string) => answer(() => entries.set(key, value)),
  });
  const database = { createObjectStore: () => {}, transaction: () => ({ objectStore }) };
  return { entries, indexedDB: { open: () => answer(() => database) } };
}

function load(globals: object) {
  Object.entries(globals).forEach(([name, value]) =>
    Object.defineProperty(globalThis, name, { value, configurable: true, writable: true }),
  );
  // `isolateModules` runs its callback at once, so `module` is set before the return. The new copy
  // has no open database and an empty `memory`.
  let module!: typeof import('./secureStore.web');
  jest.isolateModules(() => {
    module = jest.requireActual('./secureStore.web');
  });
  return module.secureStore;
}

const record = '{"access_token":"secret","FirstName":"سلمى"}';

test('keeps records encrypted with a key that scripts cannot read, also over a reload', async () => {
  const { entries, indexedDB } = createDatabase();
  const before = load({ indexedDB, crypto: webcrypto });
  // This read finds no entries and sets the flag that skips the database. `setItem` has to clear
  // it, or later reads would give null.
  expect(await before.getItem('loginUser')).toBeNull();
  await before.setItem('loginUser', record);

  const after = load({ indexedDB, crypto: webcrypto });
  expect(await after.getItem('loginUser')).toBe(record);

  const key = entries.get('#key') as CryptoKey;
  expect(key.extractable).toBe(false);
  const { data } = entries.get('loginUser') as { data: ArrayBuffer };
  expect(Buffer.from(data).toString()).not.toContain('secret');
});

test('without encryption a record lives in memory only', async () => {
  const { entries, indexedDB } = createDatabase();
  // Without `crypto.subtle` the store must not use the database, although `indexedDB` is there.
  const page = load({ indexedDB, crypto: {} });
  await page.setItem('loginUser', record);
  expect(await page.getItem('loginUser')).toBe(record);
  expect(entries.size).toBe(0);
  expect(await load({ indexedDB, crypto: {} }).getItem('loginUser')).toBeNull();
});
