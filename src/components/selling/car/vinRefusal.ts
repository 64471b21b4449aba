import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing } from '@/data/api/answers';
import { store } from '@/data/store';

/** Why the server refuses a VIN; nothing while it accepts it or can't be asked. */
export async function vinRefusal(vin: string, ConditionTypeID: number | null | undefined) {
  const { loginUser } = store.getState().loginReducer;
  let refusal: string | undefined;
  await answerOrNothing(
    'vinRefusal',
    () =>
      apiClient.get(
        withQuery('api/Post/CheckGradixReportDuplication', {
          GradixSerialNumber: 0,
          ReportVin: vin,
          PostID: 0,
          ConditionTypeID,
          UserID: loginUser?.UserID,
          RoleID: loginUser?.RoleID,
        }),
      ),
    ({ response }) => (refusal = response?.data?.Message),
  );
  return refusal;
}
