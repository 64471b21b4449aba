import { useEffect, useState } from 'react';

import { getPostAdMetaDataCall } from '@/data/api/services/home';
import type { AdMeta } from '@/data/types';

/** The cities, makes, years and sources to choose from. */
export function useFormMeta(UserID: number) {
  const [meta, setMeta] = useState<AdMeta | 'failed'>();
  useEffect(() => {
    if (!meta) void getPostAdMetaDataCall(UserID).then((answer) => setMeta(answer ?? 'failed'));
  }, [meta, UserID]);
  return {
    meta: meta === 'failed' ? undefined : meta,
    hasFailed: meta === 'failed',
    retry: () => setMeta(undefined),
  };
}
