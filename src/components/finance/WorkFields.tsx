import { useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import type { Form } from '@/components/forms/useForm';
import { TitledTextInput } from '@/components/inputs/TitledTextInput';
import { MAX_LENGTH, PICKER_ID } from '@/data/constants';
import { OCCUPATIONS } from '@/data/constants/lists';

import { hasEmployer, professionsFor, type Work } from './work';

export type WorkForm = Pick<Form<Work>, 'values' | 'set' | 'mark' | 'field'>;

type OccupationProps = { form: WorkForm; isRequired?: boolean; disabled?: boolean };

export function OccupationField({ form, isRequired = true, disabled }: OccupationProps) {
  const strings = useStrings();
  const { occupation } = form.values;
  return (
    <ListField
      label={strings.OCCUPATION}
      kind={PICKER_ID.OCCUPATION_TYPE}
      options={OCCUPATIONS}
      names={[occupation?.ar_name, occupation?.name]}
      onChoose={(chosen) => form.set({ occupation: chosen })}
      isShowAsterisk={isRequired}
      disabledPicker={disabled}
      {...form.mark('occupation')}
    />
  );
}

type Props = OccupationProps & {
  /** The form asks for the occupation in another place. */
  hasOccupation?: boolean;
};

/** Work and income, as far as the occupation asks for it. */
export function WorkFields({ form, isRequired = true, disabled, hasOccupation = true }: Props) {
  const strings = useStrings();
  const { profession } = form.values;
  const professions = professionsFor(form.values);
  const text = { required: isRequired, regularFontFamily: true, disabled };
  return (
    <>
      {hasOccupation && <OccupationField form={form} isRequired={isRequired} disabled={disabled} />}
      {professions && (
        <ListField
          label={strings.PROFESSION_TYPE}
          kind={PICKER_ID.PROFESSION_TYPE_TYPE}
          options={professions}
          names={[profession?.ar_name, profession?.name]}
          onChoose={(chosen) => form.set({ profession: chosen })}
          isShowAsterisk={isRequired}
          disabledPicker={disabled}
          {...form.mark('profession')}
        />
      )}
      {hasEmployer(form.values) && (
        <TitledTextInput
          title={strings.COMPANY_NAME}
          maxLength={MAX_LENGTH.NAME}
          {...text}
          {...form.field('employer')}
        />
      )}
      <TitledTextInput
        title={strings.MONTHLY_SALARY}
        unit={strings.JOD}
        keyboardType="number-pad"
        maxLength={MAX_LENGTH.PRICE}
        {...text}
        {...form.field('income')}
      />
      <TitledTextInput
        title={strings.YEARS_OF_EMPLOYMENT}
        keyboardType="number-pad"
        maxLength={MAX_LENGTH.EMPLOYMENT_YEARS}
        {...text}
        {...form.field('years')}
      />
    </>
  );
}
