export * from './branches';
export * from './lists';
export * from './models';
export * from './payload';
export * from './pills';
export type { Filter, Pill } from './rows';
export * from './sections';
export { sortBy } from './sort';
export {
  askForBrands,
  changeSearch,
  followFilters,
  forgetAside,
  getFilters,
  listsOf,
  rememberSection,
  resetFilters,
  setAside,
  setLists,
  takeBack,
  useFilters,
} from './state';
export { FILTERS, type FilterName } from './table';
export * from './types';
