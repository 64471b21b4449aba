/*
 * Tests the direction of texts, the folding of long ones and the routing of links. Layout events
 * are sent by hand, since heights come only from them here. The link router is a mock that never
 * reports being done, so a test ends the routing itself through the store.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { openAppLink } from '@/data/links';
import { store } from '@/data/store';
import { setLinkLoading } from '@/data/store/links';
import { english } from '@/data/store/localization';

import { ExpandableHtmlText } from './ExpandableHtmlText';
import { HtmlContentView } from './HtmlContentView';
import { isRightToLeft } from './textDirection';

jest.mock('@/data/links', () => ({ openAppLink: jest.fn() }));

/**
 * The empty async `act` lets pending promises and the updates they cause settle before a test
 * looks at the screen.
 */
async function draw(element: ReactElement) {
  store.dispatch(english());
  const screen = render(<Provider store={store}>{element}</Provider>);
  await act(async () => {});
  return screen;
}

// Each row gives the text, whether the app is Arabic, and the result. Arabic letters decide even
// after a Latin word. English without tags runs left to right in an Arabic app, but the same words
// inside a paragraph follow the app, as does a text of digits.
test.each([
  ['<p>سيارة</p>', false, true],
  ['Car سيارة', false, true],
  ['A clean car', true, false],
  ['<p>A clean car</p>', true, true],
  ['<p>A clean car</p>', false, false],
  ['2021', true, true],
])('%s in an Arabic app %s runs from right to left: %s', (text, isArabic, expected) =>
  expect(isRightToLeft(text, isArabic)).toBe(expected),
);

test('a text folds when a later layout makes it long, and only once', async () => {
  const screen = await draw(<ExpandableHtmlText html="<p>A car</p>" />);
  const layout = (height: number) =>
    fireEvent(screen.getByTestId('html-content'), 'layout', { nativeEvent: { layout: { height } } });
  // Stays under the folding limit, so there is no button yet; the 400 that follows acts like a
  // picture that loaded late.
  layout(100);
  expect(screen.queryByText('Read more...')).toBeNull();
  layout(400);
  fireEvent.press(screen.getByText('Read more...'));
  // The text is open by now, so more height must not fold it again.
  layout(500);
  expect(screen.getByText('Read less')).toBeTruthy();
});

// The content is drawn and tall enough to fold, but without tags and spaces nothing is left of it,
// so the button stays away.
test('a long text without words has nothing to read more of', async () => {
  const screen = await draw(<ExpandableHtmlText html="<p> &nbsp;<br></p>" />);
  fireEvent(screen.getByTestId('html-content'), 'layout', { nativeEvent: { layout: { height: 900 } } });
  expect(screen.queryByRole('button')).toBeNull();
});

test('a link is routed once, and again after the router is done', async () => {
  const screen = await draw(<HtmlContentView html='<p><a href="https://a.example/x">Car</a></p>' />);
  const press = () => fireEvent.press(screen.getByText('Car'));
  press();
  press();
  // Two presses make one call, because the address is remembered after the first.
  expect(jest.mocked(openAppLink).mock.calls).toEqual([['https://a.example/x', false, [], true]]);
  expect(store.getState().links.isLoading).toBe(true);
  // Marks the router as done, which makes the link hook forget its addresses. Without this the
  // third press would be ignored like the second.
  act(() => void store.dispatch(setLinkLoading(false)));
  press();
  expect(openAppLink).toHaveBeenCalledTimes(2);
});
