/*
 * Joins a search row, a folding top and a paged list into one screen. The page runs no search
 * itself: it gets `search` and `items` from its caller and draws them. `SearchRow` writes the
 * typed name into the shared filters, then calls `searchAnew`, which scrolls up and refreshes. The
 * row switches between the filter pills and a text field, depending on what was typed and on
 * whether a link brought the user here.
 */
import { useRef, useState, type ReactNode } from 'react';

import { useStrings } from '@/components/base';
import { FilterPillsBar, type FilterPillsBarProps } from '@/components/filters/FilterPillsBar';
import { SearchBar } from '@/components/filters/SearchBar';
import { FoldingPage } from '@/components/layout/FoldingPage';
import { Screen, type ScreenProps } from '@/components/layout/Screen';
import { PageBanners } from '@/components/media/PageBanners';
import { type ScreenID } from '@/data/constants';
import { changeSearch, useFilters, usePills } from '@/data/filters';
import { defaultPayload } from '@/data/filters/payload';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { showToast } from '@/data/toast';
import type { SliderItem } from '@/data/types';

import { ListNotice } from './ListNotice';
import { PagedList, type PagedListProps, type PagedListRef } from './PagedList';

type SearchRowProps = {
  screenID: ScreenID;
  searchHint: string;
  /** The search field that holds the typed text. */
  queryField: 'CompanyName' | 'SearchQuery';
  /** The entry that a link asked for: the search begins with its name. */
  linked?: { name?: string; forget: () => void };
  /** Extra props for the filter pills bar. */
  pillsBar?: Partial<FilterPillsBarProps>;
};

/**
 * `screenID` comes with `SearchRowProps`; what is left of the `ScreenProps` goes on to `Screen`
 * through `frame`.
 */
type Props<Item> = SearchRowProps &
  Pick<
    PagedListProps<Item>,
    'search' | 'items' | 'keyOf' | 'renderCard' | 'outline' | 'pageSize' | 'banner'
  > &
  Omit<ScreenProps, 'screenID' | 'children'> & {
    /** Banners between the cards. */
    listBanners?: PagedListProps<Item>['banners'];
    /** Banners at the top; undefined while they load. */
    banners?: SliderItem[];
    /** How many were found. */
    countLine?: string;
    emptyIcon: Parameters<typeof ListNotice>[0]['icon'];
    /** Below the search. */
    children?: ReactNode;
  };

/** A directory: collapsing banners, search and filters, and the result cards. */
export function DirectoryPage<Item>({
  screenID,
  searchHint,
  queryField,
  linked,
  pillsBar,
  search,
  items,
  keyOf,
  renderCard,
  outline,
  pageSize,
  banner,
  listBanners,
  banners,
  countLine,
  emptyIcon,
  children,
  ...frame
}: Props<Item>) {
  const strings = useStrings();
  const list = useRef<PagedListRef>(null);

  // Null, undefined and empty items all count as no cards, and so do the items of a search that
  // isn't shown.
  const hasCards = search.isShown && !!items?.length;
  // The list gets this in place of `search.refresh`, so its retries and its default refresh scroll
  // up as well.
  function searchAnew() {
    list.current?.scrollToTop();
    search.refresh();
  }

  // `frame` is spread last, so a caller can override `isArrow` and `isScrolling`.
  return (
    <Screen isArrow screenID={screenID} isScrolling={false} {...frame}>
      <FoldingPage
        listKey={String(hasCards)}
        fold={<PageBanners banners={banners} />}
        bar={
          <>
            <SearchRow {...{ screenID, searchHint, queryField, linked, pillsBar }} onSearch={searchAnew} />
            {children}
          </>
        }
        isScrolling={hasCards}
      >
        {(folding) => (
          <PagedList
            {...folding}
            ref={list}
            search={{ ...search, refresh: searchAnew }}
            items={items}
            keyOf={keyOf}
            renderCard={renderCard}
            banners={listBanners}
            banner={banner}
            pageSize={pageSize}
            caption={countLine}
            outline={outline}
            empty={<ListNotice icon={emptyIcon} text={strings.RECORD_NOT_FOUND} />}
          />
        )}
      </FoldingPage>
    </Screen>
  );
}

/** The active filters or, in their place, the name search. */
function SearchRow({
  screenID,
  searchHint,
  queryField,
  linked,
  pillsBar,
  onSearch,
}: SearchRowProps & { onSearch: () => void }) {
  const strings = useStrings();
  const pills = usePills(screenID);
  const inForce = useFilters(({ search }) => search[queryField]);
  // Undefined means that the text field is closed; an empty string keeps it open with nothing in
  // it.
  const [typed, setTyped] = useState<string>();
  // The text last searched for, which can differ from what is typed by now.
  const [searched, setSearched] = useState('');
  const inFront = useIsScreenInFront();
  // Clearing all filters drops the text too. Pages over this one have filters of their own.
  if (inFront && searched && !inForce) {
    // Set while rendering, so React renders again at once; with `searched` empty, the condition
    // can't hold a second time.
    setSearched('');
    setTyped('');
  }
  // Empty text puts the field's default back instead of storing an empty string of its own.
  const setQuery = (text: string) => changeSearch({ [queryField]: text || defaultPayload()[queryField] });

  // The link is forgotten first: from here on the name comes from the user, and a kept link would
  // hold the field open after closing.
  function searchFor(text: string) {
    linked?.forget();
    setQuery(text);
    setSearched(text);
    onSearch();
  }
  if (typed === undefined && !linked)
    return (
      <FilterPillsBar
        {...pillsBar}
        screenID={screenID}
        onRefresh={onSearch}
        onSearch={() => {
          setTyped('');
          setQuery('');
        }}
      />
    );
  // Until something is typed, the field shows the link's name; an erased text is an empty string,
  // so the name doesn't come back.
  const text = typed ?? linked?.name ?? '';
  return (
    <SearchBar
      placeholder={searchHint}
      screenID={screenID}
      value={text}
      query={text}
      isAlerted={pills.length > 0}
      onRefresh={onSearch}
      onChangeText={(next) => {
        setTyped(next);
        // Erasing the last letter searches at once, while other changes wait for `onSearch`.
        if (next) linked?.forget();
        else searchFor('');
      }}
      onSearch={() => {
        if (!text.trim()) return showToast(strings.PLEASE_ENTER_SOMETHING);
        // A linked name was never typed. Without this, forgetting the link would leave `typed`
        // undefined and swap the field for the pills.
        setTyped(text);
        searchFor(text.trim());
      }}
      onClose={() => {
        setTyped(undefined);
        // Closing a field that is already empty, with no link, starts no new search.
        if (text || linked) searchFor('');
      }}
    />
  );
}
