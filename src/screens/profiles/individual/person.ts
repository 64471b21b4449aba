import type { Errors } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import type { PrivateProfile } from '@/data/types';

type Person = { first: string; last: string; phone: string };

export const storedPerson = (profile: PrivateProfile): Person => ({
  first: fieldValue('name', profile.FirstName),
  last: fieldValue('name', profile.LastName),
  phone: fieldValue('phone', profile.PhoneNumber),
});

export function checkPerson(person: Person): Errors<Person> {
  const missing = (value: string) => (value ? undefined : 'FIELD_REQUIRED');
  return { first: missing(person.first), last: missing(person.last), phone: missing(person.phone) };
}
