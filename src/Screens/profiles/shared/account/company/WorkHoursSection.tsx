/*
 * Lets a company edit its office hours as one section of the account. The whole week is a single
 * form value, so WorkHoursEditor hands back a complete new week on a change.
 */
import { useStrings } from '@/components/base';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import type { OfficeHour } from '@/data/types';

import { WorkHoursEditor } from '../../hours/WorkHoursEditor';
import { useSection } from '../useSection';

export function WorkHoursSection() {
  const strings = useStrings();
  const { form, isEditing, title } = useSection<{ week: OfficeHour[] }>({
    // A profile without hours starts with an empty week, so the editor gets an array in that case
    // too.
    stored: ({ OfficeHours }) => ({ week: OfficeHours ?? [] }),
    changes: ({ week }) => ({ OfficeHours: week }),
  });
  return (
    <>
      <EditableSectionTitle title={strings.WORK_HOURS} {...title} />
      <WorkHoursEditor
        workHours={form.values.week}
        isEditing={isEditing}
        onChange={(week) => form.set({ week })}
      />
    </>
  );
}
