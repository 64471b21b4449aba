/*
 * Lists the packages of the loaded profile, or an empty list while there are none, with each
 * package's position as its key.
 */
import { PackageCard } from '../shared/packages/PackageCard';
import { useProfilePage } from '../shared/profileContext';
import { ProfileList } from '../shared/ProfileList';

export function PackagesTab() {
  const packages = useProfilePage().profile.UserPackages ?? [];
  return (
    <ProfileList
      items={packages}
      // Packages carry no id.
      keyOf={(item) => packages.indexOf(item)}
      renderItem={(item) => <PackageCard item={item} />}
    />
  );
}
