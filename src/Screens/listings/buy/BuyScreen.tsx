import { useEffect } from 'react';
import { Platform, View } from 'react-native';

import { useStrings } from '@/components/base';
import { ScreenHeader } from '@/components/header/ScreenHeader';
import { STATIC_SCREEN_ID } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { onHardwareBack } from '@/platform/hardwareBack';

import { CarSearchList } from '../results/CarSearchList';

export function BuyScreen({ route }: ScreenProps<'Buy'>) {
  const strings = useStrings();
  // Takes the hardware back before the header does: a search is not left by accident.
  // A browser's back always leads somewhere.
  const isKept = useIsScreenInFront() && Platform.OS !== 'web';
  useEffect(() => (isKept ? onHardwareBack(() => true) : undefined), [isKept]);
  return (
    <View style={{ flex: 1 }}>
      <ScreenHeader title={strings.BUY} />
      <CarSearchList screenID={route.params?.screenID ?? STATIC_SCREEN_ID.BUY_SCREEN} />
    </View>
  );
}
