/*
 * Fetches the inspected cars of one account through the shared API client, with the account's id
 * in the query.
 */
import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import type { InspectedCar } from '@/data/types';

export const getInspectedCars = (UserAccountId: number | string) =>
  answerOrNothing<InspectedCar[]>('getInspectedCars', () =>
    apiClient.get(withQuery('api/Post/onGetAllGradixInspectedReport', { UserAccountId }), { shape: [{}] }),
  );
