/*
 * Finds the car behind an inspection report or a VIN and decides whether it may be listed. The
 * lookups read the inspections, the new cars and the ads that are not gone, and change none of
 * them. Each route asks for a signed-in user first.
 */
import type { FastifyInstance } from 'fastify';

import { ownImages } from '../answers/adDetail';
import { AD_STATUS } from '../data/ads';
import { featureRows, followLink, inspectedCar, inspectionFor, isSame } from '../data/inspections';
import { initialReport, inspectionReport } from '../data/reports';
import { requireOwner, requireUser } from '../http/access';
import { badRequest, notFound } from '../http/failure';
import type { World } from '../world';

/** Below it a car fails its inspection. */
const LOWEST_SCORE = 60;
/**
 * Held as text because query values arrive as text. Stored cars have numbers, so a comparison with
 * them converts first.
 */
const REPORT = { used: '9', new: '8' };

/** From a report or a VIN to the car that it names. */
export function inspectionRoutes(app: FastifyInstance, world: World) {
  // Builds a new array at each call, so sorting or filtering it leaves the world alone.
  const ads = () => [...world.ads.values()].filter((ad) => ad.StatusID !== AD_STATUS.gone);

  type Check = { GradixSerialNumber?: string; ReportVin?: string; PostID?: string; ConditionTypeID?: string };
  app.get<{ Querystring: Check }>('/api/Post/CheckGradixReportDuplication', async (request) => {
    const user = requireUser(request);
    const { GradixSerialNumber, ReportVin, PostID, ConditionTypeID } = request.query;
    // The ad being edited is skipped by its PostID. Without one, Number gives NaN, which equals no
    // id, so no ad is skipped.
    const isListed = ads().some(
      (ad) =>
        isSame(ReportVin, ad.ReportVin) &&
        ad.PostID !== Number(PostID) &&
        // The user's own ad of this car is no conflict: listing it with a report or as new renews it.
        !(ad.CustomerID === user.UserID && Object.values(REPORT).includes(String(ConditionTypeID))),
    );
    if (isListed) throw badRequest('Vin number already Exists');
    const report = world.inspections.find(({ car }) => isSame(GradixSerialNumber, car.GradixSerialNumber));
    // Only a used car can fail on its score: 59 is refused and 60 passes. A serial number without
    // a known report passes too.
    if (ConditionTypeID === REPORT.used && report && report.car.CarInspectionScore < LOWEST_SCORE)
      throw badRequest('Report result does not qualify for ad');
    return true;
  });

  app.get<{ Querystring: { GradixSerialNumber?: string; GradixVIN?: string } }>(
    '/gradix/api/CarSale/GetGradixedCar',
    async (request) => {
      const { GradixSerialNumber, GradixVIN } = request.query;
      const found = inspectionFor(world, requireUser(request), GradixSerialNumber, GradixVIN);
      if (!found) throw notFound();
      return inspectedCar(found);
    },
  );

  app.get<{ Querystring: { VIN?: string; SerialNumber?: string } }>(
    '/gradix/api/Report/Get50PointGradixPublicReport',
    async (request) => {
      const { VIN, SerialNumber } = request.query;
      // The same lookup as above under other query names; the serial number goes before the VIN.
      const found = inspectionFor(world, requireUser(request), SerialNumber, VIN);
      if (!found) throw notFound();
      return initialReport(found.car);
    },
  );

  app.get<{ Querystring: { ReportHashCode?: string } }>(
    '/gradix/api/Report/ValidateReportHashCode',
    async (request) => {
      const found = followLink(world, requireUser(request), String(request.query.ReportHashCode));
      if (!found) throw notFound();
      // These two values are what the report route above takes as its query.
      return { VIN: found.car.ReportVin, SerialNumber: found.car.GradixSerialNumber };
    },
  );

  app.get<{ Querystring: { VIN?: string } }>('/gradix/api/CarSale/GetVehcileByVIN', async (request) => {
    requireUser(request);
    const { VIN } = request.query;
    // One used record with this VIN, in an inspection or an ad, is enough to refuse the car as
    // new.
    const isUsed = [...world.inspections.map(({ car }) => car), ...ads()].some(
      (car) => car.ConditionTypeID === Number(REPORT.used) && isSame(VIN, car.ReportVin),
    );
    if (isUsed) throw badRequest('The car was driven more than 500 km');
    const car = world.newCars.find(({ ReportVin }) => isSame(VIN, ReportVin));
    // An unknown VIN is no error: the answer keeps its shape, with null and an empty list.
    return car
      ? { vehicleInfo: inspectionReport(car), ReportFeatures: featureRows(car) }
      : { vehicleInfo: null, ReportFeatures: [] };
  });

  type Earlier = { GradixSerialNumber?: string; ReportVin?: string; UserID?: string };
  app.get<{ Querystring: Earlier }>('/api/Post/checkOldPost', async (request) => {
    const { UserID } = requireOwner(request, request.query.UserID);
    const { GradixSerialNumber, ReportVin } = request.query;
    // Takes the newest of the user's own ads for this car, matched by VIN or serial number. Ads
    // without a serial number are kept out of the second test, so they can match by VIN only. With
    // no match, ad is undefined and the answer is null.
    const [ad] = ads()
      .filter(
        (other) =>
          other.CustomerID === UserID &&
          (isSame(ReportVin, other.ReportVin) ||
            (!!other.GradixSerialNumber && isSame(GradixSerialNumber, other.GradixSerialNumber))),
      )
      .sort((a, b) => b.CreatedOn - a.CreatedOn);
    return ad ? { PostID: ad.PostID, Description: ad.Description, AdImages: ownImages(ad) } : null;
  });
}
