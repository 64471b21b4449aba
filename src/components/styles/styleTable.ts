import { getFrame } from '@/data/constants';

/**
 * Named styles whose measures follow the window. Read them inside `createStyles` or while drawing:
 * they are built anew after each change of the window.
 */
export function styleTable<Table extends object, Fixed extends object = object>(
  make: () => Table,
  fixed = {} as Fixed,
) {
  let table: Table;
  let builtFor: object | undefined;
  return new Proxy(fixed as Fixed & Table, {
    get(target, key) {
      if (key in target) return target[key as keyof typeof target];
      if (builtFor !== getFrame()) {
        builtFor = getFrame();
        table = make();
      }
      return table[key as keyof Table];
    },
  });
}
