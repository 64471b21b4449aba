/**
 * Fixed choices for a person's work and income, each with an English and an Arabic label. Ids run
 * from 46 to 58 without repeating across the lists, so an id alone tells which option is meant.
 * Where `type` is set it holds an occupation's id.
 */
export type NamedOption = { id: number; name: string; ar_name: string; type?: number };

/** Occupations: 46 public sector, 47 asks for the employer, 48 and 49 for a profession. */
export const OCCUPATIONS: NamedOption[] = [
  { id: 46, name: 'Public', ar_name: 'قطاع حكومي' },
  { id: 47, name: 'Private Sector', ar_name: 'قطاع خاص' },
  { id: 48, name: 'Business Owner', ar_name: 'صاحب عمل' },
  { id: 49, name: 'Self-employed Professional', ar_name: 'مهن حرة' },
];

/**
 * Kept apart from the list below, which spreads it in at its end.
 */
export const _PROFESSION_TYPES: NamedOption[] = [
  { id: 55, name: 'Business Owner', ar_name: 'صاحب عمل', type: 48 },
  { id: 56, name: 'Partner', ar_name: 'شريك', type: 48 },
];

/**
 * Filter by `type`: occupation 48 leaves 55 and 56, occupation 49 leaves 50 to 54.
 */
export const PROFESSION_TYPES: NamedOption[] = [
  { id: 50, name: 'Doctor', ar_name: 'طبيب', type: 49 },
  { id: 51, name: 'Engineer', ar_name: 'مهندس', type: 49 },
  { id: 52, name: 'Lawyer', ar_name: 'محامٍ', type: 49 },
  { id: 53, name: 'Pharmacist', ar_name: 'صيدلاني', type: 49 },
  { id: 54, name: 'Other', ar_name: 'أخرى', type: 49 },
  ..._PROFESSION_TYPES,
];

export const SALARY_TRANSFERS: NamedOption[] = [
  { id: 57, name: 'With Salary Transfer', ar_name: 'مع تحويل الراتب' },
  { id: 58, name: 'Without Salary Transfer', ar_name: 'بدون تحويل الراتب' },
];

export const SOCIAL_SECURITY = [
  { name: 'Yes', nameAr: 'نعم', value: true },
  { name: 'No', nameAr: 'لا', value: false },
];
