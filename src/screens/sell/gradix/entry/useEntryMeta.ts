import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { loadListingMeta } from '@/components/selling/loadListingMeta';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { setReportLink } from '@/data/store/links';
import { clearGradixDraft, isListingBegun, setAdMeta } from '@/data/store/gradixListing';
import type { AdMeta } from '@/data/types';

/** Each time the screen gains focus, starts a new listing and loads its option lists. */
export function useEntryMeta(privateUrl?: string) {
  const isInFront = useIsScreenInFront();
  const [meta, setMeta] = useState<AdMeta | 'failed'>();
  const loading = useRef<Promise<AdMeta | undefined>>(undefined);

  function load() {
    const request = loadListingMeta(privateUrl).then((answer) => {
      if (loading.current !== request) return answer;
      if (!answer) loading.current = undefined;
      // The page may have been left, for a listing that has its lists.
      if (!isListingBegun(store.getState().gradixListing)) store.dispatch(setAdMeta(answer ?? null));
      setMeta(answer ?? 'failed');
      return answer;
    });
    loading.current = request;
    return request;
  }

  const begin = useEffectEvent(() => {
    store.dispatch(clearGradixDraft());
    // The later steps lead back to the report of a link that is followed.
    if (!privateUrl) store.dispatch(setReportLink({}));
    void load();
  });
  useEffect(() => {
    if (isInFront) begin();
  }, [isInFront]);

  return {
    meta,
    retry() {
      setMeta(undefined);
      void load();
    },
    /** The later steps can't do without the lists. */
    async ready() {
      if (!(await (loading.current ?? load()))) throw new Error('the lists did not come');
    },
  };
}

export type EntryMeta = ReturnType<typeof useEntryMeta>;
