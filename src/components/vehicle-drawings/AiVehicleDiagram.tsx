import { View } from 'react-native';

import { createStyles } from '@/components/base';
import { wp } from '@/data/constants';

import type { ReportScores } from './panels';
import { aiVehicleDiagrams, bodyOfVehicleType } from './vehicleDiagrams';

type AiVehicleDiagramProps = {
  vehicleTypeID?: number | string | null;
  /** Read when the drawing first shows; another report needs another `key`. */
  scores?: ReportScores;
};

/** The damage that the photo inspection found, on a drawing of the car. */
export function AiVehicleDiagram({ vehicleTypeID, scores }: AiVehicleDiagramProps) {
  const styles = useStyles();
  const body = bodyOfVehicleType[Number(vehicleTypeID)];
  const Diagram = body && aiVehicleDiagrams[body];
  return <View style={styles.frame}>{Diagram && <Diagram reportScores={scores} />}</View>;
}

const useStyles = createStyles(() => ({
  frame: { alignItems: 'center', padding: wp(2) },
}));
