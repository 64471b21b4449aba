/*
 * Shows one dealership's page: its cars under tabs for all, new and pre-owned, a row of models,
 * and an about tab. One request brings the profile and the cars together and puts them into a
 * store slot that the open dealership pages share. The page key tells whose answer is in the slot,
 * and a covered page falls back on its own copy. Tabs and models start no request; they filter the
 * loaded cars through carsOf and changeView.
 */
import { useState } from 'react';

import { useDirection, useStrings } from '@/components/base';
import { cityOf } from '@/components/dealers/DealerCard';
import { createPagedSearch } from '@/components/lists/pagedSearch';
import { usePagedSearch } from '@/components/lists/usePagedSearch';
import { getDealerPublicProfile } from '@/data/api/services/search';
import { SHARE_ICON_URL, STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { setDealershipPage } from '@/data/store/dealershipPage';
import { useAppSelector } from '@/data/store/hooks';
import type { PublicProfile } from '@/data/types';

import { CompanyPage } from '../companies/CompanyPage';
import { orMissing } from '../companies/orMissing';
import { useOwnAnswer } from '../companies/useOwnAnswer';
import { carsOf, changeView, DEALER_TAB, firstView } from './dealerCars';
import { ModelPills } from './ModelPills';

const { ALL, NEW, PRE_OWNED, ABOUT } = DEALER_TAB;

/** All cars of a dealership come with its profile. */
const createProfile = (slug: string, pageKey: string) =>
  createPagedSearch<PublicProfile>({
    key: () => slug,
    load: () => orMissing((onFailure) => getDealerPublicProfile(slug, onFailure)),
    // The page key is stored with the answer, so that the page can recognise the slot as its own.
    // Everything comes in one answer, hence one page and never more.
    show(answer) {
      store.dispatch(setDealershipPage({ ...answer, pageKey }));
      return 1;
    },
    hasMore: () => false,
  });

type Props = ScreenProps<'DealershipScreen'>;

/** Remounts when it is opened again for another dealership. */
export const DealershipScreen = ({ route }: Props) => (
  <Dealership key={route.params.obj.item.ProfileSlug} route={route} />
);

function Dealership({ route }: Props) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const { item } = route.params.obj;
  const slug = item.ProfileSlug ?? '';
  // The route key tells apart two open pages of the same dealership, which the slug alone could
  // not.
  const pageKey = `${route.key} ${slug}`;
  // The initialiser runs once per mount, so the search object survives later renders. Slug and
  // page key are fixed inside it, which holds because another slug remounts the component.
  const [request] = useState(() => createProfile(slug, pageKey));
  const search = usePagedSearch(request);
  const held = useAppSelector((state) => state.dealershipPage.data);
  // The copy still carries this page's key, so putting it back makes the slot this page's own
  // again and the restoring stops.
  const profile = useOwnAnswer(held, held.pageKey === pageKey, (own) =>
    store.dispatch(setDealershipPage(own as PublicProfile)),
  );
  const [view, setView] = useState(firstView);

  const { tabID, model, narrowed } = view;
  const ads = profile?.UserAds ?? [];
  // Counts with the model remembered for this tab, not with the one chosen now. After a model is
  // picked under ALL, that tab counts its cars alone, while NEW keeps its full count until it is
  // opened.
  const tab = (id: number, name: string) => ({
    tabID: id,
    name,
    count: carsOf(ads, id, narrowed[id]).length,
  });
  // Until the profile arrives, the item that the page was opened with fills the header.
  const known = profile ?? item;
  return (
    <CompanyPage
      backID={STATIC_SCREEN_ID.DEALER_PUBLIC_PROFILE}
      screenID={STATIC_SCREEN_ID.DEALERSHIP_SCREEN}
      screenName="Dealership"
      header={{
        firstName: known.CompanyName,
        cityName: cityOf(known, isArabic),
        cover: profile?.DealerMobileCoverImageEncryptedName ?? item.ListingMobileCoverImageEncryptedName,
        picture: profile?.EncryptedName ?? item.ListingMobileProfileImageEncryptedName,
        totalAds: item.TotalAds || ads.length,
        baseURL: SHARE_ICON_URL.DEALERSHIP,
        slug: known.ProfileSlug || slug,
      }}
      tabs={[
        tab(ALL, strings.ALL),
        tab(NEW, strings.NEW_CARS),
        tab(PRE_OWNED, strings.PRE_OWNED_CAR),
        { tabID: ABOUT, name: strings.ABOUT },
      ]}
      tabID={tabID}
      aboutTabID={ABOUT}
      onChangeTab={(id) => setView(changeView(view, { tabID: id }))}
      bar={
        tabID !== PRE_OWNED && (
          <ModelPills
            models={profile?.DealerModels ?? []}
            chosen={model}
            onChoose={(next) => setView(changeView(view, { model: next }))}
            hasMakes={tabID === ALL}
          />
        )
      }
      profile={profile}
      cars={carsOf(ads, tabID, model)}
      search={search}
      listKey={String(model?.ModelID)}
    />
  );
}
