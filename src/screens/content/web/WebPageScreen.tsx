import { SitePage } from '@/components/html/SitePage';
import { Screen } from '@/components/layout/Screen';
import { API } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';

/** A page of the public web site under a title of the app. */
export const WebPageScreen = ({ route }: ScreenProps<'AboutUs'>) => (
  <Screen title={route.params?.title} isArrow isScrolling={false}>
    <SitePage url={route.params?.url ?? API.UI_URL} />
  </Screen>
);
