import { useState } from 'react';

import { FinderFilterPopup } from '@/components/filters/FinderFilterPopup';
import type { ScreenID } from '@/data/constants';
import { getFilters, resetFilters, type FilterOption } from '@/data/filters';

type Props = {
  screenID: ScreenID;
  makes?: FilterOption[];
  /** Loads the list anew. */
  refresh: () => void;
  onClose?: () => void;
};

/** The dialog shown each time a directory is opened. */
export function Finder({ screenID, makes, refresh, onClose }: Props) {
  const [isOpen, setOpen] = useState(true);
  function close() {
    setOpen(false);
    onClose?.();
  }
  return (
    <FinderFilterPopup
      isVisible={isOpen}
      screenID={screenID}
      makes={makes}
      onRefresh={refresh}
      onDone={close}
      onClose={() => {
        // The list has followed each service that was ticked.
        const isNarrowed = getFilters().search.Services.length > 0;
        resetFilters();
        if (isNarrowed) refresh();
        close();
      }}
    />
  );
}
