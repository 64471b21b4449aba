/*
 * Draws one inspection appointment with its details, its status and the buttons that the status
 * allows. `statusLook` decides this: 'again' gives one button to book again, 'change' gives edit
 * and cancel, 'locked' gives the same two disabled, and any other value gives none. Presses go to
 * the parent with the item; the only state here is whether the note is open.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { Icon, type IconName } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { shownDay } from '@/components/pickers/calendar';
import { API, COLORS, grw } from '@/data/constants';
import type { InspectionAppointment } from '@/data/types';

import { Detail } from '../Detail';
import { statusLook } from './status';

type Props = {
  item: InspectionAppointment;
  /**
   * Called for an edit and for booking again, with the same argument. The receiver has to tell the
   * two apart by the item itself.
   */
  onEdit: (item: InspectionAppointment) => void;
  onCancel: (item: InspectionAppointment) => void;
};

/** An inspection: the car, where and when, and what its status allows. */
export function GradixAppointmentCard({ item, onEdit, onCancel }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // The dialog is mounted only while this is true, and both its own close and the button below the
  // note set it back.
  const [isNoteShown, showNote] = useState(false);
  const { MakeName, ModelName, ProductionYear, Comment } = item;
  const { color, actions } = statusLook(item.StatusID);
  // A missing year leaves an empty value in the list, which is filtered out before joining.
  // Toyota, Camry and 2020 give "Toyota Camry (2020)"; without the year there are no empty
  // brackets.
  const title = [
    localName(item.MakeArabicName, MakeName),
    localName(item.ModelArabicName, ModelName),
    ProductionYear && `(${ProductionYear})`,
  ];
  // Without a time the text would end in a space, hence the trim.
  const when = `${shownDay(item.AppointmentDate)} ${item.AppointmentTime ?? ''}`.trim();

  // Builds the edit and cancel buttons, which differ only in icon, text, colour and action. It is
  // a plain function called during render, not a component, so it must not use hooks.
  const change = (icon: IconName, text: string, iconColor: string, onPress: () => void) => {
    // Locked buttons stay visible but grey. The icon is passed as a finished element, so it needs
    // the grey as well as the text.
    const isOff = actions === 'locked';
    return (
      <AppButton
        kind="quiet"
        placeHolder={text}
        disabled={isOff}
        textColor={isOff ? COLORS.GRAY_ICON_COLOR : undefined}
        vectorIcon={<Icon name={icon} size={16} color={isOff ? COLORS.GRAY_ICON_COLOR : iconColor} />}
        vectorIconStyle={styles.icon}
        textStyle={styles.caption}
        onPress={onPress}
        style={styles.action}
      />
    );
  };

  // Conditions that rest on texts or numbers are turned into booleans with `!!`, because an empty
  // text or a 0 would otherwise be rendered as a bare child of a View. The note's icon shows only
  // when there is a comment, so the dialog cannot be opened without one.
  return (
    <View style={styles.card} testID="appointment">
      <Row gap={12} align="flex-start" style={styles.top}>
        {!!item.MakeImageURL && (
          <CachedImage uri={item.MakeImageURL} baseURL={API.GRADIX_BASE_URL} fastImageStyle={styles.logo} />
        )}
        <View style={styles.texts}>
          {!!(MakeName || ModelName || ProductionYear) && (
            <AppText size={15} weight="extraBold">
              {title.filter(Boolean).join(' ')}
            </AppText>
          )}
          <Detail
            label={strings.INSPECTION_TYPE}
            value={localName(item.PackageArabicName, item.PackageName)}
          />
          <Detail label={strings.PHONE_NUMBER} value={item.CustomerPhone} isNumber />
          <Detail label={strings.BRANCH} value={localName(item.BranchArabicName, item.BranchName)} />
          <Detail label={strings.APPPOINTMENT_TIME} value={when} isNumber />
          {!!Comment && (
            <Row>
              <AppText size={13} color={COLORS.GRAY}>{`${strings.NOTE}:`}</AppText>
              <IconButton
                icon="info"
                size={18}
                color={COLORS.TARV_RED}
                label={strings.NOTE}
                onPress={() => showNote(true)}
              />
            </Row>
          )}
        </View>
      </Row>
      <Row justify="space-between" style={styles.bottom}>
        <View>
          <AppText size={11} color={COLORS.GRAY}>
            {strings.STATUS_1}
          </AppText>
          <AppText size={13} weight="bold" color={color}>
            {localName(item.StatusArabicName, item.StatusName)}
          </AppText>
        </View>
        {actions === 'again' && (
          <AppButton
            kind="quiet"
            placeHolder={strings.BOOK_AGAIN}
            textStyle={styles.caption}
            onPress={() => onEdit(item)}
            style={styles.action}
          />
        )}
        {(actions === 'change' || actions === 'locked') && (
          <Row gap={8}>
            {change('edit', strings.EDIT, COLORS.PRIMARY, () => onEdit(item))}
            {change('close', strings.CANCEL_APPOINTMENT, COLORS.TARV_RED, () => onCancel(item))}
          </Row>
        )}
      </Row>
      {isNoteShown && (
        <ModalFrame isVisible onClose={() => showNote(false)} title={strings.NOTE}>
          <View style={styles.note}>
            <AppText size={14} color={COLORS.GRAY}>
              {Comment}
            </AppText>
            <AppButton kind="quiet" placeHolder={strings.CLOSE} onPress={() => showNote(false)} />
          </View>
        </ModalFrame>
      )}
    </View>
  );
}

/**
 * `texts` takes the width that the logo leaves, or the whole row without a logo. The minimum
 * height of `bottom` keeps the status row from shrinking when it has no buttons.
 */
const useStyles = createStyles(() => ({
  card: { borderWidth: 1, borderColor: COLORS.LIGHT_GRAY, borderRadius: grw(12) },
  top: { padding: grw(12) },
  logo: { width: grw(70), height: grw(55) },
  texts: { flex: 1, gap: grw(4) },
  bottom: {
    minHeight: grw(60),
    paddingHorizontal: grw(12),
    paddingVertical: grw(8),
    borderTopWidth: 1,
    borderColor: COLORS.LIGHT_GRAY,
  },
  icon: { marginHorizontal: grw(4) },
  caption: { fontSize: grw(13) },
  action: { height: 44, paddingHorizontal: grw(12) },
  note: { gap: grw(20), padding: grw(16), paddingTop: 0 },
}));
