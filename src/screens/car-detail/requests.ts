/*
 * Sends the requests of the car page: the AI report, the finance banks and the message to the
 * seller. The ads whose seller was told are kept in one set at module level, so the answer of
 * isSellerTold outlasts a closed page.
 */
import { answerOrNothing, logFailure } from '@/data/api/answers';
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { getFinanceBanks } from '@/data/api/services/workshops';
import type { AiReport, PublicAd } from '@/data/types';
import { onUserLeft } from '@/data/userLeft';

export const loadAiReport = ({ PostID, AIPostCaseID, MakeID }: PublicAd) =>
  answerOrNothing<AiReport>('loadAiReport', () =>
    apiClient.get(withQuery('api/Post/GetAIPostReport', { PostID, CaseID: AIPostCaseID, MakeID }), {
      shape: {
        CaseDamageReport: { ReportScores: [{}], DamagedParts: [{}], RelevantImages: [{}] },
        VeduzedReport: {},
      },
    }),
  );

const FIRST_PAYMENT = 9500;
/** Not offered on a car's page. */
const LEFT_OUT_BANK = 4;

export async function loadFinanceBanks({ PostID, Price }: PublicAd, age: number, years: number) {
  const banks = await getFinanceBanks({
    CarPrice: Price,
    FirstPayment: FIRST_PAYMENT,
    CarProductionYear: age,
    PayBackDuration: years,
    PostID,
    ScreenID: 1,
  });
  // A missing answer becomes an empty list, so callers can always map over the result.
  return (banks ?? []).filter(({ BankID }) => BankID !== LEFT_OUT_BANK);
}

/** The ads whose sellers know of the user's interest. */
const told = new Set<number | undefined>();
// The set belongs to one user, so it is emptied when that user leaves.
onUserLeft(() => told.clear());
export const isSellerTold = (PostID: number) => told.has(PostID);

/** Returns whether the request succeeded; the response has no body. */
export async function tellSellerOfInterest(PostID?: number, UserID?: number) {
  try {
    await apiClient.get(withQuery('api/Post/SendMessageAfter25Seconds', { PostID, UserID }));
    // Reached only after the request has succeeded; a failed one leaves the ad unmarked, and
    // isSellerTold does not report it as told.
    told.add(PostID);
    return true;
  } catch (failure) {
    logFailure('tellSellerOfInterest', failure);
    return false;
  }
}
