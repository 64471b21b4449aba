/*
 * Answers questions about makes, models and the years in which they were built, using only the
 * imported catalogue. A client can list a make's models, narrow them to one year, and then ask for
 * the series of a single model. That last answer has one row per fuel, and seriesID numbers the
 * rows so that its capacities, codes and prices can be matched by SerialNumber.
 */
import type { FastifyInstance } from 'fastify';

import { factsOf, makes, modelsOf, modelTree } from '../data/catalogue';
import { bodyTypes, fuelTypes, FUEL } from '../data/options';
import { features } from '../data/features';
import { badRequest, notFound } from '../http/failure';
import { plain } from '../search/suggestions';

/** "Mercedes - Benz" is what the series catalogue calls make 28. */
const makeByName = (name: string | undefined) =>
  plain(name ?? '') === 'mercedes benz'
    ? makes.find((make) => make.MakeID === 28)
    : makes.find((make) => plain(make.MakeName) === plain(name ?? ''));

/** One number for a model, its year and its engine; garage cars carry it too. */
export const seriesID = (modelID: number, year: number, engine: number) =>
  modelID * 100_000 + year * 10 + engine + 1;

/** Models of a make and the series in which each was built. */
export function vehicleRoutes(app: FastifyInstance) {
  // Both paths give the same answer.
  for (const path of ['/api/Post/GetModelData', '/api/Post/GetSeriesModelData']) {
    app.get<{ Querystring: { MakeID?: string } }>(path, async (request) => {
      const rows = modelsOf(Number(request.query.MakeID));
      if (!rows.length) throw badRequest('MakeID is not valid');
      return { models: rows, VehicleGroups: modelTree(rows).VehicleGroups };
    });
  }

  app.get<{ Querystring: { EnglishName?: string; MakeID?: string; Year?: string } }>(
    '/api/VehicleSeries/GetVehicleSeriesModels',
    async (request) => {
      const make = makeByName(request.query.EnglishName);
      // Name and number must point to the same make; an unknown name fails here too.
      if (!make || make.MakeID !== Number(request.query.MakeID))
        throw badRequest('EnglishName and MakeID do not match');
      // A missing Year becomes NaN, for which both comparisons below are false, so the answer is
      // an empty list and not an error.
      const year = Number(request.query.Year);
      const built = modelsOf(make.MakeID).filter((model) => {
        const facts = factsOf(model.ModelID)!;
        return year >= facts.from && year <= facts.to;
      });
      return {
        Models: built.map((model) => ({
          ModelID: model.ModelID,
          EnglishModelName: model.ModelCode,
          ArabicModelName: model.ModelArabicCode,
          GroupName: model.GroupName,
        })),
        GroupNames: modelTree(built).VehicleGroups,
      };
    },
  );

  type Series = { MakeName?: string; ModelName?: string; YearCode?: string; GroupName?: string };
  app.get<{ Querystring: Series }>('/gradix/api/Report/getVehicleSeries', async (request) => {
    const make = makeByName(request.query.MakeName);
    const year = Number(request.query.YearCode);
    // An unknown make leaves model and facts undefined, so a wrong make, a wrong model and a year
    // outside the range all end in the one notFound below. ModelName must equal ModelCode exactly,
    // case included.
    const model = make && modelsOf(make.MakeID).find((row) => row.ModelCode === request.query.ModelName);
    const facts = model && factsOf(model.ModelID);
    if (!facts || year < facts.from || year > facts.to) throw notFound();
    const body = bodyTypes.find((type) => type.ObjectTypeID === facts.bodyTypeID)!;
    // The position in facts.fuels serves as the engine number. Model 3904 of 2018 gets 390,400,000
    // + 20,180 + 0 + 1 = 390420181 for its first fuel and 390420182 for its second, so reordering
    // the fuels would change numbers that garage cars carry. Positions 0 to 9 stay distinct; 10
    // would equal the first fuel of the next year.
    const series = facts.fuels.map((fuelID, index) => ({
      SerialNumber: seriesID(model.ModelID, year, index),
      FuelType1: fuelTypes.find((type) => type.ObjectTypeID === fuelID)!.TypeName,
      BodyType: body.TypeName,
      EngineCapacity: fuelID === FUEL.electric ? 0 : facts.cc,
      EnglishMakeName: make.MakeName,
      ModelVariant: model.GroupName ?? model.ModelCode,
    }));
    // Electric rows have capacity 0 and drop out, so a purely electric model has neither
    // capacities nor engine codes.
    const capacities = series.filter((row) => row.EngineCapacity > 0);
    // An engine code joins the make's first letter, the capacity in hundreds, the model's last
    // digit and two letters of the fuel: make "X", 1600 cc, model 3904 and "Petrol" give
    // "X164-PE". Feature 1 belongs to every model, the others when FeatureID and ModelID are both
    // even or both odd, and all are tied to the first series. A model without fuels would
    // therefore fail at series[0].
    return {
      VehicleSeries: series,
      EngineTypes: series.map((row) => ({ TypeName: row.FuelType1 })),
      BodyTypes: series.map((row) => ({ BodyTypeName: row.BodyType, SerialNumber: row.SerialNumber })),
      EngineCapacity: capacities.map((row) => ({
        EngineCapacityName: row.EngineCapacity,
        FuelTypeName: row.FuelType1,
        SerialNumber: row.SerialNumber,
      })),
      EngineCodes: capacities.map((row) => ({
        EngineCodeName: `${make.MakeName[0]}${row.EngineCapacity / 100}${model.ModelID % 10}-${row.FuelType1.slice(0, 2).toUpperCase()}`,
        FuelTypeName: row.FuelType1,
        EngineCapacity: row.EngineCapacity,
        SerialNumber: row.SerialNumber,
      })),
      Feature: features
        .filter(({ FeatureID }) => FeatureID === 1 || (FeatureID + model.ModelID) % 2 === 0)
        .map((feature) => ({ FeatureID: feature.FeatureID, CarSeriesID: series[0].SerialNumber })),
      InspectionPricings: series.map((row) => ({
        SerialNumber: row.SerialNumber,
        StartYear: facts.from,
        EndYear: facts.to,
        PremiumPrice: 45,
        CorePrice: 30,
        BasicPrice: 20,
      })),
    };
  });
}
