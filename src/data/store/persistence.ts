import type { Reducer } from '@reduxjs/toolkit';
import { AppState } from 'react-native';
import { persistReducer } from 'redux-persist';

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
type Slices = Partial<Record<(typeof SAVED)[number], object>>;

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

function fromText(text: string | null): object | undefined {
  if (!text) return undefined;
  const { own, same } = JSON.parse(text) as { own: Record<string, unknown>; same: Record<string, string> };
  return Object.entries(same).reduce((slice, [field, first]) => ({ ...slice, [field]: own[first] }), {
    ...own,
  });
}

function createSaver(initial: Slices) {
  /** The slices as the device has them; an initial one needs no copy. */
  const saved: Slices = { ...initial };
  let latest: Slices = saved;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite = Promise.resolve();

  async function write() {
    for (const name of SAVED) {
      const slice = latest[name];
      if (!slice || slice === saved[name]) continue;
      try {
        await storage.setItem(deviceKey(name), toText(slice));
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

  AppState.addEventListener('change', (state) => {
    if (state !== 'active' && timer) flush();
  });

  async function read() {
    const restored: Slices = {};
    await Promise.all(
      SAVED.map(async (name) => {
        try {
          const slice = fromText(await storage.getItem(deviceKey(name)));
          if (slice) restored[name] = slice;
        } catch {
          // An unreadable slice starts anew.
        }
      }),
    );
    return restored;
  }

  return {
    async restore() {
      const restored = (await within(RESTORE_LIMIT, read())) ?? {};
      Object.assign(saved, restored);
      return restored;
    },
    save(slices: Slices) {
      latest = { ...slices };
      if (SAVED.some((name) => latest[name] !== saved[name])) timer ??= setTimeout(flush, WRITE_DELAY);
    },
  };
}

/** Brings the saved slices back at start, each as a whole, and keeps their copies up to date. */
export function persisted<State>(reducer: Reducer<State>) {
  const saver = createSaver(reducer(undefined, { type: '' }) as Slices);
  return persistReducer<State>(
    {
      key: 'root',
      whitelist: [...SAVED],
      // `restore` keeps its own limit.
      timeout: 0,
      getStoredState: saver.restore as () => Promise<any>,
      // The saver gets the slices themselves and turns only changed ones into text.
      serialize: false,
      storage: {
        getItem: async () => null,
        setItem: async (_: string, slices: Slices) => saver.save(slices),
        removeItem: async () => {},
      },
    },
    reducer,
  );
}
