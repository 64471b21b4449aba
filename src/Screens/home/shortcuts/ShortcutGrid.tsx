/*
 * Shows the home shortcuts as a grid of icon tiles with labels, all built from one table. Each
 * entry carries the key of its label, its icon and its target, and a press hands that target to
 * `open`. Two targets are handled apart there, and the rest go to `openHomeTarget`. The electric
 * finder belongs to the parent, which passes in the function that opens it.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { COLORS, getFrame, grw } from '@/data/constants';
import type { StringKey } from '@/data/strings';

import { openHomeTarget, openInspection, type HomeTarget } from '../targets';
import type { ServiceName } from './serviceDrawings';
import { ServiceIcon } from './ServiceIcon';

/**
 * The last two words are not home targets. Once `open` has dealt with both, TypeScript narrows
 * what is left to `HomeTarget`, so another special word needs a branch of its own there before it
 * compiles.
 */
type Shortcut = { label: StringKey; icon: ServiceName; target: HomeTarget | 'electric' | 'inspection' };

/**
 * The order here is the order on the screen. The label is also the React key, so two entries must
 * not share one. The twelve entries fill whole rows at either width: three rows of four or two of
 * six.
 */
const shortcuts: Shortcut[] = [
  { label: 'DEALERSHIP_S', icon: 'dealerships', target: 'Dealership' },
  { label: 'SHOW_ROOM_S', icon: 'showrooms', target: 'ShowRoom' },
  { label: 'FREEZONE', icon: 'freeZone', target: 'FreeZone' },
  { label: 'FINANCE', icon: 'finance', target: 'Finance' },
  { label: 'WORKSHOPS', icon: 'workshops', target: 'Workshops' },
  { label: 'ELECTRIC_CARS', icon: 'electricCars', target: 'electric' },
  { label: 'PARTS', icon: 'parts', target: 'PartsMainCategories' },
  { label: 'CHARGE_POINTS', icon: 'chargePoints', target: 'ChargingStations' },
  { label: 'MY_CAR', icon: 'myCar', target: 'PartsCarSearch' },
  { label: 'COMPARE', icon: 'compare', target: 'CarComparison' },
  { label: 'ROAD_ASSISTANCE', icon: 'roadAssistance', target: 'RoadAssistance' },
  { label: 'GRADIX_INSPECTION', icon: 'inspection', target: 'inspection' },
];

/** A tablet's width shows six beside each other. */
const TWO_ROWS_FROM = 700;

type Props = { openElectricFinder: () => void };

/** The way to each service. */
export function ShortcutGrid({ openElectricFinder }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  function open(target: Shortcut['target']) {
    // These two must come before the general case, since `openHomeTarget` takes only real home
    // targets.
    if (target === 'electric') openElectricFinder();
    else if (target === 'inspection') openInspection();
    else openHomeTarget(target);
  }
  return (
    <Row wrap align="flex-start" style={styles.grid}>
      {shortcuts.map(({ label, icon, target }) => (
        <Pressable
          key={label}
          onPress={() => open(target)}
          accessibilityRole="link"
          accessibilityLabel={strings[label]}
          style={styles.shortcut}
        >
          {({ pressed }) => (
            <>
              <View style={[styles.tile, pressed && styles.pressed]}>
                <ServiceIcon name={icon} />
              </View>
              <AppText size={12} weight="bold" align="center" numberOfLines={2} style={styles.label}>
                {strings[label]}
              </AppText>
            </>
          )}
        </Pressable>
      ))}
    </Row>
  );
}

/**
 * A frame 699 wide gives each shortcut 25%, four in a row; from 700 on each gets 100 / 6, about
 * 16.7%, six in a row. The space between tiles comes from the shortcut being wider than its tile,
 * so no column gap is set.
 */
const useStyles = createStyles(() => ({
  grid: { paddingHorizontal: grw(10) },
  shortcut: {
    width: getFrame().width < TWO_ROWS_FROM ? '25%' : `${100 / 6}%`,
    alignItems: 'center',
    gap: grw(6),
    paddingBottom: grw(10),
  },
  tile: {
    width: grw(72),
    height: grw(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: grw(16),
    backgroundColor: COLORS.LIGHT_GARY_BLUE_COLOR,
  },
  pressed: { backgroundColor: COLORS.PRIMARY_LIGHT, transform: [{ scale: 0.95 }] },
  // Two lines, so that rows stand alike.
  label: { height: grw(32), lineHeight: grw(16), paddingHorizontal: grw(2) },
}));
