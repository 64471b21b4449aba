/**
 * Fixed durations, prices and bilingual wording for boosting an ad. The unit word is kept per row
 * because Arabic changes it with the number: one form after 3 and 7, another after 14.
 */
export const boostDurations = [
  { DurationID: 1, NoOFDays: 3, NameEn: 'days', NameAr: 'أيام', Price: 5 },
  { DurationID: 2, NoOFDays: 7, NameEn: 'days', NameAr: 'أيام', Price: 10 },
  { DurationID: 3, NoOFDays: 14, NameEn: 'days', NameAr: 'يوما', Price: 18 },
];
export const boostTexts = {
  BoostHeadingEn: 'Show your ad first',
  BoostHeadingAr: 'اجعل إعلانك في المقدمة',
  BoostSubHeadingEn: 'A boosted ad stands above the others in every search.',
  BoostSubHeadingAr: 'الإعلان المميز يظهر قبل غيره في كل بحث.',
  BoostBtnTextEn: 'Send request',
  BoostBtnTextAr: 'إرسال الطلب',
};
