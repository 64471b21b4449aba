import { useEffect, useSyncExternalStore } from 'react';

let layers = 0;
const listeners = new Set<() => void>();
function add(change: 1 | -1) {
  layers += change;
  listeners.forEach((listener) => listener());
}

/** Counts a layer for as long as it is drawn. */
export function useOpenLayer(isDrawn: boolean) {
  useEffect(() => {
    if (!isDrawn) return;
    add(1);
    return () => add(-1);
  }, [isDrawn]);
}

/** Whether any dialog, sheet or menu is open. Dialogs that open unasked wait until none is. */
export const useIsLayerOpen = () =>
  useSyncExternalStore(
    (changed) => {
      listeners.add(changed);
      return () => void listeners.delete(changed);
    },
    () => layers > 0,
    () => false,
  );
