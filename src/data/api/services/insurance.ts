import { logFailure } from '@/data/api/answers';
import { apiClient, type RequestFailure } from '@/data/api/clients';
import { Strings } from '@/data/strings';

/** The partner insurer. */
export const INSURER = { CompanyName: 'Rurevodoro', InsuranceCompanyId: 1 };

export type InsuranceQuote = { InstallmentFee?: number; InsuranceCalculatorLogId?: number };

/** The texts of refusals are codes. */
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
  try {
    return {
      quote: (await apiClient.post<InsuranceQuote>('api/Post/CalculateInsurancePricing', request)).data,
    };
  } catch (error) {
    logFailure('CalculateInsurancePricing', error);
    const { message, response } = error as RequestFailure;
    const refusal = REFUSALS[response?.data?.Message as keyof typeof REFUSALS];
    return { problem: refusal ? Strings[refusal] : message, isRefused: !!response };
  }
}
