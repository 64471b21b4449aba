export { askAhead, handleDynamicLink } from './handleDynamicLink';
export { handleListNotifications } from './handleListNotifications';
export { onSliderPress } from './onSliderPress';
