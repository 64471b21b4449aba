/*
 * Draws one car as a compact row with its logo, year, make, model and plate number. The row is
 * built once and then wrapped in one of two ways: a plain view if the caller gives no `onPress`,
 * or a button if it does. A booked car gets a badge in both cases, while the button is also tinted
 * and can't be pressed. The edit button depends on `canChange` alone, so it shows for a booked car
 * too.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { CachedImage } from '@/components/media/CachedImage';
import { COLORS, grw } from '@/data/constants';

import type { BrevaneVehicle } from '../records';

type Props = {
  car: BrevaneVehicle;
  /** Offers another car. */
  canChange?: boolean;
  onChange?: () => void;
  /** Chooses the car, unless it is booked already. */
  onPress?: () => void;
};

/** A car in few words, named in English in both languages. */
export function BrevaneMiniCarCard({ car, canChange, onChange, onPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // A missing or null flag counts as not booked.
  const isBooked = !!car.IsAppointmentBooked;
  // Either the year or the make may be missing, and `trim` then removes the space left between
  // them. The plate stands between the marks U+2066 and U+2069, which isolate it as left-to-right
  // text, so its letters and digits keep their order inside an Arabic line.
  const content = (
    <>
      <CachedImage uri={car.MakeImgURL} style={styles.logo} />
      <View style={styles.texts}>
        <Row gap={8}>
          <AppText size={14} weight="extraBold">
            {`${car.ProductionYear ?? ''} ${car.EnglishMakeName ?? ''}`.trim()}
          </AppText>
          {isBooked && (
            <AppText size={12} weight="bold" color={COLORS.PRIMARY} style={styles.badge}>
              {strings.BOOKED}
            </AppText>
          )}
        </Row>
        <AppText size={13}>{car.EnglishModelName}</AppText>
        <AppText size={12} color={COLORS.GRAY}>
          {`${strings.PLATE_NUMBER}: \u2066${car.PlateNumber ?? ''}\u2069`}
        </AppText>
      </View>
      {canChange && (
        <IconButton
          icon="edit"
          size={20}
          color={COLORS.PRIMARY}
          label={strings.SELECT_CAR}
          onPress={onChange}
        />
      )}
    </>
  );
  // The booked tint belongs to the button below, so here the badge is the one sign of a booking.
  if (!onPress) return <View style={styles.card}>{content}</View>;
  return (
    <Pressable
      onPress={onPress}
      disabled={isBooked}
      accessibilityRole="button"
      style={({ pressed }) => [styles.card, isBooked && styles.booked, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  card: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(12),
    minHeight: grw(88),
    padding: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  booked: { backgroundColor: COLORS.FIELD },
  pressed: { opacity: 0.6 },
  logo: { width: grw(56), height: grw(44) },
  texts: { flex: 1, gap: grw(2) },
  badge: { paddingHorizontal: grw(8), borderRadius: grw(8), backgroundColor: COLORS.WHITE },
}));
