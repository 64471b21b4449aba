/*
 * Makes inspection reports out of an ad, on request and without storing them. A random source
 * seeded with PostID drives findings, which scores the car's parts; the short and the full report
 * both start from it and so agree. In the full report, the rows below 75 then lead to the notes,
 * the gallery and the chassis markers. The photo report stands apart, with a seed and damages of
 * its own. Dates are counted back or forward from now, so they move while the findings stay.
 */
import { inspectionPicture } from '../pictures/inspection';
import { type Ad, AD_STATUS, carPictures } from './ads';
import { makeOf, modelOfId } from './catalogue';
import { features } from './features';
import { type RandomSource, randomSource } from './random';
import { bodyTypes, BODY, exteriorColors, TRANSMISSION } from './options';
import { chassisCorners, faultNote, plain, reportSheets, shellPanels, titles } from './reportItems';

/** Body types of the inspection service by the ads' ones. */
const reportBodies: Record<number, number> = {
  [BODY.sedan]: 1,
  [BODY.coupe]: 1,
  [BODY.suv]: 2,
  [BODY.crossover]: 2,
  [BODY.pickup]: 3,
  [BODY.wagon]: 4,
  [BODY.van]: 6,
  [BODY.convertible]: 7,
  [BODY.hatchback]: 8,
};
/**
 * Has no counterpart among the ads' body types, so reportBody gives it to pickups with an odd
 * PostID.
 */
const CAB_PICKUP = 5;
/**
 * Body types missing from the table count as 1.
 */
const reportBody = (ad: Ad) =>
  ad.VehicleTypeID === BODY.pickup && ad.PostID % 2 ? CAB_PICKUP : (reportBodies[ad.VehicleTypeID] ?? 1);

/**
 * Must match the id in shellPanels.
 */
const SUNROOF = 166;

/**
 * 75 is already good and 50 already average; 74 and 49 are the highest values of the lower two.
 */
const options = (value: number): [string, string] =>
  value >= 75 ? ['Good', 'جيد'] : value >= 50 ? ['Average', 'متوسط'] : ['Needs repair', 'بحاجة لصيانة'];

type Finding = {
  /**
   * The panel's own id on the shell; for the other sheets a running number from 301.
   */
  ScoreID: number;
  SheetID: number;
  /**
   * Always 1 on the shell; elsewhere sheet * 100 + position, so 203 is the third item of sheet 2.
   */
  SheetColumnID: number;
  EnglishName: string;
  ArabicName: string;
  /**
   * Null when the inspector left the item out; such a row has empty option names and never counts
   * as faulty.
   */
  Value: number | null;
  Points: number;
  /**
   * False only for the sunroof of a car that has none.
   */
  IsOptionIncluded: boolean;
  ScoreOptionNameEng: string;
  ScoreOptionNameAr: string;
  ExplanationEn: string | null;
  ExplanationAr: string | null;
};

