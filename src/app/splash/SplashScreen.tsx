import { useEffect } from 'react';
import { View } from 'react-native';

import { AppText } from '@/components/base';
import { COLORS } from '@/data/constants';
import { replace } from '@/data/navigation';

export function SplashScreen() {
  useEffect(() => replace('BottomTabs'), []);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.WHITE }}>
      <AppText size={36} weight="extraBold" color={COLORS.PRIMARY}>
        Tarv
      </AppText>
    </View>
  );
}
