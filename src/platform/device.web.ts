/*
 * Describes the browser as a device, with the version from the package.
 */
import { version } from '../../package.json';

export const deviceName = () => 'Browser';
export const deviceModel = () => navigator.platform || 'Browser';

export const installedVersion = () => ({
  appVersion: version,
  buildVersion: '1',
});
