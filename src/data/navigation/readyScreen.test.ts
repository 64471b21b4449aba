/*
 * Checks that `readyScreen` drops the loader's promise, which React would take for a cleanup.
 */
import { loadScreensWith, readyScreen } from './readyScreen';

test('an effect may end with it: nothing is left to clean up', () => {
  loadScreensWith(() => Promise.resolve() as never);
  expect(readyScreen('Home')).toBeUndefined();
});
