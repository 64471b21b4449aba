import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing } from '@/data/api/answers';
import { store } from '@/data/store';
import { readReport } from '@/data/utils/inspectionReport';

/** The inspection of an ad's car; null when there is none, undefined when the request failed. */
export async function loadGradixReport(PostID: number) {
  const ViewerID = store.getState().login.loginUser?.UserID ?? null;
  const answer = await answerOrNothing<{ GradixReport?: unknown }>('loadGradixReport', () =>
    apiClient.get(withQuery('api/Post/getGradixPostReport', { PostID, ViewerID }), {
      shape: { GradixReport: 'any' },
    }),
  );
  return answer ? readReport(answer.GradixReport) : undefined;
}
