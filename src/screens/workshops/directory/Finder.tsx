import { useState } from 'react';

import { FinderFilterPopup } from '@/components/filters/FinderFilterPopup';
import type { ScreenID } from '@/data/constants';
import { checkedOnly, FilterState, type FilterOption } from '@/data/filters';

type Props = {
  screenID: ScreenID;
  makes?: FilterOption[];
  /** Loads the list anew. */
  refresh: () => void;
  /** Forgets what was chosen, when nothing is to be searched for. */
  dropChoices: () => void;
  onClose?: () => void;
};

/** Greets who opens a directory; once for each opening. */
export function Finder({ screenID, makes, refresh, dropChoices, onClose }: Props) {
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
      closeFilterPopUp={close}
      onClose={() => {
        // The list has followed each service that was ticked.
        const isNarrowed = checkedOnly(FilterState.apiObject.Services).length > 0;
        dropChoices();
        if (isNarrowed) refresh();
        close();
      }}
    />
  );
}
