import { useSyncExternalStore } from 'react';

/**
 * A small observable state outside of the store and of any screen. Its fields are replaced, never mutated;
 * changes made in the same tick reach the components as one update.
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
    /** Notifies the components synchronously: a controlled text input can't wait. */
    tell,
    /** A hook for what `select` reads; re-renders when that changes. */
    use<Value>(select: (fields: Readonly<Fields>) => Value) {
      const read = () => select(now);
      return useSyncExternalStore(subscribe, read, read);
    },
  };
}
