import type { Errors } from '@/components/forms/useForm';
import { isUnavailable } from '@/components/pickers/kinds';
import { INSPECTION_BRANCH, PICKER_ID } from '@/data/constants';
import type { AppointmentSlot, InspectionBranch } from '@/data/types';

/** Where and when a car is inspected. */
export type Visit = {
  branch: InspectionBranch | null;
  day: Date | null;
  slot: AppointmentSlot | null;
};

/** At the car itself the inspector names the time. */
export const hasSlots = (branch: InspectionBranch | null) =>
  branch?.BranchID !== INSPECTION_BRANCH.AT_THE_CAR;

/** Another branch empties day and time, another day the time. */
export function followVisit(change: Partial<Visit>, before: Visit): Partial<Visit> {
  if (change.branch && change.branch.BranchID !== before.branch?.BranchID) return { day: null, slot: null };
  return change.day ? { slot: null } : {};
}

/** `isKept`: the slot is the user's own already. */
export function checkVisit({ branch, day, slot }: Visit, isKept = false): Errors<Visit> {
  const isTaken = !isKept && !!slot && isUnavailable(slot, PICKER_ID.APPOINTMENT_TIME);
  return {
    branch: branch ? undefined : 'FIELD_REQUIRED',
    day: day ? undefined : 'FIELD_REQUIRED',
    slot:
      !hasSlots(branch) || (slot && !isTaken) ? undefined : isTaken ? 'SLOT_NOT_AVAILABLE' : 'FIELD_REQUIRED',
  };
}
