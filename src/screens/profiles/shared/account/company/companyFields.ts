import type { Errors } from '@/components/forms/useForm';
import type { FilterOption } from '@/data/filters/types';
import type { PrivateProfile } from '@/data/types';
import { checkIsEmpty } from '@/data/utils/values';

export type Company = { name: string; phone: string; city?: FilterOption };

const text = (value: string | null | undefined) => (checkIsEmpty(value) ? '' : value);

export const storedCompany = ({ CompanyName, PhoneNumber, CityID, cities }: PrivateProfile): Company => ({
  name: text(CompanyName),
  phone: text(PhoneNumber),
  city: cities?.find((city) => city.CityID === CityID),
});

export function checkCompany({ name, phone, city }: Company): Errors<Company> {
  const missing = (isMissing: boolean) => (isMissing ? 'FIELD_REQUIRED' : undefined);
  return { name: missing(!name.trim()), phone: missing(!phone), city: missing(!city) };
}
