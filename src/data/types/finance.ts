export interface BankOffer {
  /** The kind of applicant or salary transfer. */
  BankTypeID: number;
  FinanceNameEn?: string;
  FinanceNameAr?: string;
  /** Yearly profit rate as a fraction. */
  AverageRate: number;
  /** Percent of the car's price. */
  FirstPaymentPercentageMin?: number;
  FirstPaymentPercentageMax?: number;
  FirstPaymentHintEn?: string;
  FirstPaymentHintAr?: string;
  FirstPaymentWarningEn?: string;
  FirstPaymentWarningAr?: string;
  /** Years. */
  PayBackDuration?: number;
  FirstPayment?: number;
  MonthlyFinancialCommitment?: number;
}

export interface Bank {
  BankID: number;
  TitleEn?: string;
  TitleAr?: string;
  DescriptionEn?: string;
  DescriptionAr?: string;
  LogoEn?: string;
  LogoAr?: string;
  BannerImageMobileEn?: string;
  BannerImageMobileAr?: string;
  FinanceBanksData: BankOffer[];
}
