/*
 * Runs `DeleteLocation` against a stubbed `apiClient.delete`, first with an answer, then with a
 * refusal that has a body, then with a failure that has no response.
 */
import { apiClient } from '@/data/api/clients';

import { store } from '.';
import { DeleteLocation } from './locationActions';

test('a location request is followed; a failure keeps the last answer and carries the refusal', async () => {
  // The action logs each failure, which would clutter the test's output.
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const send = jest.spyOn(apiClient, 'delete');
  const remove = () => store.dispatch(DeleteLocation({ locationId: 4, userId: 9 }));

  send.mockResolvedValueOnce({ status: 200, data: 'done' });
  expect(await remove().unwrap()).toBe('done');
  // Pins the renaming of the arguments: `locationId` becomes `UserLocationID`, and `userId`
  // becomes `ModifiedBy`.
  expect(send).toHaveBeenCalledWith('api/Account/DeleteUserLocation?UserLocationID=4&ModifiedBy=9');

  // `unwrap` rejects with the refusal's body, not with the whole error.
  send.mockRejectedValueOnce({ message: 'no', response: { status: 400, data: { Message: 'In use' } } });
  await expect(remove().unwrap()).rejects.toEqual({ Message: 'In use' });
  expect(store.getState().deleteLocation).toEqual({
    loading: false,
    data: 'done',
    error: { Message: 'In use' },
  });

  // Without a response there is no body to pass on, so `unwrap` rejects with Redux Toolkit's own
  // error.
  send.mockRejectedValueOnce({ message: 'Network Error' });
  await expect(remove().unwrap()).rejects.toBeDefined();
  expect(store.getState().deleteLocation.error).toBeUndefined();
});
