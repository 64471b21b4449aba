/*
 * Shows the user's ads of one status at a time, with pills above the list to switch between
 * statuses. The chosen status lives in the page's context, and useAdQuestions supplies both the
 * handler for the cards' buttons and its dialog.
 */
import { useStrings } from '@/components/base';
import { AD_STATUS } from '@/components/cars/ownAdActions';

import { Pills } from '../Pills';
import { useProfilePage } from '../profileContext';
import { ProfileList } from '../ProfileList';
import { AD_PILLS } from '../tabs';
import { noAds } from './adTexts';
import { MyAdCard } from './MyAdCard';
import { useAdQuestions } from './useAdQuestions';

/** The user's ads by status. */
export function AdsTab({ onAdd }: { onAdd: () => void }) {
  const strings = useStrings();
  const { profile, user, status, showStatus } = useProfilePage();
  const { ask, dialog } = useAdQuestions();
  // The list and the pills' counts use this same filter, so a pill's number matches the ads it
  // shows.
  const ofStatus = (wanted: number) => (profile.UserAds ?? []).filter(({ StatusID }) => StatusID === wanted);
  // The status as key gives each status a fresh list, while the dialog stands outside it and
  // survives the switch. The declined list has no button for adding a car.
  return (
    <>
      <ProfileList
        key={status}
        items={ofStatus(status)}
        emptyText={noAds(user?.RoleID)}
        keyOf={(ad) => ad.PostID}
        renderItem={(ad) => <MyAdCard ad={ad} list="ads" onAsk={ask} />}
        top={
          <Pills
            value={status}
            options={AD_PILLS.map((pill) => ({
              value: pill.status,
              text: strings[pill.text],
              count: ofStatus(pill.status).length,
            }))}
            onChange={showStatus}
          />
        }
        add={status !== AD_STATUS.declined && { label: strings.ADD_NEW_CAR, onPress: onAdd }}
      />
      {dialog}
    </>
  );
}
