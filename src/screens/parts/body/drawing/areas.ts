/*
 * Lists the areas of the car that can be pressed. Each entry joins an id, a panel of the drawing,
 * the key of a translated name and a position. The drawing finds an area by its panel and reports
 * its id, so neither may occur twice.
 */
import type { Shape } from '@/components/vehicle-drawings/outlines';
import type { StringTable } from '@/data/strings';

type Area = {
  DamagePointID: number;
  panel: Shape['fill'];
  name: keyof StringTable;
  /** A place on it, in percent of the picture. */
  at: [x: number, y: number];
};

/**
 * The return type checks panel and name against the known shapes and texts. `at` counts from the
 * left and then from the top: [50, 28] puts the hood's button at half the width and 28 percent
 * down.
 */
const area = (
  DamagePointID: number,
  panel: Shape['fill'],
  name: keyof StringTable,
  at: Area['at'],
): Area => ({
  DamagePointID,
  panel,
  name,
  at,
});

/** The selectable areas, with the server's ids. */
export const AREAS = [
  area(1, 'frLamp', 'AREA_RIGHT_HEADLAMP', [36.5, 9.1]),
  area(2, 'frFender', 'AREA_FRONT_RIGHT_FENDER', [83.5, 35]),
  area(3, 'frDoor', 'AREA_FRONT_RIGHT_DOOR', [86, 46]),
  area(4, 'rrDoor', 'AREA_REAR_RIGHT_DOOR', [86, 57]),
  area(5, 'rrFender', 'AREA_REAR_RIGHT_FENDER', [82, 70]),
  area(6, 'rBumper', 'AREA_REAR_BUMPER', [50, 95.4]),
  area(7, 'rlFender', 'AREA_REAR_LEFT_FENDER', [18, 70]),
  area(8, 'rlDoor', 'AREA_REAR_LEFT_DOOR', [14, 57]),
  area(9, 'flDoor', 'AREA_FRONT_LEFT_DOOR', [14, 46]),
  area(10, 'flFender', 'AREA_FRONT_LEFT_FENDER', [16.5, 35]),
  area(11, 'flLamp', 'AREA_LEFT_HEADLAMP', [63.5, 9.1]),
  area(12, 'frontBumper', 'AREA_FRONT_BUMPER', [50, 13.8]),
  area(13, 'hood', 'AREA_HOOD', [50, 28]),
  area(14, 'fWindShield', 'AREA_WINDSHIELD', [50, 39.8]),
  area(15, 'roof', 'AREA_ROOF', [50, 53]),
  area(16, 'rWindShield', 'AREA_REAR_WINDOW', [50, 67.2]),
  area(17, 'tailGate', 'AREA_TRUNK', [50, 74.7]),
];
