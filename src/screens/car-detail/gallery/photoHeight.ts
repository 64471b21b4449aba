import { grw, wp } from '@/data/constants';

/** Photos of cars are three quarters as high as broad: a phone shows them without bars beside them. */
export const photoHeight = () => Math.min(wp(75), grw(340));
