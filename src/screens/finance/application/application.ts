/*
 * Holds the application's values and the pure functions that carry them from prefill to request.
 * firstApplication builds the starting form and applicationForClient derives a client's form from
 * it by blanking listed fields, so anything not listed, such as the employer, carries over. Both
 * end in startOfTerms, which fits the figures to the bank. followApplication then keeps dependent
 * fields in step with each edit, checkApplication reports errors by field, and financeRequest maps
 * valid values to the shape that is sent.
 */
import dayjs from 'dayjs';

import {
  followOccupation,
  missing,
  missingWork,
  optionOf,
  PUBLIC_SECTOR,
  storedWork,
  type Work,
} from '@/components/finance/work';
import { fullNumber, phoneError, savedPhone, type Phone } from '@/components/forms/phone';
import type { Errors } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import { ROLE_IDS } from '@/data/constants';
import { OCCUPATIONS, SALARY_TRANSFERS } from '@/data/constants/lists';
import type { RouteParams } from '@/data/navigation';
import type { Bank, LoginUser, PrivateProfile, PublicAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import {
  BANK,
  canAfford,
  estimatedPayment,
  firstPaymentError,
  followFigures,
  NO_SALARY_TRANSFER,
  priceError,
  type Figures,
} from './bankRules';

/**
 * The ids are sent as NationalityID, and isForeign tests for 2, so they cannot be renumbered
 * freely.
 */
export const NATIONALITIES = [
  { id: 1, name: 'Jordanian', nameAr: 'أردني' },
  { id: 2, name: 'Non - Jordanian', nameAr: 'غير أردني' },
];

export type Application = Work &
  Figures & {
    /** A company fills it in for its customer. */
    isForClient: boolean;
    /** The salary will be transferred to the bank later. */
    isToBank: boolean;
    /**
     * Amounts are kept as text, where an empty string means unanswered and '0' is a valid answer.
     */
    extraIncome: string;
    firstName: string;
    fatherName: string;
    familyName: string;
    nationality?: (typeof NATIONALITIES)[number];
    passport: string;
    phone: Phone;
    birthday: Date | null;
    /**
     * False is an answer; null means the question is still open, and only null counts as missing.
     */
    hasSocialSecurity: boolean | null;
    isAgreed: boolean;
  };

type Params = RouteParams['FinanceCustomerInformation'];
type Applicant = { user: LoginUser | null; profile: PrivateProfile };

/**
 * With Capital no occupation is assumed, so an applicant without a stored one has to choose before
 * the form passes the check.
 */
const usualOccupation = (bankID: number) =>
  bankID === BANK.CAPITAL ? undefined : optionOf(OCCUPATIONS, PUBLIC_SECTOR);

/** Employment details from the applicant's last application or profile. */
function workOf({ user, profile }: Applicant, bankID: number): Work {
  // The profile is spread last, so its value wins where the user record has the same key.
  const work = storedWork({ ...user, ...profile });
  // Stored values pass through fieldValue so that they have the form a text field expects. The
  // occupation falls back to the usual one only when none is stored.
  return {
    ...work,
    occupation: work.occupation ?? usualOccupation(bankID),
    employer: fieldValue('employer', work.employer),
    income: fieldValue('amount', work.income),
    years: fieldValue('years', work.years),
  };
}

/** The bank's own figure for somebody who applied before, without a salary transfer. */
const suggestedPayment = (
  { IsFinanceRequestSubmitted, SalaryTransferTypeID }: PrivateProfile,
  bank?: Bank,
) =>
  bank?.BankID === BANK.CAPITAL &&
  isFlagSet(IsFinanceRequestSubmitted) &&
  Number(SalaryTransferTypeID) === NO_SALARY_TRANSFER
    ? bank.FinanceBanksData?.[1]?.FirstPayment
    : undefined;

/**
 * Passing the bank as the change makes the figures follow its terms before anything is edited.
 * They are spread last and replace what was there: a duration of 8 becomes 7 where the terms allow
 * no more.
 */
const startOfTerms = (application: Application): Application => ({
  ...application,
  ...followFigures({ bank: application.bank }, application),
});

export function firstApplication(params: Params, applicant: Applicant): Application {
  const { user, profile } = applicant;
  // A missing or unreadable id becomes 0, which matches none of the banks, instead of NaN.
  const bankID = Number(params?.bankID) || 0;
  // A company has no first name of its own, so its company name goes into that field.
  const isPerson = Number(user?.RoleID) === ROLE_IDS.INDIVIDUAL;
  // This is defined only for a Capital applicant who applied before without a transfer. Otherwise
  // the first payment starts empty and startOfTerms works it out: 15000 at a minimum of 10 % gives
  // 1500.
  const proposedPayment = suggestedPayment(profile, params?.data);
  const hasNoTransfer = Number(profile.SalaryTransferTypeID) === NO_SALARY_TRANSFER;
  // The transfer list is read by position: 1 is the option without a transfer, 0 the default. A
  // price of 0 becomes an empty field, not '0', and a duration that was not given starts at 8
  // before the terms limit it.
  return startOfTerms({
    ...workOf(applicant, bankID),
    bankID,
    bank: params?.data ?? params?.bankData,
    transfer: SALARY_TRANSFERS[hasNoTransfer ? 1 : 0],
    isToBank: true,
    price: fieldValue('wholeAmount', params?.carPriceData?.Price || ''),
    firstPayment: fieldValue('wholeAmount', proposedPayment || ''),
    proposedPayment,
    duration: params?.paybackDuration || 8,
    isForClient: false,
    extraIncome: '',
    firstName: fieldValue('name', isPerson ? user?.FirstName : user?.CompanyName),
    fatherName: fieldValue('name', profile.LastName),
    familyName: '',
    passport: '',
    phone: savedPhone(user?.PhoneNumber),
    birthday: null,
    hasSocialSecurity: null,
    isAgreed: false,
  });
}

/** The form for somebody else: nothing of the user is left in it. */
export const applicationForClient = (own: Application, isPriceFixed?: boolean): Application =>
  startOfTerms({
    ...own,
    ...(!isPriceFixed && { price: '', firstPayment: '' }),
    isForClient: true,
    occupation: own.bankID === BANK.ARAB ? usualOccupation(own.bankID) : undefined,
    profession: undefined,
    transfer: SALARY_TRANSFERS[0],
    income: '',
    years: '',
    extraIncome: '',
    firstName: '',
    fatherName: '',
    familyName: '',
    nationality: undefined,
    passport: '',
    phone: { ...own.phone, number: '' },
    birthday: null,
  });

/**
 * Both helpers see the same change and the same earlier values, so neither sees the other's
 * result. If they ever return the same key, the figures win.
 */
export const followApplication = (change: Partial<Application>, before: Application) => ({
  ...followOccupation(change, before),
  ...followFigures(change, before),
});

/**
 * While no nationality is chosen the applicant does not count as foreign, so only the nationality
 * is reported as missing, not the passport too.
 */
const isForeign = ({ nationality }: Application) => nationality?.id === 2;
/**
 * The form shows the passport field on the same condition under which it is required and sent, so
 * a number typed before switching to Jordanian is left out of the request.
 */
export const needsPassport = isForeign;

/** Errors of the fields that are required only when applying for oneself. */
function missingOfApplicant(values: Application): Errors<Application> {
  const { income, profession, employer, years } = missingWork(values);
  // The warning is used only when the income is filled in, because a missing income is reported
  // first. With 15000 to finance and 217 a month, an income of 400 gets the warning.
  const isAffordable = canAfford(values.income, estimatedPayment(values));
  return {
    occupation: missing(!values.occupation),
    profession,
    employer,
    income: income ?? (isAffordable ? undefined : 'MONTHLY_SALARY_WARNING'),
    years,
    extraIncome: missing(!values.extraIncome),
  };
}

/**
 * The conditional parts are spread between the others to keep the errors in the order of the keys
 * below. Spreading false adds nothing, so a client is checked for price, first payment, three
 * names and phone alone.
 */
export function checkApplication(values: Application): Errors<Application> {
  const isOwn = !values.isForClient;
  return {
    price: priceError(values),
    firstPayment: firstPaymentError(values),
    ...(isOwn && missingOfApplicant(values)),
    firstName: missing(!values.firstName),
    fatherName: missing(!values.fatherName),
    familyName: missing(!values.familyName),
    ...(isOwn && {
      nationality: missing(!values.nationality),
      passport: missing(isForeign(values) && !values.passport),
    }),
    phone: phoneError(values.phone),
    ...(isOwn && {
      birthday: missing(!values.birthday),
      hasSocialSecurity: missing(values.bankID === BANK.SAFWA && values.hasSocialSecurity === null),
    }),
  };
}

/** What the user's own records keep for the next application. */
export const workRecord = (values: Application) => ({
  Employer: values.employer,
  MonthlyIncome: values.income,
  EmploymentYears: values.years,
  OccupationTypeID: values.occupation?.id ?? 0,
  SalaryTransferTypeID: values.transfer?.id,
  ProfessionTypeID: values.profession?.id ?? 0,
});

/**
 * What the request needs beyond the form's own values: who sends it, to which bank, and for which
 * car, if there is one.
 */
type Sender = { CustomerID: number | undefined; BankID: number | string | null | undefined; ad?: PublicAd };

export function financeRequest(values: Application, { CustomerID, BankID, ad }: Sender) {
  // The two are compared as text: a field of '1500' against a proposed 1500 sends the number,
  // '2000' goes out as typed, and an empty field ends as 0.
  const { firstPayment, proposedPayment } = values;
  // For other banks both transfer fields are sent as null, even though the form holds a transfer
  // option for them.
  const isCapital = values.bankID === BANK.CAPITAL;
  // A transfer that is not set counts as having one, since only the option without a transfer
  // makes this false. For Capital the result is then true, whatever isToBank says.
  const hasTransfer = values.transfer?.id !== NO_SALARY_TRANSFER;
  // The car's own price goes before the typed one, which is used when the price is missing or 0.
  // The birthday is formatted as a local calendar day, so it cannot slip to the day before through
  // a conversion to UTC, and stays null when it is not set.
  return {
    BankID,
    BankBranchID: null,
    CustomerID,
    DateOfBirth: values.birthday && dayjs(values.birthday).format('YYYY-MM-DD'),
    Employer: values.employer || null,
    EmploymentYears: values.years,
    ExtraIncomeAmount: values.extraIncome || null,
    FamilyName: values.familyName,
    FatherName: values.fatherName,
    FinanceCampaignID: null,
    FinancingAmount: ad?.Price || values.price,
    FirstName: values.firstName,
    // A typed value is sent as a string, a calculated one as a number.
    FirstPayment: (firstPayment === String(proposedPayment) ? proposedPayment : firstPayment) || 0,
    InternalVehicleNo: ad?.InternalVehicleNo,
    IsAgree: true,
    IsClient: values.isForClient,
    IsCompanyAccredited: false,
    IsTarvVerified: ad?.IsTarvVerified,
    JoiningDate: null,
    ModelYearCode: ad?.ModelYearCode,
    MonthlyFinancialCommitment: estimatedPayment(values) ?? null,
    MonthlyIncome: values.income || null,
    NationalIDEncryptedName: null,
    NationalIDNumber: '',
    NationalIDOriginalName: null,
    NationalityEnglishName: null,
    NationalityArabicName: null,
    NationalityID: values.nationality?.id ?? null,
    OccupationTypeID: values.occupation?.id ?? 0,
    PageNo: 1,
    PassportNumber: isForeign(values) ? values.passport : '',
    PayBackDuration: values.duration,
    PostID: ad?.PostID,
    ProfessionTypeID: values.profession?.id ?? 0,
    ReportVin: ad?.ReportVin,
    SortBy: 2,
    StatusID: 59,
    PhoneNumber: fullNumber(values.phone),
    IsTransferToBank: isCapital ? hasTransfer || values.isToBank : null,
    SalaryTransferTypeID: isCapital ? values.transfer?.id : null,
    IsSocialSecurity: values.hasSocialSecurity,
  };
}
