/*
 * Shows the credit amount of the profile in the page's context, so it works only below the
 * provider.
 */
import { CreditBalanceView } from '../shared/credit/CreditBalanceView';
import { useProfilePage } from '../shared/profileContext';
import { ProfileScroll } from '../shared/ProfileScroll';

export const CreditTab = () => (
  <ProfileScroll>
    <CreditBalanceView creditAmount={useProfilePage().profile.CreditAmount} />
  </ProfileScroll>
);
