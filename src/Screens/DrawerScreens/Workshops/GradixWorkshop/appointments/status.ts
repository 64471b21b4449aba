import { APPOINTMENT_STATUS, COLORS } from '@/data/constants';

const { BOOKED, DONE, UNDER_WAY, CANCELLED } = APPOINTMENT_STATUS;

type Look = {
  color: string;
  /** `change`: edit and cancel; `locked`: the same, but out of reach. */
  actions: 'change' | 'locked' | 'again' | 'none';
};

const LOOKS: Record<number, Look> = {
  [BOOKED]: { color: COLORS.BREVANE_PROGRESS_COLOR, actions: 'change' },
  [DONE]: { color: COLORS.GOOD_CONDITION_TEXT, actions: 'none' },
  [UNDER_WAY]: { color: COLORS.GRAY_ICON_COLOR, actions: 'locked' },
  [CANCELLED]: { color: COLORS.TARV_RED, actions: 'again' },
};

/** What an appointment's status looks like and allows. */
export const statusLook = (StatusID: number): Look =>
  LOOKS[StatusID] ?? { color: COLORS.BREVANE_PROGRESS_COLOR, actions: 'locked' };
