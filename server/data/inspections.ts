import type { World } from '../world';
import { type Ad, AD_STATUS, carPictures, createAd } from './ads';
import { makeOf, modelOfId } from './catalogue';
import { randomSource } from './random';
import { inspectionReport } from './reports';
import { ROLE, type User } from './users';

/** A car that a user had inspected. */
export type Inspection = {
  UserID: number;
  car: Ad;
  /** The report that this one renews. */
  ParentSerialNumber: string | null;
  /** The unguessable last part of the report's links. */
  code: string;
  /** Who followed a link to the report may list its car too. */
  guests: Set<number>;
  /** Since the inspection; without it the report's own date counts. */
  days?: number;
};

/** Two cars that wait for their ad, one that has it, and one whose ad shows an older report. */
function addShowroomCars(world: World, showroom: User) {
  const random = randomSource(8123);
  const inspect = (car: Ad, ParentSerialNumber: string | null = null) =>
    world.inspections.push({
      UserID: showroom.UserID,
      car,
      ParentSerialNumber,
      code: `showroom${car.GradixSerialNumber}`,
      guests: new Set(),
      // A report that has no ad yet is recent.
      days: world.ads.has(car.PostID) && !ParentSerialNumber ? undefined : 4,
    });
  for (const [place, modelID] of [2308, 3904].entries()) {
    const car = createAd(random, 950_000 + place, showroom, modelID);
    inspect({ ...car, GradixSerialNumber: String(810_000 + place), CarInspectionScore: 84 - place * 9 });
  }
  const offered = [...world.ads.values()].filter(
    (ad) => ad.CustomerID === showroom.UserID && ad.StatusID === AD_STATUS.approved && ad.IsActive,
  );
  for (const [place, ad] of offered.slice(-2).entries()) {
    Object.assign(ad, {
      IsGradixed: 1,
      IsAIPost: 0,
      CarInspectionScore: 88,
      GradixSerialNumber: `80500${place}`,
    });
    const newer = { ...ad, GradixSerialNumber: `81500${place}` };
    if (place) inspect(newer, ad.GradixSerialNumber);
    else inspect(ad);
  }
}

export const isSame = (text: unknown, other: string) =>
  String(text).trim().toUpperCase() === other.toUpperCase();

type Row = [number: string, VIN: string, modelID: number, days: number, score: number];

/** What the other demo accounts can list: a fresh report, an old one with its successor, a failed car. */
const reports: Record<number, Row[]> = {
  1: [
    ['820001', 'JTNB11HK5K3000001', 3902, 6, 86],
    ['820002', 'KMHL14JA8LA000002', 1804, 47, 79],
    ['820012', 'KMHL14JA8LA000002', 1804, 2, 77],
    ['820003', 'JN1BJ0RP2GM000003', 2306, 9, 48],
  ],
  3: [['830001', 'W1KZF8DB1MA000004', 2806, 12, 91]],
};

/** Brand-new cars whose data the makers have sent. */
const newCars: [VIN: string, modelID: number][] = [
  ['W1KAF4GB5RR000005', 2806],
  ['JTMRWRFV1RD000006', 3904],
];

/** As `createAd` makes them, without duties left to pay and driven by petrol where the model is. */
function carOf(world: World, index: number, UserID: number, modelID: number, VIN: string): Ad {
  const user = world.users.get(UserID)!;
  const car = createAd(randomSource(index), 960_000 + index, user, modelID);
  return { ...car, ReportVin: VIN, IsPreOwn: 0, IsAIPost: 0, Price: 0, PriceOnRoad: 0 };
}

export function addInspections(world: World) {
  addShowroomCars(world, world.users.get(2)!);
  for (const [UserID, rows] of Object.entries(reports)) {
    for (const [GradixSerialNumber, VIN, modelID, days, score] of rows) {
      // Both reports of a car show the same car.
      const index = Number(VIN.slice(-3));
      const car = carOf(world, index, Number(UserID), modelID, VIN);
      Object.assign(car, {
        GradixSerialNumber,
        CarInspectionScore: score,
        IsGradixed: 1,
        ConditionTypeID: 9,
      });
      car.Mileage = Math.max(car.Mileage, 21_000) + (days < 5 ? 900 : 0);
      world.inspections.push({
        UserID: Number(UserID),
        car,
        ParentSerialNumber: null,
        code: `car${GradixSerialNumber}`,
        guests: new Set(),
        days,
      });
    }
  }
  for (const [place, [VIN, modelID]] of newCars.entries()) {
    world.newCars.push({ ...carOf(world, 50 + place, 3, modelID, VIN), Mileage: 12, ConditionTypeID: 8 });
  }
}

