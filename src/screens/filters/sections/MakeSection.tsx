/*
 * Shows the makes of one list screen under a search field and toggles the make that is tapped. The
 * search text, the open makes and the starting make live here, so they outlast the list, which
 * remounts when its key changes.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useStrings } from '@/components/base';
import { Makes } from '@/components/filters/Makes';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { listsOf, searchMakes, toggleMake, useFilters } from '@/data/filters';

import { MakeSearchInput } from './MakeSearchInput';
import type { SectionProps } from './types';

export function MakeSection({ screenID }: SectionProps) {
  const strings = useStrings();
  const { makes = [] } = useFilters((filters) => listsOf(screenID, filters));
  // Tapping a make, or "Clear all", resets the search text.
  const turn = useFilters((filters) => filters.turn);
  // The text is stamped with the turn it was typed in. Text stamped 3 reads as empty once the
  // store's turn is 4, so no effect has to clear it.
  const [typed, setTyped] = useState({ text: '', turn });
  const text = typed.turn === turn ? typed.text : '';
  const [startAt, setStartAt] = useState<number>();
  const [opened, setOpened] = useState<Record<number, boolean | undefined>>({});

  if (!makes.length) return <RecordNotFoundText />;
  return (
    <View style={{ flex: 1 }}>
      <MakeSearchInput
        placeholder={strings.SEARCH}
        value={text}
        onChangeText={(next) => setTyped({ text: next, turn })}
      />
      <Makes
        // Remounts the full list at the make that was found, not at the top.
        key={text ? 'found' : `all ${startAt}`}
        makes={text ? searchMakes(makes, text, screenID) : makes}
        screenID={screenID}
        startAt={text ? undefined : startAt}
        opened={opened}
        open={(makeID, isOpen) => setOpened((now) => ({ ...now, [makeID]: isOpen }))}
        onSelect={({ MakeID }) => {
          // Only a make found by searching moves the start. A tap in the full list leaves startAt
          // and the key as they were, so the list is not remounted.
          if (text) setStartAt(MakeID);
          setTyped({ text: '', turn });
          toggleMake(screenID, MakeID);
        }}
      />
    </View>
  );
}
