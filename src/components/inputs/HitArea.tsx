import { Platform, View } from 'react-native';

/** Browsers know no `hitSlop`: inside a small control, this reaches beyond it instead. */
export const HitArea = ({ beyond }: { beyond: number }) =>
  Platform.OS === 'web' && (
    <View style={{ position: 'absolute', top: -beyond, right: -beyond, bottom: -beyond, left: -beyond }} />
  );
