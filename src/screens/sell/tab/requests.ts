/*
 * Fetches the feature lists that fill the package panel, with a null UserID for a guest; the
 * caller ignores an empty answer.
 */
import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';

import type { SellMeta } from './packages';

export const loadPackageFeatures = (UserID: number | null) =>
  answerOrNothing<SellMeta>('loadPackageFeatures', () =>
    apiClient.get(withQuery('api/Post/GetSellMetaData', { UserID }), {
      shape: { EcoPackageFeatures: [{}], GradixPackageFeatures: [{}], ProPackageFeatures: [{}] },
    }),
  );
