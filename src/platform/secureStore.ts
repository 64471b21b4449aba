import * as SecureStore from 'expo-secure-store';

import type { SecureStorage } from './secureStorage';

/** Code points per chunk: at four bytes each, still below the 2 KB that every system accepts. */
const PIECE = /[\s\S]{1,500}/gu;
/** What an entry holds when its text is split into chunks: their set and count. */
const HEAD = /^pieces:([ab]):(\d+)$/;

/** A push can start the app on a locked iPhone, where entries of the default kind can't be read. */
const save = (key: string, text: string) =>
  SecureStore.setItemAsync(key, text, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });

const pieceKey = (key: string, set: string, index: number) => `${key}.${set}${index}`;

async function read(key: string) {
  const entry = await SecureStore.getItemAsync(key);
  const head = entry?.match(HEAD);
  if (!head) return entry;
  const [, set, count] = head;
  const pieces = await Promise.all(
    Array.from({ length: Number(count) }, (_, index) => SecureStore.getItemAsync(pieceKey(key, set, index))),
  );
  return pieces.includes(null) ? null : pieces.join('');
}

/** New chunks never overwrite the current ones, so that an interrupted write leaves the old text intact. */
async function write(key: string, text: string) {
  const current = (await SecureStore.getItemAsync(key).catch(() => null))?.match(HEAD);
  const pieces = text.match(PIECE) ?? [];

  if (pieces.length <= 1) {
    await save(key, text);
  } else {
    const set = current?.[1] === 'a' ? 'b' : 'a';
    for (const [index, piece] of pieces.entries()) {
      await save(pieceKey(key, set, index), piece);
    }
    await save(key, `pieces:${set}:${pieces.length}`);
  }

  for (let index = 0; index < Number(current?.[2] ?? 0); index++) {
    await SecureStore.deleteItemAsync(pieceKey(key, current![1], index));
  }
}

let last: Promise<unknown> = Promise.resolve();
/** One call after the other: a sign-out must not be overtaken by the save before it. */
function inTurn<Result>(work: () => Promise<Result>) {
  const result = last.then(work);
  last = result.catch(() => {});
  return result;
}

export const secureStore: SecureStorage = {
  getItem: (key) => inTurn(() => read(key)),
  setItem: (key, text) => inTurn(() => write(key, text)),
};
