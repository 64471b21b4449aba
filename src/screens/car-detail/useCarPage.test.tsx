/*
 * Checks what useCarPage keeps when a response meets newer local knowledge: the list's phone
 * number and price, hearts turned meanwhile, and a sign-in during a step. The hook runs with the
 * real store and a fake server, and a rerender with other params takes the place of navigation.
 * The store outlives each test, so order counts: the step test has to start signed out.
 */
import { act, renderHook } from '@testing-library/react-native';

import { paths, serve } from '@/testing/fakeServer';
import { settled } from '@/testing/settled';

import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { navigate, type RouteParams } from '@/data/navigation';
import { store } from '@/data/store';
import { setLoginUser } from '@/data/store/login';
import { markEverywhere } from '@/data/utils/favourites';

import { useCarPage } from './useCarPage';

jest.mock('@/data/navigation', () => ({
  ...jest.requireActual('@/data/navigation'),
  // Has no key, so a step finds the same undefined key before and after its request and goes on to
  // navigate.
  currentRoute: () => ({ name: 'ViewCarDetail' }),
  navigate: jest.fn(),
}));

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

test("the loaded page keeps the seller's number, which only its list knew", async () => {
  serve(() => ({ body: { PostID: 1, PostSlug: 'a', ContactPhoneNumber: '2', sellerPhoneNumber: null } }));
  const item = { PostID: 1, PostSlug: 'a', sellerPhoneNumber: '1' };
  const { result } = renderHook(useCarPage, { initialProps: { item }, wrapper });
  await act(settled);
  expect(result.current).toMatchObject({
    isWhole: true,
    ad: { ContactPhoneNumber: '2', sellerPhoneNumber: '1' },
  });
});

test('a heart of a related car that is turned during a reload stays turned', async () => {
  let answer = () => {};
  serve(async () => {
    // Each request waits here, which leaves time to turn a heart after the hook has counted them
    // and before the response arrives.
    await new Promise<void>((resolve) => (answer = resolve));
    return { body: { PostID: 1, PostSlug: 'c', RelatedAds: [{ PostID: 5 }, { PostID: 6 }] } };
  });
  const { result } = renderHook(useCarPage, { initialProps: { item: { PostSlug: 'c' } }, wrapper });
  await act(settled);
  markEverywhere(5, true);
  answer();
  await act(settled);
  expect(result.current.ad?.RelatedAds).toMatchObject([{ FavouritePostID: 5 }, { PostID: 6 }]);
});

test('the way back to a car shows its heart as it was last turned', async () => {
  serve((path) => ({ body: path.includes('PostSlug=d&') ? { PostID: 7, PostSlug: 'd' } : null }));
  // The heart is null, not undefined, so it overrides the cached one; the 7 expected at the end
  // can come only from the hearts turned since.
  const item = { PostID: 7, PostSlug: 'd', FavouritePostID: null };
  const { result, rerender } = renderHook(useCarPage, { initialProps: { item }, wrapper });
  await act(settled);
  markEverywhere(7, true);
  rerender({ item: { ...item, PostID: 8, PostSlug: 'e' } });
  await act(settled);
  rerender({ item });
  expect(result.current.ad).toMatchObject({ PostSlug: 'd', FavouritePostID: 7 });
});

test('a step to the next car goes on while a stored sign-in is read, and is then asked for the user', async () => {
  let answerStep = () => {};
  const held = new Promise<void>((resolve) => (answerStep = resolve));
  serve(async (path) => {
    if (path.includes('?PostSlug=a&')) return { body: { PostID: 1, PostSlug: 'a', NextPostSlug: 'b' } };
    await held;
    return { body: { PostID: 2, PostSlug: 'b' } };
  });
  const initialProps: RouteParams['ViewCarDetail'] = { item: { PostSlug: 'a' } };
  const { result, rerender } = renderHook(useCarPage, { initialProps, wrapper });
  await act(settled);

  await act(async () => void result.current.toNext!());
  // The viewer changes while the step is pending, so the hook sends nothing yet.
  await act(async () => void store.dispatch(setLoginUser({ UserID: 7 })));
  await act(async () => {
    answerStep();
    await settled();
  });
  // The mocked navigate changes no params, so the test hands on what the hook gave it.
  rerender(jest.mocked(navigate).mock.lastCall![1] as typeof initialProps);
  await act(settled);
  expect(result.current).toMatchObject({ isStepping: false, ad: { PostID: 2 } });
  // Car b is asked for twice: by the step for the signed-out viewer, then for user 7 once it is
  // shown.
  expect(paths().map((path) => /\?PostSlug=(.)&ViewerID=(\w+)/.exec(path)!.slice(1).join())).toEqual([
    'a,null',
    'b,null',
    'b,7',
  ]);
});

test('an own ad opens with the price of its list, as it may have been edited', async () => {
  store.dispatch(setLoginUser({ UserID: 7 }));
  serve(() => ({ body: { PostID: 9, PostSlug: 'f', Price: 8000, AdUserProfile: { UserID: '7' } } }));
  const item = { PostID: 9, PostSlug: 'f', Price: 8000 };
  const first = renderHook(useCarPage, { initialProps: { item }, wrapper });
  await act(settled);
  // The first page has cached the ad at 8000. Its UserID matches the signed-in user, so the second
  // page skips that copy and opens from the item at 7500, before its own response arrives.
  first.unmount();
  const { result } = renderHook(useCarPage, { initialProps: { item: { ...item, Price: 7500 } }, wrapper });
  expect(result.current.ad?.Price).toBe(7500);
  await act(settled);
});
