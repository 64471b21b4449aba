import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing } from '@/data/api/answers';
import type { LoginUser } from '@/data/types';

/** Why the server refuses a VIN; nothing while it accepts it or can't be asked. */
export async function vinRefusal(vin: string, user: LoginUser | null) {
  let refusal: string | undefined;
  await answerOrNothing(
    'vinRefusal',
    () =>
      apiClient.get(
        withQuery('api/Post/CheckGradixReportDuplication', {
          GradixSerialNumber: 0,
          ReportVin: vin,
          PostID: 0,
          ConditionTypeID: 10,
          UserID: user?.UserID,
          RoleID: user?.RoleID,
        }),
      ),
    ({ response }) => (refusal = response?.data?.Message),
  );
  return refusal;
}
