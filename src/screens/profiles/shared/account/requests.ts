/*
 * Holds the two requests behind moving ads to another phone number: one lists ads with their
 * numbers, the other sets a new number.
 */
import { answerOrNothing } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';

/** An own ad with the number that it shows now. */
export type AdPhone = {
  /**
   * The fields can be null or absent, so what shows them needs a fallback.
   */
  VehicleFullName?: string | null;
  VehicleFullArabicName?: string | null;
  StatusName?: string | null;
  StatusNameArabic?: string | null;
  ContactPhoneNumber?: string | null;
};

export const getAdPhones = (UserID: number, PhoneNumber: string) =>
  answerOrNothing<AdPhone[]>('getAdPhones', () =>
    apiClient.get(withQuery('api/Account/GetPostsPhoneNumbers', { PhoneNumber, UserID }), { shape: [{}] }),
  );

/**
 * The same user ID is sent twice, as a number and as text.
 */
export const moveAdsToPhone = (UserID: number, ContactPhoneNumber: string) =>
  answerOrNothing('moveAdsToPhone', () =>
    apiClient.post('api/Account/UpdatePostsPhoneNumbers', {
      ContactPhoneNumber,
      ModifiedBy: String(UserID),
      UserID,
    }),
  );
