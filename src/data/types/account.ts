import type { Flag } from '@/data/filters/types';

/**
 * The whole sign-in response. Signed in means that `access_token` is not empty: when the session expires the
 * other fields stay, since the open pages still belong to this user.
 */
export interface LoginUser {
  access_token?: string;
  UserID?: number;
  /** 1 individual, 2 showroom, 4 dealership. */
  RoleID?: number;
  UserAccountId?: number | string;
  PhoneNumber?: string | null;
  FirstName?: string | null;
  LastName?: string | null;
  CompanyName?: string | null;
  userName?: string | null;
  Email?: string | null;
  /** The profile picture. */
  EncryptedName?: string | null;
  StatusID?: number;
  Employer?: string | null;
  MonthlyIncome?: number | string | null;
  EmploymentYears?: number | string | null;
  OccupationTypeID?: number | null;
  SalaryTransferTypeID?: number | null;
  ProfessionTypeID?: number | null;
}

export interface UserPermission {
  /** 1 opens the own profile's tab 4. */
  PermissionID: number;
  IsChecked?: Flag;
}

export interface UserLocation {
  UserLocationID: number;
  UserProfileID: number;
  LocationName: string;
  StreetAddress: string;
  EmbededLink?: string | null;
  EncryptedLink?: string | null;
}
