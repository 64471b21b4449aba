import { resetFilters } from '@/data/filters';
import type { PushPayload } from '@/data/types';

import { navigate, navigationRef, openFloor, push, type RouteName } from '.';
import { isTab, routeOf } from './routes';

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

/** Opens the screen that a push message names, over what is open. */
export function openPayload(payload: PushPayload) {
  if (!navigationRef.isReady()) return;
  const target = targetOf(payload);
  const isOpened = payload.navAction === 'navigate' || payload.navAction === 'push';
  if (!target || !isOpened) return;
  if (routeOf(target.name)?.isList) resetFilters();
  const open = target.name === 'BottomTabs' ? navigate : push;
  openFloor(() => open(target.name, target.params));
}
