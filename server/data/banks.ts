/**
 * Works out what each bank's finance offers cost for one car. The static rows hold an offer's
 * limits, and banks() fits the buyer's wishes into them before it computes the monthly payment, so
 * the answer can differ from what was asked. Rates are fractions (0.045), while min and max are
 * percentages of the price (10 to 50).
 */
type Offer = {
  type: number;
  names: [string, string];
  rate: number;
  min: number;
  max: number;
  /** Longest payback in years. */
  years: number;
};

/**
 * Passing the rows through a typed function checks them as Offer, so names is taken as a pair and
 * not widened to a plain string array.
 */
const offers = (...rows: Offer[]) => rows;
const bankRows = [
  {
    id: 1,
    names: ['Safwa Bank', 'بنك صفوة'],
    texts: ['Murabaha finance for new and used cars', 'مرابحة للسيارات الجديدة والمستعملة'],
    offers: offers({
      type: 7,
      names: ['Car finance', 'تمويل السيارات'],
      rate: 0.045,
      min: 10,
      max: 50,
      years: 7,
    }),
  },
  {
    id: 2,
    names: ['Capital Bank', 'كابيتال بنك'],
    texts: ['Fast approval, with or without salary transfer', 'موافقة سريعة مع أو بدون تحويل راتب'],
    offers: offers(
      { type: 1, names: ['With salary', 'مع راتب'], rate: 0.0475, min: 0, max: 50, years: 8 },
      { type: 2, names: ['Without salary', 'بدون راتب'], rate: 0.0575, min: 20, max: 60, years: 7 },
    ),
  },
  {
    id: 3,
    names: ['Islamic International Arab Bank', 'البنك العربي الإسلامي الدولي'],
    texts: ['Islamic finance for public and private sector', 'تمويل إسلامي للقطاعين العام والخاص'],
    offers: offers(
      { type: 3, names: ['Public sector', 'قطاع عام'], rate: 0.04, min: 0, max: 50, years: 8 },
      { type: 4, names: ['Private sector', 'قطاع خاص'], rate: 0.0525, min: 15, max: 50, years: 8 },
    ),
  },
];

type BankQuestion = { price: number; firstPayment: number; years: number };

/** The partner banks with their offers worked out for a price, a first payment and a duration. */
export function banks({ price, firstPayment, years }: BankQuestion) {
  // years must be above zero, because the monthly payment divides by the duration.
  return bankRows.map(({ id, names, texts, offers: rows }) => ({
    BankID: id,
    TitleEn: names[0],
    TitleAr: names[1],
    DescriptionEn: texts[0],
    DescriptionAr: texts[1],
    LogoEn: `logo/banks/${id}-en.svg`,
    LogoAr: `logo/banks/${id}-ar.svg`,
    BannerImageMobileEn: `banners/bank${id}-wide-en.svg`,
    BannerImageMobileAr: `banners/bank${id}-wide-ar.svg`,
    FinanceBanksData: rows.map((offer) => {
      // An offer's own limit wins over a longer wish: 10 years asked of a 7-year offer gives 7.
      const duration = Math.min(years, offer.years);
      const least = Math.round((price * offer.min) / 100);
      // Raises a payment that is too low and cuts one that is too high. For a price of 20000 at 10
      // to 50 percent, 1000 becomes 2000 and 15000 becomes 10000.
      const first = Math.min(Math.max(firstPayment, least), Math.round((price * offer.max) / 100));
      const financed = Math.max(price - first, 0);
      // Interest is flat, charged on the whole financed sum for every year. With 18000 financed at
      // 0.045 over 7 years, the total is 18000 * 1.315 = 23670, and over 84 months that rounds to
      // 282.
      return {
        BankTypeID: offer.type,
        FinanceNameEn: offer.names[0],
        FinanceNameAr: offer.names[1],
        AverageRate: offer.rate,
        FirstPaymentPercentageMin: offer.min,
        FirstPaymentPercentageMax: offer.max,
        FirstPaymentHintEn: `From ${offer.min}% to ${offer.max}% of the car price`,
        FirstPaymentHintAr: `من ${offer.min}% إلى ${offer.max}% من سعر السيارة`,
        FirstPaymentWarningEn: `The first payment must be between ${offer.min}% and ${offer.max}% of the car price`,
        FirstPaymentWarningAr: `يجب أن تكون الدفعة الأولى بين ${offer.min}% و${offer.max}% من سعر السيارة`,
        PayBackDuration: duration,
        FirstPayment: first,
        MonthlyFinancialCommitment: Math.round((financed * (1 + offer.rate * duration)) / (12 * duration)),
      };
    }),
  }));
}
