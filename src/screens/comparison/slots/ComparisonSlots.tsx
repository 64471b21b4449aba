import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useFrame, useStrings } from '@/components/base';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import type { ComparedPair } from '@/data/types';

import { CarContainer } from './CarContainer';
import { carTexts, type Side } from './carTexts';

/** The car whose picker is open. */
export type CarNumber = 1 | 2;

type Props = {
  onPress: (car: CarNumber) => void;
  /** The cars as they were compared, with their pictures. */
  compared?: ComparedPair;
  pictures?: Partial<Record<Side, string | null>>;
  hasPencils?: boolean;
  /** The cars are the page's main content: their frames fill it. */
  isLarge?: boolean;
};

type SlotProps = Omit<Props, 'isLarge'> & { side: Side; height: number };

const BADGE = 32;

/**
 * Two frames with their gap and margins fill the width; car pictures fit the low height. On a phone held
 * sideways they leave room for the rows below.
 */
function frameHeight({ width, height, isLow }: ReturnType<typeof useFrame>, isLarge?: boolean) {
  const whole = ((width - grw(44)) / 2) * (2 / 3);
  const low = isLow ? Math.min(whole, 0.3 * height) : whole;
  return isLarge ? Math.max(low, Math.min(2.6 * low, 0.35 * height)) : low;
}

/** The two compared cars beside each other; a tap changes one. */
export function ComparisonSlots(props: Props) {
  const styles = useStyles();
  const height = frameHeight(useFrame(), props.isLarge);
  return (
    <Row gap={12} align="flex-start" style={styles.pair}>
      <Slot {...props} side="First" height={height} />
      <Slot {...props} side="Second" height={height} />
      <View style={[styles.badge, { top: (height - grw(BADGE)) / 2 }]}>
        <AppText size={12} weight="extraBold" color={COLORS.WHITE} align="center">
          VS
        </AppText>
      </View>
    </Row>
  );
}

function Slot({ side, height, onPress, compared, pictures, hasPencils }: SlotProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const car = useAppSelector((state) => state.comparison[side === 'First' ? 'firstCar' : 'secondCar']);
  const { name, details } = carTexts(car, side, isArabic, compared);
  const align = side === 'First' ? 'start' : 'end';
  return (
    <Pressable
      onPress={() => onPress(side === 'First' ? 1 : 2)}
      accessibilityRole="button"
      accessibilityLabel={[name, details].filter(Boolean).join(', ') || strings.ADD_CAR}
      testID={`${side}-car`}
      style={({ pressed }) => [styles.slot, pressed && styles.pressed]}
    >
      <CarContainer car={car} picture={pictures?.[side]} hasPencil={hasPencils} height={height} />
      <View style={styles.texts}>
        <AppText size={14} weight="extraBold" align={align} numberOfLines={2}>
          {name}
        </AppText>
        <AppText size={12} weight="bold" color={COLORS.GRAY} align={align} numberOfLines={2}>
          {details}
        </AppText>
      </View>
    </Pressable>
  );
}

const useStyles = createStyles(() => ({
  // No padding: phones would leave it out of the badge's 50%.
  pair: { marginHorizontal: grw(16) },
  slot: { flex: 1, gap: grw(8) },
  pressed: { opacity: 0.7 },
  texts: { minHeight: grw(44) },
  badge: {
    position: 'absolute',
    left: '50%',
    marginLeft: -grw(BADGE / 2),
    width: grw(BADGE),
    height: grw(BADGE),
    borderRadius: grw(BADGE / 2),
    borderWidth: 2,
    borderColor: COLORS.WHITE,
    justifyContent: 'center',
    backgroundColor: COLORS.PRIMARY_DARK,
  },
}));
