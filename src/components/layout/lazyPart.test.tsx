/*
 * Follows a part through two failed loads and a good one, counting the calls of `load` to tell a
 * new request from a shared one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import { settled } from '@/testing/settled';

import { lazyPart } from './lazyPart';

const Name = ({ name }: { name: string }) => <Text>{name}</Text>;
const load = jest.fn(async () => Name);
const Part = lazyPart(load);

const page = (...names: string[]) => (
  <Provider store={store}>
    <Text>The page</Text>
    {names.map((name) => (
      <Suspense key={name}>
        <Part name={name} />
      </Suspense>
    ))}
  </Provider>
);

test('code that failed to load leaves the page alone and is asked for again', async () => {
  store.dispatch(english());
  // The first showing and the first retry use these up; from the third call on, `load` gives
  // `Name` again.
  load.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  render(page('Inspection'));
  await act(settled);
  expect(screen.getByText('The page')).toBeTruthy();

  async function tryAgain() {
    fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
    await act(settled);
  }
  await tryAgain();
  expect(load).toHaveBeenCalledTimes(2);

  // What is opened later needs no tap.
  screen.rerender(page('Inspection', 'Next car'));
  await act(settled);
  expect(screen.getByText('Next car')).toBeTruthy();
  // This retry takes the request that 'Next car' has already completed, so the count stays at
  // three.
  await tryAgain();
  expect(screen.getByText('Inspection')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(3);
});
