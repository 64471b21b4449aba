/*
 * Shows the boost durations as a radio group and sends the chosen one as a request. The answer
 * then decides the path: an error toast, the caller's low-credit handling, or a success that
 * updates the caller, the store and the user. The modal closes itself before any of these, so what
 * follows must not rely on it being on screen.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { COLORS, grw } from '@/data/constants';
import { store } from '@/data/store';
import { updateBoostStatus, updateOwnProfile } from '@/data/store/ownProfile';
import { Strings } from '@/data/strings';
import { showToast } from '@/data/toast';
import type { BoostDuration, BoostTexts } from '@/data/types';

import { boostAd } from './boostAd';

type BoostAdModalProps = {
  onClose: () => void;
  postID: number;
  userID: number | string;
  durations?: BoostDuration[] | null;
  texts?: BoostTexts | null;
  /** Lets the car page mark its own copy of the ad as waiting for approval. */
  onBoosted?: (BoostRequestID: number) => void;
  /**
   * Called after `onClose`, so the caller can open something else in the modal's place.
   */
  onLowCredit?: () => void;
};

/** Lets a showroom pay to have its ad listed first for a while. */
export function BoostAdModal(props: BoostAdModalProps) {
  const { postID, onClose, texts } = props;
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Undefined until a tile is pressed, which keeps the send button disabled.
  const [chosen, setChosen] = useState<number>();
  const [isSending, setSending] = useState(false);

  async function send() {
    // Makes the button busy, so a second press can't send the request twice.
    setSending(true);
    // The ID may arrive as a string, hence the conversion. `chosen` is set by now, because the
    // button can't be pressed without it.
    const request = { PostID: postID, UserID: Number(props.userID), DurationID: chosen };
    const { data: answer, isEarlier } = await boostAd(request);
    setSending(false);
    // Closes whatever the outcome; the branches below report through toasts or callbacks instead.
    onClose();
    if (!answer) return showToast(Strings.SOMETHING_WENT_WRONG);
    // A missing request ID counts as 0 and so takes the low-credit path below.
    const { BoostRequestID = 0, CreditAmount } = answer;
    // Runs before the credit check, so the profile gets the amount from the answer even when
    // nothing was bought.
    store.dispatch(updateOwnProfile({ CreditAmount }));
    // Nothing was bought: the credit is too low.
    if (BoostRequestID <= 0) return props.onLowCredit?.();
    // Two copies of the ad may exist: the caller updates its own here, and the dispatch below
    // updates the one in the own profile.
    props.onBoosted?.(BoostRequestID);
    store.dispatch(updateBoostStatus({ PostID: postID, BoostRequestID }));
    // `isEarlier` changes only the wording; the updates above are the same in both cases.
    showToast(isEarlier ? Strings.EARLIER_BOOST_STANDS : Strings.BOOST_REQUEST_SENT_SUCCESS);
  }

  // The server's heading wins; when there is none, the title falls back to the app's own string.
  const heading = localName(texts?.BoostHeadingAr, texts?.BoostHeadingEn);
  const buttonText = localName(texts?.BoostBtnTextAr, texts?.BoostBtnTextEn);
  return (
    <ModalFrame isVisible onClose={onClose} isLoading={isSending} title={heading ?? strings.BOOST_AD}>
      <View style={styles.body}>
        <AppText size={13} color={COLORS.GRAY} align="center">
          {localName(texts?.BoostSubHeadingAr, texts?.BoostSubHeadingEn)}
        </AppText>
        <Row wrap gap={8} justify="center" style={styles.tiles} accessibilityRole="radiogroup">
          {props.durations?.map((duration) => (
            <Tile
              key={duration.DurationID}
              duration={duration}
              isChosen={chosen === duration.DurationID}
              onPress={() => setChosen(duration.DurationID)}
            />
          ))}
        </Row>
        <AppButton
          kind="main"
          label={buttonText ?? ''}
          isBusy={isSending}
          disabled={!chosen}
          onPress={() => void send()}
        />
      </View>
    </ModalFrame>
  );
}

type TileProps = { duration: BoostDuration; isChosen: boolean; onPress: () => void };

/**
 * Holds no state of its own: the modal compares IDs and passes `isChosen`, so at most one duration
 * is marked.
 */
function Tile({ duration, isChosen, onPress }: TileProps) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={[styles.tile, isChosen && styles.chosenTile]}
    >
      <View style={[styles.radio, isChosen && styles.chosenRadio]} />
      <AppText size={13} align="center">
        <AppText size={15} weight="extraBold">
          {duration.NoOFDays}
        </AppText>{' '}
        {localName(duration.NameAr, duration.NameEn)}
      </AppText>
      <AppText size={13} align="center">
        <AppText size={15} weight="extraBold">
          {duration.Price}
        </AppText>{' '}
        {strings.JOD}
      </AppText>
    </Pressable>
  );
}

/**
 * The chosen mark is the radio's own border grown inward: 18 wide with 5 on each side leaves a
 * white centre of 8. The outer size stays fixed, and a chosen tile changes only its border colour,
 * so choosing moves nothing.
 */
const useStyles = createStyles(() => ({
  body: { gap: grw(8), padding: grw(16), paddingTop: 0 },
  tiles: { marginVertical: grw(8) },
  tile: {
    minWidth: grw(92),
    alignItems: 'center',
    gap: grw(4),
    padding: grw(10),
    borderWidth: 1.5,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  chosenTile: { borderColor: COLORS.GOLDEN_F9AE17 },
  radio: {
    width: grw(18),
    height: grw(18),
    borderWidth: 1.5,
    borderColor: COLORS.GRAY,
    borderRadius: grw(9),
    backgroundColor: COLORS.WHITE,
  },
  chosenRadio: { borderWidth: grw(5), borderColor: COLORS.GOLDEN_F9AE17 },
}));
