/*
 * Holds the rules of the short finance request apart from its screen: the first values, the
 * questions that apply, what is missing and the body to send. `asksForWork` is the single test for
 * the work questions, shared by the check and the body, so what is not asked is neither demanded
 * nor sent. The income depends on the cash choice alone.
 */
import { missing } from '@/components/finance/work';
import { fullNumber, phoneError, savedPhone, type Phone } from '@/components/forms/phone';
import type { Errors } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import { ROLE_IDS } from '@/data/constants';
import type { RouteParams } from '@/data/navigation';
import type { LoginUser, PrivateProfile } from '@/data/types';

/** Asks about work too. */
const SAFWA = 1;

export type SimpleRequest = {
  isCash: boolean;
  name: string;
  phone: Phone;
  income: string;
  employer: string;
  years: string;
  /**
   * Null means not answered yet. False is a valid answer, so the check compares with null and must
   * not test for falsiness.
   */
  hasSocialSecurity: boolean | null;
  notes: string;
};

type Buyer = { user: LoginUser | null; profile: PrivateProfile };

/**
 * The name comes from the profile but the role that picks it from the user; without a user the
 * company name is read.
 */
export const firstRequest = ({ user, profile }: Buyer): SimpleRequest => ({
  isCash: false,
  name: fieldValue(
    'name',
    Number(user?.RoleID) === ROLE_IDS.INDIVIDUAL ? profile.FirstName : profile.CompanyName,
  ),
  phone: savedPhone(user?.PhoneNumber),
  income: fieldValue('wholeAmount', profile.MonthlyIncome),
  employer: '',
  years: '',
  hasSocialSecurity: null,
  notes: '',
});

export const asksForWork = (bankID: number | null | undefined, { isCash }: SimpleRequest) =>
  bankID === SAFWA && !isCash;

export function checkRequest(values: SimpleRequest, bankID?: number | null): Errors<SimpleRequest> {
  return {
    name: missing(!values.name),
    phone: phoneError(values.phone),
    income: missing(!values.isCash && !values.income),
    ...(asksForWork(bankID, values) && {
      employer: missing(!values.employer),
      years: missing(!values.years),
      hasSocialSecurity: missing(values.hasSocialSecurity === null),
    }),
  };
}

type Target = NonNullable<RouteParams['SimpleFinance']> & { UserID: number | undefined };

/**
 * A request from the detail screen sends no bank, even if one was passed. Otherwise the route's
 * bank wins, then the ad's own, then null. Paying in cash sends a null income, whatever was typed
 * before.
 */
export function requestBody(values: SimpleRequest, { UserID, priceData, ...target }: Target) {
  const hasWork = asksForWork(target.bankID, values);
  return {
    CustomerID: UserID,
    FirstName: values.name,
    PhoneNumber: fullNumber(values.phone),
    MonthlyIncome: values.isCash ? null : values.income,
    CreatedBy: UserID,
    PostID: priceData?.PostID,
    Description: target.bankID === SAFWA ? '' : values.notes,
    IsCash: values.isCash,
    BankID: target.isFromDetailScreen ? null : (target.bankID ?? priceData?.FinanceData?.BankID ?? null),
    CompanyName: hasWork ? values.employer : '',
    EmploymentYears: hasWork ? values.years : '',
    IsSocialSecurity: hasWork ? values.hasSocialSecurity : null,
  };
}
