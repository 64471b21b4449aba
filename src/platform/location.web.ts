/*
 * Finds the position through the browser's geolocation and turns its callbacks into one result
 * that never rejects for a refusal. Only after a denial does it query the permission, to tell
 * `denied` from `blocked`.
 */
import { LONGEST_SEARCH, OLDEST_POSITION, type Located, type Refusal } from './locationTypes';

export type { Position, Refusal } from './locationTypes';

/**
 * Keyed by the error codes of the Geolocation API; any other code counts as `failed`.
 */
const REFUSALS: Record<number, Refusal> = { 1: 'denied', 2: 'off', 3: 'timeout' };

/** Browsers prompt only once: after a refusal they deny without asking. */
async function isBlocked() {
  try {
    return (await navigator.permissions.query({ name: 'geolocation' })).state === 'denied';
  } catch {
    // Where the permission cannot be queried, the refusal stays `denied`.
    return false;
  }
}

export async function locate(): Promise<Located> {
  if (!navigator.geolocation) return { refusal: 'failed' };
  const answer = await new Promise<Located>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ position: { latitude, longitude } }),
      ({ code }) => resolve({ refusal: REFUSALS[code] ?? 'failed' }),
      { enableHighAccuracy: true, timeout: LONGEST_SEARCH, maximumAge: OLDEST_POSITION },
    ),
  );
  return answer.refusal === 'denied' && (await isBlocked()) ? { refusal: 'blocked' } : answer;
}

/**
 * Rejects every time, in line with `hasLocationSettings` being false here.
 */
export async function openLocationSettings(_refusal: Refusal) {
  throw new Error('A page cannot open the settings of its browser.');
}

export const hasLocationSettings = false;
