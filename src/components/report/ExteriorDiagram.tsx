import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import type { ReportScores } from '@/components/SVGs/panels';
import { bodyOfVehicleType, vehicleDiagrams } from '@/components/SVGs/vehicleDiagrams';
import { COLORS, grw } from '@/data/constants';
import type { Flag, InspectionReport } from '@/data/types';

export type ExteriorDiagramProps = {
  /** Read when the drawing first shows; another report needs another `key`. */
  reportScores?: ReportScores;
  /** For its kind of body. */
  gradixReport?: InspectionReport | null;
  IsAIPost?: Flag;
  /** The ad's, in place of the report's, with `IsAIPost`. */
  vehicleTypeId?: number;
  isLessThan24Hrs?: boolean;
};

const bodies: Record<number, (typeof vehicleDiagrams)[1] | undefined> = vehicleDiagrams;

/** The body shell with its panels coloured by their scores. */
export function ExteriorDiagram(props: ExteriorDiagramProps) {
  const { reportScores, gradixReport, IsAIPost, vehicleTypeId = 0, isLessThan24Hrs } = props;
  const styles = useStyles();
  const strings = useStrings();
  if (!IsAIPost && isLessThan24Hrs) {
    return (
      <AppText size={14} align="center" color={COLORS.GRAY} style={styles.notice}>
        {strings.GRADIX_REPORT_24HOURS}
      </AppText>
    );
  }
  const Diagram = bodies[(IsAIPost ? bodyOfVehicleType[vehicleTypeId] : gradixReport?.BodyTypeID) ?? 0];
  if (!Diagram) return null;
  return (
    <View style={styles.diagram}>
      <Diagram reportScores={reportScores} IsAIPost={IsAIPost || undefined} />
    </View>
  );
}

const useStyles = createStyles(() => ({
  diagram: { alignItems: 'center' },
  notice: { padding: grw(24) },
}));
