/*
 * Renders native components with labels of the wrong type and checks what reaches them through
 * this project's JSX functions.
 */
import { render, screen } from '@testing-library/react-native';
import { Pressable, TextInput, View } from 'react-native';

// The template with an object in it yields "Edit[object Object]", of which "Edit" remains.
test.each([
  [208, '208'],
  [0, '0'],
  [{ Name: 'Golf' }, undefined],
  [['Golf'], undefined],
  [`Edit${{}}`, 'Edit'],
  ['Golf', 'Golf'],
])('%j from the server reaches the native labels as %p', (sent, text) => {
  const name = sent as string;
  // Spread before a `key`, these properties take the createElement path.
  const spread = { testID: 'spread', accessibilityLabel: name };
  render(
    <View testID="group" accessibilityLabel={name}>
      <Pressable testID="row" aria-label={name} />
      <View {...spread} key="after the spread" />
      <TextInput testID="field" accessibilityHint={name} />
    </View>,
  );
  for (const id of ['group', 'row', 'spread'])
    expect(screen.getByTestId(id).props.accessibilityLabel).toBe(text);
  expect(screen.getByTestId('field').props.accessibilityHint).toBe(text);
});
