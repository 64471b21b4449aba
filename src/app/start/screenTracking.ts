/*
 * Tells analytics which screen is open and shows that screen's address. On Android,
 * `onContainerReady` and `onScreenChange` share `lastTold`, so a name goes out when it differs
 * from the last one told. A change first runs the clean-up that depends on the open routes; the
 * page view and the address wait for the paint.
 */
import { Platform } from 'react-native';

import { analytics, logScreenView } from '@/data/analytics';
import { forgetEndedUser } from '@/data/api/services/account';
import { currentRoute, navigationRef } from '@/data/navigation';
import { returnDrafts } from '@/data/navigation/drafts';
import { routeOf } from '@/data/navigation/routes';
import { forgetTargetOfClosedSignIn } from '@/data/navigation/signInGate';
import { createLink } from '@/data/utils/share';
import { afterPaint } from '@/platform/afterPaint';
import { showAddress } from '@/platform/hardwareBack';

type Open = { name: string; params?: object };

const slugOf = ({ name, params }: Open) => routeOf(name)?.page?.slug(params);

function shareLinkOf(open: Open) {
  const page = routeOf(open.name)?.page;
  return page ? createLink(page.path, slugOf(open)) : '';
}

/**
 * The path has to bring its own separator: 'cars/' with the slug 'a b' gives '/cars/a%20b'. A slug
 * proves that the page exists, hence the `!`.
 */
function addressOf(open: Open) {
  const slug = slugOf(open);
  return slug ? `/${routeOf(open.name)!.page!.path}${encodeURIComponent(slug)}` : '/';
}

const reportedName = (name: string) => routeOf(name)?.reportedAs ?? '';

/**
 * Holds the route's own name, not the reported one, so two routes reported alike still count as a
 * change.
 */
let lastTold = '';

/** The first screen is tracked by its route name. */
export function onContainerReady() {
  if (Platform.OS !== 'android') return;
  lastTold = currentRoute()?.name ?? '';
  void analytics.setCurrentScreenName(lastTold);
}

export function onScreenChange() {
  const open = navigationRef.getRootState()?.routes ?? [];
  forgetTargetOfClosedSignIn(open);
  returnDrafts(open);
  if (open.length === 1) forgetEndedUser();
  const route = currentRoute();
  if (!route) return;
  if (Platform.OS === 'android' && route.name !== lastTold) {
    lastTold = route.name;
    void analytics.setCurrentScreenName(reportedName(route.name));
  }
  afterPaint(() => {
    void logScreenView(`${reportedName(route.name)} ${shareLinkOf(route)}`);
    // Another screen may have opened before the paint, and this older address must not replace its
    // own.
    if (route === currentRoute()) showAddress(addressOf(route));
  });
}
