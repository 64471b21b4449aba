import type { SecureStorage } from './secureStorage';
import { storage } from './storage';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const ENTRIES = 'entries';
/** Not a name that an entry could have. */
const KEY_ENTRY = '#key';

const settled = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Some browsers open it slowly or never: callers set a timeout. */
let database: Promise<IDBDatabase> | undefined;
function open() {
  database ??= (async () => {
    const request = indexedDB.open('secure', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(ENTRIES);
    return settled(request);
  })();
  return database;
}

async function entries(mode: IDBTransactionMode) {
  return (await open()).transaction(ENTRIES, mode).objectStore(ENTRIES);
}

/** The key never leaves the browser: scripts can use it, but not read it. */
async function encryptionKey() {
  const saved = await settled<CryptoKey | undefined>((await entries('readonly')).get(KEY_ENTRY));
  if (saved) return saved;
  const created = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been faster.
  const store = await entries('readwrite');
  const other = await settled<CryptoKey | undefined>(store.get(KEY_ENTRY));
  if (!other) await settled(store.put(created, KEY_ENTRY));
  return other ?? created;
}

/** A flag in plain storage, so that users who never signed in don't wait for the database at each start. */
const UNUSED = 'secure/unused';

async function read(name: string) {
  if (await storage.getItem(UNUSED)) return null;
  const store = await entries('readonly');
  const [sealed, count] = await Promise.all([
    settled<Sealed | undefined>(store.get(name)),
    settled(store.count()),
  ]);
  if (!count) await storage.setItem(UNUSED, 'true').catch(() => {});
  if (!sealed) return null;
  const data = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv: sealed.iv },
    await encryptionKey(),
    sealed.data,
  );
  return new TextDecoder().decode(data);
}

async function write(name: string, text: string) {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const data = await crypto.subtle.encrypt(
    { name: 'AES-GCM', iv },
    await encryptionKey(),
    new TextEncoder().encode(text),
  );
  await storage.removeItem(UNUSED);
  await settled((await entries('readwrite')).put({ iv, data } satisfies Sealed, name));
  // Another tab may have found the database empty meanwhile.
  await storage.removeItem(UNUSED);
}

let last: Promise<unknown> = Promise.resolve();
function inTurn<Result>(work: () => Promise<Result>) {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
}

/** Pages without a secure origin have no encryption: there the entries live as long as the page. */
const memory = new Map<string, string>();
const canEncrypt = () => typeof indexedDB !== 'undefined' && !!globalThis.crypto?.subtle;

export const secureStore: SecureStorage = {
  getItem: async (name) => (canEncrypt() ? inTurn(() => read(name)) : (memory.get(name) ?? null)),
  setItem: async (name, text) => {
    if (canEncrypt()) await inTurn(() => write(name, text));
    else memory.set(name, text);
  },
};
