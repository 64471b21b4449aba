import { createAction, type Reducer, type Store } from '@reduxjs/toolkit';
import { AppState } from 'react-native';

import { cleanAnswer } from '@/data/api/cleanAnswer';
import { storage } from '@/platform/storage';
import { within } from '@/platform/within';

/** The slices that outlive the app; the small ones first, in case the storage is nearly full. */
const SAVED = [
  'localization',
  'getUserPermissionsReducer',
  'homeReducer',
  'buyReducer',
  'mobileMetaReducer',
] as const;
type SliceName = (typeof SAVED)[number];
type Slices = Partial<Record<SliceName, object>>;

/** A start waits no longer than this for the saved slices. */
const RESTORE_LIMIT = 3000;
const WRITE_DELAY = 300;

const deviceKey = (name: string) => `root/${name}`;

/** Of the search results the first page is kept: the next start shows it while it searches. */
const LONG_LISTS = ['ads', 'freeZoneAds'];
const KEPT = 15;

/** Several fields of a slice may hold one list: it is written once. */
function toText(slice: object) {
  const own: Record<string, unknown> = {};
  const same: Record<string, string> = {};
  const fields = new Map<unknown, string>();
  for (const [field, whole] of Object.entries(slice)) {
    const value = LONG_LISTS.includes(field) && Array.isArray(whole) ? whole.slice(0, KEPT) : whole;
    const first = fields.get(value);
    if (first !== undefined && value && typeof value === 'object') {
      same[field] = first;
    } else {
      own[field] = value;
      fields.set(value, field);
    }
  }
  return JSON.stringify({ own, same });
}

function fromText(text: string): object {
  const { own, same } = JSON.parse(text) as { own: Record<string, unknown>; same: Record<string, string> };
  const slice = { ...own };
  for (const [field, first] of Object.entries(same)) slice[field] = own[first];
  return slice;
}

const restored = createAction<Slices>('store/restored');

/** Empties the slices that hold answers of the server, and with them their copies. */
export const forgetSavedAnswers = createAction('store/forgotten');
const ANSWERS = [
  'homeReducer',
  'buyReducer',
  'mobileMetaReducer',
  'ComparisonReducer',
  'DealerPublicReducer',
  'dealerShipReducer',
  'NewsReducer',
  'OffersReducer',
  'PartsReducer',
  'showRoomPublicPReducer',
  'showRoomReducer',
];

/** Lets the saved slices take their places, each as a whole. */
export const restorable =
  <State extends object>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) => {
    if (restored.match(action)) return { ...state, ...action.payload } as State;
    if (!forgetSavedAnswers.match(action)) return reducer(state, action);
    return reducer(
      { ...state, ...Object.fromEntries(ANSWERS.map((name) => [name, undefined])) } as State,
      action,
    );
  };

/** Brings the saved slices back, and keeps their copies up to date from then on. */
export async function restore(store: Store) {
  /** The slices and their texts as the device has them; an initial one needs no copy. */
  const initial = store.getState() as Required<Slices>;
  const saved: Slices = { ...initial };
  const texts: Partial<Record<SliceName, string>> = {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = Promise.resolve();

  async function read() {
    const slices: Slices = {};
    await Promise.all(
      SAVED.map(async (name) => {
        try {
          const text = await storage.getItem(deviceKey(name));
          if (!text) return;
          // A copy of another version may lack fields that the screens count on.
          slices[name] = { ...initial[name], ...cleanAnswer(fromText(text), true) };
          texts[name] = text;
        } catch {
          // An unreadable slice starts anew.
        }
      }),
    );
    return slices;
  }

  async function write() {
    const slices: Slices = store.getState();
    for (const name of SAVED) {
      const slice = slices[name];
      if (!slice || slice === saved[name]) continue;
      try {
        // Most answers repeat what the last start got.
        const text = toText(slice);
        if (text !== texts[name]) await storage.setItem(deviceKey(name), text);
        texts[name] = text;
        saved[name] = slice;
      } catch {
        // No room: the stored copy stays, and the next change tries again.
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
    if (SAVED.some((name) => slices[name] !== saved[name])) timer ??= setTimeout(flush, WRITE_DELAY);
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
