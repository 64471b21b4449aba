/*
 * Turns the stored profile into the company form's values and checks that none of them is missing.
 */
import type { Errors } from '@/components/forms/useForm';
import type { FilterOption } from '@/data/filters/types';
import type { PrivateProfile } from '@/data/types';
import { textOf } from '@/data/utils/values';

type Company = { name: string; phone: string; city?: FilterOption };

/**
 * A CityID that isn't among the profile's cities gives no city, which checkCompany then reports as
 * missing.
 */
export const storedCompany = ({ CompanyName, PhoneNumber, CityID, cities }: PrivateProfile): Company => ({
  name: textOf(CompanyName),
  phone: textOf(PhoneNumber),
  city: cities?.find((city) => city.CityID === CityID),
});

export function checkCompany({ name, phone, city }: Company): Errors<Company> {
  const missing = (isMissing: boolean) => (isMissing ? 'FIELD_REQUIRED' : undefined);
  return { name: missing(!name), phone: missing(!phone), city: missing(!city) };
}
