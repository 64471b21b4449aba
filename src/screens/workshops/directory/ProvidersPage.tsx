/*
 * Maps the state of a provider directory onto the general DirectoryPage: search, cards, outline,
 * banners, count and the address to share. The caller passes what useProviders returned, and a
 * kind that decides how names, units and cards are made. Props not named in the signature go
 * through unchanged. When the list was opened for a slug, the entry's name is passed along with a
 * way to forget it, which sets the slug to null.
 */
import type { ReactNode } from 'react';

import { useIsArabic } from '@/components/base';
import { DirectoryPage } from '@/components/lists/DirectoryPage';
import { IMAGE_SLIDER_ID, type ScreenID } from '@/data/constants';
import { usePills } from '@/data/filters';
import { arabicUnit } from '@/data/strings/arabicUnits';
import type { ServiceProvider, SliderItem, PostBanner } from '@/data/types';

import { LoadingProviders } from './LoadingProviders';
import { PROVIDERS_A_PAGE } from './providers';
import { providerName, type ProviderKind } from './providerView';
import { ServiceProviderCard } from './ServiceProviderCard';
import { listPath } from './sharing';
import type { useProviders } from './useProviders';

/**
 * Both are optional, so the page also works for a directory whose answer has no banners.
 */
type Answer = { SlidersData?: SliderItem[]; TarvSliders?: PostBanner[] };

type Props = {
  kind: ProviderKind;
  title: string;
  searchHint: string;
  screenID: ScreenID;
  providers: ReturnType<typeof useProviders<Answer>>;
  queryField: Parameters<typeof DirectoryPage>[0]['queryField'];
  /** Of the whole list on the web site, and the sentence before it. */
  path: string;
  invitation: string;
  /** What follows the number of entries in English. */
  unit: string;
  icon: Parameters<typeof DirectoryPage>[0]['emptyIcon'];
  open?: (item: ServiceProvider) => void;
  pillsBar?: Parameters<typeof DirectoryPage>[0]['pillsBar'];
  overlay?: ReactNode;
};

/** What the directories of workshops, charging stations and road help have in common. */
export function ProvidersPage({ kind, providers, path, invitation, unit, icon, open, ...page }: Props) {
  const isArabic = useIsArabic();
  // Used only for the shared address, so that a link carries the chosen filters.
  const pills = usePills(page.screenID);
  const { items, firstPage, failed, own, change } = providers;
  const total = firstPage?.total;
  const { SlidersData = [], TarvSliders } = firstPage?.answer ?? {};
  // A search for a station's slug finds it first.
  const asked = kind === 'station' ? items[0] : items.find(({ ProfileSlug }) => ProfileSlug === own.slug);
  // The banners stay undefined until a first page has arrived or failed, which keeps "not known
  // yet" apart from "none". The count needs a shown list and a total above 0, so an empty
  // directory has no such line. The key is the first id present, and an id of 0 counts. A card
  // gets onPress only if open was given, since its mere presence makes the card a link.
  return (
    <DirectoryPage
      {...page}
      hasShare
      baseURL={listPath(path, pills, own)}
      description={invitation}
      linked={
        own.slug
          ? { name: providerName(asked, kind, isArabic), forget: () => change({ slug: null }) }
          : undefined
      }
      search={providers}
      items={items}
      keyOf={(item) => item.WorkShopID ?? item.StationID ?? item.AssistanceID}
      renderCard={(item) => (
        <ServiceProviderCard provider={item} kind={kind} onPress={open && (() => open(item))} />
      )}
      outline={<LoadingProviders />}
      pageSize={PROVIDERS_A_PAGE}
      banners={firstPage || failed ? SlidersData : undefined}
      listBanners={TarvSliders}
      banner={{ imageSliderID: IMAGE_SLIDER_ID.CHARGING_LIST_VIEW_BANNER, isInList: true }}
      countLine={
        providers.isShown && total ? `${total} ${isArabic ? arabicUnit(total, kind) : unit}` : undefined
      }
      emptyIcon={icon}
    />
  );
}
