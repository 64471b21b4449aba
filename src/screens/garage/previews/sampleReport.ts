/*
 * Builds the constant data of a sample inspection: the report, its scores, the seller and the ad.
 * Short tables of names are expanded once, at import, into the rows that the report types ask for.
 * Columns and scores are tied together by ids computed from the sheet number and the position in
 * the table, so reordering a table changes ids that the gallery refers to by number. The report
 * and the ad describe one car, so values such as mileage, score and serial number must be changed
 * in both.
 */
import type {
  InspectionReport,
  InspectionScore,
  PublicAd,
  ReportMedium,
  ReportSheetColumn,
  SellerProfile,
} from '@/data/types';

/**
 * The order matters: the tables are destructured by position, English first.
 */
type Names = [english: string, arabic: string];

/**
 * Shared by the report and the ad, so the two can't drift apart.
 */
const SERIAL = '2024070113';
const PHONE = '+962790000041';

/** Of the outside; the drawing of the car knows them by these ids. */
const panels: [id: number, ...names: Names][] = [
  [1, 'Front bumper', 'الدعامية الأمامية'],
  [2, 'Hood', 'غطاء المحرك'],
  [3, 'Front right fender', 'الرفرف الأمامي الأيمن'],
  [4, 'Front right door', 'الباب الأمامي الأيمن'],
  [5, 'Rear right door', 'الباب الخلفي الأيمن'],
  [6, 'Rear right fender', 'الرفرف الخلفي الأيمن'],
  [7, 'Rear bumper', 'الدعامية الخلفية'],
  ...Array.from({ length: 5 }, (): [number, ...Names] => [8, 'Rear left fender', 'الرفرف الخلفي الأيسر']),
  [9, 'Rear left door', 'الباب الخلفي الأيسر'],
  [10, 'Front left door', 'الباب الأمامي الأيسر'],
  [11, 'Front left fender', 'الرفرف الأمامي الأيسر'],
  [12, 'Roof', 'السقف'],
  [13, 'Front windshield', 'الزجاج الأمامي'],
  [14, 'Rear windshield', 'الزجاج الخلفي'],
  [15, 'Right mirror', 'المرآة اليمنى'],
  [16, 'Left mirror', 'المرآة اليسرى'],
  [22, 'Interior condition', 'حالة الفرش الداخلي'],
  [164, 'Tail gate', 'غطاء الصندوق'],
  [166, 'Sunroof', 'فتحة السقف'],
];

/** By sheet: its groups, and the items that were inspected. */
const sheets: Record<number, { groups: Names[]; items: Names[] }> = {
  1: {
    groups: [
      ['Body panels', 'قطع الهيكل'],
      ['Glass', 'الزجاج'],
      ['Mirrors', 'المرايا'],
      ['Interior', 'الداخلية'],
    ],
    items: [],
  },
  2: {
    groups: [
      ['Front right chassis', 'الشاصي الأمامي الأيمن'],
      ['Front left chassis', 'الشاصي الأمامي الأيسر'],
      ['Rear right chassis', 'الشاصي الخلفي الأيمن'],
      ['Rear left chassis', 'الشاصي الخلفي الأيسر'],
      ['Floor', 'الأرضية'],
      ['Pillars', 'القوائم'],
    ],
    items: [
      ['Front right chassis', 'الشاصي الأمامي الأيمن'],
      ['Front left chassis', 'الشاصي الأمامي الأيسر'],
      ['Rear right chassis', 'الشاصي الخلفي الأيمن'],
      ['Rear left chassis', 'الشاصي الخلفي الأيسر'],
      ['Floor', 'الأرضية'],
      ['Pillars', 'القوائم'],
    ],
  },
  3: {
    groups: [
      ['Engine', 'المحرك'],
      ['Gearbox', 'ناقل الحركة'],
    ],
    items: [
      ['Compression', 'ضغط المحرك'],
      ['Gear changes', 'تبديل الغيارات'],
    ],
  },
  4: {
    groups: [
      ['Front suspension', 'التعليق الأمامي'],
      ['Rear suspension', 'التعليق الخلفي'],
    ],
    items: [
      ['Front shock absorbers', 'المساعدات الأمامية'],
      ['Rear shock absorbers', 'المساعدات الخلفية'],
    ],
  },
  5: {
    groups: [
      ['Battery', 'البطارية'],
      ['Lights', 'الأضوية'],
    ],
    items: [
      ['Battery', 'البطارية'],
      ['Alternator', 'الدينمو'],
      ['Headlights', 'الأضوية الأمامية'],
      ['Tail lights', 'الأضوية الخلفية'],
      ['Windows', 'الزجاج الكهربائي'],
      ['Dashboard warnings', 'إشارات الطبلون'],
    ],
  },
  6: {
    groups: [['Air conditioning', 'التكييف']],
    items: [
      ['Air conditioning', 'التكييف'],
      ['Radiator', 'الرديتر'],
    ],
  },
  7: {
    groups: [
      ['Brakes', 'الفرامل'],
      ['Airbags', 'الأكياس الهوائية'],
      ['Tires Condition', 'حالة الإطارات'],
    ],
    items: [
      ['Front brakes', 'الفرامل الأمامية'],
      ['Rear brakes', 'الفرامل الخلفية'],
      ['Hand brake', 'فرامل اليد'],
      ['Airbags', 'الأكياس الهوائية'],
      ['Tread depth', 'عمق المداس'],
      ['Age less than 4 years', 'العمر أقل من 4 سنوات'],
    ],
  },
  9: {
    groups: [['Title status', 'حالة الملكية']],
    items: [['Title status', 'حالة الملكية']],
  },
};

