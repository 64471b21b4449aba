import { answerOrThrow, apiCall } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { sendOnce } from '@/data/api/sendOnce';
import type { UserLocation } from '@/data/types';

import { requestAdMeta } from './home';

type NewLocation = Pick<UserLocation, 'LocationName' | 'StreetAddress' | 'EmbededLink' | 'UserProfileID'> & {
  ModifiedBy: number;
  IsMobileApp: true;
};
type ChangedLocation = NewLocation &
  Pick<UserLocation, 'UserLocationID' | 'EncryptedLink'> & { link: UserLocation['EncryptedLink'] };

const postChange = (location: ChangedLocation) => apiClient.post('api/Account/UpdateUserLocation', location);

export const updateLocation = (location: ChangedLocation) =>
  answerOrThrow('updateLocation', () => postChange(location));

/** Raises an error when the server didn't take it. */
export async function addLocation(location: NewLocation, form?: object) {
  const { UserProfileID, LocationName, StreetAddress } = location;
  const { error } = await sendOnce<NewLocation, UserLocation>({
    key: `location ${JSON.stringify([UserProfileID, LocationName, StreetAddress])}`,
    form,
    body: location,
    send: () => apiClient.post('api/Account/AddUserLocation', location),
    find: (tried) =>
      apiCall(async () => {
        const { UserLocation: saved } = (await requestAdMeta(UserProfileID)).data;
        return {
          data: saved?.find(
            (one) => one.LocationName === tried.LocationName && one.StreetAddress === tried.StreetAddress,
          ),
        };
      }),
    change: ({ UserLocationID, EncryptedLink }) =>
      apiCall(() => postChange({ ...location, UserLocationID, EncryptedLink, link: EncryptedLink })),
  });
  if (error) throw Object.assign(new Error(error.message), error);
}

export const deleteLocation = ({
  UserLocationID,
  UserProfileID,
}: Pick<UserLocation, 'UserLocationID' | 'UserProfileID'>) =>
  answerOrThrow('deleteLocation', () =>
    apiClient.delete(
      withQuery('api/Account/DeleteUserLocation', { UserLocationID, ModifiedBy: UserProfileID }),
    ),
  );
