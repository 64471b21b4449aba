/*
 * Translates between the profile's finance fields and the form's values.
 */
import { optionOf, storedWork, type Work } from '@/components/finance/work';
import { SALARY_TRANSFERS, type NamedOption } from '@/data/constants/lists';
import type { PrivateProfile } from '@/data/types';

export type Financial = Work & { transfer?: NamedOption };

export const storedFinancial = (profile: PrivateProfile): Financial => ({
  ...storedWork(profile),
  transfer: optionOf(SALARY_TRANSFERS, profile.SalaryTransferTypeID),
});

/**
 * Chosen options go back as their IDs. An option that isn't chosen gives undefined, so its key is
 * present without a value.
 */
export const financialChanges = (values: Financial): Partial<PrivateProfile> => ({
  Employer: values.employer,
  MonthlyIncome: values.income,
  EmploymentYears: values.years,
  OccupationTypeID: values.occupation?.id,
  SalaryTransferTypeID: values.transfer?.id,
  ProfessionTypeID: values.profession?.id,
});
