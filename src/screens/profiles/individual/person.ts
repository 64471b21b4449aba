/*
 * Turns a profile into plain texts and marks the empty ones as FIELD_REQUIRED. Only emptiness is
 * tested, not the format of a phone number; undefined means that a field is fine.
 */
import type { Errors } from '@/components/forms/useForm';
import type { PrivateProfile } from '@/data/types';
import { textOf } from '@/data/utils/values';

type Person = { first: string; last: string; phone: string };

export const storedPerson = (profile: PrivateProfile): Person => ({
  first: textOf(profile.FirstName),
  last: textOf(profile.LastName),
  phone: textOf(profile.PhoneNumber),
});

export function checkPerson(person: Person): Errors<Person> {
  const missing = (value: string) => (value ? undefined : 'FIELD_REQUIRED');
  return { first: missing(person.first), last: missing(person.last), phone: missing(person.phone) };
}
