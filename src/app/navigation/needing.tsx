/*
 * Wraps a screen so that it renders only while `hasData` returns something truthy. Otherwise
 * nothing is drawn, and an effect opens the other route, after clearing the filters if that route
 * is a list.
 */
import { useEffect, type ReactNode } from 'react';

import { resetFilters } from '@/data/filters';
import { openInstead, type RouteName, type RouteParams } from '@/data/navigation';
import type { Part } from '@/data/navigation/route';
import { routeOf } from '@/data/navigation/routes';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';

import type { LazyScreen } from './lazyScreen';

type Route<Params> = { key: string; name: string; params: Params };

/** A screen opened without its data, say by a push message, redirects to the nearest one that works. */
export function needing<Params extends RouteParams[RouteName]>(
  hasData: (route: { params?: Part<NonNullable<Params>> }) => unknown,
  instead: RouteName,
  Screen: LazyScreen<{ route: Route<Params> }>,
) {
  function ScreenWithData(props: { route: Route<Params> }): ReactNode {
    const isThere = !!hasData(props.route as { params?: Part<NonNullable<Params>> });
    const inFront = useIsScreenInFront();
    useEffect(() => {
      // A covered page that loses its data waits until it is in front, so it doesn't navigate away
      // from the page above it.
      if (!inFront || isThere) return;
      if (routeOf(instead)?.isList) resetFilters();
      openInstead(instead);
    }, [inFront, isThere]);
    return isThere && <Screen {...props} />;
  }
  return Object.assign(ScreenWithData, { preload: Screen.preload });
}
