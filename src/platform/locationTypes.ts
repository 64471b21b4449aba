export type Position = { latitude: number; longitude: number };

/**
 * Why there is no position. `denied`: the user may be asked again; `blocked`: only the settings can change
 * it; `off`: location services are off.
 */
export type Refusal = 'denied' | 'blocked' | 'off' | 'timeout' | 'failed';

export type Located =
  { position: Position; refusal?: undefined } | { refusal: Refusal; position?: undefined };

/** Milliseconds. */
export const LONGEST_SEARCH = 50_000;
/** The maximum age of a cached position. */
export const OLDEST_POSITION = 10_000;
