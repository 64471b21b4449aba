import { useEffect, useState } from 'react';

import { store } from '@/data/store';
import { saveGradixCarPhotos, saveGradixOldPostObj } from '@/data/store/gradixListing';

import { listingOf } from '../listing';
import { startingPhotos } from '../photoSlots';
import { findEarlierAd } from '../saving/saveAd';

const draftNow = () => store.getState().GradixPackageReducer;
const userNow = () => store.getState().loginReducer.loginUser;

function givePhotos() {
  const draft = draftNow();
  store.dispatch(saveGradixCarPhotos(startingPhotos(draft, listingOf(draft, userNow()?.RoleID))));
  return draftNow().GradixCarPhotos;
}

/** Gives the listing the photos that are known, and looks for an earlier ad of the car; true while it looks. */
export function useStart() {
  const [isLooking, setLooking] = useState(true);
  useEffect(() => {
    let isGone = false;
    const given = givePhotos();
    void findEarlierAd(draftNow()).then(({ data: earlier }) => {
      if (isGone) return;
      const { isPostEdit, GradixCarObj, GradixCarPhotos } = draftNow();
      const isItself = isPostEdit && earlier?.PostID === GradixCarObj?.PostID;
      if (earlier && !isItself) {
        store.dispatch(saveGradixOldPostObj(earlier));
        if (GradixCarPhotos === given) givePhotos();
      }
      setLooking(false);
    });
    return () => void (isGone = true);
  }, []);
  return isLooking;
}
