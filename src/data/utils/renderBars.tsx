import { View } from 'react-native';

import { COLORS, grh, grw } from '@/data/constants';

/** Page marks under a slider. */
export const renderBars = (count: number, activeIndex: number) => (
  <View style={{ flexDirection: 'row', justifyContent: 'center', height: grh(4), marginTop: grh(1) }}>
    {Array.from({ length: count }, (_, index) => (
      <View
        key={index}
        style={{
          width: grw(index === activeIndex ? 14 : 8),
          marginHorizontal: grw(0.5),
          borderRadius: grw(10),
          backgroundColor: index === activeIndex ? COLORS.PRIMARY_DARK : COLORS.DISABLED_COLOR_D9,
        }}
      />
    ))}
  </View>
);
