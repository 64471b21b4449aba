import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { API_ROUTES } from '@/data/api/routes';
import type { ServiceProvider } from '@/data/types';

export const loadRoadAssistance = (AssistanceID?: number) =>
  answerOrNothing<ServiceProvider>('loadRoadAssistance', () =>
    apiClient.post(API_ROUTES.GET_ROAD_ASSISTANCE_PROFILE, { AssistanceID }),
  );
