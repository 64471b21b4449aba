import type { AppointmentLook } from '@/components/appointments/AppointmentCard';
import { COLORS } from '@/data/constants';

export const APPOINTMENT = { BOOKED: 2, DONE: 4, CANCELLED: 5 } as const;

const LOOKS: Record<number, AppointmentLook> = {
  [APPOINTMENT.BOOKED]: { color: COLORS.GOOD_CONDITION_TEXT, actions: 'change' },
  [APPOINTMENT.CANCELLED]: { color: COLORS.RED, actions: 'again' },
  [APPOINTMENT.DONE]: { color: COLORS.GRAY, actions: 'locked' },
};

/** What an appointment's status looks like and allows. */
export const appointmentLook = (status: number): AppointmentLook =>
  LOOKS[status] ?? { color: COLORS.BREVANE_PROGRESS_COLOR, actions: 'locked' };

const CAR_COLORS: Record<number, string> = { 6: COLORS.GOOD_CONDITION_TEXT, 7: COLORS.GRAY };

/** The colour of a car's state at the centre. */
export const carColor = (status: number | undefined) =>
  CAR_COLORS[Number(status)] ?? COLORS.BREVANE_PROGRESS_COLOR;
