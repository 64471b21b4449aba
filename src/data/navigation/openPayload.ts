import type { PushPayload } from '@/data/types';

import { navigate, navigationRef, popRoot, push, replace, type RouteName } from '.';
import { isTab } from './routes';

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The route and parameters of a push message; nothing when it names no screen or carries broken data. */
function targetOf({ screenName, dataObj }: PushPayload) {
  const names = navigationRef.getRootState()?.routeNames ?? [];
  if (!screenName || !(names.includes(screenName) || isTab(screenName))) return undefined;
  try {
    const params: unknown = dataObj ? JSON.parse(dataObj) : undefined;
    if (params !== undefined && !isRecord(params)) return undefined;
    return { name: screenName as RouteName, params: params as undefined };
  } catch {
    return undefined;
  }
}

/**
 * Opens the screen that a push message names. Tapped while the app is in the foreground, it replaces a top
 * screen of the same name. Tapped from outside, it first returns to the tabs if such a screen is open.
 */
export function openPayload(payload: PushPayload, { isInFront = false } = {}) {
  if (!navigationRef.isReady()) return;
  const target = targetOf(payload);
  if (!target) return;
  const { name, params } = target;
  if (payload.navAction === 'navigate') navigate(name, params);
  if (payload.navAction !== 'push') return;

  const open = navigationRef.getRootState()!.routes.map((route) => route.name as RouteName);
  if (isInFront && open[open.length - 1] === name) return replace(name, params);
  if (!isInFront && open.includes(name)) popRoot(Infinity);
  push(name, params);
}
