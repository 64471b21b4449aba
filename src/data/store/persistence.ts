import { createAction, type Reducer, type Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';

import { settle, type AnyShape } from '@/data/api/shape';
import { plainOf } from '@/data/utils/values';
import { storage } from '@/platform/storage';
import { within } from '@/platform/within';

import type { RootState } from '.';
import { SAVED, STORED_AS } from './savedSlices';

type SliceName = keyof typeof SAVED;
const NAMES = Object.keys(SAVED) as SliceName[];
type Slices = Partial<Record<SliceName, object>>;

/** A start waits no longer than this for the saved slices. */
const RESTORE_LIMIT = 3000;
const WRITE_DELAY = 300;

const deviceKey = (name: SliceName) => `root/${STORED_AS[name]}`;

/** Only the first page of search results is persisted: the next start shows it while it searches. */
const LONG_LISTS = ['ads', 'freeZoneAds'];
const KEPT = 15;

/** Every start would read and write it, though it mostly repeats other persisted lists. */
const NOT_PERSISTED = 'brandPickerArray';

function toText(slice: object) {
  const fields = Object.entries(slice).filter(([field]) => field !== NOT_PERSISTED);
  const own = fields.map(([field, value]) =>
    LONG_LISTS.includes(field) && Array.isArray(value) ? [field, value.slice(0, KEPT)] : [field, value],
  );
  return JSON.stringify({ own: Object.fromEntries(own) });
}

type Copy = {
  own: Record<string, unknown>;
  /** Earlier versions stored a list shared by several fields only once: this names the other fields. */
  same?: Record<string, string>;
};

/**
 * Reads only the current slice's fields; those that the stored copy lacks, or has with another type, keep
 * their value.
 */
function fromText(text: string, slice: object, shape: AnyShape) {
  const { own, same = {} } = JSON.parse(text) as Copy;
  const fields = Object.entries(slice);
  const copy = settle(Object.fromEntries(fields.map(([field]) => [field, own[same[field] ?? field]])), shape);
  // A slice's shape names all of its lists and records, so any other field must be a plain value.
  const stored = (field: string) => (field in Object(shape) ? copy[field] : plainOf(copy[field]));
  return Object.fromEntries(fields.map(([field, value]) => [field, stored(field) ?? value]));
}

const restored = createAction<Slices>('store/restored');

/** Clears the slices that cache server responses, and with them their persisted copies. */
export const forgetSavedAnswers = createAction('store/forgotten');
const ANSWERS: (keyof RootState)[] = [
  'home',
  'carResults',
  'meta',
  'comparison',
  'dealershipPage',
  'dealerships',
  'news',
  'offers',
  'parts',
  'showroomPage',
  'showrooms',
];

/** Resets every slice but those listed here, so a new slice counts as the user's own. */
export const forgetUserSlices = createAction('store/userLeft');
const OUTLIVE_THE_USER: (keyof RootState)[] = [
  'localization',
  'login',
  'permissions',
  'meta',
  'proPackage',
  'home',
  'carResults',
  'dealerships',
  'showrooms',
  'news',
  'offers',
];

/** Wraps the reducer, so that restoring replaces each persisted slice as a whole. */
export const restorable =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    if (restored.match(action)) return { ...state, ...action.payload } as State;
    if (forgetUserSlices.match(action)) {
      const kept = Object.entries(state ?? {}).filter(([name]) =>
        OUTLIVE_THE_USER.includes(name as keyof RootState),
      );
      return reducer(Object.fromEntries(kept) as State, action);
    }
    if (!forgetSavedAnswers.match(action)) return reducer(state, action);
    return reducer(
      { ...state, ...Object.fromEntries(ANSWERS.map((name) => [name, undefined])) } as State,
      action,
    );
  };

/** Restores the persisted slices, and saves their changes from then on. */
export async function restore(store: Store) {
  /** The slices as last saved, with their JSON; a slice in its initial state needs no saving. */
  const initial = store.getState() as Required<Slices>;
  const saved: Slices = { ...initial };
  const texts: Partial<Record<SliceName, string>> = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = Promise.resolve();

  async function read() {
    const slices: Slices = {};
    await Promise.all(
      NAMES.map(async (name) => {
        try {
          const text = await storage.getItem(deviceKey(name));
          if (!text) return;
          slices[name] = fromText(text, initial[name], SAVED[name]);
          texts[name] = text;
        } catch {
          // An unreadable slice keeps its initial state.
        }
      }),
    );
    return slices;
  }

  async function write() {
    const slices: Slices = store.getState();
    for (const name of NAMES) {
      const slice = slices[name];
      if (!slice || slice === saved[name]) continue;
      try {
        // Most responses are the same as at the last start, and need no write.
        const text = toText(slice);
        if (text !== texts[name]) await storage.setItem(deviceKey(name), text);
        texts[name] = text;
        saved[name] = slice;
      } catch {
        // Storage is full: the old copy stays, and the next change retries.
      }
    }
  }

  function flush() {
    clearTimeout(timer);
    timer = undefined;
    lastWrite = lastWrite.then(write);
  }

  function save() {
    const slices: Slices = store.getState();
    if (NAMES.some((name) => slices[name] !== saved[name])) timer ??= setTimeout(flush, WRITE_DELAY);
  }

  const slices = (await within(RESTORE_LIMIT, read())) ?? {};
  Object.assign(saved, slices);
  store.dispatch(restored(slices));
  save();
  store.subscribe(save);
  AppState.addEventListener('change', (state) => {
    if (state !== 'active' && timer) flush();
  });
}
