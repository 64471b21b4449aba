import type { ReportScores } from '@/components/SVGs/panels';
import type { Flag, InspectionReport } from '@/data/types';

export type ExteriorDiagramProps = {
  reportScores?: ReportScores;
  /** For its kind of body. */
  gradixReport?: InspectionReport | null;
  IsAIPost?: Flag;
  /** The ad's, in place of the report's, with `IsAIPost`. */
  vehicleTypeId?: number;
  isLessThan24Hrs?: boolean;
};

/** The body shell with its panels coloured by their scores. */
export function ExteriorDiagram(_: ExteriorDiagramProps) {
  return null;
}
