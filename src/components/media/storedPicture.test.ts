/*
 * Checks that `pictureHeaders` gives the authorization to an address beginning with the storage
 * base, not to one merely containing it.
 */
import { API, STORAGE_AUTHORIZATION } from '@/data/constants';

import { pictureHeaders } from './StoredPicture';

test.each([
  [`${API.BASE_STORAGE_URL}a.png`, { Authorization: STORAGE_AUTHORIZATION }],
  [`${API.API_URL}a.png`, undefined],
  [`https://a.example/?${API.BASE_STORAGE_URL}`, undefined],
])('%s is asked for with the headers %j', (address, headers) =>
  expect(pictureHeaders(address)).toEqual(headers),
);
