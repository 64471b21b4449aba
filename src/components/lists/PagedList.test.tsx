/*
 * Runs `PagedList` together with `usePagedItems` and a mocked `load`, and checks what is shown and
 * how often pages are asked for. `open` mounts the list in a navigator that can be covered.
 * Through what it returns, a test can refresh the list, change its signal or cover it. The
 * variable `filter` is the key of the search, so tests change it to ask for something else.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { Strings } from '@/data/strings';
import { settled } from '@/testing/settled';

import { createPagedItems, type ItemPage } from './pagedItems';
import { PagedList } from './PagedList';
import { usePagedItems } from './usePagedSearch';

type Plug = { id: number };

let filter = 'all';
const load = jest.fn<Promise<ItemPage<Plug> | null | undefined>, [number]>();
const page = (...ids: number[]) => ({ items: ids.map((id) => ({ id })), total: 1 });

beforeEach(() => {
  filter = 'all';
  // The reset also drops one-time answers that a test left over. By default, page 1 holds just
  // plug 1, page 2 just plug 2.
  load.mockReset().mockImplementation(async (number) => page(number));
});

/** A navigator whose screen can be covered by another one. */
function createCover() {
  let isCovered = false;
  const listeners = new Set<() => void>();
  // The event's name is ignored: each change calls the listeners of all events.
  const addListener = (_: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };
  // `getState` is there for `useBottomInset`, which asks whether the screen is a tab.
  return {
    navigation: { isFocused: () => !isCovered, addListener, getState: () => ({ type: 'stack' }) } as never,
    set: (next: boolean) =>
      act(async () => {
        // Changed before the listeners run, so that `isFocused` already gives them the new answer.
        isCovered = next;
        listeners.forEach((listener) => listener());
      }),
  };
}

function open() {
  // Created anew for each test, so no result carries over.
  const plugs = createPagedItems<Plug>({ key: () => filter, pageSize: 15, load });
  const cover = createCover();
  // Holds what the hook returned at the last render, for tests that refresh without pressing a
  // button.
  const current: { list?: ReturnType<typeof usePagedItems<Plug>> } = {};
  function Plugs({ signal }: { signal: string }) {
    const list = usePagedItems(plugs, { followOn: [signal] });
    current.list = list;
    return (
      <PagedList
        search={list}
        items={list.items}
        keyOf={(plug) => plug.id}
        renderCard={(plug) => <Text>{`plug ${plug.id}`}</Text>}
        outline={<Text>outline</Text>}
        empty="No plugs"
      />
    );
  }
  const screenOf = (signal: string) => (
    <Provider store={store}>
      <NavigationContext value={cover.navigation}>
        <Plugs signal={signal} />
      </NavigationContext>
    </Provider>
  );
  const view = render(screenOf(''));
  return { current, cover, signal: (name: string) => view.rerender(screenOf(name)) };
}

const settle = () => act(settled);

test('shows outlines, then what went wrong with another try, then what was found', async () => {
  // Undefined stands for a failed load, an empty page for a search that found nothing.
  load.mockResolvedValueOnce(undefined).mockResolvedValueOnce({ items: [], total: 0 });
  open();
  expect(screen.getByText('outline')).toBeTruthy();
  await settle();
  expect(screen.queryByText('outline')).toBeNull();
  expect(screen.queryByText('No plugs')).toBeNull();
  fireEvent.press(screen.getByText(Strings.TRY_AGAIN));
  await settle();
  expect(screen.getByText('No plugs')).toBeTruthy();
});

test('several reasons of one tap search once, with the filters of its end', async () => {
  const { current, signal } = open();
  await settle();
  // Two refreshes and a new signal in one `act` add a single call to the opening one.
  act(() => {
    current.list!.refresh();
    filter = 'fast';
    signal('fast');
    current.list!.refresh();
  });
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
  // `filter` is still 'fast', so the key is the same and the new signal alone loads nothing.
  signal('changed, but asks for the same');
  await settle();
  expect(load).toHaveBeenCalledTimes(2);
});

test('a covered list waits with its search', async () => {
  const { current, cover } = open();
  await settle();
  await cover.set(true);
  act(() => current.list!.refresh());
  await settle();
  // Still just the opening call: the refresh is held back while the list is covered, and runs once
  // it is in front again.
  expect(load.mock.calls).toEqual([[1, true]]);
  await cover.set(false);
  await settle();
  expect(load.mock.calls.slice(1)).toEqual([[1, false]]);
});
