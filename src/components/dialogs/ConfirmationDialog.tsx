import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons';
import { TextField } from '@/components/inputs/TextField';
import { COLORS, grh, grw, pxh, pxw } from '@/data/constants';

import { ModalFrame } from './ModalFrame';

export type ConfirmationDialogProps = {
  isVisible?: boolean;
  /** The cross and the system's back. */
  onClose?: () => void;
  titleText?: string;
  warningText?: string;
  /** Under the password field. */
  secondText?: string;
  /** Its title is shown under the question. */
  CarInfoObj?: { CarTitle?: string | null } | null;
  stationWarningLogo?: boolean;
  /** Asks for a password, held by the caller. */
  ReorderPopup?: boolean;
  password?: string;
  setPassword?: (password: string) => void;
  /** The confirmed action runs: the dialog cannot be closed. */
  isLoading?: boolean;
  firstButtonLabel?: string;
  firstButtonPress?: () => void;
  firstButtonStyle?: StyleProp<ViewStyle>;
  firstButtonTextColor?: string;
  firstButtonBgColor?: string;
  firstButtonBorderColor?: string;
  isShowSecondButton?: boolean;
  secondButtonLabel?: string;
  secondButtonPress?: () => void;
  secondButtonStyle?: StyleProp<ViewStyle>;
  secondButtonTextColor?: string;
  secondButtonBgColor?: string;
  secondButtonBorderColor?: string;
  /** Another way on, which takes something away: apart from the two buttons. */
  danger?: { label: string; onPress: () => void };
  titleStyle?: StyleProp<TextStyle>;
  warningStyle?: StyleProp<TextStyle>;
  /** Of the dimmed background. */
  containerStyle?: StyleProp<ViewStyle>;
  btnContainerStyle?: StyleProp<ViewStyle>;
};

/** Guards an action that deletes or costs something. */
export function ConfirmationDialog(props: ConfirmationDialogProps) {
  const { isVisible = false, isLoading = false, onClose, secondText, CarInfoObj } = props;
  const styles = useStyles();
  const strings = useStrings();
  const title = props.titleText ?? strings.DELETE;
  return (
    <ModalFrame
      isVisible={isVisible}
      isLoading={isLoading}
      onClose={onClose}
      title={title}
      titleStyle={props.titleStyle}
      picture={
        props.stationWarningLogo && (
          <View style={styles.warningPicture}>
            <Icon name="warning" size={32} color={COLORS.RED} />
          </View>
        )
      }
      style={[styles.around, props.containerStyle]}
      cardStyle={styles.card}
    >
      <View style={styles.content}>
        <AppText
          size={14}
          align="center"
          color={COLORS.LIGHT_BLACK}
          style={[styles.text, props.warningStyle]}
        >
          {props.warningText ?? strings.DELETE_CAR_CONFIRMATION}
        </AppText>
        {props.ReorderPopup && (
          <TextField
            kind="password"
            label={strings.PASSWORD}
            value={props.password}
            onChangeText={props.setPassword}
          />
        )}
        {!!secondText && (
          <AppText size={13} align="center" color={COLORS.LIGHT_BLACK} style={styles.text}>
            {secondText}
          </AppText>
        )}
        {!!CarInfoObj?.CarTitle && (
          <AppText size={13} weight="bold" align="center">
            {CarInfoObj.CarTitle}
          </AppText>
        )}
        <Buttons {...props} />
        {props.danger && (
          <AppButton kind="danger" {...props.danger} disabled={isLoading} style={styles.danger} />
        )}
      </View>
    </ModalFrame>
  );
}

function Buttons({ isShowSecondButton = true, isLoading = false, ...props }: ConfirmationDialogProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row justify="space-between" wrap style={[styles.buttons, props.btnContainerStyle]}>
      <AppButton
        kind="quiet"
        label={props.firstButtonLabel ?? strings.CANCEL}
        onPress={props.firstButtonPress}
        disabled={isLoading}
        textColor={props.firstButtonTextColor}
        backgroundColor={props.firstButtonBgColor}
        borderColor={props.firstButtonBorderColor}
        style={[styles.half, props.firstButtonStyle, !isShowSecondButton && styles.alone]}
      />
      {isShowSecondButton && (
        <AppButton
          kind="main"
          label={props.secondButtonLabel ?? strings.DELETE}
          onPress={props.secondButtonPress}
          isBusy={isLoading}
          textColor={props.secondButtonTextColor}
          backgroundColor={props.secondButtonBgColor}
          borderColor={props.secondButtonBorderColor}
          style={[props.secondButtonStyle, styles.half]}
        />
      )}
    </Row>
  );
}

const useStyles = createStyles(() => ({
  around: { alignItems: 'center', paddingHorizontal: grw(30), paddingVertical: grh(24) },
  card: { width: pxw(285), maxWidth: '100%' },
  content: { paddingHorizontal: grw(16), paddingBottom: grh(16) },
  warningPicture: {
    padding: grw(14),
    borderRadius: grw(32),
    backgroundColor: '#FDECEA',
  },
  text: { lineHeight: grw(21), marginBottom: grh(8) },
  buttons: { marginTop: grh(16) },
  danger: { marginTop: grh(24) },
  half: { height: pxh(44), width: '48.5%' },
  alone: { width: '100%', marginTop: pxh(5) },
}));
