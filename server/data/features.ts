/**
 * Turns one nested table of car features, grouped by category and named in English and Arabic,
 * into two flat lists that are linked by CategoryID. The ids aren't written down but follow from
 * the order of the rows, so that order is part of the data. Both lists are built once, when the
 * module loads.
 */
type FeatureRow = [english: string, arabic: string, icon: string];

/**
 * New rows belong at the end of the last category: a row added to an earlier one shifts the
 * FeatureID of each feature behind it, and a category put in between shifts CategoryIDs too.
 */
const categories: [english: string, arabic: string, features: FeatureRow[]][] = [
  [
    'Comfort',
    'الراحة',
    [
      // Excludes the others; the app recognises it by its position.
      ['Standard options only', 'المواصفات الأساسية فقط', 'key'],
      ['Air conditioning', 'مكيف', 'air'],
      ['Leather seats', 'فرش جلد', 'seat'],
      ['Heated seats', 'تدفئة مقاعد', 'heat'],
      ['Electric seats', 'مقاعد كهربائية', 'seat'],
      ['Keyless entry', 'دخول بدون مفتاح', 'key'],
      ['Cruise control', 'مثبت سرعة', 'speed'],
      ['Electric windows', 'زجاج كهربائي', 'window'],
      ['Electric tailgate', 'صندوق كهربائي', 'boot'],
    ],
  ],
  [
    'Safety',
    'الأمان',
    [
      ['Airbags', 'أكياس هوائية', 'shield'],
      ['ABS brakes', 'نظام فرامل ABS', 'brake'],
      ['Lane assist', 'مساعد المسار', 'lane'],
      ['Blind spot monitor', 'مراقب النقطة العمياء', 'eye'],
      ['Parking sensors', 'حساسات اصطفاف', 'sensor'],
      ['Rear camera', 'كاميرا خلفية', 'camera'],
      ['360 camera', 'كاميرا 360', 'camera'],
    ],
  ],
  [
    'Entertainment',
    'الترفيه',
    [
      ['Touch screen', 'شاشة لمس', 'screen'],
      ['Bluetooth', 'بلوتوث', 'wave'],
      ['Navigation', 'نظام ملاحة', 'pin'],
      ['Premium sound', 'نظام صوت متطور', 'sound'],
      ['Wireless charger', 'شاحن لاسلكي', 'charge'],
      ['USB ports', 'منافذ USB', 'charge'],
    ],
  ],
  [
    'Exterior',
    'الخارج',
    [
      ['Sunroof', 'فتحة سقف', 'window'],
      ['Panoramic roof', 'سقف بانوراما', 'window'],
      ['Alloy wheels', 'جنطات ألمنيوم', 'wheel'],
      ['LED lights', 'أضوية LED', 'light'],
      ['Fog lights', 'أضوية ضباب', 'light'],
      ['Roof rails', 'سكك سقف', 'boot'],
      ['Tinted windows', 'زجاج مظلل', 'window'],
    ],
  ],
];

export const featureCategories = categories.map(([CategoryName, CategoryArabicName], index) => ({
  CategoryID: index + 1,
  CategoryName,
  CategoryArabicName,
}));

/**
 * Counts on across the categories, since an index within one would start again and give two
 * features the same id. Comfort takes 1 to 9, so Airbags gets 10 and Sunroof 23.
 */
let lastID = 0;
export const features = categories.flatMap(([, , rows], index) =>
  rows.map(([FeatureName, FeatureArabicName, icon]) => ({
    FeatureID: ++lastID,
    CategoryID: index + 1,
    FeatureName,
    FeatureArabicName,
    FeatureIcon: `icons/${icon}.svg`,
    AIFeatureIcon: `icons/${icon}-ai.svg`,
    IsSelected: false,
    IsFeatureDisabled: false,
  })),
);
