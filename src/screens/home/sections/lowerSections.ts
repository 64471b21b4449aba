/** The sections below the first window of the page: their code comes after its first look. */
export { CarFinder } from '../finder/CarFinder';
export { CarNews } from './CarNews';
export { Dealers, Showrooms } from './Companies';
export { HotOffers } from './HotOffers';
export { LatestCars } from './LatestCars';
