import { Platform } from 'react-native';

import { useStrings } from '@/components/base';
import { Screen } from '@/components/layout/Screen';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { isOverFloor, type ScreenProps } from '@/data/navigation';

import { CarSearchList } from '../results/CarSearchList';

/**
 * Guards against leaving a search by accident. A browser's back is never blocked, nor the way back to the page
 * that a link or push message came over.
 */
const stay = Platform.OS === 'web' ? undefined : (leave: () => void) => void (isOverFloor() && leave());

export function BuyScreen({ route }: ScreenProps<'Buy'>) {
  const strings = useStrings();
  return (
    <Screen title={strings.BUY} isScrolling={false} onBack={stay}>
      <CarSearchList screenID={route.params?.screenID ?? STATIC_SCREEN_ID.BUY_SCREEN} />
    </Screen>
  );
}
