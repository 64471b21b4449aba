export { linkOrigin, type FilterEntry } from './address';
export { askAhead, carNewsDeepLinkingTags, extractParams, handleDynamicLink } from './handleDynamicLink';
export { handleListNotifications } from './handleListNotifications';
export { applySliderFilterName, onSliderPress } from './onSliderPress';
export { ApplySliderFilters, ApplySliderFiltersLink } from './openList';
