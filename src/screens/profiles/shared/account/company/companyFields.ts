import type { Errors } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import type { FilterOption } from '@/data/filters/types';
import type { PrivateProfile } from '@/data/types';

type Company = { name: string; phone: string; city?: FilterOption };

export const storedCompany = ({ CompanyName, PhoneNumber, CityID, cities }: PrivateProfile): Company => ({
  name: fieldValue('name', CompanyName),
  phone: fieldValue('phone', PhoneNumber),
  city: cities?.find((city) => city.CityID === CityID),
});

export function checkCompany({ name, phone, city }: Company): Errors<Company> {
  const missing = (isMissing: boolean) => (isMissing ? 'FIELD_REQUIRED' : undefined);
  return { name: missing(!name), phone: missing(!phone), city: missing(!city) };
}
