/*
 * Picks the title's string key, with FREE_AD for non-dealership roles.
 */
import { ROLL_IDS } from '@/data/constants';

export const ecoTitle = (role: unknown) => (Number(role) === ROLL_IDS.DEALERSHIP ? 'ECO_TEXT' : 'FREE_AD');
