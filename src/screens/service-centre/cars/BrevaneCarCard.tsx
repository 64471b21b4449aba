/*
 * Draws one car of the centre with its logo, names, plate and status, and offers its records and a
 * booking. The car's status gives one colour that both the border and the foot use. The card keeps
 * no state and hands the car back through its callbacks.
 */
import { View } from 'react-native';

import { CardFoot } from '@/components/appointments/CardFoot';
import { Detail } from '@/components/appointments/Detail';
import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon, type IconName } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { COLORS, grw } from '@/data/constants';

import { carColor } from '../appointments/status';
import type { BrevaneVehicle } from '../records';

/**
 * Both callbacks get the whole car, so the parent needn't look it up by ID.
 */
type Props = {
  car: BrevaneVehicle;
  onHistory: (car: BrevaneVehicle) => void;
  onBook: (car: BrevaneVehicle) => void;
};

/** A car that the centre knows, its state there, and what can be done with it. */
export function BrevaneCarCard({ car, onHistory, onBook }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const color = carColor(car.StatusID);
  // A missing flag counts as not booked, which leaves the button usable.
  const isBooked = !!car.IsAppointmentBooked;
  // Chooses between the two names by language; the model and the status below are treated the same
  // way.
  const make = localName(car.ArabicMakeName, car.EnglishMakeName);

  // Keeps the two buttons alike. `isOff` disables the button and changes its background and icon
  // colour together; it defaults to false, so the records can be opened for a booked car too.
  const action = (icon: IconName, text: string, onPress: () => void, isOff = false) => (
    <AppButton
      kind="quiet"
      label={text}
      disabled={isOff}
      backgroundColor={isOff ? COLORS.DISABLE_CFCF : undefined}
      icon={<Icon name={icon} size={16} color={isOff ? COLORS.BLACK : COLORS.PRIMARY} />}
      iconStyle={styles.icon}
      textStyle={styles.caption}
      onPress={onPress}
      style={styles.action}
    />
  );
  // Year and make are joined and trimmed, so a missing year gives "Toyota" without a leading
  // space. For a booked car the second button says so and is off, which keeps `onBook` from being
  // called for it.
  return (
    <View style={[styles.card, { borderColor: color }]} testID="service-car">
      <Row gap={12} align="flex-start" style={styles.top}>
        <CachedImage uri={car.MakeImgURL} style={styles.logo} />
        <View style={styles.texts}>
          <AppText size={15} weight="extraBold">
            {`${car.ProductionYear ?? ''} ${make ?? ''}`.trim()}
          </AppText>
          <AppText size={14}>{localName(car.ArabicModelName, car.EnglishModelName)}</AppText>
          <Detail label={strings.PLATE_NUMBER} value={car.PlateNumber} isNumber />
        </View>
      </Row>
      <CardFoot status={localName(car.StatusNameArabic, car.StatusName)} color={color}>
        <Row gap={8}>
          {action('clipboard', strings.RECORDS, () => onHistory(car))}
          {action('calendar', isBooked ? strings.BOOKED : strings.BOOK, () => onBook(car), isBooked)}
        </Row>
      </CardFoot>
    </View>
  );
}

/**
 * The texts take the width left beside the logo, which has a fixed size, so long names wrap there
 * and don't push it aside.
 */
const useStyles = createStyles(() => ({
  card: { borderWidth: 1, borderRadius: grw(12) },
  top: { padding: grw(12) },
  logo: { width: grw(70), height: grw(55) },
  texts: { flex: 1, gap: grw(4) },
  icon: { marginHorizontal: grw(4) },
  caption: { fontSize: grw(13) },
  action: { height: 44, paddingHorizontal: grw(10) },
}));
