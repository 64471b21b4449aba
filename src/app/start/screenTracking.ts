import { AnalyticsFunctions, LogScreenView } from '@/data/analytics';
import { API } from '@/data/constants/settings';
import { ScreenNamesMapping } from '@/data/constants/analytics';
import { currentRoute } from '@/data/navigation';
import { createLink } from '@/data/utils/share';
import { showAddress } from '@/platform/page';
import { Platform } from 'react-native';

type Route = { name: string; params?: object };

/** Screens that have a page on the web site, with the page's path and where its slug lies. */
const PAGES: Record<string, (params: any) => string> = {
  ViewCarDetail: (params) => createLink('search/view-car-details/', params?.item?.PostSlug),
  DealershipScreen: (params) => createLink('public/dealer-profile/', params?.obj?.item?.ProfileSlug),
  ShowroomScreen: (params) => createLink('public/showroom-profile/', params?.obj?.item?.ProfileSlug),
};

export const shareLinkOf = ({ name, params }: Route) => PAGES[name]?.(params) ?? '';

export const screenViewName = (route: Route) =>
  `${ScreenNamesMapping[route.name] ?? ''} ${shareLinkOf(route)}`;

let lastTold = '';

/** The first screen is told by its route's name. */
export function onContainerReady() {
  if (Platform.OS !== 'android') return;
  lastTold = currentRoute()?.name ?? '';
  void AnalyticsFunctions.setCurrentScreenName(lastTold);
}

export function onScreenChange() {
  const route = currentRoute();
  if (!route) return;
  if (Platform.OS === 'android' && route.name !== lastTold) {
    lastTold = route.name;
    void AnalyticsFunctions.setCurrentScreenName(ScreenNamesMapping[route.name] ?? '');
  }
  void LogScreenView(screenViewName(route));
  showAddress(`/${shareLinkOf(route).slice(API.UI_URL.length)}`);
}
