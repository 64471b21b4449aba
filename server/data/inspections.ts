import type { World } from '../world';
import { type Ad, AD_STATUS, createAd } from './ads';
import { makeOf, modelOfId } from './catalogue';
import { randomSource } from './random';
import { ROLE, type User } from './users';

/** A car that a showroom had inspected, with the ad that was made from its report. */
export type Inspection = {
  UserID: number;
  car: Ad;
  PostID: number | null;
  /** The report that this one renews. */
  ParentSerialNumber: string | null;
};

/** Two cars that wait for their ad, one that has it, and one whose ad shows an older report. */
export function addInspections(world: World, showroom: User) {
  const random = randomSource(8123);
  const inspect = (car: Ad, PostID: number | null, ParentSerialNumber: string | null = null) =>
    world.inspections.push({ UserID: showroom.UserID, car, PostID, ParentSerialNumber });
  for (const [place, modelID] of [2308, 3904].entries()) {
    const car = createAd(random, 950_000 + place, showroom, modelID);
    inspect(
      { ...car, GradixSerialNumber: String(810_000 + place), CarInspectionScore: 84 - place * 9 },
      null,
    );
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
    if (place) inspect(newer, ad.PostID, ad.GradixSerialNumber);
    else inspect(ad, ad.PostID);
  }
}

export function inspectedCars(world: World, user: User) {
  if (user.RoleID !== ROLE.showroom) return [];
  return world.inspections
    .filter(({ UserID }) => UserID === user.UserID)
    .map(({ car, PostID, ParentSerialNumber }) => {
      const make = makeOf(car.MakeID);
      const model = modelOfId(car.ModelID);
      const ad = PostID === null ? undefined : world.ads.get(PostID);
      const hasAd = !!ad && ad.StatusID !== AD_STATUS.gone;
      return {
        ReportVin: car.ReportVin,
        GradixSerialNumber: car.GradixSerialNumber,
        ParentSerialNumber: hasAd ? ParentSerialNumber : null,
        ProductionYear: car.ModelYearCode,
        CarMake: make?.MakeName,
        CarMakeArabic: make?.MakeArabicName,
        CarModel: model?.ModelCode,
        CarModelArabic: model?.ModelArabicCode,
        AdImageEncryptedName: car.AdImages[0].EncryptedName,
        Mileage: car.Mileage,
        MileageUnitTypeID: car.MileageUnitTypeID,
        IsTarvPostCreated: hasAd ? 1 : 0,
        PostID: hasAd ? ad.PostID : null,
        PostSlug: hasAd ? ad.PostSlug : null,
      };
    });
}
