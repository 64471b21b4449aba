import { useEffect, useEffectEvent, useState } from 'react';

import { loadListingMeta } from '@/components/selling/loadListingMeta';
import { store } from '@/data/store';
import { clearEcoDraft, updateEcoDraft } from '@/data/store/ecoListing';
import type { AdMeta } from '@/data/types';

import { forgetPhotos } from '../gallery/adPhotos';

/** Starts a new ad with the lists that it is made from. */
export function useListingMeta() {
  const [meta, setMeta] = useState<AdMeta | 'failed'>();

  function receive(answer?: AdMeta) {
    if (!answer) return setMeta('failed');
    const { WhatsAppNumber } = answer;
    store.dispatch(updateEcoDraft({ account: { WhatsAppNumber } }));
    setMeta(answer);
  }
  const load = () => void loadListingMeta().then(receive);

  const start = useEffectEvent(() => {
    store.dispatch(clearEcoDraft());
    forgetPhotos();
    load();
  });
  useEffect(() => start(), []);
  return {
    meta,
    retry() {
      setMeta(undefined);
      load();
    },
  };
}
