/*
 * Pairs each picture with the key of its texts; the array's order is the order of reading.
 */
import { Ai, Dealers, News, Offers, Sell, Trusted, Warranty } from './scenes';

export const pages = [
  { Scene: Trusted, name: 'TUTORIAL_TRUSTED' },
  { Scene: Warranty, name: 'TUTORIAL_WARRANTY' },
  { Scene: Ai, name: 'TUTORIAL_AI' },
  { Scene: Sell, name: 'TUTORIAL_SELL' },
  { Scene: Dealers, name: 'TUTORIAL_DEALERS' },
  { Scene: Offers, name: 'TUTORIAL_OFFERS' },
  { Scene: News, name: 'TUTORIAL_NEWS' },
] as const;

/**
 * Derived from the array, so names stay literal and can index the strings.
 */
export type TutorialPage = (typeof pages)[number];
