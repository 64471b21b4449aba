import { answerOrNothing, listOf } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { API_ROUTES } from '@/data/api/routes';
import type { InspectedCar } from '@/data/types';

export const getInspectedCars = (accountID: number | string) =>
  answerOrNothing<InspectedCar[]>(
    'getInspectedCars',
    listOf(() => apiClient.get(API_ROUTES.SHOWROOM_GRADIXED_INSPECTED_CARS(accountID))),
  );
