// A user leaves by signing out, or when their sign-in has ended and a guest or another user goes on.

let count = 0;
const listeners = new Set<() => void>();

/** How many users have left since the start; work begun at a lower count belongs to a previous user. */
export const usersLeft = () => count;

/**
 * For state outside of the store and of screens: a draft, a cache, a shared request. Requests that are
 * still running then never settle, so whoever keeps their promise must let go of it here.
 */
export function onUserLeft(forget: () => void) {
  listeners.add(forget);
  return () => void listeners.delete(forget);
}

export function announceUserLeft() {
  count += 1;
  listeners.forEach((forget) => forget());
}
