/*
 * Lists the profile's favourite ads, keyed by PostID, with cards told that they belong to the
 * favourites.
 */
import { useProfilePage } from '../profileContext';
import { ProfileList } from '../ProfileList';
import { MyAdCard } from './MyAdCard';

export function FavouritesTab() {
  const { profile } = useProfilePage();
  return (
    <ProfileList
      items={profile.FavoriteAds}
      keyOf={(ad) => ad.PostID}
      renderItem={(ad) => <MyAdCard ad={ad} list="favourites" />}
    />
  );
}
