/*
 * Shows `authScreens` as a nested stack, starting with the params its own route received.
 */
import type { ScreenProps } from '@/data/navigation';

import { authScreens } from './authScreens';
import { StackOf } from './stack';

export function AuthStackNavigator({ route }: ScreenProps<'AuthStack'>) {
  return <StackOf screens={authScreens} initialParams={route.params} />;
}
