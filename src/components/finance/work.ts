/*
 * Holds the rules for questions about work, without any drawing. storedWork turns a user's stored
 * ids and figures into form values; professionsFor and hasEmployer then read the occupation, and
 * missingWork builds on both to find the gaps. followOccupation gives the extra change that goes
 * with a newly chosen occupation.
 */
import type { Errors } from '@/components/forms/useForm';
import { _PROFESSION_TYPES, OCCUPATIONS, PROFESSION_TYPES, type NamedOption } from '@/data/constants/lists';
import type { LoginUser } from '@/data/types';
import { textOf } from '@/data/utils/values';

export const PUBLIC_SECTOR = 46;
const EMPLOYED = 47;
const OWNER = 48;
const SELF_EMPLOYED = 49;

/** What banks ask about somebody's work. */
export type Work = {
  occupation?: NamedOption;
  profession?: NamedOption;
  employer: string;
  income: string;
  years: string;
};

/**
 * Number() lets an id stored as the text '47' find option 47; an undefined id becomes NaN and
 * finds nothing.
 */
export const optionOf = (options: readonly NamedOption[], id: unknown) =>
  options.find((option) => option.id === Number(id));

type Stored = Pick<
  LoginUser,
  'OccupationTypeID' | 'ProfessionTypeID' | 'Employer' | 'MonthlyIncome' | 'EmploymentYears'
>;

export const storedWork = (stored: Stored): Work => ({
  occupation: optionOf(OCCUPATIONS, stored.OccupationTypeID),
  profession: optionOf(PROFESSION_TYPES, stored.ProfessionTypeID),
  employer: textOf(stored.Employer),
  income: textOf(stored.MonthlyIncome),
  years: textOf(stored.EmploymentYears),
});

/**
 * Decides both whether the employer is shown and whether it is required, so the two can't drift
 * apart.
 */
export const hasEmployer = ({ occupation }: Work) => occupation?.id === EMPLOYED;

/** The professions to choose from; none for most occupations. */
export function professionsFor({ occupation }: Work): NamedOption[] | undefined {
  if (occupation?.id === OWNER) return _PROFESSION_TYPES;
  // What is left after taking out the owner's professions; includes compares objects, so both
  // lists must share the same option objects.
  if (occupation?.id === SELF_EMPLOYED)
    return PROFESSION_TYPES.filter((profession) => !_PROFESSION_TYPES.includes(profession));
  return undefined;
}

/** Another occupation has other professions; one that comes with its own keeps it. */
export const followOccupation = (change: Partial<Work>, before: Work): Partial<Work> =>
  change.occupation && !change.profession && change.occupation.id !== before.occupation?.id
    ? { profession: undefined }
    : {};

export const missing = (isMissing: boolean) => (isMissing ? 'FIELD_REQUIRED' : undefined);

/**
 * A profession or employer is required only where the occupation asks for it. The texts are tested
 * for being empty, so an income of '0' counts as given.
 */
export const missingWork = (work: Work): Errors<Work> => ({
  profession: missing(!!professionsFor(work) && !work.profession),
  employer: missing(hasEmployer(work) && !work.employer),
  income: missing(!work.income),
  years: missing(!work.years),
});
