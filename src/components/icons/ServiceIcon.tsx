/*
 * Draws a service's picture by its name, and lets `ToneDrawing` flip it with the reading direction
 * only when the name is in the list below.
 */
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

export const ServiceIcon = ({ name, size }: { name: ServiceName; size?: number }) => (
  <ToneDrawing size={size} drawing={serviceDrawings[name]} isDirectional={directional.includes(name)} />
);
