/**
 * Holds the texts, in English and Arabic, that present three ad packages and the reasons to choose
 * Pro. Short tuples keep both languages of a text side by side, and they are turned into objects
 * with named fields when the module loads.
 */
const rows = (...list: [string, string][]) =>
  list.map(([FeatureName, FeatureArabicName]) => ({ FeatureName, FeatureArabicName }));

/**
 * The lists differ in length, four rows for Pro and three for the others, so code that sets them
 * side by side can't count on a partner for each row.
 */
export const packageFeatures = {
  EcoPackageFeatures: rows(
    ['Free ad with up to 30 photos', 'إعلان مجاني مع 30 صورة'],
    ['AI inspection of the body', 'فحص الهيكل بالذكاء الاصطناعي'],
    ['Buyers call you directly', 'المشترون يتصلون بك مباشرة'],
  ),
  GradixPackageFeatures: rows(
    ['Full inspection report with the ad', 'تقرير فحص كامل مع الإعلان'],
    ['Score that buyers trust', 'علامة يثق بها المشترون'],
    ['Finance and insurance offers', 'عروض تمويل وتأمين'],
  ),
  ProPackageFeatures: rows(
    ['Our team takes the photos', 'فريقنا يصوّر السيارة'],
    ['We answer the calls', 'نستقبل المكالمات بدلا منك'],
    ['Advice on the best price', 'استشارة لأفضل سعر'],
    ['Help with the transfer', 'مساعدة في نقل الملكية'],
  ),
};

/**
 * Id is the position counted from 1, so a reason put in between renumbers those behind it. One
 * drawing serves both languages: the first reason has icons/speed.svg as Icon and as IconAr.
 */
export const proReasons = (
  [
    [
      'Best price',
      'أفضل سعر',
      'We know what cars like yours sell for.',
      'نعرف سعر بيع السيارات المشابهة لسيارتك.',
      'speed',
    ],
    [
      'No visitors at home',
      'بدون زيارات للبيت',
      'Buyers see the car at our place.',
      'يعاين المشترون السيارة لدينا.',
      'pin',
    ],
    [
      'Inspected',
      'مفحوصة',
      'A full report answers most questions.',
      'تقرير كامل يجيب عن معظم الأسئلة.',
      'shield',
    ],
    ['Seen first', 'تظهر أولا', 'Pro ads stand above the others.', 'إعلانات برو تظهر قبل غيرها.', 'eye'],
    [
      'Paid at once',
      'دفع فوري',
      'You get the amount when the car is handed over.',
      'تستلم المبلغ عند التسليم.',
      'charge',
    ],
  ] as const
).map(([HeadingEn, HeadingAr, DescriptionEn, DescriptionAr, icon], index) => ({
  Id: index + 1,
  HeadingEn,
  HeadingAr,
  DescriptionEn,
  DescriptionAr,
  Icon: `icons/${icon}.svg`,
  IconAr: `icons/${icon}.svg`,
}));
