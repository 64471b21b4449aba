/*
 * Describes the inspection packages as fixed data: their numbers, icons, colours and texts in
 * English and Arabic. The premium package stands by itself because the tab shows it as a banner,
 * while the selective ones form a list whose order is the order of the tiles. Prices aren't kept
 * here; packagePrice finds them under the same INSPECTION_PACKAGE numbers.
 */
import type { IconName } from '@/components/icons';
import { COLORS, INSPECTION_PACKAGE } from '@/data/constants';
import type { StringKey } from '@/data/strings';

export type InspectionPackage = {
  /**
   * Goes to onBook when the package is booked and is the React key of its tile, so no two
   * selective packages may share one.
   */
  PackageID: number;
  /** Under its tile, and over its description. */
  title: StringKey;
  /**
   * The title of the dialog. The premium package uses the same text as on its banner, while the
   * others have a longer key of their own.
   */
  detailHeading: StringKey;
  icon: IconName;
  /**
   * Colours the icon only, so it has to stand out against ground.
   */
  color: string;
  ground: string;
  /** Words in brackets are bold. */
  descriptionEn: string;
  /**
   * Needs brackets of its own, because the bold words are read from whichever text is shown.
   */
  descriptionAr: string;
  /**
   * Left out for packages that aren't listed part by part; the dialog then shows no list. The
   * English name serves as the React key, so it must be unique within a package.
   */
  parts?: { partNameEn: string; partNameAr: string }[];
  /**
   * Set it together with noteAr, as the dialog shows only the note in the current language.
   * Brackets work here as in the descriptions.
   */
  noteEn?: string;
  noteAr?: string;
};

/**
 * Lets the parts be written as short pairs. English comes first, and as both are strings the
 * compiler won't notice a swapped pair: ['Inverter', …] becomes partNameEn 'Inverter'.
 */
const parts = (...names: [english: string, arabic: string][]) =>
  names.map(([partNameEn, partNameAr]) => ({ partNameEn, partNameAr }));

/**
 * Its color and ground reach only the picture in the dialog. The banner on the tab sets its own
 * colours and takes just the icon and the title from here, so a new colour has to be changed in
 * both places.
 */
export const premium: InspectionPackage = {
  PackageID: INSPECTION_PACKAGE.PREMIUM,
  title: 'PREMIUM_INSPECTION',
  detailHeading: 'PREMIUM_INSPECTION',
  icon: 'badgeCheck',
  color: COLORS.WHITE,
  ground: COLORS.PRIMARY_DARK,
  descriptionEn:
    'The Gradix ["PREMIUM"] inspection is a comprehensive inspection of more than 200 points across 17 systems of the vehicle: all mechanical and electrical systems, the chassis and body, the odometer, and the car’s history inside and outside Jordan. Its detailed report is summed up as a percentage that gives an overview of the car’s condition.',
  descriptionAr:
    'فحص غراديكس ["الشامل"] هو فحص متكامل لأكثر من 200 نقطة في 17 نظاما من أنظمة السيارة: جميع الأنظمة الميكانيكية والكهربائية، والشاصي والهيكل، وعداد المسافة، وتاريخ السيارة داخل الأردن وخارجه. ويلخَّص تقريره المفصل بنسبة مئوية تعطي صورة عامة عن حالة السيارة.',
};

/** The packages that look at a part of the car. */
export const selectivePackages: InspectionPackage[] = [
  {
    PackageID: INSPECTION_PACKAGE.ELECTRO,
    title: 'ELECTRO_INSPECTION',
    detailHeading: 'DETAIL_ELECTRO_INSPECTION',
    icon: 'bolt',
    color: COLORS.AI_COLOR,
    ground: COLORS.AI_COLOR_LIGHT,
    descriptionEn:
      'The ["ELECTRO"] inspection is an advanced inspection designed for electric vehicles. It analyses the results of a 70-point inspection of the car’s main electrical systems, including:',
    descriptionAr:
      'الفحص ["الكهربائي"] هو فحص متقدم مصمم للسيارات الكهربائية، يحلل نتائج فحص 70 نقطة في الأنظمة الكهربائية الرئيسية للسيارة، وتشمل:',
    parts: parts(
      ['Main battery', 'البطارية الرئيسية'],
      ['DC converter', 'المحوِّل DC Converter'],
      ['Auxiliary battery', 'البطارية المساعدة'],
      ['Main cables', 'الكوابل الرئيسية'],
      ['Charging port', 'مدخل الشحن'],
      ['Transmission', 'ناقل الحركة'],
      ['Fast charging', 'الشحن السريع'],
      ['Electric motor', 'المحرك الكهربائي'],
      ['Inverter', 'المحوِّل inverter'],
      ['Heating and cooling system', 'نظام التدفئة والتبريد'],
    ),
    noteEn: '* This inspection is exclusively available at the Gradix branches in [Al Bayader] and [Irbid].',
    noteAr: '* هذا الفحص متوفر حصريا في فرعي غراديكس في البيادر وإربد.',
  },
  {
    PackageID: INSPECTION_PACKAGE.CORE,
    title: 'CORE_INSPECTION',
    detailHeading: 'DETAIL_CORE_INSPECTION',
    icon: 'engine',
    color: COLORS.PRIMARY,
    ground: COLORS.PRIMARY_LIGHT,
    descriptionEn:
      'The ["CORE"] inspection covers the vehicle’s mechanical and electrical systems: it makes sure that they are free from major faults and wrong repairs, and rates their quality against internationally recognised standards.',
    descriptionAr:
      'الفحص ["الرئيسي"] يشمل الأنظمة الميكانيكية والكهربائية للسيارة: يتأكد من خلوها من الأعطال الكبيرة والإصلاحات الخاطئة، ويقيّم جودتها وفق معايير معترف بها عالميا.',
  },
  {
    PackageID: INSPECTION_PACKAGE.BASIC,
    title: 'BASIC_INSPECTION',
    detailHeading: 'DETAIL_BASIC_INSPECTION',
    icon: 'carSide',
    color: COLORS.GOOD_CONDITION_TEXT,
    ground: COLORS.YELLOW_LIGHT,
    descriptionEn:
      'The ["BASIC"] inspection is limited to the chassis and the general body structure: it makes sure that they are free from damage, rust and corrosion, and rates earlier damage and repairs against world standards and the makers’ specifications.',
    descriptionAr:
      'الفحص ["الأساسي"] يقتصر على الشاصي والهيكل العام للسيارة: يتأكد من خلوهما من الأضرار والصدأ والتآكل، ويقيّم الأضرار والإصلاحات السابقة وفق المعايير العالمية ومواصفات الشركات الصانعة.',
  },
];
