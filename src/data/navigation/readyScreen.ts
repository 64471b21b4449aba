import type { RouteName } from './routes';

let load: (name: RouteName) => void = () => {};

/** The app hands down what fetches a screen's code. */
export const loadScreensWith = (loader: typeof load) => void (load = loader);

/** Fetches the code of a screen that is likely to be opened next. */
export const readyScreen = (name: RouteName) => void load(name);
