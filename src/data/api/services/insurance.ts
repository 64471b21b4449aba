import { isRefusal } from '@/data/api/answers';
import { postOnce } from '@/data/api/sendOnce';
import { Strings } from '@/data/strings';

/** The partner insurer. */
export const INSURER = { CompanyName: 'Rurevodoro', InsuranceCompanyId: 1 };

export type InsuranceQuote = { InstallmentFee?: number; InsuranceCalculatorLogId?: number };

/** The server's error messages are codes. */
const REFUSALS = { True: 'VEHICLE_NOT_AVAILABLE_FOR_INSURANCE', False: 'INSURANCE_NOT_FOUND' } as const;

type Answer = {
  quote?: InsuranceQuote;
  /** Why there is none, for the user. */
  problem?: string;
  /** The insurer has answered with no. */
  isRefused?: boolean;
};

/** Asks for a car's price or, with `IsRequestSent`, for the insurance itself. */
export async function askInsurer(request: { IsRequestSent: boolean }): Promise<Answer> {
  const { data, error } = await postOnce<InsuranceQuote>('api/Post/CalculateInsurancePricing', request);
  if (!error) return { quote: data ?? undefined };
  const refusal = REFUSALS[error.response?.data?.Message as keyof typeof REFUSALS];
  return {
    problem: Strings[refusal ?? (error.response ? 'SOMETHING_WENT_WRONG' : 'CHECK_YOUR_INTERNET')],
    isRefused: !!refusal || isRefusal(error),
  };
}
