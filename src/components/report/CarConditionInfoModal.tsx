/*
 * Shows one of two dialogs about a car's condition, chosen by `isDetail`: three badge pictures
 * with an explanation each, or five named grades with a text each. The parent owns the visibility,
 * so `onClose` only asks for closing and the dialog stays until `isVisible` changes.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Artwork } from '@/components/icons/Artwork';
import { DividerLine } from '@/components/layout/DividerLine';
import { COLORS, grw } from '@/data/constants';

type CarConditionInfoModalProps = {
  isVisible?: boolean;
  onClose: () => void;
  /** The three badges of inspected cars; without it the words of the selling form. */
  isDetail?: boolean;
  /** The dialog is as tall as its content. */
  isShort?: boolean;
};

/**
 * `picture` is the stem of an artwork's name, so 'EXCELLENT' is drawn as "EXCELLENT_AR" or
 * "EXCELLENT_EN", and `text` is a key of the string table. `as const` keeps the keys literal,
 * which the typed lookup needs.
 */
const badges = [
  { picture: 'EXCELLENT', text: 'VEHICLE_IN_EXCELLENT_FORM' },
  { picture: 'VERY_GOOD', text: 'VEHICLE_IN_GOOD_FORM' },
  { picture: 'AVERAGE', text: 'VEHICLE_IN_AVERAGE_FORM' },
] as const;

/**
 * Each entry stands for two strings: 'GOOD_CAR' is the name and 'INFO_GOOD_CAR' its explanation. A
 * new grade needs both.
 */
const grades = ['GREAT_CAR', 'VERY_GOOD_CAR', 'GOOD_CAR', 'AVERAGE_CAR', 'FAIR_CAR'] as const;

/** Explains the terms for a car's condition. */
export function CarConditionInfoModal(props: CarConditionInfoModalProps) {
  // Left out, `isVisible` counts as false, so the dialog stays closed.
  const { isVisible = false, onClose, isDetail, isShort } = props;
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  // `isShort` matters in this branch alone: without it the card is given the full height.
  if (isDetail) {
    return (
      <ModalFrame
        isVisible={isVisible}
        onClose={onClose}
        title={strings.CAR_CONDITION}
        cardStyle={[styles.pictured, !isShort && { height: '100%' }]}
      >
        {badges.map(({ picture, text }, index) => (
          <View key={picture}>
            {index > 0 && <DividerLine style={styles.line} />}
            <Row gap={12} align="flex-start" style={styles.row}>
              <Artwork name={`${picture}_${isArabic ? 'AR' : 'EN'}`} width={grw(70)} height={grw(70)} />
              <AppText size={14} color={COLORS.GRAY} style={styles.text}>
                {strings[text].trim()}
              </AppText>
            </Row>
          </View>
        ))}
      </ModalFrame>
    );
  }
  // The frame's cross is hidden here, so the button at the end is the visible way to close the
  // dialog.
  return (
    <ModalFrame isVisible={isVisible} onClose={onClose} title={strings.CAR_CONDITION} hidesCross>
      <View style={styles.grades}>
        {grades.map((grade) => (
          <View key={grade} style={styles.grade}>
            <AppText size={14} weight="bold">
              {strings[grade]}
            </AppText>
            <AppText size={14} color={COLORS.GRAY}>
              {strings[`INFO_${grade}`]}
            </AppText>
          </View>
        ))}
        <AppButton kind="secondary" label={strings.CLOSE} onPress={onClose} style={styles.close} />
      </View>
    </ModalFrame>
  );
}

/**
 * `text` takes the width left beside the badge, so long explanations wrap there. In `grades` the
 * zero `paddingTop` overrides `padding` for the top edge only.
 */
const useStyles = createStyles(() => ({
  pictured: {
    borderWidth: grw(4),
    borderColor: COLORS.GRAY,
    backgroundColor: COLORS.FIELD,
  },
  line: { borderColor: COLORS.GRAY_C3C4 },
  row: { padding: grw(12) },
  text: { flex: 1 },
  grades: { gap: grw(14), padding: grw(16), paddingTop: 0 },
  grade: { gap: grw(4) },
  close: { minHeight: grw(48), borderRadius: grw(12) },
}));