/** What the inspector found: better scores have fewer faults, and some reports leave items out. */
function findings(ad: Ad, random: RandomSource) {
  // A score of 0 or a missing one is treated as 90 here.
  const score = ad.CarInspectionScore || 90;
  // The share of faulty items: 90 gives 0.11, 55 gives 0.5, and even 100 keeps 0.03.
  const faults = Math.max(0.03, (100 - score) / 90);
  // One ad in seven, where each item then has a chance of one in five to be left out.
  const isPartial = ad.PostID % 7 === 3;
  const value = () => {
    if (isPartial && random.chance(0.2)) return null;
    // Faults end at 74 and good values start at 78, so the border of 75 used elsewhere separates
    // them without doubtful cases.
    return random.chance(faults) ? random.int(30, 74) : random.int(78, 100);
  };
  const option = (Value: number | null) => {
    const [ScoreOptionNameEng, ScoreOptionNameAr] = Value === null ? ['', ''] : options(Value);
    return { Value, ScoreOptionNameEng, ScoreOptionNameAr };
  };
  const hasSunroof = ad.PostID % 3 === 0;
  // The shell is scored before the other sheets, and the sunroof takes its draws even when the car
  // has none, so its presence does not shift the values that follow.
  const scores: Finding[] = shellPanels.map(([ScoreID, EnglishName, ArabicName]) => ({
    ScoreID,
    SheetID: 1,
    SheetColumnID: 1,
    EnglishName,
    ArabicName,
    ...option(value()),
    Points: 3,
    IsOptionIncluded: ScoreID !== SUNROOF || hasSunroof,
    ExplanationEn: null,
    ExplanationAr: null,
  }));
  const columns = [];
  // Starts above the highest panel id, 166, so that score ids stay unique within the report. The
  // 23 sheet items take 301 to 323 and the two titles 324 and 325.
  let ScoreID = 300;
  for (const { id: SheetID, items } of reportSheets) {
    for (const [index, [EnglishName, ArabicName]] of items.entries()) {
      const SheetColumnID = SheetID * 100 + index + 1;
      // Drawn once and used for both rows below, so the column and the score show the same value.
      const found = option(value());
      const item = {
        SheetID,
        SheetColumnID,
        EnglishName,
        ArabicName,
        Points: index === 0 ? 5 : 2.5,
        ExplanationEn: `How the inspector rates: ${EnglishName.toLowerCase()}.`,
        ExplanationAr: `كيف يقيّم الفاحص: ${ArabicName}.`,
      };
      columns.push({ ...item, Value: found.Value, IsTable: true, IsIncluded: true, TextValue: '' });
      scores.push({ ...item, ...found, ScoreID: ++ScoreID, IsOptionIncluded: true });
    }
  }
  // The paper status follows the overall score: 59 is salvage, 60 to 65 rebuilt, 66 and up clean.
  const title = score < 60 ? titles.salvage : score < 66 ? titles.rebuilt : titles.clean;
  for (const [index, [EnglishName, ArabicName]] of plain.titles.entries()) {
    // Only the first row, the ownership papers, depends on the score.
    const [ScoreOptionNameEng, ScoreOptionNameAr] = index === 0 ? title : titles.clean;
    // The value is fixed at 100, so these rows never end up among the faults, whatever their label
    // says.
    scores.push({
      ScoreID: ++ScoreID,
      SheetID: 9,
      SheetColumnID: 901,
      EnglishName,
      ArabicName,
      Value: 100,
      Points: 1,
      IsOptionIncluded: true,
      ScoreOptionNameEng,
      ScoreOptionNameAr,
      ExplanationEn: null,
      ExplanationAr: null,
    });
  }
  // Text rows go to the columns only; they have no score. Some of the texts to pick from are
  // empty.
  for (const [SheetColumnID, EnglishName, ArabicName, texts] of plain.history) {
    columns.push({
      SheetColumnID,
      SheetID: 8,
      EnglishName,
      ArabicName,
      Value: null,
      Points: 0,
      IsTable: false,
      IsIncluded: true,
      TextValue: random.pick(texts),
      ExplanationEn: null,
      ExplanationAr: null,
    });
  }
  return { scores, columns };
}

