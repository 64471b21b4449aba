/*
 * Maps a status id to the colour of an appointment and the actions its card offers; an unknown id
 * gets the colour of a booked one but stays locked, so no change is offered for it.
 */
import type { AppointmentLook } from '@/components/appointments/AppointmentCard';
import { APPOINTMENT_STATUS, COLORS } from '@/data/constants';

const { BOOKED, DONE, UNDER_WAY, CANCELLED } = APPOINTMENT_STATUS;

const LOOKS: Record<number, AppointmentLook> = {
  [BOOKED]: { color: COLORS.BREVANE_PROGRESS_COLOR, actions: 'change' },
  [DONE]: { color: COLORS.GOOD_CONDITION_TEXT, actions: 'none' },
  [UNDER_WAY]: { color: COLORS.GRAY, actions: 'locked' },
  [CANCELLED]: { color: COLORS.RED, actions: 'again' },
};

/** What an appointment's status looks like and allows. */
export const statusLook = (StatusID: number): AppointmentLook =>
  LOOKS[StatusID] ?? { color: COLORS.BREVANE_PROGRESS_COLOR, actions: 'locked' };
