import { useEffect, useState, type ComponentType } from 'react';

import type { LazyScreen } from './lazyScreen';
import { StackOf } from './stack';

/** A stack inside a screen of the main one. It opens on the first of its screens and fetches the others. */
export function innerStack(pick: () => Record<string, ComponentType<object>>) {
  return function InnerStack({ route }: { route: { params?: object } }) {
    const [screens] = useState(pick);
    useEffect(() => {
      for (const screen of Object.values(screens)) (screen as Partial<LazyScreen<object>>).preload?.();
    }, [screens]);
    return <StackOf screens={screens} initialParams={route.params} />;
  };
}
