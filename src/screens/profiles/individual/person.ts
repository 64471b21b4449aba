import type { Errors } from '@/components/forms/useForm';
import type { PrivateProfile } from '@/data/types';
import { checkIsEmpty } from '@/data/utils/values';

type Person = { first: string; last: string; phone: string };

const text = (value: string | null | undefined) => (checkIsEmpty(value) ? '' : value);

export const storedPerson = (profile: PrivateProfile): Person => ({
  first: text(profile.FirstName),
  last: text(profile.LastName),
  phone: text(profile.PhoneNumber),
});

export function checkPerson(person: Person): Errors<Person> {
  const missing = (value: string) => (value.trim() ? undefined : 'FIELD_REQUIRED');
  return { first: missing(person.first), last: missing(person.last), phone: missing(person.phone) };
}
