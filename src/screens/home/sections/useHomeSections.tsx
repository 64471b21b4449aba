/*
 * Builds the list of home sections from two server answers: `HomeFirstData` for the top banners
 * and the offers, `homeData` for the cars and the sections below them. A slot yields its section,
 * in some cases a skeleton while the answer is on its way, or a falsy value that the last line
 * filters out. The code of the lower sections loads separately, so a strip can have its data and
 * still show a skeleton.
 */
import type { ComponentType } from 'react';

import { useDeferredCode, useFrame } from '@/components/base';
import { grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';

import { ShortcutGrid } from '../shortcuts/ShortcutGrid';
import { useRetry } from '../start/useRetry';
import { bannerRoom, Banners, LoadingBanner, loadRouter } from './Banners';
import { GridBanner, gridBannerHeight } from './GridBanner';
import { LoadingStrip } from './LoadingStrip';
import { NoAnswer } from './NoAnswer';
import type { PageSection } from './PageSections';
import { Services } from './Services';

const loadLower = () => import('./lowerSections');

type Actions = {
  askCarStatus: () => void;
  openElectricFinder: () => void;
  isBannerShown: boolean;
  closeBanner: () => void;
  openCarFinder: () => void;
};

/** Shows a skeleton until its code and data have loaded. */
function strip(key: string, design: number, Strip?: ComponentType): PageSection {
  // Scaled once and used for both the page's estimate and the skeleton, so the two agree.
  const height = grw(design);
  return { key, height, content: Strip ? <Strip /> : <LoadingStrip height={height} /> };
}

/**
 * An empty object counts as no answer, just like undefined.
 */
const hasAnswer = (answer: object | undefined) => Object.keys(answer ?? {}).length > 0;

/** The page's sections from top to bottom, as far as the server has data for them. */
export function useHomeSections({
  isBannerShown,
  closeBanner,
  openCarFinder,
  askCarStatus,
  openElectricFinder,
}: Actions): PageSection[] {
  useFrame();
  const lower = useDeferredCode(loadLower);
  // The result is not needed: this loads the router ahead of the first tap on a banner.
  useDeferredCode(loadRouter);
  const first = useAppSelector((state) => state.home.HomeFirstData);
  const page = useAppSelector((state) => state.home.homeData);
  const slides = first?.SlidersData;
  const coming = useAppSelector((state) => state.home.coming);
  const hasFailed = useRetry();
  // Data that is already there keeps its section during a reload; a skeleton appears only without
  // data, while the request runs and has not failed.
  const isFirstComing = !hasAnswer(first) && coming['home/first'] && !hasFailed;
  const isPageComing = !hasAnswer(page) && coming.home && !hasFailed;

  // Stands as the skeleton itself, and is spread into the real banner section, which thereby keeps
  // the same key and height.
  const promo: PageSection = { key: 'promo', height: bannerRoom(), content: <LoadingBanner /> };
  // Used in two places under one key, which must be unique. The conditions exclude each other: one
  // needs `first` to be empty, the other needs it filled.
  const failure: PageSection = { key: 'failure', height: bannerRoom(), content: <NoAnswer /> };
  const services = { key: 'services', height: grw(174), content: <Services askCarStatus={askCarStatus} /> };
  const shortcuts = {
    key: 'shortcuts',
    height: grw(336),
    content: <ShortcutGrid openElectricFinder={openElectricFinder} />,
  };

  // The array order is the order on the page. The finder, services and shortcuts depend on no
  // answer, so they stay even when both requests fail.
  const sections = [
    slides?.length
      ? {
          ...promo,
          rests: true,
          content: <Banners banners={slides} openCarFinder={openCarFinder} />,
        }
      : isFirstComing && promo,
    hasFailed && !hasAnswer(first) && failure,
    services,
    shortcuts,
    first?.HotOffers?.length ? strip('offers', 371, lower?.HotOffers) : isFirstComing && strip('offers', 371),
    strip('finder', 407, lower?.CarFinder),
    page?.ads ? strip('cars', 746, lower?.LatestCars) : isPageComing && strip('cars', 746),
    hasFailed && hasAnswer(first) && !hasAnswer(page) && failure,
    isBannerShown &&
      !!page?.HomeBanner?.length && {
        key: 'banner',
        height: gridBannerHeight(),
        rests: true,
        content: <GridBanner banners={page.HomeBanner} onClose={closeBanner} />,
      },
    !!page?.dealers?.length && strip('dealers', 572, lower?.Dealers),
    !!page?.showrooms?.length && strip('showrooms', 572, lower?.Showrooms),
    !!page?.article?.length && strip('news', 371, lower?.CarNews),
  ];
  return sections.filter((section): section is PageSection => !!section);
}
