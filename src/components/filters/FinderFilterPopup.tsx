import type { ScreenID } from '@/data/constants';
import type { FilterOption } from '@/data/filters';

export type FinderFilterPopupProps = {
  isVisible: boolean;
  /** The cross and the back key. */
  onClose: () => void;
  /** Called by Search: the host hides the pop-up. */
  closeFilterPopUp: (applied: boolean) => void;
  /** Called first by a Search with picks: the host goes to page 1 and schedules its reload. */
  onRefresh: () => void;
  /** `WORKSHOP` or `CHARGING_STATIONS`. */
  screenID: ScreenID;
  /** Workshop form only. */
  makes?: FilterOption[];
};

/** The few pickers that greet the user over the workshop and charging-station lists. */
export function FinderFilterPopup(_props: FinderFilterPopupProps) {
  return null;
}
