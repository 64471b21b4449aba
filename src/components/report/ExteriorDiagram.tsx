import { View } from 'react-native';

import { createStyles } from '@/components/base';
import type { ReportScores } from '@/components/vehicle-drawings/panels';
import { bodyOfVehicleType, vehicleDiagrams } from '@/components/vehicle-drawings/vehicleDiagrams';
import { grw } from '@/data/constants';
import type { Flag, InspectionReport } from '@/data/types';

import { TooNewNotice } from './ReportNotice';
import { ReportSheetItems } from './ReportSheetItems';
import { SHEET } from './sheets';

type ExteriorDiagramProps = {
  /** Read when the drawing first shows; another report needs another `key`. */
  reportScores?: ReportScores;
  /** For its kind of body. */
  gradixReport?: InspectionReport | null;
  isAiPost?: Flag;
  /** The ad's, in place of the report's, with `IsAIPost`. */
  vehicleTypeId?: number;
  isLessThan24Hrs?: boolean;
};

const bodies: Record<number, (typeof vehicleDiagrams)[1] | undefined> = vehicleDiagrams;

/** The body shell with its panels coloured by their scores, and the list of what was inspected on it. */
export function ExteriorDiagram(props: ExteriorDiagramProps) {
  const { reportScores, gradixReport, isAiPost, vehicleTypeId = 0, isLessThan24Hrs } = props;
  const styles = useStyles();
  if (!isAiPost && isLessThan24Hrs) return <TooNewNotice />;
  const Diagram = bodies[(isAiPost ? bodyOfVehicleType[vehicleTypeId] : gradixReport?.BodyTypeID) ?? 0];
  return (
    <>
      {Diagram && (
        <View style={styles.diagram}>
          <Diagram reportScores={reportScores} isAiPost={isAiPost || undefined} />
        </View>
      )}
      {!isAiPost && <ReportSheetItems gradixReport={gradixReport} sheetID={SHEET.exterior} />}
    </>
  );
}

const useStyles = createStyles(() => ({ diagram: { alignItems: 'center', marginBottom: grw(16) } }));
