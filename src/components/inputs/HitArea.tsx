import { Platform, View } from 'react-native';

/** Browsers ignore `hitSlop`. Placed inside a small control, this enlarges its touch area. */
export const HitArea = ({ beyond }: { beyond: number }) =>
  Platform.OS === 'web' && (
    <View style={{ position: 'absolute', top: -beyond, right: -beyond, bottom: -beyond, left: -beyond }} />
  );
