import { serviceDrawings, type ServiceName } from './serviceDrawings';
import { ToneDrawing } from './ToneDrawing';

/** Drive towards the end of the line. */
const directional: ServiceName[] = [
  'electricCars',
  'workshops',
  'roadAssistance',
  'maintenanceRecords',
  'marketValue',
];

export const ServiceIcon = ({ name, size, color }: { name: ServiceName; size?: number; color?: string }) => (
  <ToneDrawing
    size={size}
    color={color}
    drawing={serviceDrawings[name]}
    isDirectional={directional.includes(name)}
  />
);
