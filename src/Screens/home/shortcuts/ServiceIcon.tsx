/*
 * Draws the icon of a service by its name and marks the drawings that have a direction, from a
 * short list.
 */
import { ToneDrawing } from '@/components/icons/ToneDrawing';

import { serviceDrawings, type ServiceName } from './serviceDrawings';

/** Drive towards the end of the line. */
const directional: ServiceName[] = ['electricCars', 'workshops', 'roadAssistance'];

export const ServiceIcon = ({ name }: { name: ServiceName }) => (
  <ToneDrawing drawing={serviceDrawings[name]} isDirectional={directional.includes(name)} />
);
