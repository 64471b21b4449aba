import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { API_ROUTES } from '@/data/api/routes';

import type { SellMeta } from './packages';

export const loadPackageFeatures = (UserID: number | null) =>
  answerOrNothing<SellMeta>('loadPackageFeatures', () => apiClient.get(API_ROUTES.GET_SELL_META(UserID)));
