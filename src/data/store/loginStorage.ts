import type { LoginUser } from '@/data/types';
import { secureStore } from '@/platform/secureStore';
import { storage } from '@/platform/storage';
import { within } from '@/platform/within';

const LOGIN_KEY = 'loginUser';

/** The record as it is stored on the device. */
let saved: string | null = null;
let lastSave = Promise.resolve();

/** Earlier installs kept the record in plain storage: it moves over once. */
async function moveFromPlainStorage() {
  const text = await storage.getItem(LOGIN_KEY);
  if (text !== null) {
    await secureStore.setItem(LOGIN_KEY, text);
    await storage.removeItem(LOGIN_KEY);
  }
  return text;
}

/** The record of the last run's user: "null" after a sign-out, nothing before the first sign-in. */
export async function readLoginData() {
  const text = (await secureStore.getItem(LOGIN_KEY)) ?? (await moveFromPlainStorage());
  saved ??= text;
  return text;
}

async function save(text: string) {
  saved = text;
  try {
    await secureStore.setItem(LOGIN_KEY, text);
  } catch {
    // The user stays signed in for this run.
    saved = null;
  }
}

/** Saves the signed-in user for the next start; null after a sign-out. A failure is ignored. */
export function storeLoginData(user: LoginUser | null) {
  const text = JSON.stringify(user);
  if (text !== saved) lastSave = save(text);
  return lastSave;
}

/** Resolves once the sign-in is saved and would survive a reload, or after a timeout if the storage hangs. */
export const loginSaved = () => within(2000, lastSave);
