/*
 * Shows the charging stations in the shared providers page and adds a "near me" filter, a greeting
 * and a notice. The list and its filters live in useProviders, the search for a position in
 * useNearMe. Handlers first change a filter and then refresh the list, in that order.
 */
import { useState } from 'react';

import { useStrings } from '@/components/base';
import { NoticeDialog } from '@/components/dialogs/NoticeDialog';
import { SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import type { RouteParams, ScreenProps } from '@/data/navigation';

import { Finder } from '../directory/Finder';
import { ProvidersPage } from '../directory/ProvidersPage';
import { useOpening, useProviders } from '../directory/useProviders';
import { RefusalDialog } from './RefusalDialog';
import { stationDirectory } from './stationList';
import { useNearMe } from './useNearMe';

export function ChargingStationsScreen({ route: { params } }: ScreenProps<'ChargingStations'>) {
  // A new key makes React mount the inner component afresh, so its initial state is read again
  // from the new params.
  return <ChargingStations key={useOpening(params)} {...params} />;
}

function ChargingStations(params: NonNullable<RouteParams['ChargingStations']>) {
  const { deepLink, stationID, filters, openStation, IsNearMe } = params;
  const strings = useStrings();
  // Closing the greeting sets this, so the notice follows it.
  const [isAdvised, setAdvised] = useState(false);
  // Opened for "near me": the list waits until the location request has settled.
  const [isHeld, setHeld] = useState(!!IsNearMe);
  const start = { slug: deepLink ? stationID : undefined, isOpenNow: !!openStation };
  const stations = useProviders(stationDirectory, start, isHeld);
  const { firstPage, own, change, refresh } = stations;
  const nearMe = useNearMe(!!IsNearMe, (position) => {
    // Comes before the early return: without a position the list must still be released, only
    // unfiltered.
    setHeld(false);
    if (!position) return;
    change({ isNearMe: true, position });
    refresh();
  });
  // The greeting waits for the first page, and is left out when the screen was opened with
  // filters, by a deep link or for open stations.
  const isGreeted = !!firstPage && !filters && !deepLink && !openStation;

  // A tap during the search for a position stops it. Switching on changes no filter yet; that
  // happens in the callback above once a position is there. Switching off needs no position and
  // takes effect directly.
  function setNearMe(isWanted: boolean) {
    if (nearMe.isLocating) return nearMe.stop();
    if (isWanted) return nearMe.find();
    change({ isNearMe: false });
    refresh();
  }
  return (
    <ProvidersPage
      kind="station"
      title={strings.CHARGING_LOCATIONS}
      unit={strings.CHARGING_LOCATIONS}
      searchHint={strings.SEARCH_FOR_CHARGING_STATIONS}
      screenID={STATIC_SCREEN_ID.CHARGING_STATIONS}
      providers={stations}
      queryField="SearchQuery"
      path={SHARE_ICON_URL.CHARGING_STATION}
      invitation={strings.INVITE_TO_CHARGING_STATIONS}
      icon="plug"
      pillsBar={{
        isOpenNow: own.isOpenNow,
        onOpenNow(isOpenNow) {
          change({ isOpenNow });
          refresh();
        },
        isNearMe: own.isNearMe,
        isLocating: nearMe.isLocating,
        onNearMe: setNearMe,
      }}
      overlay={
        <>
          {isGreeted && (
            <Finder
              screenID={STATIC_SCREEN_ID.CHARGING_STATIONS}
              refresh={refresh}
              onClose={() => setAdvised(true)}
            />
          )}
          <NoticeDialog
            isVisible={isAdvised}
            isWarning
            title={`${strings.ADVICE_TARV}!`}
            text={strings.ADVICE_DESC}
            onClose={() => setAdvised(false)}
          />
          <RefusalDialog refusal={nearMe.refusal} onClose={nearMe.forget} onRetry={nearMe.find} />
        </>
      }
    />
  );
}
