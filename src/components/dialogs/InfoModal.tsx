/*
 * Shows either a plain text or, for an active boost, a label with its expiry date, in a
 * `ModalFrame` without a title. The status chooses the content, and `isDetail` chooses the look
 * and the way out. Every way of closing calls the caller's `onClose`; the notice keeps no state of
 * its own.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { COLORS, grh, grw } from '@/data/constants';

import { ModalFrame } from './ModalFrame';
import { onceOpened } from './onceOpened';

/**
 * `text` is drawn only when the boost isn't active, and `expiry` only when it is.
 */
type InfoModalProps = {
  isVisible?: boolean;
  onClose?: () => void;
  text?: string;
  isDetail?: boolean;
  /** A boost's status; 10 is an active one. */
  statusID?: number | null;
  expiry?: { label?: string; date?: string } | null;
};

const ACTIVE_BOOST = 10;

/** A short notice. */
export const InfoModal = onceOpened(function InfoModal({
  isVisible = false,
  onClose,
  text,
  isDetail = false,
  statusID,
  expiry,
}: InfoModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  // Only status 10 counts; a missing status or any other number falls back to the text.
  const isBoosted = statusID === ACTIVE_BOOST;
  // The frame has no title, so the label tells a screen reader what opened: the expiry label for
  // an active boost, else the text. A detail notice has the frame's cross, so the Close link is
  // left out. An active boost has its own Close button in either look, and therefore no link.
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={onClose}
      label={(isBoosted && expiry?.label) || text || ''}
      hidesCross={!isDetail}
      cardStyle={[styles.card, isDetail && styles.detail]}
    >
      <View style={[styles.body, isDetail && styles.underCross]}>
        {isBoosted ? (
          <>
            <Row wrap gap={6} align="baseline">
              <AppText size={14}>{expiry?.label}</AppText>
              <AppText size={24} weight="bold">
                {expiry?.date}
              </AppText>
            </Row>
            <AppButton kind="secondary" label={strings.CLOSE} onPress={onClose} style={styles.button} />
          </>
        ) : (
          <AppText size={14} weight="bold" style={styles.text}>
            {text}
          </AppText>
        )}
        {!isDetail && !isBoosted && (
          <AppText
            size={14}
            weight="bold"
            color={COLORS.PRIMARY}
            onPress={onClose}
            accessibilityRole="button"
            style={styles.link}
          >
            {strings.CLOSE}
          </AppText>
        )}
      </View>
    </ModalFrame>
  );
});

/**
 * `width: 'auto'` undoes the frame's full width, so the card fits its content. Under the cross the
 * body needs no top padding, as the frame's head already keeps that distance.
 */
const useStyles = createStyles((d) => ({
  card: { width: 'auto' },
  body: { padding: 20 },
  underCross: { paddingTop: 0 },
  detail: {
    backgroundColor: COLORS.FIELD,
    borderWidth: grw(4),
    borderColor: COLORS.GRAY,
  },
  text: { lineHeight: grw(22) },
  button: { height: grh(35), marginTop: grh(20), marginHorizontal: grw(80) },
  link: { alignSelf: d.alignEnd, paddingVertical: grh(12), paddingHorizontal: grw(4), marginBottom: -grh(8) },
}));
