/*
 * Shows the bidding side of a profile in three parts, switched by pills that carry the counts. The
 * chosen part lives in the profile context, not here. Two parts list ads as cards, and the third
 * lists the models the user is interested in, which can be added and deleted. Only the open dialog
 * is local state, and a successful delete reloads the profile to refresh the list.
 */
import { useState } from 'react';

import { useLocalName, useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { removeInterestedModel } from '@/data/api/services/ownAds';
import { API } from '@/data/constants';
import type { BiddingCar } from '@/data/types';

import { MyAdCard } from '../ads/MyAdCard';
import { Fact } from '../Fact';
import { ModelRow } from '../ModelRow';
import { Pills } from '../Pills';
import { useProfilePage } from '../profileContext';
import { ProfileList } from '../ProfileList';
import { AddInterestedModelModal } from './AddInterestedModelModal';

export function BiddingTab() {
  const strings = useStrings();
  const { profile, biddingPart: part, showBiddingPart, reload } = useProfilePage();
  // One value for both dialogs, so they can't be open together: 'add' opens the form, a car opens
  // the question about deleting that car, and undefined means neither. The typeof test below tells
  // the car from the other two.
  const [dialog, setDialog] = useState<'add' | BiddingCar>();
  const close = () => setDialog(undefined);
  const { BiddingAds, UserBiddingAds, BiddingCars } = profile;
  const pills = (
    <Pills
      value={part}
      options={[
        { value: 'bids', text: strings.BIDDING, count: BiddingAds?.length },
        { value: 'submitted', text: strings.SUBMITTED_BID, count: UserBiddingAds?.length },
        { value: 'models', text: strings.INTERESTED_IN_MODELS, count: BiddingCars?.length },
      ]}
      onChange={showBiddingPart}
    />
  );
  // The key makes React build a new list when the user switches between the two ad parts, so
  // nothing kept inside the list carries over from one to the other.
  if (part !== 'models')
    return (
      <ProfileList
        key={part}
        items={part === 'bids' ? BiddingAds : UserBiddingAds}
        keyOf={(ad) => ad.PostID}
        renderItem={(ad) => <MyAdCard ad={ad} list="bids" />}
        top={pills}
      />
    );
  return (
    <>
      <ProfileList
        items={BiddingCars}
        keyOf={(car) => car.BiddingCarID}
        renderItem={(car) => <InterestedCarRow car={car} onDelete={() => setDialog(car)} />}
        top={pills}
        add={{ label: strings.ADD_NEW_CAR, onPress: () => setDialog('add') }}
      />
      {dialog === 'add' && <AddInterestedModelModal onClose={close} />}
      {typeof dialog === 'object' && (
        <ConfirmationDialog
          isVisible
          title={`${strings.DELETE}!`}
          question={strings.DELETE_CONFIRMATION}
          onConfirm={async () => {
            // If the removal fails the question stays open and the list isn't reloaded.
            if (!(await removeInterestedModel(dialog.BiddingCarID))) return;
            close();
            reload();
          }}
          onClose={close}
        />
      )}
    </>
  );
}

function InterestedCarRow({ car, onDelete }: { car: BiddingCar; onDelete: () => void }) {
  const strings = useStrings();
  const localName = useLocalName();
  const model = localName(car.ModelArabicCode, car.ModelCode);
  // Drops a missing or zero year: 2018 and 2020 give "2018-2020", while 2018 and 0 give "2018".
  // Zero is what saveInterestedModel sends when no last year was chosen.
  const years = [car.StartYear, car.EndYear].filter(Boolean).join('-');
  return (
    <ModelRow
      picture={{ uri: car.ImgURL, baseURL: API.GRADIX_BASE_URL }}
      deleteLabel={`${strings.DELETE} ${model}`}
      onDelete={onDelete}
    >
      <Fact label={strings.MAKE} value={localName(car.MakeArabicName, car.MakeName)} />
      <Fact label={strings.YEAR} value={years} />
      <Fact label={strings.MODEL} value={model} />
    </ModelRow>
  );
}
