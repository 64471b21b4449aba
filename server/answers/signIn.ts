import type { User } from '../data/users';
import { createToken } from '../http/tokens';
import type { World } from '../world';

/** The response of every sign-in method. */
export const signInAnswer = (world: World, user: User) => ({
  access_token: createToken(user.UserID, world.settings.appSecret),
  token_type: 'bearer',
  UserID: user.UserID,
  RoleID: user.RoleID,
  UserAccountId: user.UserAccountId,
  PhoneNumber: user.PhoneNumber,
  FirstName: user.FirstName,
  LastName: user.LastName,
  CompanyName: user.CompanyName,
  userName: user.CompanyName || user.FirstName,
});
