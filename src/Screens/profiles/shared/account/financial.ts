/*
 * Translates the financial part of a profile into form values and back, and holds the rules that
 * tie profession and employer to the occupation. The form keeps whole options and strings, while
 * the profile keeps ids.
 */
import type { Errors } from '@/components/forms/useForm';
import {
  _PROFESSION_TYPES,
  OCCUPATIONS,
  PROFESSION_TYPES,
  SALARY_TRANSFERS,
  type NamedOption,
} from '@/data/constants/lists';
import type { PrivateProfile } from '@/data/types';

const EMPLOYED = 47;
const OWNER = 48;
const SELF_EMPLOYED = 49;

export type Financial = {
  occupation?: NamedOption;
  profession?: NamedOption;
  employer: string;
  income: string;
  years: string;
  transfer?: NamedOption;
};

/**
 * Number lets an id that arrives as a string match, so '47' finds option 47. An undefined id
 * becomes NaN, which equals nothing, and gives undefined.
 */
const byID = (options: NamedOption[], id: unknown) => options.find((option) => option.id === Number(id));

export const storedFinancial = (profile: PrivateProfile): Financial => ({
  occupation: byID(OCCUPATIONS, profile.OccupationTypeID),
  profession: byID(PROFESSION_TYPES, profile.ProfessionTypeID),
  employer: profile.Employer ?? '',
  income: String(profile.MonthlyIncome ?? ''),
  years: String(profile.EmploymentYears ?? ''),
  transfer: byID(SALARY_TRANSFERS, profile.SalaryTransferTypeID),
});

export const hasEmployer = ({ occupation }: Financial) => occupation?.id === EMPLOYED;

/** The professions to choose from; none for most occupations. */
export function professionsFor({ occupation }: Financial): NamedOption[] | undefined {
  // Occupation 48 gets the short list and 49 gets the rest of the full one. The filter compares
  // objects by identity, so an entry is left out only if both lists share it.
  if (occupation?.id === OWNER) return _PROFESSION_TYPES;
  if (occupation?.id === SELF_EMPLOYED)
    return PROFESSION_TYPES.filter((profession) => !_PROFESSION_TYPES.includes(profession));
  return undefined;
}

/** Another occupation has other professions. */
export const followOccupation = (change: Partial<Financial>, before: Financial): Partial<Financial> =>
  change.occupation && change.occupation.id !== before.occupation?.id ? { profession: undefined } : {};

/**
 * A profession is required just where professionsFor offers some, and an employer just for
 * occupation 47, where blanks alone count as missing. An income of '0' passes, being a non-empty
 * string.
 */
export function checkFinancial(values: Financial): Errors<Financial> {
  const missing = (isMissing: boolean) => (isMissing ? 'FIELD_REQUIRED' : undefined);
  return {
    profession: missing(!!professionsFor(values) && !values.profession),
    employer: missing(hasEmployer(values) && !values.employer.trim()),
    income: missing(!values.income),
    years: missing(!values.years),
  };
}

export const financialChanges = (values: Financial): Partial<PrivateProfile> => ({
  Employer: values.employer.trim(),
  MonthlyIncome: values.income,
  EmploymentYears: values.years,
  OccupationTypeID: values.occupation?.id,
  SalaryTransferTypeID: values.transfer?.id,
  ProfessionTypeID: values.profession?.id,
});
