import { answerOrThrow } from '@/data/api/answers';
import { inspectionApiClient } from '@/data/api/clients';
import { API_ROUTES } from '@/data/api/routes';

import type { InitialReport } from './initialReport';

export const loadInitialReport = (...car: Parameters<typeof API_ROUTES.SHOWROOM_GET_GRADIX_REPORT>) =>
  answerOrThrow<InitialReport>('loadInitialReport', () =>
    inspectionApiClient.get(API_ROUTES.SHOWROOM_GET_GRADIX_REPORT(...car)),
  );
