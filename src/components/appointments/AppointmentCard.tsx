/*
 * Draws one appointment as a bordered card: logo, title and the parent's details on top, the
 * status and its buttons in a foot below. `look.actions` decides which buttons appear, and a press
 * goes straight to the parent's callbacks, so the card changes no appointment itself. Its only
 * state is whether the note's dialog is open: the info button opens it, and closing the frame or
 * pressing the button inside resets it.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon, type IconName } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { COLORS, grw } from '@/data/constants';

import { CardFoot } from './CardFoot';

/**
 * `color` reaches only the status text in the foot; the colours of the buttons depend on `actions`
 * alone.
 */
export type AppointmentLook = {
  color: string;
  /** `change`: edit and cancel; `locked`: the same, but disabled. */
  actions: 'change' | 'locked' | 'again' | 'none';
};

type Props = {
  /** URL of the make's logo. */
  logo: string | null | undefined;
  /** The car. */
  title: string;
  /**
   * Null, undefined and an empty string all hide the note's row, and with it the only button that
   * opens the dialog.
   */
  note: string | null | undefined;
  status: string | null | undefined;
  look: AppointmentLook;
  /** To change it, or to book it again. */
  onEdit: () => void;
  /**
   * The card asks nothing before calling this, so a confirmation has to come from the parent.
   */
  onCancel: () => void;
  /** `Detail`s of it. */
  children: ReactNode;
};

/** An appointment at a workshop: the car, where and when, and what its status allows. */
export function AppointmentCard({ logo, title, note, status, look, onEdit, onCancel, children }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // The dialog is mounted only while this is true, which is why its `isVisible` can be constant.
  const [isNoteShown, showNote] = useState(false);
  const { color, actions } = look;

  // Builds the edit and the cancel button. It is called as a plain function, and only for some
  // values of `actions`, so it must not use hooks; it takes styles and state from the render
  // around it.
  const change = (icon: IconName, text: string, iconColor: string, onPress: () => void) => {
    // Locked buttons keep their place but turn grey: the cancel icon is red with `change` and grey
    // with `locked`.
    const isOff = actions === 'locked';
    return (
      <AppButton
        kind="quiet"
        label={text}
        disabled={isOff}
        textColor={isOff ? COLORS.GRAY : COLORS.PRIMARY}
        icon={<Icon name={icon} size={16} color={isOff ? COLORS.GRAY : iconColor} />}
        iconStyle={styles.icon}
        textStyle={styles.caption}
        onPress={onPress}
        style={styles.action}
      />
    );
  };

  return (
    <View style={styles.card} testID="appointment">
      <Row gap={12} align="flex-start" style={styles.top}>
        {!!logo && <CachedImage uri={logo} style={styles.logo} />}
        <View style={styles.texts}>
          {!!title && (
            <AppText size={15} weight="extraBold">
              {title}
            </AppText>
          )}
          {children}
          {!!note && (
            <Row>
              <AppText size={13} color={COLORS.GRAY}>{`${strings.NOTE}:`}</AppText>
              <IconButton
                icon="info"
                size={18}
                color={COLORS.RED}
                label={strings.NOTE}
                onPress={() => showNote(true)}
              />
            </Row>
          )}
        </View>
      </Row>
      <CardFoot status={status} color={color}>
        {actions === 'again' && (
          <AppButton
            kind="quiet"
            label={strings.BOOK_AGAIN}
            textColor={COLORS.PRIMARY}
            textStyle={styles.caption}
            onPress={onEdit}
            style={styles.action}
          />
        )}
        {(actions === 'change' || actions === 'locked') && (
          <Row gap={8}>
            {change('edit', strings.EDIT, COLORS.PRIMARY, onEdit)}
            {change('close', strings.CANCEL_APPOINTMENT, COLORS.RED, onCancel)}
          </Row>
        )}
      </CardFoot>
      {isNoteShown && (
        <ModalFrame isVisible onClose={() => showNote(false)} title={strings.NOTE}>
          <View style={styles.note}>
            <AppText size={14} color={COLORS.GRAY}>
              {note}
            </AppText>
            <AppButton kind="quiet" label={strings.CLOSE} onPress={() => showNote(false)} />
          </View>
        </ModalFrame>
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({
  card: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: grw(12) },
  top: { padding: grw(12) },
  logo: { width: grw(70), height: grw(55) },
  texts: { flex: 1, gap: grw(4) },
  icon: { marginHorizontal: grw(4) },
  caption: { fontSize: grw(13) },
  action: { height: 44, paddingHorizontal: grw(12) },
  note: { gap: grw(20), padding: grw(16), paddingTop: 0 },
}));
