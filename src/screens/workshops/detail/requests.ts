/*
 * Posts an AssistanceID to get a provider's record, with PROVIDER as the expected shape and
 * answerOrNothing around the call.
 */
import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { PROVIDER } from '@/data/api/sharedShapes';
import type { ServiceProvider } from '@/data/types';

export const loadRoadAssistance = (AssistanceID?: number) =>
  answerOrNothing<ServiceProvider>('loadRoadAssistance', () =>
    apiClient.post('api/workshop/getRoadAssistanceProfile', { AssistanceID }, { shape: PROVIDER }),
  );
