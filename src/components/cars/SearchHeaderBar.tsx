import type { ScreenID } from '@/data/constants';

export type SearchHeaderBarProps = {
  screenID: ScreenID;
  /** Searches again; the Filters screen calls it too. */
  onRefresh?: () => void;
  /** While results load, the search does not open. */
  loading?: boolean;
  isShowFilterIcon?: boolean;
  /** A dot on the filter button. */
  isAlerted?: boolean;
  /** The switch between rows and cards. */
  isShowSortBy?: boolean;
  buyListView?: boolean;
  sortByPress?: () => void;
  isShowSortIcon?: boolean;
  isShowBellIcon?: boolean;
};

export function SearchHeaderBar(_: SearchHeaderBarProps) {
  return null;
}
