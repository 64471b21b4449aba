import { lazy, type ComponentType } from 'react';

/** A screen whose code is fetched when it is first opened. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  return lazy(async () => ({ default: await load() }));
}
