import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { COLORS, grw, hp, wp } from '@/data/constants';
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

const BADGE = 32;

/** Two frames with their gap and margins fill the width; car pictures fit the low height. */
function frameHeight(isLarge?: boolean) {
  const low = ((wp(100) - grw(44)) / 2) * (2 / 3);
  return isLarge ? Math.max(low, Math.min(2.6 * low, hp(35))) : low;
}

/** The two compared cars beside each other; a tap changes one. */
export function ComparisonSlots(props: Props) {
  const styles = useStyles();
  return (
    <Row gap={12} align="flex-start" style={styles.pair}>
      <Slot {...props} side="First" />
      <Slot {...props} side="Second" />
      <View style={[styles.badge, { top: (frameHeight(props.isLarge) - grw(BADGE)) / 2 }]}>
        <AppText size={12} weight="extraBold" color={COLORS.WHITE} align="center">
          VS
        </AppText>
      </View>
    </Row>
  );
}

function Slot({ side, onPress, compared, pictures, hasPencils, isLarge }: Props & { side: Side }) {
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
      <CarContainer
        car={car}
        picture={pictures?.[side]}
        hasPencil={hasPencils}
        height={frameHeight(isLarge)}
      />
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