/**
 * The sheet that isn't scored: its column gets neither Value nor IsIncluded, and its item is
 * marked as not included.
 */
const RECORDS = 9;
/** The sample's one fault: its tyres. */
const faults: Record<string, number> = { 'Age less than 4 years': 0, 'Tires Condition': 75 };
/**
 * Looked up by the English name, for groups and items alike, so renaming a tyre entry in the
 * sheets means renaming it in faults too. It has to be ?? because 0 is a real value here: || would
 * turn the failed tyre age into 100.
 */
const valueOf = (name: string) => faults[name] ?? 100;

/**
 * These rows carry text in place of a score and become the columns of sheet 8, which has no entry
 * in sheets. Their ids are written out and lie below 1001, the lowest that columnID gives, so they
 * can't clash.
 */
const history: [id: number, ...names: Names, text: string][] = [
  [109, 'Accidents in Jordan', 'حوادث داخل الأردن', 'لا يوجد'],
  [110, 'Owners', 'عدد المالكين', '2'],
  [122, 'Country of origin', 'بلد المنشأ', 'كوريا'],
  [111, 'Accidents abroad', 'حوادث خارج الأردن', 'لا يوجد'],
];

/**
 * Unique as long as a sheet has fewer than a thousand groups: the third group of sheet 7 gets 7 *
 * 1000 + 2 + 1 = 7003.
 */
const columnID = (SheetID: number, index: number) => SheetID * 1000 + index + 1;
/**
 * Object keys are strings, hence the Number(). Integer keys are walked in ascending order, so the
 * rows come out by sheet however the table is written.
 */
const eachSheet = <Row>(make: (SheetID: number, sheet: (typeof sheets)[number]) => Row[]) =>
  Object.entries(sheets).flatMap(([id, sheet]) => make(Number(id), sheet));

/**
 * The history rows come first, then one column for each group. A group has the full value of 100
 * unless faults names it, so "Tires Condition" gets 75.
 */
const ReportSheetColumns: ReportSheetColumn[] = [
  ...history.map(([SheetColumnID, EnglishName, ArabicName, TextValue]) => ({
    SheetColumnID,
    SheetID: 8,
    EnglishName,
    ArabicName,
    Value: 0,
    Points: 0,
    IsTable: false,
    TextValue,
  })),
  ...eachSheet((SheetID, { groups }) =>
    groups.map(([EnglishName, ArabicName], index) => ({
      SheetColumnID: columnID(SheetID, index),
      SheetID,
      EnglishName,
      ArabicName,
      Points: 2.5,
      IsTable: true,
      ...(SheetID !== RECORDS && { Value: valueOf(EnglishName), IsIncluded: true }),
    })),
  ),
];

/**
 * One score for each panel, all of them under the first group of sheet 1, column 1001. The five
 * entries with id 8 give five scores with the same ScoreID, so that id can't serve as a unique
 * key.
 */
export const sampleScores: InspectionScore[] = panels.map(([ScoreID, EnglishName, ArabicName]) => ({
  ScoreID,
  SheetID: 1,
  SheetColumnID: columnID(1, 0),
  EnglishName,
  ArabicName,
  Value: 100,
  Points: 3,
  IsOptionIncluded: true,
}));

/**
 * Sheet 1 adds nothing in the second part, as its items are empty and its scores come from the
 * panels. The other ids start at SheetID * 100 + 200: sheet 5 begins at 700, which makes its third
 * item 702. The column index is capped at the last group, so no item points to a column that
 * doesn't exist: in sheet 5, with two groups, the first item gets 5001 and the other five get
 * 5002.
 */
const ReportScores: InspectionScore[] = [
  ...sampleScores,
  ...eachSheet((SheetID, { groups, items }) =>
    items.map(([EnglishName, ArabicName], index) => ({
      ScoreID: SheetID * 100 + 200 + index,
      SheetID,
      SheetColumnID: columnID(SheetID, Math.min(index, groups.length - 1)),
      EnglishName,
      ArabicName,
      Value: valueOf(EnglishName),
      Points: 2.5,
      IsOptionIncluded: SheetID !== RECORDS,
    })),
  ),
];

const VIEWS = ['side', 'front', 'rear', 'left', 'dash', 'seats', 'wheel'];
/**
 * Goes round the views and raises the last number after each round: index 1 is the front with 0,
 * index 8 the front with 1. The report takes indexes 1 and 2 for its front and rear pictures, so
 * the order of VIEWS matters.
 */
