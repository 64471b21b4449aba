import { lazy, useEffect, useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { replaceOldPage } from '@/platform/page';

import { FailedNotice } from './FailedNotice';

/** Retrying also replaces an old page, whose files a new release has removed. */
const MissingNotice = ({ onRetry }: { onRetry: () => void }) => (
  // As wide as a row, too.
  <View style={{ flexGrow: 1 }}>
    <FailedNotice
      onRetry={() => {
        void replaceOldPage();
        onRetry();
      }}
    />
  </View>
);

/**
 * A part of a page whose code loads when it is first shown, within a `Suspense`. If that fails, `Failed` takes
 * its place and can try again. `lazy` alone would keep the failure until the app restarts. Within forms, pass
 * `FailedNotice`: a new page would lose what was entered.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  Failed: ComponentType<Props & { onRetry: () => void }> = MissingNotice,
) {
  const request = () =>
    lazy<ComponentType<Props>>(async () => ({ default: await load().catch(() => MissingPart) }));
  let latest = request();

  function MissingPart(props: Props) {
    const [Next, setNext] = useState<typeof latest>();
    // Parts that are shown from now on load anew.
    useEffect(() => {
      latest = request();
    }, []);
    if (Next) return <Next {...props} />;
    return <Failed {...props} onRetry={() => setNext(() => latest)} />;
  }

  return function LazyPart(props: Props) {
    const [Part] = useState(() => latest);
    return <Part {...props} />;
  };
}
