import { answerOrThrow } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import type { UserLocation } from '@/data/types';

type NewLocation = Pick<UserLocation, 'LocationName' | 'StreetAddress' | 'EmbededLink' | 'UserProfileID'> & {
  ModifiedBy: number;
  IsMobileApp: true;
};
type ChangedLocation = NewLocation &
  Pick<UserLocation, 'UserLocationID' | 'EncryptedLink'> & { link: UserLocation['EncryptedLink'] };

export const addLocation = (location: NewLocation) =>
  answerOrThrow('addLocation', () => apiClient.post('api/Account/AddUserLocation', location));

export const updateLocation = (location: ChangedLocation) =>
  answerOrThrow('updateLocation', () => apiClient.post('api/Account/UpdateUserLocation', location));

export const deleteLocation = ({
  UserLocationID,
  UserProfileID,
}: Pick<UserLocation, 'UserLocationID' | 'UserProfileID'>) =>
  answerOrThrow('deleteLocation', () =>
    apiClient.delete(
      withQuery('api/Account/DeleteUserLocation', { UserLocationID, ModifiedBy: UserProfileID }),
    ),
  );
