import { apiClient } from '@/data/api/clients';
import { POST_RECORD } from '@/data/api/sharedShapes';
import { withQuery } from '@/data/api/query';
import { apiCall } from '@/data/api/answers';
import type { GradixDraft } from '@/data/store/gradixListing';
import type { PostRecord } from '@/data/types';

/** The user's earlier ad of this car: publishing renews it. */
export const checkOldPost = (
  { reportNo, vin }: Pick<GradixDraft, 'reportNo' | 'vin'>,
  UserID: number | undefined,
) =>
  apiCall<PostRecord | null>(() =>
    apiClient.get(
      withQuery('api/Post/checkOldPost', {
        GradixSerialNumber: reportNo,
        ReportVin: vin,
        UserID,
      }),
      { shape: POST_RECORD },
    ),
  );
