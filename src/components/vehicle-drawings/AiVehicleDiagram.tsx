import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { wp } from '@/data/constants';

import type { ReportScores } from './panels';
import { aiVehicleDiagrams, bodyOfVehicleType } from './vehicleDiagrams';

type AiVehicleDiagramProps = {
  VehicleTypeID?: number | string | null;
  /** Read when the drawing first shows; another report needs another `key`. */
  AISvgReportScores?: ReportScores;
};

/** The damage that the photo inspection found, on a drawing of the car. */
export function AiVehicleDiagram({ VehicleTypeID, AISvgReportScores }: AiVehicleDiagramProps) {
  const styles = useStyles();
  const body = bodyOfVehicleType[Number(VehicleTypeID)];
  const Diagram = body && aiVehicleDiagrams[body];
  return <View style={styles.frame}>{Diagram && <Diagram reportScores={AISvgReportScores} />}</View>;
}

const useStyles = createStyles(() => ({
  frame: { alignItems: 'center', padding: wp(2) },
}));
