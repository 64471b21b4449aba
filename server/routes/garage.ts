/*
 * Keeps the cars of each user's garage: listing, saving, changing, deleting and valuing them. The
 * cars of all users share one array in the world, so the routes that take a GarageID first find
 * the car and check its owner through one function. Saving matches the model, year and fuel to a
 * series and builds the whole record from it; the later update touches only a few fields of that
 * record.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { namesOf } from '../answers/profile';
import { bodyPicture } from '../data/ads';
import { factsOf, thisYear } from '../data/catalogue';
import { fuelTypes } from '../data/options';
import { licenceFees } from '../data/reports';
import { requireUser } from '../http/access';
import { badRequest, forbidden, notFound } from '../http/failure';
import type { GarageCar, World } from '../world';
import { seriesID } from './vehicles';

type CarRequest = Partial<GarageCar> & {
  Model?: string;
  FuelType1?: string;
  EngineCapacity?: string | number | null;
};

/**
 * Ends with a slash, so paths are added without a leading one.
 */
export const origin = (request: FastifyRequest) => `${request.protocol}://${request.host}/`;

/** The cars that a user keeps, matched to the series that parts and services need. */
export function garageRoutes(app: FastifyInstance, world: World) {
  // An unknown id and another user's car fail differently: not found against forbidden. The result
  // is the stored object itself, so a change to it changes the garage.
  function ownCar(request: FastifyRequest, id: unknown): GarageCar {
    const user = requireUser(request);
    const car = world.garage.find((row) => row.GarageID === Number(id));
    if (!car) throw notFound();
    if (car.UserID !== user.UserID) throw forbidden();
    return car;
  }

  app.get('/api/parts/GetGarageCars', async (request) => {
    const user = requireUser(request);
    // Hidden cars stay in the world but are left out here.
    return { GarageCars: world.garage.filter((car) => car.UserID === user.UserID && car.IsShowGarage) };
  });

  app.post<{ Body: CarRequest }>('/api/parts/saveGarageInfo', async (request) => {
    const user = requireUser(request);
    const body = request.body;
    const facts = factsOf(Number(body.ModelID));
    const year = Number(body.Year);
    // This is the place of the fuel in the model's own list, not its id. The series is derived
    // from that place, and -1 means that the model doesn't come with this fuel.
    const fuel = facts ? facts.fuels.indexOf(Number(body.FuelTypeID)) : -1;
    // No series fits: the car is not kept.
    if (!facts || fuel < 0 || year < facts.from || year > facts.to) return { IsExist: false };
    // The VIN may be left out, but one that is given must have 17 characters.
    if (body.ReportVin && String(body.ReportVin).length !== 17) throw badRequest('ReportVin is not valid');
    // A duplicate is another visible car of the same user with equal model, year and VIN. Leaving
    // out the car's own GarageID lets an edit pass without clashing with itself.
    const known = world.garage.find(
      (car) =>
        car.UserID === user.UserID &&
        car.IsShowGarage &&
        car.GarageID !== body.GarageID &&
        car.ModelID === body.ModelID &&
        car.Year === year &&
        car.ReportVin === (body.ReportVin ?? ''),
    );
    // Only a car that is to be shown is stopped by a duplicate; a hidden one is still saved.
    if (known && body.IsShowGarage) return { IsExist: true };
    const names = namesOf(Number(body.ModelID));
    const SeriesID = seriesID(Number(body.ModelID), year, fuel);
    // A garage car has no ad, so its series number goes in as PostID. A missing engine capacity
    // counts as 0.
    const fees = licenceFees({ EnginePowerCC: Number(body.EngineCapacity) || 0, PostID: SeriesID });
    // The record is built anew on an edit as well, so a field left out of the request falls back
    // to its default, such as mileage 0, and doesn't keep its old value. A given GarageID goes
    // through ownCar, which stops a user from overwriting someone else's car.
    const car: GarageCar = {
      UserID: user.UserID,
      GarageID: body.GarageID ? ownCar(request, body.GarageID).GarageID : world.nextID(),
      CarTitle: `${names.MakeName} ${names.ModelCode} ${year}`,
      MakeID: Number(body.MakeID),
      ModelID: Number(body.ModelID),
      ...names,
      Year: year,
      FuelTypeID: facts.fuels[fuel],
      FuelTypeName: fuelTypes.find((type) => type.ObjectTypeID === facts.fuels[fuel])?.TypeName ?? '',
      SeriesID,
      MVSeriesID: SeriesID,
      IsMultipleMirvelSeries: SeriesID % 3 === 0,
      ZorvikSeriesID: SeriesID,
      IsShowGarage: !!body.IsShowGarage,
      ImgURL: `cars/${bodyPicture(facts.bodyTypeID)}-cut-7b848c-2a2d31-0.svg`,
      ReportVin: String(body.ReportVin ?? ''),
      Mileage: Number(body.Mileage) || 0,
      MileageUnitTypeID: Number(body.MileageUnitTypeID) || 2,
      RegistrationNumber: String(body.RegistrationNumber ?? ''),
      PlateNumberCode: String(body.PlateNumberCode ?? ''),
      PlateNumber: String(body.PlateNumber ?? ''),
      LicenseAnnualFee: fees.LicenseAnnualFee,
      OwnerShipFee: fees.VehicleTransferFee,
    };
    // Removing the old row first keeps one row for each id. An edited car moves to the end of the
    // list.
    world.garage = [...world.garage.filter((row) => row.GarageID !== car.GarageID), car];
    return { CarSeries: car, IsExist: false };
  });

  app.post<{ Body: CarRequest }>('/api/parts/UpdateGarageInfo', async (request) => {
    const car = ownCar(request, request.body.GarageID);
    const { MVSeriesID, IsMultipleMirvelSeries, IsShowGarage } = request.body;
    if (MVSeriesID) car.MVSeriesID = Number(MVSeriesID);
    // Compared with undefined, so that false is taken as a value and not as missing.
    if (IsMultipleMirvelSeries !== undefined) car.IsMultipleMirvelSeries = IsMultipleMirvelSeries;
    if (IsShowGarage !== undefined) car.IsShowGarage = IsShowGarage;
    return { CarSeries: car };
  });

  app.get<{ Querystring: { GarageID?: string } }>('/api/parts/DeletePartCarInfo', async (request) => {
    const car = ownCar(request, request.query.GarageID);
    // Compares by identity, which works because ownCar returns the stored object.
    world.garage = world.garage.filter((row) => row !== car);
    return true;
  });

  app.get<{ Querystring: { GarageID?: string } }>('/api/parts/getCarMarketValue', async (request) => {
    const car = ownCar(request, request.query.GarageID);
    const facts = factsOf(car.ModelID);
    if (!facts) throw notFound();
    // The value falls by 11.5 percent for each year of age. A price of 20000 after two years gives
    // 15664.5, and the range of 93 to 107 percent, rounded to hundreds, is 14600 to 16800.
    const value = facts.price * 0.885 ** (thisYear - car.Year);
    const rounded = (share: number) => Math.round((value * share) / 100) * 100;
    return {
      market: {
        EstimateDescription1En: 'Cars like yours are offered between',
        EstimateDescription1Ar: 'سيارات مشابهة معروضة بين',
        StartValue: rounded(0.93),
        EndValue: rounded(1.07),
        EstimateDescription2En: 'An inspection gives the exact value.',
        EstimateDescription2Ar: 'الفحص يحدد القيمة بدقة.',
      },
    };
  });

  app.post<{ Body: { SeriesID?: number } }>('/api/parts/GetMirvelSeries', async (request) => {
    requireUser(request);
    const series = Number(request.body.SeriesID);
    // Zero and unreadable numbers are refused along with a missing one.
    if (!series) throw badRequest('SeriesID is missing');
    const bodies = ['sedan', 'hatchback', 'coupe'];
    // Offers three series in a row to choose from: 40 gives 40, 41 and 42, each with the picture
    // of a different body.
    return {
      Conflict: bodies.map((body, index) => ({
        CorrectSeriesID: series + index,
        EncryptedName: `${origin(request)}storage/cars/${body}-cut-7b848c-2a2d31-${index}.svg`,
      })),
    };
  });
}
