/*
 * Lets the user pick makes for the Buy list in a tall sheet with a search field. The typed text
 * lives in the sheet and goes down to the list, while the choices go straight to the filters'
 * store under the Buy screen's id. The list shows the makes stored there, or those cached by other
 * pages until they arrive. Each way out of the sheet clears the typed text before it calls its
 * callback.
 */
import { useDeferredValue, useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { OptionSheet } from '@/components/pickers/OptionSheet';
import { COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import {
  changeSearch,
  listsOf,
  rememberSection,
  searchMakes,
  setLists,
  toggleMake,
  useFilters,
  type FilterLists,
  type FilterOption,
} from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';
import { groupThousands, isFlagSet } from '@/data/utils/values';

import { Makes } from './Makes';
import { useFilterLists } from './useFilterLists';

type BrandPickerSheetProps = {
  isVisible: boolean;
  /** Closes the sheet: cross, back, and after "See all cars". */
  onClose: () => void;
  /** Shown beside "See all cars". */
  totalCount?: number;
  /** The Search button. */
  onSearch: () => void;
};

const BUY = STATIC_SCREEN_ID.BUY_SCREEN;

/** The makes that the Buy list offers first; a choice is written into the search at once. */
export function BrandPickerSheet({ isVisible, onClose, totalCount, onSearch }: BrandPickerSheetProps) {
  const s = useStyles();
  const strings = useStrings();
  const [typed, setTyped] = useState('');

  // The next opening starts without a search.
  const leaveBy = (close: () => void) => () => {
    // The sheet's component stays mounted when the parent only turns isVisible off, so the text
    // would otherwise still be there at the next opening.
    setTyped('');
    close();
  };

  // Empties the models along with the makes; models left behind would still narrow the search.
  function seeAll() {
    changeSearch({ makes: [], models: [] });
    onClose();
  }

  return (
    <OptionSheet
      title={strings.MAKES}
      isVisible={isVisible}
      onClose={leaveBy(onClose)}
      isTall
      search={{ placeholder: `${strings.SEARCH} ${strings.MAKES}`, text: typed, onChange: setTyped }}
    >
      <Pressable
        accessibilityRole="button"
        onPress={leaveBy(seeAll)}
        style={({ pressed }) => [s.seeAll, pressed && s.pressed]}
      >
        <AppText size={14} weight="bold">
          {strings.SEE_ALL_CARS}{' '}
          <AppText size={14} weight="bold" color={COLORS.RED}>
            {groupThousands(totalCount)}
          </AppText>
        </AppText>
      </Pressable>
      <Brands typed={typed} />
      <AppButton kind="main" label={strings.SEARCH_BUTTON} onPress={leaveBy(onSearch)} style={s.search} />
    </OptionSheet>
  );
}

function Brands({ typed }: { typed: string }) {
  // Deferred, so that the sheet opens before its list renders.
  const hasTime = useDeferredValue(true, false);
  // The first render gives an empty view that fills the same space, so the button below it doesn't
  // jump when the list comes.
  return hasTime ? <BrandList typed={typed} /> : <View style={{ flex: 1 }} />;
}

/** The makes and models that other pages have cached. */
function useCachedBrands(): FilterLists {
  const last = useAppSelector((state) => state.home.brandPickerArray);
  // These are used only when the picker's own cached lists have no makes.
  const makes = useAppSelector((state) => state.home.HomeFirstData?.makes);
  const models = useAppSelector((state) => state.meta.models);
  // Without their families the models stand alone.
  return last.makes?.length ? last : { makes, models, IndependentModels: models };
}

/** Uses the cached makes until the server responds. */
function useBrands() {
  const { makes } = useFilters((filters) => listsOf(BUY, filters));
  const last = useCachedBrands();
  // Copies the cached lists into the Buy screen's, but only while that has no makes, so lists
  // already there aren't overwritten. An empty cache isn't copied either. The fallback lists are a
  // new object on each render, so this effect can run often and relies on that check.
  useEffect(() => {
    if (!makes && last.makes?.length) setLists(BUY, last);
  }, [makes, last]);
  // The cache also serves the render before the effect has run. Without either source the result
  // is an empty list, which BrandList tells apart as loading or failed.
  return makes ?? last.makes ?? [];
}

function BrandList({ typed }: { typed: string }) {
  const strings = useStrings();
  const makes = useBrands();
  const { isLoading, hasFailed, retry } = useFilterLists(BUY);

  function onSelect(make: FilterOption) {
    toggleMake(BUY, make.MakeID);
    // Leaves the year section remembered for the Buy filters after each tap, whether it chose the
    // make or removed it.
    rememberSection(BUY, 'year');
  }

  // Loading and failure take the list's place only while there are no makes at all. With cached
  // makes on screen, a slow or failed request leaves them usable.
  if (!makes.length && isLoading) return <LoadingIndicator style={{ flex: 1 }} />;
  if (!makes.length && hasFailed) {
    return (
      <View style={{ flex: 1 }}>
        <FailedNotice onRetry={retry} />
      </View>
    );
  }

  const isTop = (make: FilterOption) => isFlagSet(make.IsTopMake);
  // Without a search each make lands in exactly one of the two groups, top or all the others. With
  // one, searchMakes decides what is shown.
  const shown = typed
    ? searchMakes(makes, typed, BUY)
    : [
        { title: strings.TOP_MAKES, makes: makes.filter(isTop) },
        { title: strings.ALL_MAKES, makes: makes.filter((make) => !isTop(make)) },
      ];
  // The key changes only between "false" and "true". Typing the first letter or deleting the last
  // one mounts a fresh list, with its scroll position and state reset; further letters keep the
  // same one.
  return <Makes key={String(Boolean(typed))} makes={shown} screenID={BUY} onSelect={onSelect} isInSheet />;
}

const useStyles = createStyles((d) => ({
  seeAll: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: grw(16),
    borderBottomWidth: 1,
    borderColor: COLORS.LINE,
  },
  pressed: { backgroundColor: COLORS.PRIMARY_LIGHT },
  search: { marginHorizontal: grw(16), marginVertical: 12 },
}));
