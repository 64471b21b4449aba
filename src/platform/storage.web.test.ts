/*
 * Tests the browser storage where `localStorage` is refused, missing or full. The module looks it
 * up at each call, so a test can replace it after the import.
 */
import { storage } from './storage.web';

const refuse = () => {
  throw new DOMException('denied', 'SecurityError');
};
const local = { getItem: jest.fn(), setItem: jest.fn(), removeItem: jest.fn() };
/**
 * A getter, because a refusing browser throws as soon as `localStorage` is read, before any method
 * is called.
 */
const offer = (get: () => unknown) =>
  Object.defineProperty(globalThis, 'window', {
    value: Object.defineProperty({}, 'localStorage', { get }),
    configurable: true,
  });

test.each([
  ['refused', refuse],
  ['missing', () => null],
])('a %s storage is replaced for the life of the page', async (_, get) => {
  offer(get);
  expect(await storage.getItem('a')).toBeNull();
  await storage.setItem('a', '1');
  expect(await storage.getItem('a')).toBe('1');
  await storage.removeItem('a');
  expect(await storage.getItem('a')).toBeNull();
});

test('a full storage tells so and keeps what it has', async () => {
  offer(() => local);
  // Here the write itself throws, and that error must reach the caller.
  local.setItem.mockImplementation(refuse);
  await expect(storage.setItem('a', '1')).rejects.toThrow('denied');
  expect(local.removeItem).not.toHaveBeenCalled();
});
