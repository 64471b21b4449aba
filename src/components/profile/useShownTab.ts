import { useState } from 'react';

/**
 * The tab in view. Opened once more, as after a sign-in, the screen has new parameters and shows the tab
 * that they ask for.
 */
export function useShownTab(params: object | undefined, wanted: number | undefined, first: number) {
  const [shown, setShown] = useState({ params, tabId: wanted ?? first });
  if (shown.params !== params) setShown({ params, tabId: wanted ?? shown.tabId });
  return [shown.tabId, (tabId: number) => setShown({ params, tabId })] as const;
}
