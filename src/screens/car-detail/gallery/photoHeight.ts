import { grw, wp } from '@/data/constants';

/** Car photos are 4:3; at this height a phone shows them without side bars. */
export const photoHeight = () => Math.min(wp(75), grw(340));
