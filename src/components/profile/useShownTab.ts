import { useState } from 'react';

/** The active tab. When the screen is opened again, as after a sign-in, its new parameters choose the tab. */
export function useShownTab(params: object | undefined, wanted: number | undefined, first: number) {
  const [shown, setShown] = useState({ params, tabID: wanted ?? first });
  if (shown.params !== params) setShown({ params, tabID: wanted ?? shown.tabID });
  return [shown.tabID, (tabID: number) => setShown({ params, tabID })] as const;
}
