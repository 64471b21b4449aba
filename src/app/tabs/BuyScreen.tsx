/*
 * The Buy tab's screen is whatever `unavailable` makes for 'BUY'.
 */
import { unavailable } from '../navigation/unavailable';

export const BuyScreen = unavailable('BUY');
