import type { ScreenID } from '@/data/constants';
import type { FilterOption } from '@/data/filters';

export type MakesProps = {
  makes: FilterOption[];
  /** Where the models of the makes are kept. */
  screenID?: ScreenID;
  selectMake: (make: FilterOption) => void;
};

export function Makes(_props: MakesProps) {
  return null;
}
