import { unavailable } from '../navigation/unavailable';

export const MoreScreen = unavailable('MORE');
