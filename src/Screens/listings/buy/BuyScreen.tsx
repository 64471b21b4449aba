import { View } from 'react-native';

import { useSafeArea } from '@/components/layout/useSafeArea';
import { STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';

import { CarSearchList } from '../results/CarSearchList';

export function BuyScreen({ route }: ScreenProps<'Buy'>) {
  const { top } = useSafeArea();
  return (
    <View style={{ flex: 1, paddingTop: top }}>
      <CarSearchList screenID={route.params?.screenID ?? STATIC_SCREEN_ID.BUY_SCREEN} />
    </View>
  );
}
