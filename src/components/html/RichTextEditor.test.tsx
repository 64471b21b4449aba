/*
 * Tests what the editor hands back to its owner, without a real web page: the tests send the
 * messages that the page would post and read the recorded callbacks. Fake timers stand in for the
 * second between saving and closing.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { english } from '@/data/store/localization';

import { RichTextEditor } from './RichTextEditor';

/**
 * Both callbacks write to one list, so a test can check their order as well as their values. The
 * store is set to English because the elements are found by their English labels.
 */
function draw(start?: string) {
  store.dispatch(english());
  const calls: [string, string][] = [];
  const leave = createRef<() => void>();
  const screen = render(
    <Provider store={store}>
      <RichTextEditor
        html={start}
        onSave={(html) => calls.push(['save', html])}
        onClose={(html) => calls.push(['close', html])}
        leave={leave}
      />
    </Provider>,
  );
  const write = (html: string) =>
    fireEvent(screen.getByLabelText('Start Writing Here'), 'message', {
      nativeEvent: { data: JSON.stringify({ html }) },
    });
  return { screen, calls, leave, write };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The written `onclick` is gone from both calls, as the text is cleaned on its way out. At 999 ms
// only the save is there, and the next millisecond brings the close with the same HTML.
test('update saves at once and closes a second later, back only closes', () => {
  const { screen, calls, leave, write } = draw('<p>Old</p>');
  write('<p onclick="x()">New</p>');
  fireEvent.press(screen.getByRole('button', { name: 'Update' }));
  expect(calls).toEqual([['save', '<p>New</p>']]);
  act(() => jest.advanceTimersByTime(999));
  expect(calls).toHaveLength(1);
  act(() => jest.advanceTimersByTime(1));
  expect(calls[1]).toEqual(['close', '<p>New</p>']);
  // Leaving adds a single close and no save.
  act(() => leave.current?.());
  expect(calls.slice(2)).toEqual([['close', '<p>New</p>']]);
});

// An undefined `written` means that the page never reported a change, which differs from reporting
// an empty text. Only then does the starting HTML come back untouched, its style included.
test.each([
  [
    'untouched HTML comes back as it was',
    '<p style="margin:9px">a</p>',
    undefined,
    '<p style="margin:9px">a</p>',
  ],
  ['an emptied text is empty', '<p>a</p>', '<p><br></p>', ''],
  [
    'a picture alone is a text',
    '',
    '<img src="https://a.example/b.png">',
    '<img src="https://a.example/b.png">',
  ],
])('%s', (_, start, written, expected) => {
  const { calls, leave, write } = draw(start);
  if (written !== undefined) write(written);
  act(() => leave.current?.());
  expect(calls).toEqual([['close', expected]]);
});
