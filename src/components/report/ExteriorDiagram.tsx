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
  isAi?: Flag;
  /** The ad's, in place of the report's, with `isAi`. */
  vehicleTypeID?: number;
  isTooNew?: boolean;
};

const bodies: Record<number, (typeof vehicleDiagrams)[1] | undefined> = vehicleDiagrams;

/** The body shell with its panels coloured by their scores, and the list of what was inspected on it. */
export function ExteriorDiagram(props: ExteriorDiagramProps) {
  const { reportScores, gradixReport, isAi, vehicleTypeID = 0, isTooNew } = props;
  const styles = useStyles();
  if (!isAi && isTooNew) return <TooNewNotice />;
  const Diagram = bodies[(isAi ? bodyOfVehicleType[vehicleTypeID] : gradixReport?.BodyTypeID) ?? 0];
  return (
    <>
      {Diagram && (
        <View style={styles.diagram}>
          <Diagram reportScores={reportScores} isAi={isAi || undefined} />
        </View>
      )}
      {!isAi && <ReportSheetItems gradixReport={gradixReport} sheetID={SHEET.exterior} />}
    </>
  );
}

const useStyles = createStyles(() => ({ diagram: { alignItems: 'center', marginBottom: grw(16) } }));
