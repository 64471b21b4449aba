/*
 * Shows an inspected car with its picture, title, model and mileage, and offers the actions that
 * fit its state. `inspectedCarState` decides which action a tap on the card runs, which buttons
 * appear below and whether a newer report is announced. The component turns those action names
 * into icons, captions and handlers, so the choice of actions stays apart from the drawing.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { editAd } from '@/components/cars/editAd';
import { Icon, type IconName } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { cardFrame } from '@/components/styles/cardFrame';
import { API, COLORS, grw } from '@/data/constants';
import { navigate } from '@/data/navigation';
import type { InspectedCar } from '@/data/types';
import { groupThousands, textOf } from '@/data/utils/values';

import { ACTION_TEXTS, inspectedCarState, type InspectedCarAction } from './inspectedCar';

/**
 * The record type demands an icon for each action, so a new action does not compile until it has
 * one here and a handler in `actions`.
 */
const ICONS: Record<InspectedCarAction, IconName> = {
  viewReport: 'eye',
  postAd: 'plusCircle',
  updateReport: 'refresh',
  viewPost: 'carSide',
};

/**
 * Opening the post is left to the parent, which holds the profile's ads and the reload to run
 * afterwards.
 */
type Props = { car: InspectedCar; onViewPost: () => void };

/** A car with its inspection report, and the ad made from it. */
export function InspectedCarCard({ car, onViewPost }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const [isOpening, setOpening] = useState(false);
  const { buttons, tap, hasNewReport } = inspectedCarState(car);
  // The loose comparison catches both null and undefined but keeps a serial number of 0, which a
  // plain truth test would drop. The routes and `editAd` get the number as a string.
  const reportNo = car.GradixSerialNumber == null ? undefined : String(car.GradixSerialNumber);
  // A missing make becomes an empty string rather than the word "undefined". Year 2019 without a
  // make gives "2019 " and, trimmed, "2019".
  const title = `${textOf(car.ProductionYear)} ${localName(car.CarMakeArabic, car.CarMake) ?? ''}`.trim();
  const model = localName(car.CarModelArabic, car.CarModel);

  // Opens the existing ad for editing with this report. The busy state lasts until `editAd`
  // settles and shows on the update button alone, as the other buttons compare their action first.
  async function updateReport() {
    // Without a post there is no ad to put the report into, so the call ends before the button
    // turns busy.
    if (!car.PostID) return;
    setOpening(true);
    await editAd(car.PostID, { reportNo, params: { isForUpdateReport: true } });
    setOpening(false);
  }
  // One table serves the tap on the card, the link to the new report and the buttons, so an action
  // does the same wherever it is offered. It is rebuilt on each render and therefore sees the
  // current car.
  const actions: Record<InspectedCarAction, () => void> = {
    viewReport: () => navigate('ViewReport', { VINNumber: car.ReportVin, reportNo }),
    // Both report routes get the same VIN and report number; this one also marks the car as used.
    postAd: () => navigate('GradixReport', { VINNumber: car.ReportVin, reportNo, IsUsed: true }),
    updateReport: () => void updateReport(),
    viewPost: onViewPost,
  };
  // The link to the new report and the buttons sit beside the card's pressable, not inside it, so
  // pressing them does not also run the card's own action. The first button is drawn quiet and any
  // later one as danger, by place and not by action, so the order of `buttons` sets the look. Unit
  // 2 is read as kilometres, any other or missing unit as miles, and a missing mileage as 0.
  return (
    <View style={styles.card} testID="inspected-car">
      <Pressable
        onPress={actions[tap]}
        accessibilityRole="link"
        style={({ pressed }) => pressed && styles.pressed}
      >
        <Row align="stretch">
          <CachedImage
            uri={car.AdImageEncryptedName}
            baseURL={API.GRADIX_BASE_URL}
            isCover
            style={styles.picture}
          />
          <View style={styles.texts}>
            <View style={hasNewReport && styles.besideBadge}>
              <AppText size={14} weight="extraBold" numberOfLines={2}>
                {title}
              </AppText>
              <AppText size={12} color={COLORS.GRAY} numberOfLines={1}>
                {model}
              </AppText>
            </View>
            <Row gap={6}>
              <Icon name="gauge" size={16} color={COLORS.GRAY} />
              <AppText size={12} color={COLORS.GRAY}>
                {`${groupThousands(car.Mileage ?? 0)} ${Number(car.MileageUnitTypeID) === 2 ? strings.KM : strings.MILES}`}
              </AppText>
            </Row>
          </View>
        </Row>
        {hasNewReport && (
          <View style={styles.badge}>
            <AppText size={12} weight="bold" color={COLORS.WHITE}>
              {strings.NEW_REPORT}
            </AppText>
          </View>
        )}
      </Pressable>
      {hasNewReport && (
        <Pressable
          onPress={actions.viewReport}
          accessibilityRole="link"
          style={({ pressed }) => [styles.newReport, pressed && styles.pressed]}
        >
          <AppText size={13} weight="bold" color={COLORS.PRIMARY} style={styles.link}>
            {strings.VIEW_NEW_REPORT}
          </AppText>
        </Pressable>
      )}
      {!!buttons.length && (
        <Row gap={8} style={[styles.buttons, hasNewReport && styles.belowLink]}>
          {buttons.map((action, place) => (
            <AppButton
              key={action}
              kind={place ? 'danger' : 'quiet'}
              label={strings[ACTION_TEXTS[action]]}
              icon={<Icon name={ICONS[action]} size={18} color={place ? COLORS.RED : COLORS.BLACK} />}
              iconStyle={styles.icon}
              textStyle={styles.caption}
              isBusy={isOpening && action === 'updateReport'}
              onPress={actions[action]}
              style={styles.button}
            />
          ))}
        </Row>
      )}
    </View>
  );
}

/**
 * The badge is positioned absolutely and takes no room, hence the extra padding for the texts in
 * Arabic. `belowLink` overrides only the top side of the padding in `buttons`, since the link
 * above already has its own height.
 */
const useStyles = createStyles((d) => ({
  card: cardFrame(),
  pressed: { opacity: 0.6 },
  picture: { width: grw(148), height: grw(104) },
  texts: { flex: 1, justifyContent: 'space-between', padding: grw(10) },
  // The badge is on the left in both languages, which is where the texts are in Arabic.
  besideBadge: d.isArabic ? { paddingLeft: grw(64) } : {},
  badge: {
    position: 'absolute',
    top: grw(8),
    left: 0,
    paddingHorizontal: grw(8),
    paddingVertical: grw(3),
    backgroundColor: COLORS.RED,
  },
  newReport: { minHeight: 44, justifyContent: 'center', paddingHorizontal: grw(10) },
  link: { textDecorationLine: 'underline' },
  buttons: { padding: grw(10) },
  belowLink: { paddingTop: 0 },
  icon: { marginHorizontal: grw(6) },
  caption: { fontSize: grw(13) },
  button: { flex: 1, height: 44 },
}));
