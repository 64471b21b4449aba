/*
 * On mounting, clears the stored draft and the photo uploads, then loads the listing data. One
 * state value tells the whole story: undefined while loading, 'failed' after an empty answer,
 * otherwise the data.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { loadListingMeta } from '@/components/selling/loadListingMeta';
import { store } from '@/data/store';
import { clearEcoDraft } from '@/data/store/ecoListing';
import type { AdMeta } from '@/data/types';

import { forgetPhotos } from '../gallery/adPhotos';

/** Starts a new ad with the lists that it is made from. */
export function useListingMeta() {
  const [meta, setMeta] = useState<AdMeta | 'failed'>();

  const load = () => void loadListingMeta().then((answer) => setMeta(answer ?? 'failed'));

  const start = useEffectEvent(() => {
    store.dispatch(clearEcoDraft());
    forgetPhotos();
    load();
  });
  useEffect(() => start(), []);
  return {
    meta,
    // Loads again without clearing the draft or photos; undefined brings the loading state back.
    retry() {
      setMeta(undefined);
      load();
    },
  };
}