/** The report that a user may list a car from; to others it doesn't exist. */
export const inspectionFor = (world: World, { UserID }: User, number: unknown, vin: unknown) =>
  world.inspections.find(
    (one) =>
      (one.UserID === UserID || one.guests.has(UserID)) &&
      isSame(number, one.car.GradixSerialNumber) &&
      isSame(vin, one.car.ReportVin),
  );

export function followLink(world: World, user: User, code: string) {
  const found = world.inspections.find((one) => one.code === code);
  found?.guests.add(user.UserID);
  return found;
}

type Inspected = Pick<Inspection, 'car' | 'days'>;

const reportOf = ({ car, days }: Inspected) =>
  inspectionReport(car, days === undefined ? undefined : days * 1440);

/** The report that was sent with the ad. The demo's first ads get that of their inspection, or a made-up one. */
export function reportOfAd(world: World, ad: Ad): Partial<ReturnType<typeof inspectionReport>> {
  if (ad.report) return ad.report;
  const made = world.inspections.find(({ car }) => car.GradixSerialNumber === ad.GradixSerialNumber);
  return made ? reportOf(made) : inspectionReport(ad);
}

export const featureRows = (car: Ad) => car.featureIDs.map((FeatureID) => ({ FeatureID }));

/** The inspected car: its report's own fields apart from the lists. */
export function inspectedCar(inspection: Inspected) {
  const { ReportSheetColumns, ReportScores, ReportImageMarkers, ReportRecords, ...report } =
    reportOf(inspection);
  const { ReportGallery, ReportNotes, ReportSheetSummary, ReportAccidentMarkers, ReportHistory, ...header } =
    report;
  const [right, front, ...others] = carPictures(inspection.car);
  return {
    GradixReportObj: header,
    ReportSheetColumn: ReportSheetColumns,
    ReportScore: ReportScores,
    ReportGallery,
    ReportNotes,
    ImageMarkers: ReportImageMarkers,
    Records: ReportRecords,
    AccidentMarkers: ReportAccidentMarkers,
    ReportSheetSummary,
    ReportHistory,
    ReportFeatures: featureRows(inspection.car),
    Gallery: [front, right, ...others].map(({ EncryptedName }) => ({
      EncryptedName,
      OrignalName: EncryptedName.split('/').pop(),
    })),
    Inventory: null,
    DutyFreePriceCurrency: 'JD',
  };
}

function carNames(car: Ad) {
  const make = makeOf(car.MakeID);
  const model = modelOfId(car.ModelID);
  return {
    CarMake: make?.MakeName,
    CarMakeArabic: make?.MakeArabicName,
    CarModel: model?.ModelCode,
    CarModelArabic: model?.ModelArabicCode,
  };
}

/** The reports of an individual or a dealership, the newest first. */
export function inspectedReports(world: World, user: User) {
  if (user.RoleID === ROLE.showroom) return [];
  return world.inspections
    .filter(({ UserID }) => UserID === user.UserID)
    .sort((a, b) => (a.days ?? 0) - (b.days ?? 0))
    .map(({ car, days = 0 }) => ({
      ReportVin: car.ReportVin,
      GradixSerialNumber: car.GradixSerialNumber,
      ProductionYear: car.ModelYearCode,
      ...carNames(car),
      AdImageEncryptedName: car.AdImages[0].EncryptedName,
      CreatedOn: new Date(Date.now() - days * 86_400_000).toISOString(),
      StatusID: 1,
      StatusName: 'Ready',
      StatusArabicName: 'جاهز',
      IsReportPublished: false,
      ReportUrl: null,
    }));
}

/** The cars that were inspected for a showroom, by their latest reports. */
export function inspectedCars(world: World, user: User) {
  if (user.RoleID !== ROLE.showroom) return [];
  return world.inspections
    .filter(({ UserID }) => UserID === user.UserID)
    .map(({ car, ParentSerialNumber }) => {
      const ad = [...world.ads.values()].find(
        ({ CustomerID, StatusID, ReportVin }) =>
          CustomerID === user.UserID && StatusID !== AD_STATUS.gone && isSame(ReportVin, car.ReportVin),
      );
      const isOlder = ad && ad.GradixSerialNumber !== car.GradixSerialNumber;
      return {
        ReportVin: car.ReportVin,
        GradixSerialNumber: car.GradixSerialNumber,
        ParentSerialNumber: isOlder ? ParentSerialNumber : null,
        ProductionYear: car.ModelYearCode,
        ...carNames(car),
        AdImageEncryptedName: car.AdImages[0].EncryptedName,
        Mileage: car.Mileage,
        MileageUnitTypeID: car.MileageUnitTypeID,
        IsTarvPostCreated: ad ? 1 : 0,
        PostID: ad?.PostID ?? null,
        PostSlug: ad?.PostSlug ?? null,
      };
    });
}
