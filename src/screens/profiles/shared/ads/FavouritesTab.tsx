/*
 * Lists the profile's favourite ads as cards keyed by PostID, with a text for the empty list that
 * depends on the user's role.
 */
import { useProfilePage } from '../profileContext';
import { ProfileList } from '../ProfileList';
import { noAds } from './adTexts';
import { MyAdCard } from './MyAdCard';

export function FavouritesTab() {
  const { profile, user } = useProfilePage();
  return (
    <ProfileList
      items={profile.FavoriteAds}
      emptyText={noAds(user?.RoleID)}
      keyOf={(ad) => ad.PostID}
      renderItem={(ad) => <MyAdCard ad={ad} list="favourites" />}
    />
  );
}
