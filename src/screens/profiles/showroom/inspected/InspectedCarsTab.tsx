/*
 * Loads the inspected cars of the profile's account, hands them to the page and lists them under a
 * button for booking another inspection. The list itself comes back in as `cars`; only the failure
 * of the last load is kept here. Loading waits for the profile to be idle, because the account id
 * comes from it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { DashedAddButton } from '@/components/buttons/DashedAddButton';
import { openCar } from '@/components/cars/openCar';
import { grw, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { askToSignIn, isSignedIn } from '@/data/navigation/signInGate';
import { showToast } from '@/data/toast';
import type { InspectedCar } from '@/data/types';

import { useProfilePage } from '../../shared/profileContext';
import { ProfileList } from '../../shared/ProfileList';
import { inspectionsLeft } from './inspectedCar';
import { InspectedCarCard } from './InspectedCarCard';
import { getInspectedCars } from './requests';

type Props = {
  /** Kept by the page, so that they are there when the tab is opened again. */
  cars: InspectedCar[] | undefined;
  onLoad: (cars: InspectedCar[]) => void;
};

/** The showroom's inspected cars, and a button to book another inspection. */
export function InspectedCarsTab({ cars, onLoad }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { profile, phase, reload } = useProfilePage();
  const [hasFailed, setFailed] = useState(false);
  const { left, mayBook } = inspectionsLeft(profile.UserPackages);

  const accountID = profile.UserAccountID;
  // Calls the latest `onLoad` without making it a dependency, so a new function from the parent
  // does not start another request.
  const keep = useEffectEvent(onLoad);
  // Each refresh of the profile reloads them too.
  useEffect(() => {
    // A refresh moves the phase away from idle and back, and the return to idle runs the request
    // again.
    if (phase !== 'idle' || accountID == null) return;
    // Cleared by the cleanup, so that a late answer for an earlier account or phase cannot replace
    // a newer one.
    let isLatest = true;
    void getInspectedCars(accountID).then((found) => {
      if (!isLatest) return;
      setFailed(!found);
      // After a failed reload the earlier cars stay, and as `cars` is still set, the list does not
      // turn to the failed state.
      if (found) keep(found);
    });
    return () => void (isLatest = false);
  }, [accountID, phase]);

  function book() {
    // Signing in comes first: the packages that decide `mayBook` belong to the profile of a
    // signed-in user.
    if (!isSignedIn()) return askToSignIn({ name: 'Here', screenID: STATIC_SCREEN_ID.BOOK_APPOINTMENT });
    if (!mayBook) return showToast(strings.PACKAGE_EXPIRE_ERROR);
    navigate('BookAnAppointment', { miniCarObj: {}, isFromPrivateProfile: true });
  }
  function viewPost({ PostID, PostSlug }: InspectedCar) {
    if (!PostID) return;
    // The profile's own entry is preferred as it holds more of the ad; otherwise the id and slug
    // have to do.
    const ad = profile.UserAds?.find((own) => own.PostID === PostID) ?? { PostID, PostSlug };
    openCar(ad, STATIC_SCREEN_ID.PRIVATE_PROFILE_ID, { onRefresh: reload });
  }
  // Without an account id no request is sent, so that case counts as empty instead of loading
  // forever.
  return (
    <ProfileList
      items={cars}
      state={cars || accountID == null ? 'empty' : hasFailed ? 'failed' : 'loading'}
      keyOf={(car) => `${car.ReportVin} ${car.GradixSerialNumber}`}
      renderItem={(car) => <InspectedCarCard car={car} onViewPost={() => viewPost(car)} />}
      top={
        <View style={styles.top}>
          <AppText size={14} align="center">
            {`${strings.INSPECTION_REMAINING}: `}
            <AppText size={14} weight="extraBold">
              {left}
            </AppText>
          </AppText>
          <DashedAddButton label={strings.BOOK_AN_APPOINTMENT} onPress={book} />
        </View>
      }
    />
  );
}

const useStyles = createStyles(() => ({
  top: { gap: grw(8), paddingHorizontal: grw(16), paddingTop: grw(12) },
}));
