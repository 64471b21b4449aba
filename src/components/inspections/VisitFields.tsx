/*
 * Draws the branch, day and time fields of a visit and writes each choice straight into the form.
 * It keeps no state: the chosen values and marks come from `form`, the list of times and its
 * loading or failure from `times`. The day stays disabled until there is a branch, and the time
 * until there are slots. The time field appears only for a branch that `hasSlots` accepts.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';

import { useStrings } from '@/components/base';
import { DayField } from '@/components/forms/DayField';
import { ListField } from '@/components/forms/ListField';
import type { Form } from '@/components/forms/useForm';
import { Icon } from '@/components/icons';
import { optionText } from '@/components/pickers/kinds';
import { COLORS, PICKER_ID } from '@/data/constants';
import type { InspectionBranch } from '@/data/types';
import { formatTime } from '@/data/utils/values';

import type { useSlots } from './useSlots';
import { hasSlots, type Visit } from './visit';

type Props = {
  /**
   * Only these three members are used, so a caller can pass any object that has them.
   */
  form: Pick<Form<Visit>, 'values' | 'set' | 'mark'>;
  branches: InspectionBranch[] | undefined;
  /**
   * The caller runs `useSlots` and passes its result; it must be given the same form, or the times
   * won't belong to the branch and day shown.
   */
  times: ReturnType<typeof useSlots>;
  /** The chosen time reads as in the list of times, AM or PM in both languages. */
  isTimeAsListed?: boolean;
  /** Nothing of it may change. */
  isLocked?: boolean;
  /** The branch alone is settled. */
  isBranchLocked?: boolean;
  /** What belongs to the branch. */
  children?: ReactNode;
};

/**
 * Branch, day and time of an inspection, each opened by the one before it:
 *
 *     const times = useSlots(form);
 *     <VisitFields form={form} branches={meta.Branches} times={times} />
 */
export function VisitFields({ form, branches, times, children, ...look }: Props) {
  const { isTimeAsListed, isLocked, isBranchLocked } = look;
  const strings = useStrings();
  const { branch, day, slot } = form.values;
  const { slots, problem, isLoading } = times;
  // Kept apart because its error is only the fallback: a `problem` with the times is shown under
  // the day first.
  const dayMark = form.mark('day');
  // Undefined without the flag or without a slot, and then `formatTime` supplies both names.
  // Otherwise the one listed text serves as both.
  const listedTime = isTimeAsListed && slot ? optionText(slot, PICKER_ID.APPOINTMENT_TIME, false) : undefined;
  return (
    <>
      <ListField
        {...form.mark('branch')}
        label={strings.BRANCH}
        kind={PICKER_ID.BRANCH}
        options={branches}
        names={[branch?.BranchArabicName, branch?.BranchName]}
        disabled={isLocked || isBranchLocked}
        onChoose={(chosen) => form.set({ branch: chosen })}
      />
      {children}
      <DayField
        {...dayMark}
        error={problem ?? dayMark.error}
        label={strings.APPOINTMENT_DATE}
        value={day}
        disabled={!branch || isLocked}
        onChange={(chosen) => form.set({ day: chosen })}
        retry={times.hasFailed ? times.retry : undefined}
      />
      {hasSlots(branch) && (
        <ListField
          {...form.mark('slot')}
          label={strings.APPOINTMENT_TIME}
          kind={PICKER_ID.APPOINTMENT_TIME}
          options={slots}
          names={[
            listedTime ?? formatTime(slot?.AppointmentTime, true),
            listedTime ?? formatTime(slot?.AppointmentTime),
          ]}
          icon={
            isLoading ? (
              <ActivityIndicator size="small" color={COLORS.PRIMARY} />
            ) : (
              <Icon name="clock" size={20} color={COLORS.PRIMARY} />
            )
          }
          disabled={!slots.length || isLocked}
          onChoose={(chosen) => form.set({ slot: chosen })}
        />
      )}
    </>
  );
}
