/*
 * Shows the work and salary details of the profile and lets the user edit them. useSection builds
 * the form from storedFinancial and turns it back into profile fields with financialChanges, while
 * title carries what the heading needs. The inputs stay disabled until isEditing is true.
 */
import { useStrings } from '@/components/base';
import { followOccupation, missingWork } from '@/components/finance/work';
import { WorkFields } from '@/components/finance/WorkFields';
import { ListField } from '@/components/forms/ListField';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { PICKER_ID } from '@/data/constants';
import { SALARY_TRANSFERS } from '@/data/constants/lists';
import { CustomToast } from '@/data/toast';

import { financialChanges, storedFinancial, type Financial } from './financial';
import { useSection } from './useSection';

/** What a bank asks for; for users who have asked for finance. */
export function FinancialSection() {
  const strings = useStrings();
  const { form, isEditing, title } = useSection<Financial>({
    stored: storedFinancial,
    changes: financialChanges,
    check: missingWork,
    follow: followOccupation,
    onErrors: () => CustomToast(strings.ENTER_MISSING_FIELDS),
  });
  // The transfer is undefined until one is chosen or when the stored id matches no option, hence
  // the optional chaining on its names below.
  const { transfer } = form.values;
  return (
    <>
      <EditableSectionTitle title={strings.FINANCIAL_INFORMATION} {...title} />
      <WorkFields form={form} disabled={!isEditing} />
      <ListField
        label={strings.SALARY_TRANSFER}
        kind={PICKER_ID.SALARY_TRANSFER_TYPE}
        options={SALARY_TRANSFERS}
        names={[transfer?.ar_name, transfer?.name]}
        onChoose={(chosen) => form.set({ transfer: chosen })}
        isShowAsterisk
        disabledPicker={!isEditing}
      />
    </>
  );
}
