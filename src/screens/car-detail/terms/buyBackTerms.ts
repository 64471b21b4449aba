/**
 * Holds the wording of the buy-back terms in Arabic and English for BuyBackTermsModal, which picks
 * the language and adds the numbers. Terms and their sub-terms carry both languages in one entry,
 * while the contact and closing texts are keyed by language. The contact text is split in three,
 * before the telephone number, between it and the e-mail address, and after the address, so the
 * order of those pieces is fixed.
 */
type Term = {
  id: number;
  term: string;
  termEn: string;
  subTerms: { subID: number; termPoint: string; termPointEn: string }[];
};

/**
 * The ids are printed as well as used for React keys: id 4 with subID 2 appears as 4.2. They must
 * therefore be unique, a subID within its own term, and follow the order of the list. A term
 * without sub-terms needs an empty array, since the modal maps over it unchecked. Figures such as
 * 7 days and 250 km stand in both texts, so a change to one has to be made in the other.
 */
export const BUY_BACK_TERMS: Term[] = [
  {
    id: 1,
    term: 'تقدم تارف ضمان إرجاع لمدة 7 أيام: يمكنك إعادة السيارة واسترداد كامل المبلغ دون أي أسئلة خلال 7 أيام من نقل الملكية.',
    termEn:
      'TARV offers a 7-day return: give the car back for a full refund, no questions asked, up to 7 days after the transfer of ownership.',
    subTerms: [],
  },
  {
    id: 2,
    term: 'تشمل سياسة الإرجاع خلال 7 أيام بعض المركبات المعروضة في التطبيق، سواء كانت ممولة أو مدفوعة بالكامل (تطبق الشروط والأحكام).',
    termEn:
      'Some vehicles on the app carry the 7-day return policy, whether financed or paid in full (terms and conditions apply).',
    subTerms: [],
  },
  {
    id: 3,
    term: 'تبدأ الأيام السبعة عند تسجيل السيارة باسم المشتري، ويمكن خلالها قيادة السيارة حتى 250 كم قبل إعادتها دون إبداء الأسباب.',
    termEn:
      'The 7 days start when the car is registered in your name. You may drive up to 250 km in that time before you return it without giving a reason.',
    subTerms: [],
  },
  {
    id: 4,
    term: 'لا تقبل الإعادة خلال الأيام السبعة في الحالات التالية:',
    termEn: 'A return within the 7 days is refused in the event of:',
    subTerms: [
      { subID: 1, termPoint: 'أي تعديل على السيارة.', termPointEn: 'any modification of the car.' },
      { subID: 2, termPoint: 'وقوع حادث أو ضرر.', termPointEn: 'an accident or damage.' },
      {
        subID: 3,
        termPoint: 'تغير حالة السيارة عما كانت عليه عند التسليم.',
        termPointEn: 'a change to the state in which the car was delivered.',
      },
      {
        subID: 4,
        termPoint: 'عدم اجتياز فحص المركبة لدى تارف.',
        termPointEn: 'failing the TARV vehicle inspection.',
      },
    ],
  },
  {
    id: 5,
    term: 'ملاحظات:',
    termEn: 'Notes:',
    subTerms: [
      {
        subID: 1,
        termPoint: 'يتحمل العميل أجرة يومية تصل إلى 100 دينار عن كل يوم.',
        termPointEn: 'The customer loses a daily fare of up to 100 JD per day.',
      },
      {
        subID: 2,
        termPoint: 'يدفع العميل رسوم نقل الملكية.',
        termPointEn: 'The customer pays the fee for the transfer of ownership.',
      },
      {
        subID: 3,
        termPoint: 'تقبل لإعادة الشراء السيارات التي كانت نتيجة فحصها "جيد جداً" أو أعلى فقط.',
        termPointEn: 'Only cars rated "Very Good" or higher in the inspection are considered for buy-back.',
      },
      {
        subID: 4,
        termPoint: 'تخضع كل سيارة لموافقة الإدارة بعد التحقق من نوعها وطرازها وسنة صنعها وحالتها.',
        termPointEn:
          "A car is considered only with the management's approval, after its make, model, year and condition have been checked.",
      },
    ],
  },
];

/** Around the support's telephone number and e-mail address. */
export const BUY_BACK_CONTACT = {
  arabic: ['لبدء طلب الإعادة يرجى الاتصال بنا على', 'أو إرسال بريد إلكتروني إلى', ''],
  english: ['Please call us at', 'or send an email to', 'to begin a return request.'],
};

/**
 * Uses the same two keys as BUY_BACK_CONTACT, because the modal reads both with one language
 * value.
 */
export const BUY_BACK_CLOSING = {
  arabic:
    '* بعد الموافقة على طلب الإعادة، يجب عدم استخدام السيارة حتى يستلمها مندوب تارف من المكان الذي تختاره.',
  english:
    '* Once a return request is approved, the car must not be used until the TARV agent has collected it from a place of your choice.',
};
