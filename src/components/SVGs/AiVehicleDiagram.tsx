import type { ReportScores } from './panels';

export type AiVehicleDiagramProps = {
  VehicleTypeID?: number | string | null;
  /** Read when the drawing first shows; another report needs another `key`. */
  AISvgReportScores?: ReportScores;
};

/** The damage that the photo inspection found, on a drawing of the car. */
export function AiVehicleDiagram(_: AiVehicleDiagramProps) {
  return null;
}
