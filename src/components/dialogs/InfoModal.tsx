import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { CloseIcon } from '@/components/icons';
import { COLORS, grh, grw, pxh, pxw } from '@/data/constants';

import { ModalLayer } from './ModalLayer';

export type InfoModalProps = {
  isVisible?: boolean;
  closeModal?: () => void;
  /** The text to show. */
  data?: string;
  isdetailModal?: boolean;
  /** A boost's status; 10 is an active one. */
  statusID?: number | null;
  boostedShowData?: { endDateString?: string; endDate?: string } | null;
};

const ACTIVE_BOOST = 10;

/** A short notice. */
export function InfoModal({
  isVisible = false,
  closeModal,
  data,
  isdetailModal = false,
  statusID,
  boostedShowData,
}: InfoModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  const isBoosted = statusID === ACTIVE_BOOST;
  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={closeModal}
      backdropColor={isdetailModal ? COLORS.SELECTED_IMAGE : COLORS.MODAL_BACKGROUND}
      style={styles.around}
    >
      <View style={[styles.card, isdetailModal && styles.detail]}>
        {isdetailModal && (
          <Pressable
            onPress={closeModal}
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel={strings.CLOSE}
            style={styles.cross}
          >
            <CloseIcon color={COLORS.BLACK} style={styles.crossIcon} />
          </Pressable>
        )}
        {isBoosted ? (
          <>
            <Row wrap gap={6} align="baseline">
              <AppText size={14}>{boostedShowData?.endDateString}</AppText>
              <AppText size={24} weight="bold">
                {boostedShowData?.endDate}
              </AppText>
            </Row>
            <AppButton
              kind="secondary"
              placeHolder={strings.CLOSE}
              onPress={closeModal}
              style={styles.button}
            />
          </>
        ) : (
          <AppText size={14} weight="bold" style={styles.text}>
            {data}
          </AppText>
        )}
        {!isdetailModal && !isBoosted && (
          <AppText
            size={14}
            weight="bold"
            color={COLORS.PRIMARY_NEW}
            onPress={closeModal}
            accessibilityRole="button"
            style={styles.link}
          >
            {strings.CLOSE}
          </AppText>
        )}
      </View>
    </ModalLayer>
  );
}

const useStyles = createStyles((d) => ({
  around: { alignItems: 'center', paddingHorizontal: grw(24) },
  card: { maxWidth: '100%', padding: 20, borderRadius: 10, backgroundColor: COLORS.WHITE },
  detail: {
    backgroundColor: COLORS.REPORT_SEVERITY_COLOR,
    borderWidth: grw(4),
    borderColor: COLORS.GRAY,
  },
  cross: { alignSelf: d.alignEnd, marginBottom: grh(8) },
  crossIcon: { width: grw(20), height: grh(20) },
  text: { lineHeight: grw(22) },
  button: { height: pxh(35), marginTop: grh(20), marginHorizontal: pxw(80) },
  link: { alignSelf: d.alignEnd, paddingVertical: grh(12), paddingHorizontal: grw(4), marginBottom: -grh(8) },
}));
