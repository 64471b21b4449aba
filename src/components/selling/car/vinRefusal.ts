import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { apiCall } from '@/data/api/answers';
import { store } from '@/data/store';

type Check = {
  vin: string;
  ConditionTypeID: number | null | undefined;
  GradixSerialNumber?: string | number;
  /** Overrides the user's own role. */
  RoleID?: number;
};

/** Checks whether a car may be listed; the failure holds the reason if not. */
export function checkListing({ vin, ConditionTypeID, GradixSerialNumber = 0, RoleID }: Check) {
  const { loginUser } = store.getState().login;
  const query = {
    GradixSerialNumber,
    ReportVin: vin,
    PostID: 0,
    ConditionTypeID,
    UserID: loginUser?.UserID,
    RoleID: RoleID ?? loginUser?.RoleID,
  };
  return apiCall(() => apiClient.get(withQuery('api/Post/CheckGradixReportDuplication', query)));
}