/** Photos of the car, of each damaged panel and of faults elsewhere, and a film of the engine test. */
function inspectionMedia(ad: Ad, faulty: Finding[]) {
  const photos = carPictures(ad);
  // Splits the first photo's name at the dashes; the first piece and the third name the body and
  // paint of the panel pictures, so these match the car.
  const [body, , paint] = photos[0].EncryptedName.replace(/^cars\//, '').split('-');
  const ofFinding = ({ SheetID, ScoreID, Value }: Finding) => {
    // Shell faults get a picture of their own, a dent below 50 and otherwise a scratch. The `!`
    // holds because the caller has removed the null values.
    if (SheetID === 1) {
      const damage = Value! < 50 ? 'dent' : 'scratch';
      const picture = `inspection/${body}-${ScoreID}-${paint}-${damage}-${ad.PostID % 12}.svg`;
      // Asks for the drawing by its bare name, without folder and ending; a panel for which
      // nothing comes back is left out of the gallery.
      return inspectionPicture(picture.slice('inspection/'.length, -'.svg'.length)) ? [picture] : [];
    }
    // Other sheets reuse the car's own photos: the wheel for 4 and 7, the dashboard for 5 and 6.
    const view = { 4: 'wheel', 5: 'dash', 6: 'dash', 7: 'wheel' }[SheetID];
    return photos.filter((photo) => photo.EncryptedName.includes(`-${view}-`)).map((p) => p.EncryptedName);
  };
  // The score id of the engine, the first item after those of sheet 2: 301 + 4 = 305. This holds
  // while sheet 2 comes first and the engine leads sheet 3.
  const engine = 301 + reportSheets[0].items.length;
  // General photos carry score id 0, which belongs to no finding.
  const media = [
    ...photos.map(({ EncryptedName }) => ({ EncryptedName, ScoreID: 0, IsVideo: false })),
    ...faulty.flatMap((finding) =>
      ofFinding(finding).map((EncryptedName) => ({
        EncryptedName,
        ScoreID: finding.ScoreID,
        IsVideo: false,
      })),
    ),
    { EncryptedName: 'videos/engine.mp4', ScoreID: engine, IsVideo: true },
  ];
  // Leaves 100 ids to each ad: post 123 has 12300 to 12399.
  return media.map((medium, index) => ({ GalleryID: ad.PostID * 100 + index, ...medium }));
}

/**
 * These ids must equal the sheet ids, since notes use SheetID as their category.
 */
const noteCategories = [
  [1, 'الهيكل الخارجي'],
  [2, 'الشاصي'],
  [3, 'المحرك وناقل الحركة'],
  [4, 'نظام التعليق'],
  [5, 'الأنظمة الكهربائية'],
  [6, 'التبريد'],
  [7, 'الفرامل والسلامة'],
] as const;

const FREE_ZONE_BRANCH = 2;

/**
 * IsApproved holds one of these codes and not a boolean; both are truthy.
 */
const PASSED = 2;
const FAILED = 3;

/** The short report that comes first: a score and what the inspector noted, in Arabic. */
export function initialReport(ad: Ad) {
  // Uses the same seed as inspectionReport and draws nothing before findings, which is why both
  // reports list the same faults.
  const { scores } = findings(ad, randomSource(ad.PostID * 7919));
  return {
    VehicleReportObj: {
      VehicleInfoObj: {
        MakeName: makeOf(ad.MakeID)?.MakeName,
        ModelName: modelOfId(ad.ModelID)?.ModelCode,
        ProductionYear: ad.ModelYearCode,
      },
      ReportDetailObj: {
        FinalScore: ad.CarInspectionScore,
        IsApproved: ad.CarInspectionScore < 55 ? FAILED : PASSED,
      },
      Notes: scores.flatMap(({ SheetID, ScoreID, ArabicName, Value, IsOptionIncluded }) =>
        IsOptionIncluded && Value !== null && Value < 75
          ? { CategoryID: SheetID, NoteInfo: `${ArabicName}: ${faultNote(SheetID, ScoreID, Value)}` }
          : [],
      ),
    },
    ObjectTypes: noteCategories.map(([ObjectTypeID, TypeArabicName]) => ({ ObjectTypeID, TypeArabicName })),
  };
}

/** The inspection report of an ad, the same at every request; `age` in minutes. */
export function inspectionReport(ad: Ad, age?: number) {
  // Findings must be the first to draw from this source; an earlier draw would make the full
  // report differ from the short one.
  const random = randomSource(ad.PostID * 7919);
  // Both lookups must succeed: the names are read without a check below, unlike in initialReport.
  const make = makeOf(ad.MakeID)!;
  const model = modelOfId(ad.ModelID)!;
  const { scores, columns } = findings(ad, random);
  // The same test as for the notes of initialReport. Gallery, notes and markers share this list,
  // so they speak of the same faults.
  const faulty = scores.filter((row) => row.IsOptionIncluded && row.Value !== null && row.Value < 75);
  // At least four photos are needed, as the first four are read by position for the car's sides.
  const photos = carPictures(ad);
  const isFresh = ad.StatusID === AD_STATUS.pending;
  // A given age wins, even 0. Otherwise a pending ad was inspected 190 minutes ago and others 3 to
  // 62 days ago: post 125 gives 5 + 3 = 8 days, or 11520 minutes.
  const minutes = age ?? (isFresh ? 190 : ((ad.PostID % 60) + 3) * 1440);
  // Plate and records draw from the random source in the order in which they are written here, so
  // moving these properties changes their values.
  return {
    ReportDetailID: ad.PostID + 50_000,
    SerialNumber: ad.GradixSerialNumber,
    PackageID: 1,
    PackageEnglishName: 'Premium',
    PackageArabicName: 'الشامل',
    ReportStatus: 'Published',
    AppointmentID: ad.PostID + 20_000,
    ReportCreationMinutes: minutes,
    InspectionDate: new Date(Date.now() - minutes * 60_000).toISOString(),
    BranchID: ad.IsCustomPaid ? 1 : FREE_ZONE_BRANCH,
    MakeID: ad.MakeID,
    MakeName: make.MakeName,
    ModelID: ad.ModelID,
    ModelName: model.ModelCode,
    ModelTrim: ad.PriceTitleEN,
    ProductionYear: String(ad.ModelYearCode),
    VIN: ad.ReportVin,
    PlateNo: `${ad.IsCustomPaid ? random.int(10, 29) : 'FREE'}-${random.int(10000, 99999)}`,
    BodyTypeID: reportBody(ad),
    BodyTypeName: bodyTypes.find((type) => type.ObjectTypeID === ad.VehicleTypeID)?.TypeName ?? '',
    CategoryName: 'Private',
    FuelTypeID: ad.FuelTypeID,
    EngineTypeID: ad.FuelTypeID,
    EngineCapacity: ad.EnginePowerCC,
    Transmission: ad.TransmissionTypeID === TRANSMISSION.manual ? 'Manual' : 'Automatic',
    ExteriorColorID: ad.ExteriorColorID,
    InteriorColorID: ad.InteriorColorID,
    ExteriorColorArabicName:
      exteriorColors.find((color) => color.ColorID === ad.ExteriorColorID)?.ColorArabicName ?? '',
    Mileage: ad.Mileage,
    MileageStandard: ad.MileageUnitTypeID === 2 ? 'KM' : 'Miles',
    CarOptions: features
      .filter((feature) => ad.featureIDs.includes(feature.FeatureID))
      .map((feature) => feature.FeatureName)
      .join(','),
    FinalScore: ad.CarInspectionScore,
    ...licenceFees(ad),
    CarFront: photos[1].EncryptedName,
    CarRear: photos[2].EncryptedName,
    CarLeftSide: photos[3].EncryptedName,
    CarRightSide: photos[0].EncryptedName,
    PackageReportURL: null,
    DetailedReportURL: null,
    BriefReportURL: null,
    ReportScores: scores,
    ReportSheetColumns: columns,
    ReportGallery: inspectionMedia(ad, faulty),
    ReportNotes: faulty.map((row, index) => ({
      NoteID: index + 1,
      NoteInfo: faultNote(row.SheetID, row.ScoreID, row.Value!),
      SheetID: row.SheetID,
      ScoreID: row.ScoreID,
      SheetColumnID: row.SheetID === 1 ? 0 : row.SheetColumnID,
    })),
    ReportImageMarkers: faulty
      .filter((row) => row.SheetID === 2)
      .map((row) => {
        // Latitude is the percentage across and Longitude the one down the picture, not a place on
        // earth. Column 203 gives corner 3, at 84 and 42; an unknown corner goes to the middle.
        const [Latitude, Longitude] = chassisCorners[row.SheetColumnID % 100] ?? [50, 50];
        return { SheetID: 1, Latitude, Longitude, MarkerColor: row.Value! < 50 ? '#D92D35' : '#F9AE17' };
      }),
    ReportRecords: Array.from({ length: random.int(1, 4) }, (_, index) => {
      const [Location, Description] = random.pick(plain.records);
      // Goes back one year, then three, five and seven, but never before the model year: a car
      // four years old gets one and three years back, then its model year.
      const year = Math.max(ad.ModelYearCode, new Date().getFullYear() - index * 2 - 1);
      return {
        RecordDate: `${year}/${String(random.int(1, 12)).padStart(2, '0')}/15`,
        Location,
        Description,
      };
    }),
    ReportSheetSummary: [],
    ReportAccidentMarkers: [],
    ReportHistory: [],
  };
}

/** Yearly licence and transfer fees grow with the engine; electric cars pay least. */
export function licenceFees(ad: Pick<Ad, 'EnginePowerCC' | 'PostID'>) {
  // 0 stands for an electric car, so it is tested before the size steps.
  const cc = ad.EnginePowerCC;
  // Upper limits are included: 1500 costs 77 and 1501 costs 127.
  const LicenseAnnualFee = cc === 0 ? 37 : cc <= 1500 ? 77 : cc <= 2000 ? 127 : cc <= 2500 ? 177 : 327;
  // The licence runs out 20 to 319 days from now, depending on PostID.
  return {
    LicenseAnnualFee,
    VehicleTransferFee: cc === 0 ? 62 : cc <= 2000 ? 132 : 232,
    LicenseExpiryDate: new Date(Date.now() + ((ad.PostID % 300) + 20) * 86_400_000).toISOString(),
  };
}

/** What the photo inspection found on an ad that was made with it. */
export function aiReport(ad: Ad) {
  // Another multiplier than for the inspection gives this report its own sequence.
  const random = randomSource(ad.PostID * 104729);
  const photos = ad.AdImages;
  // Up to four different panels from the first 14 rows, which end with the front windshield. The
  // count is drawn before the panels.
  const damaged = random.some(shellPanels.slice(0, 14), random.int(0, 4));
  // Each row keeps a damage together with its remedy, so a dent is never polished.
  const kinds = [
    ['Scratch', 'خدش', 'Polish', 'تلميع'],
    ['Dent', 'طعجة', 'Repair', 'تصليح'],
    ['Paint chip', 'قشط دهان', 'Repaint', 'إعادة دهان'],
    ['Crack', 'كسر', 'Replace', 'تبديل'],
  ] as const;
  // Scores and parts go through `damaged` in the same order, so entries at the same position
  // describe the same panel. Without damage both lists and the images are empty.
  return {
    CaseDamageReport: {
      ReportScores: damaged.map(([ScoreID]) => ({
        SheetID: 1,
        ScoreID,
        IsOptionIncluded: true,
        Value: random.int(15, 70),
      })),
      DamagedParts: damaged.map(([, PartName, PartNameArabic]) => {
        // The severity drawn below is independent of the panel's Value above.
        const [ListOfDamages, ListOfDamagesArabic, LaborOperation, LaborOperationAR] = random.pick(kinds);
        return {
          PartName,
          PartNameArabic,
          ListOfDamages,
          ListOfDamagesArabic,
          DamageSeverityScore: random.int(5, 90),
          LaborOperation,
          LaborOperationAR,
        };
      }),
      RelevantImages: damaged.length
        ? photos.slice(0, 3).map(({ EncryptedName, GalleryID }) => ({ EncryptedName, GalleryID }))
        : [],
      MakeImgURL: makeOf(ad.MakeID)?.ImgURL ?? '',
    },
    VeduzedReport: null,
  };
}
