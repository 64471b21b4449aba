import { useStrings } from '@/components/base';
import { ListField } from '@/components/forms/ListField';
import { TitledTextInput } from '@/components/inputs/TitledTextInput';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { MAX_LENGTH, PICKER_ID } from '@/data/constants';
import { OCCUPATIONS, SALARY_TRANSFERS } from '@/data/constants/lists';
import { CustomToast } from '@/data/toast';

import {
  checkFinancial,
  financialChanges,
  followOccupation,
  hasEmployer,
  professionsFor,
  storedFinancial,
} from './financial';
import { useSection } from './useSection';

/** What a bank asks for; for users who have asked for finance. */
export function FinancialSection() {
  const strings = useStrings();
  const { form, isEditing, title } = useSection({
    stored: storedFinancial,
    changes: financialChanges,
    check: checkFinancial,
    follow: followOccupation,
    onErrors: () => CustomToast(strings.ENTER_MISSING_FIELDS),
  });
  const { occupation, profession, transfer } = form.values;
  const professions = professionsFor(form.values);
  const list = { isShowAsterisk: true, topLabel: true, disabledPicker: !isEditing };
  const text = { required: true, regularFontFamily: true, disabled: !isEditing };
  return (
    <>
      <EditableSectionTitle title={strings.FINANCIAL_INFORMATION} {...title} />
      <ListField
        label={strings.OCCUPATION}
        kind={PICKER_ID.OCCUPATION_TYPE}
        options={OCCUPATIONS}
        names={[occupation?.ar_name, occupation?.name]}
        onChoose={(chosen) => form.set({ occupation: chosen })}
        {...list}
      />
      {professions && (
        <ListField
          label={strings.PROFESSION_TYPE}
          kind={PICKER_ID.PROFESSION_TYPE_TYPE}
          options={professions}
          names={[profession?.ar_name, profession?.name]}
          onChoose={(chosen) => form.set({ profession: chosen })}
          {...list}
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
      <ListField
        label={strings.SALARY_TRANSFER}
        kind={PICKER_ID.SALARY_TRANSFER_TYPE}
        options={SALARY_TRANSFERS}
        names={[transfer?.ar_name, transfer?.name]}
        onChoose={(chosen) => form.set({ transfer: chosen })}
        {...list}
      />
    </>
  );
}
