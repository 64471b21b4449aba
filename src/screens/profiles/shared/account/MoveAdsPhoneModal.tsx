/*
 * Shows the user's ads with their contact numbers and offers to move them to a new one. Opening
 * the dialog starts a delayed request for the ads, and Update runs the move, which closes the
 * dialog on success and shows an error otherwise. Loading and moving have separate states, so the
 * user can update or decline without waiting for the list.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw, hp } from '@/data/constants';

import { getAdPhones, moveAdsToPhone, type AdPhone } from './requests';

/** The server needs a moment until it lists the ads with the number that was just confirmed. */
const SETTLING = 1200;

type Props = {
  /** The user's new number, in full. */
  phoneNumber: string;
  userID: number;
  onClose: () => void;
};

/** Offers to put a new phone number on all of the user's ads. */
export function MoveAdsPhoneModal({ phoneNumber, userID, onClose }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Undefined means that no list has arrived, and an empty array that there are no ads; only the
  // latter shows the "not found" text.
  const [ads, setAds] = useState<AdPhone[]>();
  const [isLoading, setLoading] = useState(true);
  const [isMoving, setMoving] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  useEffect(() => {
    // Clearing the timer stops a request that hasn't started, but not one under way. This flag
    // makes a late answer be dropped after closing, or after a change of user or number; each run
    // of the effect has its own.
    let isOpen = true;
    const timer = setTimeout(async () => {
      const found = await getAdPhones(userID, phoneNumber);
      if (!isOpen) return;
      setAds(found);
      setLoading(false);
    }, SETTLING);
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [userID, phoneNumber]);

  async function move() {
    setMoving(true);
    // Removes the message of an earlier attempt, so it doesn't stay on screen during a retry.
    setFailed(false);
    // Success closes the dialog with isMoving still set, which keeps Update busy until the dialog
    // is gone. Only a failure resets it, for another try.
    if (await moveAdsToPhone(userID, phoneNumber)) return onClose();
    setMoving(false);
    setFailed(true);
  }

  return (
    <ModalFrame isVisible onClose={onClose} isScrollable={false} title={strings.MOVE_POST_TO_PHONE_NUMBER}>
      <View style={styles.content}>
        <Cells cells={['#', strings.VEHICLE_NAME, strings.STATUS, strings.PHONE_NUMBER]} isHeading />
        <ScrollView style={styles.list}>
          {isLoading && <ActivityIndicator size="large" color={COLORS.PRIMARY} style={styles.waiting} />}
          {ads?.map((ad, index) => (
            <Cells
              key={index}
              cells={[
                index + 1,
                localName(ad.VehicleFullArabicName, ad.VehicleFullName),
                localName(ad.StatusNameArabic, ad.StatusName),
                ad.ContactPhoneNumber,
              ]}
            />
          ))}
          {ads?.length === 0 && (
            <AppText align="center" color={COLORS.GRAY} style={styles.waiting}>
              {strings.RECORD_NOT_FOUND}
            </AppText>
          )}
        </ScrollView>
        {hasFailed && (
          <AppText size={12} color={COLORS.RED} role="alert">
            {strings.SOMETHING_WENT_WRONG}
          </AppText>
        )}
        <Row gap={12}>
          <AppButton kind="quiet" label={strings.NO} onPress={onClose} style={styles.button} />
          <AppButton
            kind="main"
            label={strings.UPDATE}
            isBusy={isMoving}
            onPress={() => void move()}
            style={styles.button}
          />
        </Row>
      </View>
    </ModalFrame>
  );
}

/**
 * React renders null and undefined as nothing, so an ad without a name, status or number leaves
 * its column blank.
 */
type Cell = string | number | null | undefined;

/**
 * Draws the heading and the ads alike, so that their columns match. Only the rows of ads carry the
 * test ID, which lets a test count them without the heading.
 */
function Cells({ cells, isHeading }: { cells: [Cell, Cell, Cell, Cell]; isHeading?: boolean }) {
  const styles = useStyles();
  const [place, car, status, phone] = cells;
  const look = { size: 12, color: isHeading ? COLORS.GRAY : undefined };
  return (
    <Row gap={6} align="flex-start" style={styles.row} testID={isHeading ? undefined : 'ad-phone'}>
      <AppText {...look} style={styles.place}>
        {place}
      </AppText>
      <AppText {...look} weight={isHeading ? 'regular' : 'bold'} style={styles.car}>
        {car}
      </AppText>
      <AppText {...look} style={styles.status}>
        {status}
      </AppText>
      <AppText {...look} style={[styles.phone, !isHeading && styles.digits]}>
        {phone}
      </AppText>
    </Row>
  );
}

/**
 * Each row is laid out on its own, so fixed widths for place, status and phone keep the columns
 * aligned, and the car takes the rest. The digits style keeps a phone number in left-to-right
 * order within right-to-left text. The list scrolls between its height limits, which keeps the
 * buttons below it in view.
 */
const useStyles = createStyles(() => ({
  content: { gap: grw(8), padding: grw(16), paddingTop: 0 },
  list: { minHeight: hp(30), maxHeight: hp(50) },
  waiting: { marginTop: hp(12) },
  row: { paddingVertical: grw(10), borderBottomWidth: 1, borderColor: COLORS.LINE },
  place: { width: grw(16) },
  car: { flex: 1 },
  status: { width: grw(62) },
  phone: { width: grw(94) },
  digits: { writingDirection: 'ltr' },
  button: { flex: 1 },
}));
