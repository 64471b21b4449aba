import type { RouteName } from './routes';

let load: (name: RouteName) => void = () => {};

/** Set at start by `src/app`, which this layer may not import. */
export const loadScreensWith = (loader: typeof load) => void (load = loader);

/** Prefetches the code of a screen that is likely to be opened next. */
export const readyScreen = (name: RouteName) => void load(name);
