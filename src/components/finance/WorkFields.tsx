/*
 * Draws the form fields about somebody's occupation, profession, employer, income and years of
 * work. The values live in the parent's form: each field reads from it and writes back through set
 * or the props that form.field supplies. The rules in work decide from the occupation whether a
 * profession list and an employer field appear, so choosing another occupation changes the fields
 * on the next render.
 */
import { useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import type { Form } from '@/components/forms/useForm';
import { TextField, type TextFieldProps } from '@/components/inputs/TextField';
import { PICKER_ID } from '@/data/constants';
import { OCCUPATIONS, SALARY_TRANSFERS, type NamedOption } from '@/data/constants/lists';

import { hasEmployer, professionsFor, type Work } from './work';

/**
 * Just the parts of a form used here, so a form with further members fits too.
 */
type WorkForm = Pick<Form<Work>, 'values' | 'set' | 'mark' | 'field'>;

type OccupationProps = { form: WorkForm; disabled?: boolean };

export function OccupationField({ form, disabled }: OccupationProps) {
  const strings = useStrings();
  const { occupation } = form.values;
  return (
    <ListField
      label={strings.OCCUPATION}
      kind={PICKER_ID.OCCUPATION_TYPE}
      options={OCCUPATIONS}
      names={[occupation?.ar_name, occupation?.name]}
      onChoose={(chosen) => form.set({ occupation: chosen })}
      disabled={disabled}
      {...form.mark('occupation')}
      required
    />
  );
}

/**
 * Asks only for a transfer value and a matching set, so the form needn't hold the other work
 * fields.
 */
type TransferProps = {
  form: { values: { transfer?: NamedOption }; set: (change: { transfer: NamedOption }) => void };
  disabled?: boolean;
};

/** Whether the salary comes to the bank. */
export function SalaryTransferField({ form, disabled }: TransferProps) {
  const { transfer } = form.values;
  return (
    <ListField
      label={useStrings().SALARY_TRANSFER}
      kind={PICKER_ID.SALARY_TRANSFER_TYPE}
      options={SALARY_TRANSFERS}
      names={[transfer?.ar_name, transfer?.name]}
      onChoose={(chosen) => form.set({ transfer: chosen })}
      required
      disabled={disabled}
    />
  );
}

type Props = OccupationProps & {
  /** The form asks for the occupation in another place. */
  hasOccupation?: boolean;
  /** Banks take letters only, the profile any name. */
  employerKind?: 'employer' | 'name';
};

/** Work and income, as far as the occupation asks for it. */
export function WorkFields({ form, disabled, hasOccupation = true, employerKind = 'employer' }: Props) {
  const strings = useStrings();
  const { profession } = form.values;
  // Undefined for an occupation without professions, which leaves the list out altogether. An
  // owner gets one part of the professions, the self-employed the rest.
  const professions = professionsFor(form.values);
  return (
    <>
      {hasOccupation && <OccupationField form={form} disabled={disabled} />}
      {professions && (
        <ListField
          label={strings.PROFESSION_TYPE}
          kind={PICKER_ID.PROFESSION_TYPE}
          options={professions}
          names={[profession?.ar_name, profession?.name]}
          onChoose={(chosen) => form.set({ profession: chosen })}
          disabled={disabled}
          {...form.mark('profession')}
        />
      )}
      {hasEmployer(form.values) && (
        <WorkInput name="employer" kind={employerKind} disabled={disabled} {...form.field('employer')} />
      )}
      <WorkInput name="income" disabled={disabled} {...form.field('income')} />
      <WorkInput name="years" disabled={disabled} {...form.field('years')} />
    </>
  );
}

/**
 * The label is left out because the name settles it; kind may still be passed.
 */
type WorkInputProps = { name: 'employer' | 'income' | 'years' } & Omit<TextFieldProps, 'label'>;

/** What is typed about somebody's work. */
export function WorkInput({ name, ...field }: WorkInputProps) {
  const strings = useStrings();
  const looks = {
    employer: { kind: 'employer', label: strings.COMPANY_NAME },
    income: { kind: 'amount', label: strings.MONTHLY_SALARY, unit: strings.JOD },
    years: { kind: 'years', label: strings.YEARS_OF_EMPLOYMENT },
  } as const;
  // The passed props come last, so the kind that WorkFields gives the employer replaces the one
  // from looks. Passing an explicit undefined would replace it too.
  return <TextField {...looks[name]} {...field} />;
}
