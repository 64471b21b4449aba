import { View } from 'react-native';

import { ToneDrawing } from '@/components/icons/ToneDrawing';
import { COLORS, grw } from '@/data/constants';

import { serviceDrawings } from './drawings';

/** Nothing for a service that the app has no picture of. */
export function ServicePicture({ id, size }: { id: number; size: number }) {
  const drawing = serviceDrawings[id];
  if (!drawing) return null;
  return (
    <View style={{ padding: grw(size / 4), borderRadius: grw(size), backgroundColor: COLORS.PRIMARY_LIGHT }}>
      <ToneDrawing drawing={drawing} size={size} />
    </View>
  );
}
