/*
 * Shows the road assistance providers by joining a directory, which knows the request, with the
 * shared providers page. The outer component only sets a key from the route parameters; the inner
 * one holds the directory and the search. When that key changes, React mounts the inner one anew
 * and its state starts over.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type RouteParams, type ScreenProps } from '@/data/navigation';

import { Finder } from '../directory/Finder';
import { ProvidersPage } from '../directory/ProvidersPage';
import { useOpening, useProviders } from '../directory/useProviders';
import { createHelperDirectory } from './helperList';

export function RoadAssistanceScreen({ route: { params } }: ScreenProps<'RoadAssistance'>) {
  return <RoadAssistance key={useOpening(params)} {...params} />;
}

function RoadAssistance(params: NonNullable<RouteParams['RoadAssistance']>) {
  const { deepLink, RoadAssistanceID, filters, openStation } = params;
  const strings = useStrings();
  // The initializer runs once per mount, so the directory keeps its memory of loaded lists across
  // renders. Filters in the parameters count as lists already loaded.
  const [directory] = useState(() => createHelperDirectory(!!filters));
  const helpers = useProviders(directory, {
    slug: deepLink ? RoadAssistanceID : undefined,
    isOpenNow: !!openStation,
  });
  const { firstPage, own, change, refresh } = helpers;
  // The finder greets only a plain visit, and only once the first page is there: filters, a link
  // or the open-station option already say what is wanted.
  const isGreeted = !!firstPage && !filters && !deepLink && !openStation;
  return (
    <ProvidersPage
      kind="roadHelp"
      title={strings.ROAD_ASSISTANCE}
      unit={strings.ROAD_ASSISTANCE_PROVIDERS}
      searchHint={strings.SEARCH_FOR_ROAD_ASSISTANT}
      screenID={STATIC_SCREEN_ID.ROAD_ASSISTANCE}
      providers={helpers}
      queryField="SearchQuery"
      path={SHARE_ICON_URL.ROAD_ASSISTANCE}
      invitation={strings.INVITE_TO_ROAD_HELP}
      icon="truck"
      open={(detailItem) => navigate('RoadAssistanceDetail', { detailItem })}
      pillsBar={{
        isOpenNow: own.isOpenNow,
        onOpenNow(isOpenNow) {
          // The change comes first, so that the refresh asks with the new value.
          change({ isOpenNow });
          refresh();
        },
      }}
      overlay={isGreeted && <Finder screenID={STATIC_SCREEN_ID.ROAD_ASSISTANCE} refresh={refresh} />}
    />
  );
}
