import { useSyncExternalStore } from 'react';

/**
 * A record that lives outside of the store and of any screen. Its fields are replaced, never changed in place;
 * all changes of one turn reach the components as one.
 */
export function createRecord<Fields extends object>(start: Fields) {
  let now: Readonly<Fields> = start;
  let isTelling = false;
  const listeners = new Set<() => void>();

  function tell() {
    if (!isTelling) return;
    isTelling = false;
    listeners.forEach((listener) => listener());
  }
  function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  }
  return {
    get: () => now,
    change(changes: Partial<Fields>) {
      now = { ...now, ...changes };
      if (!isTelling) queueMicrotask(tell);
      isTelling = true;
    },
    /** Tells the components at once: a field that somebody types in can't wait. */
    tell,
    /** What `select` reads, drawn again when it changes. */
    use<Value>(select: (fields: Readonly<Fields>) => Value) {
      const read = () => select(now);
      return useSyncExternalStore(subscribe, read, read);
    },
  };
}
