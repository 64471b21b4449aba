/*
 * Shows the user's work and salary details as one editable section. useSection runs the form, and
 * what is particular to this section is passed in: reading, checking, adjusting dependent fields,
 * building the changes and reporting errors. Both groups of fields share that form and stay
 * disabled until editing starts.
 */
import { useStrings } from '@/components/base';
import { followOccupation, missingWork } from '@/components/finance/work';
import { SalaryTransferField, WorkFields } from '@/components/finance/WorkFields';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { missingFieldsToast } from '@/data/toast';

import { financialChanges, storedFinancial, type Financial } from './financial';
import { useSection } from './useSection';

/** What a bank asks for; for users who have asked for finance. */
export function FinancialSection() {
  const strings = useStrings();
  const { form, isEditing, title } = useSection<Financial>({
    name: 'financial',
    stored: storedFinancial,
    changes: financialChanges,
    check: missingWork,
    follow: followOccupation,
    onErrors: missingFieldsToast,
  });
  return (
    <>
      <EditableSectionTitle title={strings.FINANCIAL_INFORMATION} {...title} />
      <WorkFields form={form} employerKind="name" disabled={!isEditing} />
      <SalaryTransferField form={form} disabled={!isEditing} />
    </>
  );
}
