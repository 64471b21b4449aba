import { useState } from 'react';

/** The active tab. When the screen is opened again, as after a sign-in, its new parameters choose the tab. */
export function useShownTab(params: object | undefined, wanted: number | undefined, first: number) {
  const [shown, setShown] = useState({ params, tabId: wanted ?? first });
  if (shown.params !== params) setShown({ params, tabId: wanted ?? shown.tabId });
  return [shown.tabId, (tabId: number) => setShown({ params, tabId })] as const;
}
