export { askAhead, openAppLink } from './openAppLink';
export { openNotification } from './openNotification';
export { openBanner } from './openBanner';
