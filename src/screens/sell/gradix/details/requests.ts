import { apiClient } from '@/data/api/clients';
import { POST_RECORD } from '@/data/api/sharedShapes';
import { withQuery } from '@/data/api/query';
import { apiCall } from '@/data/api/answers';
import type { GradixDraft } from '@/data/store/gradixListing';
import type { PostRecord } from '@/data/types';

/** The user's earlier ad of this car: publishing renews it. */
export const checkOldPost = (
  { gradixReportNo, vin }: Pick<GradixDraft, 'gradixReportNo' | 'vin'>,
  UserID: number | undefined,
) =>
  apiCall<PostRecord | null>(() =>
    apiClient.get(
      withQuery('api/Post/checkOldPost', {
        GradixSerialNumber: gradixReportNo,
        ReportVin: vin,
        UserID,
      }),
      { shape: POST_RECORD },
    ),
  );
