/*
 * Collects the route functions of all areas in one list, so that the code that starts the server
 * can register them in a loop. An area's routes exist for the app only once its function stands in
 * this list; importing it is not enough.
 */
import type { FastifyInstance } from 'fastify';

import type { World } from '../world';
import { accountRoutes } from './account';
import { appointmentRoutes } from './appointments';
import { articleRoutes } from './articles';
import { carDetailRoutes } from './carDetail';
import { cartRoutes } from './cart';
import { companyRoutes } from './companies';
import { comparisonRoutes } from './comparison';
import { financeRoutes } from './finance';
import { garageRoutes } from './garage';
import { homeRoutes } from './home';
import { inspectionRoutes } from './inspections';
import { locationRoutes } from './locations';
import { metaRoutes } from './meta';
import { notificationRoutes } from './notifications';
import { ownAdRoutes } from './ownAds';
import { pageRoutes } from './pages';
import { partsRoutes } from './parts';
import { phoneRoutes } from './phones';
import { promoCodeRoutes } from './promoCodes';
import { providerRoutes } from './providers';
import { publishingRoutes } from './publishing';
import { searchRoutes } from './search';
import { sellingRoutes } from './selling';
import { serviceCentreRoutes } from './serviceCentre';
import { sessionRoutes } from './session';
import { uploadRoutes } from './uploads';
import { vehicleRoutes } from './vehicles';
import { videoRoutes } from './videos';

/**
 * Each function gets the same three arguments. One that needs fewer may leave out the last ones,
 * as comparisonRoutes does by taking the app alone, since TypeScript accepts a function with fewer
 * parameters here. The world and the set are passed by reference, so a change made in one area is
 * seen in the others.
 */
type RegisterRoutes = (app: FastifyInstance, world: World, revoked: Set<string>) => void;

/** One file an area; a new area adds its line here. */
export const routes: RegisterRoutes[] = [
  accountRoutes,
  appointmentRoutes,
  articleRoutes,
  carDetailRoutes,
  cartRoutes,
  companyRoutes,
  comparisonRoutes,
  financeRoutes,
  garageRoutes,
  homeRoutes,
  inspectionRoutes,
  locationRoutes,
  metaRoutes,
  notificationRoutes,
  ownAdRoutes,
  pageRoutes,
  partsRoutes,
  phoneRoutes,
  promoCodeRoutes,
  providerRoutes,
  publishingRoutes,
  searchRoutes,
  sellingRoutes,
  serviceCentreRoutes,
  sessionRoutes,
  uploadRoutes,
  vehicleRoutes,
  videoRoutes,
];
