import type { StringKey } from '@/data/strings';

import { lazyScreen } from './lazyScreen';

export const unavailable = (title: StringKey) =>
  lazyScreen(async () => {
    const { UnavailableScreen } = await import('./UnavailableScreen');
    return function Unavailable() {
      return <UnavailableScreen title={title} />;
    };
  });
