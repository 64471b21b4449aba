/*
 * Lists the user's packages as cards.
 */
import { PackageCard } from '../shared/packages/PackageCard';
import { useProfilePage } from '../shared/profileContext';
import { ProfileList } from '../shared/ProfileList';

export function PackagesTab() {
  // A profile without packages gives an empty list. The position in this array serves as the key.
  const { UserPackages = [] } = useProfilePage().profile;
  return (
    <ProfileList
      items={UserPackages}
      // Packages carry no id.
      keyOf={(item) => UserPackages.indexOf(item)}
      renderItem={(item) => <PackageCard item={item} />}
    />
  );
}
