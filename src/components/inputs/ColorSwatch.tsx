import { View } from 'react-native';

import { COLORS, grw } from '@/data/constants';

/** A car colour as a filled circle, unfilled without a code ("1F2A44"). */
export const ColorSwatch = ({ code }: { code?: string | null }) => (
  <View
    style={{
      width: grw(22),
      height: grw(22),
      borderRadius: grw(11),
      borderWidth: 1,
      borderColor: COLORS.GRAY_C3C4,
      backgroundColor: code ? `#${code}` : undefined,
    }}
  />
);
