/** The sections below the fold: their code loads after the first paint. */
export { CarFinder } from '../finder/CarFinder';
export { CarNews } from './CarNews';
export { Dealers, Showrooms } from './Companies';
export { HotOffers } from './HotOffers';
export { LatestCars } from './LatestCars';
