/*
 * Loads what a car's page asks the server for: the ad, its AI report and the banks with their
 * offers. The requests run inside answerOrNothing, and a missing result is turned into a Problem
 * for the ad and into an empty list for the banks.
 */
import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing, listOf } from '@/data/api/answers';
import { store } from '@/data/store';
import type { AiReport, Bank, PublicAd } from '@/data/types';

const viewer = () => store.getState().loginReducer.loginUser?.UserID ?? null;

/** One place in a row of ads stepped through; the first has itself as base. */
export type AdPlace = { slug: string; base: string; index: number };

/** Why there is no ad to show. */
export type Problem = 'missing' | 'failed';

export async function loadPublicAd({ slug, base, index }: AdPlace): Promise<PublicAd | Problem> {
  // Stays "missing" after a 404 or an answer without a PostID. A failure with another status, such
  // as 500, or with no response at all changes it to "failed".
  let problem: Problem = 'missing';
  const ad = await answerOrNothing<PublicAd>(
    'loadPublicAd',
    () =>
      apiClient.get(
        withQuery('api/Post/GetPublicAd', {
          PostSlug: slug,
          ViewerID: viewer(),
          BasePostSlug: base,
          AdNavigationIndex: index,
        }),
      ),
    ({ response }) => {
      if (response?.status !== 404) problem = 'failed';
    },
  );
  return ad?.PostID ? ad : problem;
}

export const loadAiReport = ({ PostID, AIPostCaseID, MakeID }: PublicAd) =>
  answerOrNothing<AiReport>('loadAiReport', () =>
    apiClient.get(withQuery('api/Post/GetAIPostReport', { PostID, CaseID: AIPostCaseID, MakeID })),
  );

const FIRST_PAYMENT = 9500;
/** Not offered on a car's page. */
const LEFT_OUT_BANK = 4;

export async function loadFinanceBanks({ PostID, Price }: PublicAd, age: number, years: number) {
  const banks = await answerOrNothing<Bank[]>(
    'loadFinanceBanks',
    listOf(() =>
      apiClient.get(
        withQuery('api/Finance/getBanks', {
          BankID: undefined,
          CarPrice: Price,
          FirstPayment: FIRST_PAYMENT,
          CarProductionYear: age,
          PayBackDuration: years,
          PostID,
          ScreenID: 1,
        }),
      ),
    ),
  );
  // Without an answer the list is empty, so a caller can go through it without a check for null.
  return (banks ?? []).filter(({ BankID }) => BankID !== LEFT_OUT_BANK);
}
