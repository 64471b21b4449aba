import { SitePage } from '@/components/html/SitePage';
import { Screen } from '@/components/layout/Screen';
import { API } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';

/** A page of the web site, without a title from the app. */
export const WebViewScreen = ({ route }: ScreenProps<'WebViewScreen'>) => (
  <Screen isArrow isScrolling={false}>
    <SitePage url={route.params?.url ?? API.UI_URL} />
  </Screen>
);
