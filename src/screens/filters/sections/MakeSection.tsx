import { useState } from 'react';
import { View } from 'react-native';

import { useStrings } from '@/components/base';
import { Makes } from '@/components/filters/Makes';
import { followModels, makesOf, toggleMake } from '@/components/filters/makeChoice';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { searchMakes, useFilterSignal, useFilterState, type FilterOption } from '@/data/filters';
import { isFlagSet } from '@/data/utils/values';

import { MakeSearchInput } from './MakeSearchInput';
import type { SectionProps } from './types';

export function MakeSection({ screenID }: SectionProps) {
  const strings = useStrings();
  // Carets open models without choosing anything: that is kept here, over the lists' own flags.
  const [opened, setOpened] = useState<Record<number, boolean | undefined>>({});
  const makes = makesOf(screenID, useFilterState()).map((make) => {
    const isOpen = opened[make.MakeID!];
    return isOpen === undefined ? make : { ...make, IsExpanded: isOpen };
  });

  // A tapped make and "Clear all" end the search.
  const search = useFilterSignal('clearFilters');
  const [typed, setTyped] = useState({ text: '', search });
  const text = typed.search === search ? typed.text : '';
  const [startAt, setStartAt] = useState<number>();

  if (!makes.length) return <RecordNotFoundText />;

  const open = ({ MakeID = 0 }: FilterOption, isOpen: boolean | undefined) =>
    setOpened({ ...opened, [MakeID]: isOpen });

  return (
    <View style={{ flex: 1 }}>
      <MakeSearchInput
        placeholder={strings.SEARCH}
        value={text}
        onChangeText={(next) => setTyped({ text: next, search })}
      />
      <Makes
        // The whole list appears at the make that was found, not at its own top.
        key={text ? 'found' : `all ${startAt}`}
        makes={text ? searchMakes(makes, text, screenID) : makes}
        screenID={screenID}
        startAt={text ? undefined : startAt}
        selectMake={(make) => {
          if (text) setStartAt(make.MakeID);
          open(make, undefined);
          toggleMake(screenID, makes, make.MakeID);
        }}
        closeList={(make) => open(make, !isFlagSet(make.IsExpanded))}
        selectMakeFromModels={(makeID, count) => followModels(screenID, makes, makeID, count)}
      />
    </View>
  );
}
