import { Platform } from 'react-native';

import { AnalyticsFunctions, LogScreenView } from '@/data/analytics';
import { ScreenNamesMapping } from '@/data/constants/analytics';
import { currentRoute, navigationRef } from '@/data/navigation';
import { forgetTargetOfClosedSignIn } from '@/data/navigation/signInGate';
import { createLink } from '@/data/utils/share';
import { afterPaint } from '@/platform/afterPaint';
import { showAddress } from '@/platform/hardwareBack';

type Route = { name: string; params?: object };
type Page = { path: string; slug: (params: any) => string | undefined };

/** Screens that have a page on the web site. */
const PAGES: Record<string, Page | undefined> = {
  ViewCarDetail: { path: 'search/view-car-details/', slug: (params) => params?.item?.PostSlug },
  DealershipScreen: { path: 'public/dealer-profile/', slug: (params) => params?.obj?.item?.ProfileSlug },
  ShowroomScreen: { path: 'public/showroom-profile/', slug: (params) => params?.obj?.item?.ProfileSlug },
};

function shareLinkOf({ name, params }: Route) {
  const page = PAGES[name];
  return page ? createLink(page.path, page.slug(params)) : '';
}

function addressOf({ name, params }: Route) {
  const slug = PAGES[name]?.slug(params);
  return slug ? `/${PAGES[name]!.path}${encodeURIComponent(slug)}` : '/';
}

const screenViewName = (route: Route) => `${ScreenNamesMapping[route.name] ?? ''} ${shareLinkOf(route)}`;

let lastTold = '';

/** The first screen is told by its route's name. */
export function onContainerReady() {
  if (Platform.OS !== 'android') return;
  lastTold = currentRoute()?.name ?? '';
  void AnalyticsFunctions.setCurrentScreenName(lastTold);
}

export function onScreenChange() {
  forgetTargetOfClosedSignIn(navigationRef.getRootState()?.routes);
  const route = currentRoute();
  if (!route) return;
  if (Platform.OS === 'android' && route.name !== lastTold) {
    lastTold = route.name;
    void AnalyticsFunctions.setCurrentScreenName(ScreenNamesMapping[route.name] ?? '');
  }
  afterPaint(() => {
    void LogScreenView(screenViewName(route));
    if (route === currentRoute()) showAddress(addressOf(route));
  });
}
