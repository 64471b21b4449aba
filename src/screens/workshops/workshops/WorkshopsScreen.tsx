/*
 * Shows the workshops' directory on the shared providers page and sends a chosen workshop to the
 * page that suits it. The outer component turns the route parameters into a key, so a new key
 * mounts the inner one afresh. The loaded first page also supplies the makes for the finder.
 */
import { useStrings } from '@/components/base';
import { SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type RouteParams, type ScreenProps } from '@/data/navigation';
import type { ServiceProvider } from '@/data/types';

import { Finder } from '../directory/Finder';
import { ProvidersPage } from '../directory/ProvidersPage';
import { useOpening, useProviders } from '../directory/useProviders';
import { workshopDirectory } from './workshopList';

/** The maker's own workshops have pages of their own. */
const SERVICE_CENTRE = 1;
/**
 * Matched against `WorkShopID`, so it must stay equal to the server's number for that workshop.
 */
const INSPECTION = 530;

/**
 * The two special pages get just the slug, wrapped in `obj`, which is where `targetOf` looks for
 * the Gradix workshop. Other workshops hand over the whole item.
 */
function open(item: ServiceProvider) {
  const { WorkShopID, ProfileSlug } = item;
  if (WorkShopID === SERVICE_CENTRE) navigate('BrevaneDetail', { obj: { ProfileSlug } });
  else if (WorkShopID === INSPECTION) navigate('GradixWorkshop', { obj: { ProfileSlug } });
  else navigate('WorkshopDetail', { detailItem: item });
}

export function WorkshopsScreen({ route: { params } }: ScreenProps<'Workshops'>) {
  return <Workshops key={useOpening(params)} {...params} />;
}

function Workshops({ carData, deepLink, workshopID, filters }: NonNullable<RouteParams['Workshops']>) {
  const strings = useStrings();
  // The directory is one constant shared by all mounts, unlike the road assistance one, which
  // remembers its loading.
  const workshops = useProviders(workshopDirectory, { slug: deepLink ? workshopID : undefined });
  const { firstPage, refresh } = workshops;
  // `firstPage` must be part of this condition, since the finder reads the makes from its answer.
  const isGreeted = !!firstPage && !carData && !deepLink && !filters;
  return (
    <ProvidersPage
      kind="workshop"
      title={strings.WORKSHOPS}
      unit={strings.WORKSHOPS}
      searchHint={strings.SEARCH_FOR_WORKSHOPS}
      screenID={STATIC_SCREEN_ID.WORKSHOP}
      providers={workshops}
      queryField="CompanyName"
      path={SHARE_ICON_URL.WORKSHOP}
      invitation={strings.INVITE_TO_WORKSHOPS}
      icon="wrench"
      open={open}
      overlay={
        isGreeted && (
          <Finder screenID={STATIC_SCREEN_ID.WORKSHOP} makes={firstPage.answer.makes} refresh={refresh} />
        )
      }
    />
  );
}
