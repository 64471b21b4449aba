import { type Ad, carPictures } from './ads';
import { makeOf, modelOfId } from './catalogue';
import { features } from './features';
import { randomSource } from './random';
import { bodyTypes, BODY, exteriorColors, TRANSMISSION } from './options';
import { plain, reportSheets, shellPanels } from './reportItems';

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

const options = (value: number): [string, string] =>
  value >= 75 ? ['Good', 'جيد'] : value >= 50 ? ['Average', 'متوسط'] : ['Needs repair', 'بحاجة لصيانة'];

/** The inspection report of an ad, the same at every request: better scores have fewer faults. */
export function inspectionReport(ad: Ad) {
  const random = randomSource(ad.PostID * 7919);
  const make = makeOf(ad.MakeID)!;
  const model = modelOfId(ad.ModelID)!;
  const score = ad.CarInspectionScore || 90;
  const faults = Math.max(0.03, (100 - score) / 90);
  const value = () => (random.chance(faults) ? random.int(30, 74) : random.int(78, 100));
  const explain = (english: string, arabic: string) => ({
    ExplanationEn: `How the inspector rates: ${english.toLowerCase()}.`,
    ExplanationAr: `كيف يقيّم الفاحص: ${arabic}.`,
  });

  const panelScores = shellPanels.map(([ScoreID, EnglishName, ArabicName]) => {
    const Value = value();
    const [ScoreOptionNameEng, ScoreOptionNameAr] = options(Value);
    return {
      ScoreID,
      SheetID: 1,
      SheetColumnID: 1,
      EnglishName,
      ArabicName,
      Value,
      Points: 3,
      IsOptionIncluded: true,
      ScoreOptionNameEng,
      ScoreOptionNameAr,
      ExplanationEn: null as string | null,
      ExplanationAr: null as string | null,
    };
  });
  const columns = [];
  const scores = [...panelScores];
  let scoreID = 300;
  for (const sheet of reportSheets) {
    for (const [index, [EnglishName, ArabicName]] of sheet.items.entries()) {
      const Value = value();
      const SheetColumnID = sheet.id * 100 + index + 1;
      const [ScoreOptionNameEng, ScoreOptionNameAr] = options(Value);
      const names = {
        EnglishName,
        ArabicName,
        Value,
        Points: index === 0 ? 5 : 2.5,
        ...explain(EnglishName, ArabicName),
      };
      columns.push({
        SheetColumnID,
        SheetID: sheet.id,
        ...names,
        IsTable: true,
        IsIncluded: true,
        TextValue: '',
      });
      scores.push({
        ScoreID: ++scoreID,
        SheetID: sheet.id,
        SheetColumnID,
        ...names,
        IsOptionIncluded: true,
        ScoreOptionNameEng,
        ScoreOptionNameAr,
      });
    }
  }
  for (const [EnglishName, ArabicName] of plain.titles) {
    scores.push({
      ScoreID: ++scoreID,
      SheetID: 9,
      SheetColumnID: 901,
      EnglishName,
      ArabicName,
      Value: 100,
      Points: 1,
      IsOptionIncluded: true,
      ScoreOptionNameEng: 'Clean',
      ScoreOptionNameAr: 'نظيف',
      ExplanationEn: null,
      ExplanationAr: null,
    });
  }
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

  const photos = carPictures(ad);
  const damaged = panelScores.filter((row) => row.Value < 75).slice(0, 4);
  const gallery = [
    ...photos.map((photo) => ({
      GalleryID: photo.GalleryID,
      EncryptedName: photo.EncryptedName,
      IsVideo: false,
      ScoreID: 0,
    })),
    ...damaged.map((row, index) => ({
      GalleryID: ad.PostID * 10 + 8 + index,
      EncryptedName: photos[index % 3].EncryptedName,
      IsVideo: false,
      ScoreID: row.ScoreID,
    })),
  ];
  const days = (ad.PostID % 60) + 3;
  const created = new Date(Date.now() - days * 86_400_000);
  return {
    ReportDetailID: ad.PostID + 50_000,
    SerialNumber: ad.GradixSerialNumber,
    PackageID: 1,
    PackageEnglishName: 'Premium',
    PackageArabicName: 'الشامل',
    ReportStatus: 'Published',
    AppointmentID: ad.PostID + 20_000,
    ReportCreationMinutes: days * 1440,
    InspectionDate: created.toISOString(),
    BranchID: 1,
    MakeID: ad.MakeID,
    MakeName: make.MakeName,
    ModelName: model.ModelCode,
    ModelTrim: ad.PriceTitleEN,
    ProductionYear: String(ad.ModelYearCode),
    VIN: ad.ReportVin,
    PlateNo: `${random.int(10, 29)}-${random.int(10000, 99999)}`,
    BodyTypeID: reportBodies[ad.VehicleTypeID] ?? 1,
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
    FinalScore: score,
    ...licenceFees(ad),
    CarFront: photos[1].EncryptedName,
    CarRear: photos[2].EncryptedName,
    CarLeftSide: photos[0].EncryptedName,
    CarRightSide: photos[0].EncryptedName,
    PackageReportURL: null,
    DetailedReportURL: null,
    BriefReportURL: null,
    ReportScores: scores,
    ReportSheetColumns: columns,
    ReportGallery: gallery,
    ReportNotes: damaged.map((row, index) => ({
      NoteID: index + 1,
      NoteInfo: row.Value < 50 ? 'يحتاج إلى إصلاح ودهان' : 'خدوش سطحية بسيطة',
      SheetID: 1,
      ScoreID: row.ScoreID,
      SheetColumnID: 0,
    })),
    ReportImageMarkers: damaged.map(() => ({
      SheetID: 1,
      Latitude: random.int(20, 80),
      Longitude: random.int(20, 80),
      MarkerColor: '#D92D35',
    })),
    ReportRecords: Array.from({ length: random.int(1, 4) }, (_, index) => {
      const [Location, Description] = random.pick(plain.records);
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
  const cc = ad.EnginePowerCC;
  const LicenseAnnualFee = cc === 0 ? 37 : cc <= 1500 ? 77 : cc <= 2000 ? 127 : cc <= 2500 ? 177 : 327;
  return {
    LicenseAnnualFee,
    VehicleTransferFee: cc === 0 ? 62 : cc <= 2000 ? 132 : 232,
    LicenseExpiryDate: new Date(Date.now() + ((ad.PostID % 300) + 20) * 86_400_000).toISOString(),
  };
}

/** What the photo inspection found on an ad that was made with it. */
export function aiReport(ad: Ad) {
  const random = randomSource(ad.PostID * 104729);
  const photos = carPictures(ad);
  const damaged = random.some(shellPanels.slice(0, 14), random.int(0, 4));
  const kinds = [
    ['Scratch', 'خدش', 'Polish', 'تلميع'],
    ['Dent', 'طعجة', 'Repair', 'تصليح'],
    ['Paint chip', 'قشط دهان', 'Repaint', 'إعادة دهان'],
    ['Crack', 'كسر', 'Replace', 'تبديل'],
  ] as const;
  return {
    CaseDamageReport: {
      ReportScores: damaged.map(([ScoreID]) => ({
        SheetID: 1,
        ScoreID,
        IsOptionIncluded: true,
        Value: random.int(15, 70),
      })),
      DamagedParts: damaged.map(([, PartName, PartNameArabic]) => {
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
