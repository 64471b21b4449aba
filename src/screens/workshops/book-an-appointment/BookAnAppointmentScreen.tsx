/*
 * Loads what the booking form needs and then hands over to it. A guest is sent to another screen
 * instead. For a signed-in user the appointment data and, for an individual, the promo code flag
 * are requested together; until both are there the screen shows outlines, or a notice with a retry
 * button after a failure. `BookingForm` brings its own `Screen`, so it replaces this one entirely.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Pulse } from '@/components/layout/Pulse';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grw } from '@/data/constants';
import { getAppointmentMeta } from '@/data/api/services/inspections';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { openInstead, type ScreenProps } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { useAppSelector } from '@/data/store/hooks';
import { isFlagSet } from '@/data/utils/values';

import { BookingForm } from './BookingForm';
import { bookingKind } from './booking';
import { getHasPromoCodes } from './requests';

/** Books an inspection for a car that the caller names, or for a showroom's next ad. */
export function BookAnAppointmentScreen({ route }: ScreenProps<'BookAnAppointment'>) {
  const strings = useStrings();
  const loginUser = useAppSelector((state) => state.login.loginUser);
  // A login record without a user ID counts as a guest, so the code below needs to test `user`
  // alone.
  const user = loginUser?.UserID ? loginUser : undefined;
  const { miniCarObj: car = {}, isFromPrivateProfile } = route.params ?? {};
  // Hooks below must run for a guest too, so the kind is worked out from an empty object then.
  const { isIndividual } = bookingKind(user ?? {});

  // A notification may open the form for a guest.
  const isGuest = useIsScreenInFront() && !user;
  // Navigation has to wait for an effect, as it must not happen during a render. While another
  // screen covers this one `isGuest` is false, so the redirect waits until the user comes back.
  useEffect(() => {
    if (isGuest) openInstead('GradixWorkshop');
  }, [isGuest]);

  // The state of the request is kept apart from its answer, since the form also takes it as one of
  // its needs.
  const { answer, ...lists } = useAnswerFor(
    user && 'lists',
    async () => {
      // Both requests start at once, and a rejection of either fails the pair. For other users the
      // second place is a plain undefined, which counts as no promo codes.
      const [meta, promo] = await Promise.all([
        getAppointmentMeta(user?.UserID ?? 0),
        isIndividual ? getHasPromoCodes() : undefined,
      ]);
      return { meta, hasPromoCodes: isFlagSet(promo?.data) };
    },
    user?.UserID,
  );

  if (user && answer)
    return <BookingForm user={user} car={car} isForAd={isFromPrivateProfile} lists={lists} {...answer} />;
  return (
    <Screen title={strings.BOOK_AN_APPOINTMENT} isArrow>
      {lists.hasFailed ? <FailedNotice onRetry={lists.retry} /> : <FieldOutlines />}
    </Screen>
  );
}

function FieldOutlines() {
  const styles = useStyles();
  return (
    <Pulse style={styles.outlines}>
      {Array.from({ length: 9 }, (_, index) => (
        <View key={index} style={styles.outline} />
      ))}
    </Pulse>
  );
}

const useStyles = createStyles(() => ({
  outlines: { gap: 16, paddingVertical: 8, paddingHorizontal: grw(16) },
  outline: { height: 48, borderRadius: 12, backgroundColor: COLORS.FIELD },
}));
