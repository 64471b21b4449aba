/*
 * Builds two families of components, one per body type, that turn a report's scores into panel
 * colours and hand them to `VehicleDrawing`. The families differ in the function that colours a
 * panel: `panelColor` for inspections and `aiPanelColor` for damage. Callers pick a component by
 * body number from one of the two maps, and `bodyOfVehicleType` leads from an ad's vehicle type to
 * that number.
 */
import { useState } from 'react';

import type { Flag } from '@/data/types';

import type { BodyType } from './bodies/drawings';
import { aiPanelColor, panelColor, panelColors, type ReportScores } from './panels';
import { VehicleDrawing } from './VehicleDrawing';

type VehicleDiagramProps = { reportScores?: ReportScores; isAi?: Flag };
type AiVehicleDiagramBodyProps = Pick<VehicleDiagramProps, 'reportScores'>;

// Colours are worked out once: another report needs another `key`.

const byInspection = (body: BodyType) =>
  function VehicleDiagram({ reportScores, isAi }: VehicleDiagramProps) {
    // The initializer runs on the first render only, so later changes of `reportScores` or `isAi`
    // do not reach a mounted drawing.
    const [colors] = useState(() => panelColors((id) => panelColor(reportScores, id, isAi)));
    return <VehicleDrawing body={body} colors={colors} />;
  };

const byDamage = (body: BodyType) =>
  function AiVehicleDiagram({ reportScores }: AiVehicleDiagramBodyProps) {
    const [colors] = useState(() => panelColors((id) => aiPanelColor(reportScores, id)));
    return <VehicleDrawing body={body} colors={colors} isAi />;
  };

/**
 * The components are created once, when the module loads. Calling the factory during a render
 * would make a new component type each time, and React would remount the drawing and work out its
 * colours again.
 */
const VehicleDiagramBody1 = byInspection(1);
const VehicleDiagramBody2 = byInspection(2);
const VehicleDiagramBody3 = byInspection(3);
const VehicleDiagramBody4 = byInspection(4);
const VehicleDiagramBody5 = byInspection(5);
const VehicleDiagramBody6 = byInspection(6);
const VehicleDiagramBody7 = byInspection(7);
const VehicleDiagramBody8 = byInspection(8);

const AiVehicleDiagramBody1 = byDamage(1);
const AiVehicleDiagramBody2 = byDamage(2);
const AiVehicleDiagramBody3 = byDamage(3);
const AiVehicleDiagramBody4 = byDamage(4);
const AiVehicleDiagramBody5 = byDamage(5);
const AiVehicleDiagramBody6 = byDamage(6);
const AiVehicleDiagramBody7 = byDamage(7);
const AiVehicleDiagramBody8 = byDamage(8);

/**
 * The keys must match the number given to the factory, since callers look a drawing up by its body
 * type.
 */
export const vehicleDiagrams = {
  1: VehicleDiagramBody1,
  2: VehicleDiagramBody2,
  3: VehicleDiagramBody3,
  4: VehicleDiagramBody4,
  5: VehicleDiagramBody5,
  6: VehicleDiagramBody6,
  7: VehicleDiagramBody7,
  8: VehicleDiagramBody8,
};

export const aiVehicleDiagrams = {
  1: AiVehicleDiagramBody1,
  2: AiVehicleDiagramBody2,
  3: AiVehicleDiagramBody3,
  4: AiVehicleDiagramBody4,
  5: AiVehicleDiagramBody5,
  6: AiVehicleDiagramBody6,
  7: AiVehicleDiagramBody7,
  8: AiVehicleDiagramBody8,
};

/** The drawing of an ad's type of vehicle. */
export const bodyOfVehicleType: Record<number, BodyType | undefined> = {
  23: 1,
  24: 1,
  35: 2,
  89: 2,
  36: 3,
  25: 4,
  34: 5,
  37: 6,
  27: 7,
  28: 7,
  22: 8,
  33: 8,
};
