/*
 * Switches between the pills of the active filters and a text field that searches this showroom's
 * cars. A text is first turned into suggestions, these into filters, and only then are the cars
 * searched. The parent is told while this goes on through `onLook`. Each search takes a number
 * from `turn`, so one that was overtaken or dropped stops at its next check.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useStrings } from '@/components/base';
import { FilterPillsBar } from '@/components/filters/FilterPillsBar';
import { SearchBar } from '@/components/filters/SearchBar';
import { getSuggestions } from '@/data/api/services/search';
import { STATIC_SCREEN_ID } from '@/data/constants';
import { resetFilters, usePills } from '@/data/filters';
import { showToast } from '@/data/toast';

import { filterByHits } from './liveFilters';

type Props = {
  /** Searches with the filters; returns whether cars were found, undefined on failure. */
  search: () => Promise<boolean | undefined>;
  refresh: () => void;
  onLook: (isLooking: boolean) => void;
};

const screenID = STATIC_SCREEN_ID.SH_PUBLIC_PROFILE;

/** The active filters or, in their place, a text search for a make or model. */
export function ShowroomSearch({ search, refresh, onLook }: Props) {
  const strings = useStrings();
  const pills = usePills(screenID);
  const [isOpen, setIsOpen] = useState(false);
  const [text, setText] = useState('');
  const turn = useRef(0);

  function forget() {
    // Makes a running `look` outdated. It would not call `onLook(false)` any more, so that is done
    // here.
    turn.current += 1;
    onLook(false);
    setText('');
  }

  async function look() {
    Keyboard.dismiss();
    if (!text.trim()) return showToast(strings.PLEASE_ENTER_SOMETHING);
    const mine = ++turn.current;
    onLook(true);
    const hits = await getSuggestions(text.trim());
    if (mine !== turn.current) return;
    if (!Array.isArray(hits)) {
      // The text stays, for another try.
      onLook(false);
      return showToast(strings.SOMETHING_WENT_WRONG);
    }
    // Without suggestions `filterByHits` is not called, and the search runs with the filters as
    // they were. Cars found that way don't count as a match for the text.
    const isKnown = hits.length > 0 && filterByHits(hits);
    const hasCars = await search();
    // Checked after each wait, as the text may have been cleared or searched again meanwhile.
    if (mine !== turn.current) return;
    onLook(false);
    if (hasCars === undefined) return;
    if (hasCars && isKnown) {
      setIsOpen(false);
      return setText('');
    }
    // No match here: show all cars again, and keep the text for editing.
    showToast(strings.RECORD_NOT_FOUND);
    // The filters already find cars, so they may stay; only an empty result needs the reset.
    if (hasCars) return;
    resetFilters(screenID);
  }

  if (!isOpen)
    return (
      <FilterPillsBar
        screenID={screenID}
        onRefresh={refresh}
        onSearch={() => setIsOpen(true)}
        onClearAll={forget}
      />
    );
  return (
    <SearchBar
      placeholder={strings.SEARCH}
      screenID={screenID}
      value={text}
      query={text}
      isAlerted={pills.length > 0}
      onRefresh={refresh}
      onChangeText={(next) => {
        setText(next);
        // Typing searches nothing by itself; only emptying the field drops the text search and
        // refreshes.
        if (next) return;
        forget();
        refresh();
      }}
      onSearch={() => void look()}
      onClose={() => {
        setIsOpen(false);
        // With an empty field there is no text search to undo, so closing costs no refresh.
        if (!text) return;
        forget();
        refresh();
      }}
    />
  );
}
