/*
 * Shows the company's week of work hours and edits it as one form value. useSection runs the view
 * and edit modes, and the editor hands back a whole week on a change.
 */
import { AppText, useStrings } from '@/components/base';
import { EditableSectionTitle } from '@/components/profile/EditableSectionTitle';
import { COLORS } from '@/data/constants';
import type { OfficeHour } from '@/data/types';

import { isDayWhole, newWeek } from '../../hours/workHours';
import { WorkHoursEditor } from '../../hours/WorkHoursEditor';
import { useProfilePage } from '../../profileContext';
import { useSection } from '../useSection';

export function WorkHoursSection() {
  const strings = useStrings();
  // Read from the profile and not from the form, whose week is filled by newWeek even when nothing
  // is stored.
  const hasHours = !!useProfilePage().profile.OfficeHours?.length;
  const { form, isEditing, title } = useSection<{ week: OfficeHour[] }>({
    name: 'hours',
    stored: ({ OfficeHours }) => ({ week: OfficeHours?.length ? OfficeHours : newWeek() }),
    // One incomplete day is enough to give the whole week an error.
    check: ({ week }) => ({ week: week.every(isDayWhole) ? undefined : 'HOURS_INCOMPLETE' }),
    changes: ({ week }) => ({ OfficeHours: week }),
  });
  return (
    <>
      <EditableSectionTitle title={strings.WORK_HOURS} {...title} />
      {hasHours || isEditing ? (
        <WorkHoursEditor
          workHours={form.values.week}
          isEditing={isEditing}
          onChange={(week) => form.set({ week })}
          {...form.mark('week')}
        />
      ) : (
        <AppText color={COLORS.GRAY}>{strings.RECORD_NOT_FOUND}</AppText>
      )}
    </>
  );
}
