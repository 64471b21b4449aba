import { useEffect, useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { useFrame } from '@/components/base';

import type { LazyScreen } from './lazyScreen';
import { StackOf } from './stack';

/** A stack nested in a screen of the main one. It opens on its first screen and preloads the others. */
export function innerStack(pick: () => Record<string, ComponentType<object>>) {
  return function InnerStack({ route }: { route: { params?: object } }) {
    const [screens] = useState(pick);
    const { side } = useFrame();
    useEffect(() => {
      for (const screen of Object.values(screens)) (screen as Partial<LazyScreen<object>>).preload?.();
    }, [screens]);
    return (
      // As wide as the window again: each of its screens keeps clear of the sides itself.
      <View style={{ flex: 1, marginHorizontal: -side }}>
        <StackOf screens={screens} initialParams={route.params} />
      </View>
    );
  };
}
