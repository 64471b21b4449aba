/*
 * Checks the base text component through what it renders: that a language switch reaches mounted
 * texts, that objects in place of strings vanish, and that room for low letters leaves the layout
 * unmoved. The first two tests render inside the store and look providers; the last has neither,
 * so the look is read straight from the store.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import { arabic, english } from '@/data/store/localization';

import { AppText, createStyles, LookProvider, useStrings } from '.';

/**
 * Two different margins show which direction the styles were built for.
 */
const useStyles = createStyles((d) => ({ label: { marginLeft: d.isArabic ? 1 : 2 } }));

function Label() {
  return <AppText style={useStyles().label}>{useStrings().BUY}</AppText>;
}

test('a language switch reaches texts and sides of what is already drawn', () => {
  store.dispatch(arabic());
  const screen = render(
    <Provider store={store}>
      <LookProvider>
        <Label />
      </LookProvider>
    </Provider>,
  );
  expect(screen.getByText('شراء')).toHaveStyle({ textAlign: 'right', marginLeft: 1 });
  // Nothing is rendered again by hand: the new text and margin must arrive through the context
  // alone.
  act(() => void store.dispatch(english()));
  expect(screen.getByText('Buy')).toHaveStyle({ textAlign: 'left', marginLeft: 2 });
});

const record = { Name: 'x' } as never;

// The third case is already a string holding "[object Object]" when the component gets it, so it
// needs cutting out of the text; the others are dropped as objects.
test.each<[string, ReactNode, string]>([
  ['alone', record, ''],
  ['in a list', ['Kia ', [record], 3], 'Kia 3'],
  ['in a sentence', `Kia${record} Rio`, 'Kia Rio'],
  ['beside an inner text', [record, <AppText key="make">Kia</AppText>], 'Kia'],
])('a record in place of a text is not drawn: %s', (_, content, expected) => {
  const screen = render(
    <Provider store={store}>
      <LookProvider>
        <AppText testID="text">{content}</AppText>
      </LookProvider>
    </Provider>,
  );
  expect(screen.getByTestId('text')).toHaveTextContent(expected);
});

// The padding added below is taken off the bottom margin: with a margin of 8 and 4 of padding, 4
// remains.
test.each([
  ['a title', 'سياراتي', {}, { paddingBottom: 2, marginBottom: -2 }],
  ['a part of a sentence', <AppText key="part">في</AppText>, {}, { paddingBottom: 2, marginBottom: -2 }],
  [
    'a tight line with a margin',
    'حسابي',
    { lineHeight: 18, margin: 8 },
    { paddingBottom: 4, marginBottom: 4 },
  ],
])('the dots of a final ي stay inside %s, and nothing around it moves', (_, content, style, expected) => {
  const screen = render(
    <AppText testID="text" weight="extraBold" style={[{ fontSize: 16 }, style]}>
      {content}
    </AppText>,
  );
  expect(screen.getByTestId('text')).toHaveStyle(expected);
});
