/*
 * Adds, changes and deletes the locations of a user's profile. Adding is the delicate part: it
 * goes through `sendOnce`, which gets a way to find the location of an earlier try in the ad
 * metadata and a way to change it to what the form holds now. That change posts to the same
 * endpoint as an ordinary update.
 */
import { answerOrThrow, apiCall } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { sendOnce, type FormID } from '@/data/api/sendOnce';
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

/** Throws if the server didn't take it. Returns the location of an earlier try if that was saved instead. */
export async function addLocation(location: NewLocation, known: readonly UserLocation[], formID?: FormID) {
  const { UserProfileID, LocationName, StreetAddress } = location;
  // The key is JSON so that the borders between fields count: "A B" with "C" differs from "A" with
  // "B C", which joining by spaces would make equal. `EmbededLink` is not part of it, so
  // correcting the link alone keeps the key.
  const { data, error, isEarlier } = await sendOnce<NewLocation, UserLocation>({
    key: `location ${JSON.stringify([UserProfileID, LocationName, StreetAddress])}`,
    formID,
    body: location,
    send: () => apiClient.post('api/Account/AddUserLocation', location),
    find: () =>
      apiCall(async () => {
        const { UserLocation: saved } = (await requestAdMeta(UserProfileID)).data;
        // `known` has to be the list from before the first try. If it holds 3 and the server lists
        // 3 and 8 with the same name and street, 8 is the added one; had `known` included 8
        // already, nothing would be found.
        const isAdded = (one: UserLocation) =>
          one.LocationName === LocationName &&
          one.StreetAddress === StreetAddress &&
          !known.some(({ UserLocationID }) => UserLocationID === one.UserLocationID);
        return { data: saved?.find(isAdded) };
      }),
    // The id and link come from the saved location, everything else from the form's current
    // values.
    change: ({ UserLocationID, EncryptedLink }) =>
      apiCall(() => postChange({ ...location, UserLocationID, EncryptedLink, link: EncryptedLink })),
  });
  // Callers get a real Error with a stack, and the failure's own fields are copied onto it so that
  // they can still be read.
  if (error) throw Object.assign(new Error(error.message), error);
  return isEarlier ? data : null;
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