const photo = (index: number) =>
  `UploadedFiles/suv-${VIEWS[index % VIEWS.length]}-f4f4f1-2a2d31-${Math.floor(index / VIEWS.length)}.svg`;

/** How many show the car as a whole, the engine, the lights, the cooling and the brakes. */
const photosOf = [14, 12, 1, 3, 2];
/**
 * ScoreIDs in step with photosOf; 0 stands for the car as a whole. The others follow from the
 * formula in ReportScores: 500 is the first item of sheet 3, 702 the third of sheet 5, 800 the
 * first of sheet 6 and 900 the first of sheet 7. Adding or moving items in those sheets can make
 * them point elsewhere.
 */
const shownItems = [0, 500, 702, 800, 900];
/**
 * Positions in the finished gallery. The first 14 entries, 0 to 13, show the whole car, so 14 and
 * 15 are the first two of the engine.
 */
const videos = [14, 15];

/**
 * Each count is spread into that many copies of its ScoreID, 14 + 12 + 1 + 3 + 2 = 32 in all, and
 * each copy then becomes a medium. GalleryID is the position plus one, so it starts at 1.
 */
const ReportGallery: ReportMedium[] = photosOf
  .flatMap((count, place) => Array.from({ length: count }, () => shownItems[place]))
  .map((ScoreID, index) => {
    const IsVideo = videos.includes(index);
    return {
      GalleryID: index + 1,
      ScoreID,
      IsVideo,
      EncryptedName: IsVideo ? 'videos/engine.mp4' : photo(index),
    };
  });

/**
 * The text about the tyres' age matches the 0 in faults; change the two together. A note may
 * belong to a sheet without groups, as those of sheet 11 do.
 */
const notes: [sheet: number, text: string][] = [
  [1, 'دهان بحالة المصنع'],
  [1, 'خدوش سطحية بسيطة لا تحتاج إلى إصلاح'],
  [4, 'نظام التعليق بحالة جيدة'],
  [7, 'عمر الإطارات أكثر من أربع سنوات، ينصح بتبديلها'],
  [7, 'الفرامل بحالة جيدة'],
  [9, 'الرخصة سارية المفعول'],
  [11, 'السيارة نظيفة من الداخل'],
  [11, 'يوجد مفتاحان'],
  [11, 'دفتر الصيانة متوفر'],
];

/** A whole inspection of one car, for those who have never seen one. */
export const sampleReport: InspectionReport = {
  ReportDetailID: 1,
  SerialNumber: SERIAL,
  AppointmentID: 1,
  ReportCreationMinutes: 328454,
  BodyTypeID: 2,
  BodyTypeName: 'suv',
  MakeName: 'Hyundai',
  ModelName: 'Tucson',
  ProductionYear: '2019',
  Mileage: 84200,
  MileageStandard: 'KM',
  EngineCapacity: 2000,
  ExteriorColorArabicName: 'أبيض',
  FinalScore: 98,
  LicenseAnnualFee: 127,
  VehicleTransferFee: 132,
  CarFront: photo(1),
  CarRear: photo(2),
  ReportScores,
  ReportSheetColumns,
  ReportGallery,
  ReportNotes: notes.map(([SheetID, NoteInfo]) => ({ SheetID, NoteInfo, ScoreID: 0 })),
  ReportImageMarkers: [],
  ReportRecords: [
    { RecordDate: '2019/05/12', Location: 'عمّان', Description: 'تسجيل أول مرة' },
    { RecordDate: '2022/03/08', Location: 'الزرقاء', Description: 'نقل ملكية' },
    { RecordDate: '2023/05/02', Location: 'عمّان', Description: 'تجديد التأمين' },
    { RecordDate: '2023/11/20', Location: 'عمّان', Description: 'حادث بسيط، تم الإصلاح' },
  ],
};

/**
 * Also embedded in the ad below as its user profile, with the same phone number.
 */
export const sampleSeller: SellerProfile = {
  UserID: 0,
  RoleID: 1,
  FirstName: 'Samer',
  LastName: 'Haddad',
  PhoneNumber: PHONE,
  ProfileSlug: 'samer-haddad',
};

/** The ad of the same car. */
export const sampleCar = {
  PostSlug: 'hyundai-tucson-2019-sample',
  IsGradixed: true,
  IsGradixedNew: false,
  CarInspectionScore: 98,
  GradixSerialNumber: SERIAL,
  MakeName: 'Hyundai',
  MakeArabicName: 'هيونداي',
  ModelCode: 'Tucson',
  ModelArabicCode: 'توسان',
  ModelYearCode: 2019,
  Mileage: 84200,
  ExteriorColorCode: 'F4F4F1',
  ContactPhoneNumber: PHONE,
  StatusID: 16,
  IsActive: true,
  AdUserProfile: sampleSeller,
} as PublicAd;
