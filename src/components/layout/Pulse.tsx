import type { ViewProps } from 'react-native';

import { useStrings } from '@/components/base';
import { Breathing } from '@/platform/motion';

/** Pulses the skeleton of content that is loading. */
export function Pulse(props: ViewProps) {
  const strings = useStrings();
  return <Breathing {...props} accessibilityRole="progressbar" accessibilityLabel={strings.PLEASE_WAIT} />;
}
