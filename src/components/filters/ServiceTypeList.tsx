import type { ScreenID } from '@/data/constants';

export type ServiceTypeListProps = {
  /** Called after every change. */
  handleChildDataChange: () => void;
  /** Adds the Done button; on the workshop form a change also clears the city. */
  isFromPopUpModel?: boolean;
  resetCity?: () => void;
  /** The Done button. */
  onCross?: () => void;
  screenID?: ScreenID;
};

/** The check list of services; it writes into the filters itself. */
export function ServiceTypeList(_props: ServiceTypeListProps) {
  return null;
}
