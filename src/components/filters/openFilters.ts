import type { ScreenID } from '@/data/constants';
import type { FilterName } from '@/data/filters';
import { navigate } from '@/data/navigation';

export type FiltersCaller = {
  /** The list screen: what Filters offers and where it returns to. */
  screenID?: ScreenID;
  /** Searches again; also called when the filters are applied. */
  onRefresh?: () => void;
};

export const openFilters = ({ screenID, onRefresh }: FiltersCaller, section?: FilterName) =>
  navigate('Filters', { filterObj: { screenID, onRefresh }, section });
