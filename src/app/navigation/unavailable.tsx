/*
 * Makes a lazily loaded screen that shows nothing but the unavailable page under the given title.
 */
import type { StringKey } from '@/data/strings';

import { lazyScreen } from './lazyScreen';

export const unavailable = (title: StringKey) =>
  lazyScreen(async () => {
    const { UnavailablePage } = await import('@/components/layout/UnavailablePage');
    return function Unavailable() {
      return <UnavailablePage title={title} />;
    };
  });
