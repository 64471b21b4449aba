/*
 * Lays out the service shortcuts as a wrapping grid built from one table. A press passes the
 * entry's `target` to `open`, which picks one of three ways: the electric finder supplied by the
 * parent, the inspection page, or `openHomeTarget` for the rest.
 */
import { createStyles, Row, useStrings } from '@/components/base';
import { ServiceTile } from '@/components/buttons/ServiceTile';
import type { ServiceName } from '@/components/icons/serviceDrawings';
import { getFrame, grw } from '@/data/constants';
import type { StringKey } from '@/data/strings';

import { openHomeTarget, openInspection, type HomeTarget } from '../targets';

/**
 * `electric` and `inspection` are no keys of the home targets, so `open` must handle them before
 * it calls `openHomeTarget`.
 */
type Shortcut = { label: StringKey; icon: ServiceName; target: HomeTarget | 'electric' | 'inspection' };

/**
 * The order here is the order on screen. Labels double as React keys, so each may occur only once.
 */
const shortcuts: Shortcut[] = [
  { label: 'DEALERSHIPS_INDEFINITE', icon: 'dealerships', target: 'Dealership' },
  { label: 'SHOWROOMS_INDEFINITE', icon: 'showrooms', target: 'ShowRoom' },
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

/** A shortcut to each service. */
export function ShortcutGrid({ openElectricFinder }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // After the first two branches TypeScript has narrowed `target` to `HomeTarget`; another special
  // value in the type would fail to compile here until it gets its own branch.
  function open(target: Shortcut['target']) {
    if (target === 'electric') openElectricFinder();
    else if (target === 'inspection') openInspection();
    else openHomeTarget(target);
  }
  return (
    <Row wrap align="flex-start" style={styles.grid}>
      {shortcuts.map(({ label, icon, target }) => (
        <ServiceTile
          key={label}
          icon={icon}
          label={strings[label]}
          role="link"
          onPress={() => open(target)}
          style={styles.shortcut}
        />
      ))}
    </Row>
  );
}

/**
 * The basis decides how many fit in a row, and `flexGrow` shares out what is left. Below 700 wide,
 * four take 82% and a fifth would make 102.5%, so twelve shortcuts fill three rows. From 700 on,
 * six take 87% and a seventh would make 101.5%, which gives two rows.
 */
const useStyles = createStyles(() => ({
  grid: { paddingHorizontal: grw(10), paddingTop: grw(16), paddingBottom: grw(8) },
  // Less than a quarter or a sixth: an enlarged label widens its tile without pushing one off the row.
  shortcut: { flexGrow: 1, flexBasis: getFrame().width < TWO_ROWS_FROM ? '20.5%' : '14.5%' },
}));
