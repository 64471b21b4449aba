/*
 * Defines the requests that add, change and delete a user's location and the one that loads a
 * workshop's profile. `requestAction` turns each into a thunk that reports pending, then fulfilled
 * or rejected, under its type. The payload is the body alone, so screens and reducers don't handle
 * statuses or headers.
 */
import { createAsyncThunk } from '@reduxjs/toolkit';

import { apiClient, type ApiAnswer, type RequestFailure } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import type { UserLocation } from '@/data/types';

/**
 * The literal type makes the compiler insist on `IsMobileApp: true` in each new or changed
 * location.
 */
type NewLocation = Pick<UserLocation, 'LocationName' | 'StreetAddress' | 'EmbededLink' | 'UserProfileID'> & {
  ModifiedBy: number;
  IsMobileApp: true;
};
type ChangedLocation = NewLocation &
  Pick<UserLocation, 'UserLocationID' | 'EncryptedLink'> & { link: UserLocation['EncryptedLink'] };

/** An action that ends with the answer's body, or fails with the body of the server's refusal. */
const requestAction = <Argument>(type: string, send: (argument: Argument) => Promise<ApiAnswer>) =>
  createAsyncThunk(type, async (argument: Argument, { rejectWithValue }) => {
    try {
      return (await send(argument)).data;
    } catch (error) {
      // Whatever was thrown is read as a request failure. If no response came, the status and the
      // body are both undefined.
      const { response } = error as RequestFailure;
      console.log('error', type, response?.status);
      // Has to be returned, or the action would count as fulfilled. An undefined payload tells a
      // lost connection from a refusal with a body.
      return rejectWithValue(response?.data);
    }
  });

/**
 * The location is posted as it is, so its keys must be the names that the server expects.
 */
export const AddLocation = requestAction('addLocation/AddLocation', (location: NewLocation) =>
  apiClient.post('api/Account/AddUserLocation', location),
);

export const UpdateLocation = requestAction('updateLocation/UpdateLocation', (location: ChangedLocation) =>
  apiClient.post('api/Account/UpdateUserLocation', location),
);

/**
 * Both values travel in the query: location 4 and user 9 give `?UserLocationID=4&ModifiedBy=9`.
 */
export const DeleteLocation = requestAction(
  'deleteLocation/DeleteLocation',
  ({ locationId, userId }: { locationId: number; userId: number }) =>
    apiClient.delete(
      withQuery('api/Account/DeleteUserLocation', { UserLocationID: locationId, ModifiedBy: userId }),
    ),
);

export const WorkshopDetailAction = requestAction(
  'workshopDetailAction/WorkshopDetailAction',
  ({ profileSlug, customerID }: { profileSlug: string; customerID: number }) =>
    apiClient.get(
      withQuery('api/Account/getWorkshopProfile', { ProfileSlug: profileSlug, CustomerID: customerID }),
    ),
);
