/*
 * Renders the input components and checks what they show against what the form holds. `draw` puts
 * each element under the one shared store, so the language set before the tests and the countries
 * set by a test stay in force for the tests after it. `Held` plays the form: it keeps the value,
 * and `take` lets a test alter it on the way in. The country search is called directly, without
 * rendering.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { useState, type ReactElement } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { COLORS } from '@/data/constants';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import { setTarvCountries } from '@/data/store/meta';

import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { TextField } from '@/components/inputs/TextField';
import { searchCountries } from './country';
import type { Kind } from './kinds';
import { type Country } from '@/data/types/meta';

/**
 * The Arabic name has a hamza on its alef, which the search test leaves out. Name and code
 * together give the label "Jordan +962" that another test presses.
 */
const jordan: Country = {
  CountryID: 1,
  CountryName: 'Jordan',
  CountryArabicName: 'الأردن',
  CountryCode: '+962',
  FlagUrl: '',
  RegExp: '/^7[0-9]{8}$/',
};

const draw = (element: ReactElement) => render(<Provider store={store}>{element}</Provider>);
// Labels such as "Show password" are looked up in English. `void` makes the hook return nothing
// instead of the result of `dispatch`.
beforeAll(() => void store.dispatch(english()));

/** A controlled field, as in a form. */
function Held({ kind, first = '', take }: { kind: Kind; first?: string; take?: (value: string) => string }) {
  const [value, setValue] = useState(first);
  return (
    <>
      <TextField
        kind={kind}
        label="Field"
        value={value}
        onChangeText={(next) => setValue(take?.(next) ?? next)}
      />
      <Text testID="held">{value}</Text>
    </>
  );
}

test('a text stays as typed until the field is left, the form has its value at each key', () => {
  const screen = draw(<Held kind="wholeAmount" first="7" />);
  const field = screen.getByLabelText('Field');
  const shows = (shown: string, held: string) => {
    expect(field.props.value).toBe(shown);
    expect(screen.getByTestId('held')).toHaveTextContent(held);
  };
  // With both a comma and a point, the last one is the decimal separator: the whole part is 1500
  // and the fraction is empty.
  fireEvent.changeText(field, '1,500.');
  shows('1,500.', '1500');
  // A whole amount drops the ".5", so the value is still 1500 while the text keeps what was typed.
  fireEvent.changeText(field, '1,500.5');
  shows('1,500.5', '1500');
  // Leaving the field discards the typed text, so the form's value takes its place.
  fireEvent(field, 'blur');
  shows('1500', '1500');
});

test('what the form makes of a text is shown at once', () => {
  const screen = draw(<Held kind="phone" take={(typed) => typed.replace('+962', '')} />);
  // The cleaned value is "+962790000001", and `take` stores "790000001". Since the two differ, the
  // typed text no longer belongs to the form's value and isn't shown.
  fireEvent.changeText(screen.getByLabelText('Field'), '+962 79 000 0001');
  expect(screen.getByLabelText('Field').props.value).toBe('790000001');
});

test('words stand under a field in red when something is wrong, a hint always', () => {
  const screen = draw(
    <>
      <TextField label="Name" value="" error="Missing" />
      <TextField label="Price" value="" hint="From 5,000" />
      <TextField label="VIN" value="" error />
    </>,
  );
  expect(screen.getByText('Missing')).toHaveStyle({ color: COLORS.RED });
  expect(screen.getByText('From 5,000')).toHaveStyle({ color: COLORS.GRAY });
  // `error` without words still marks the input as invalid.
  expect(screen.getByLabelText('VIN').props['aria-invalid']).toBe(true);
});

test('a password is hidden until its eye is pressed', () => {
  const screen = draw(<Held kind="password" />);
  const isHidden = () => screen.getByLabelText('Field').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  fireEvent.press(screen.getByLabelText('Show password'));
  expect(isHidden()).toBe(false);
});

// The leading space is trimmed, and the bare alef matches because `asTyped` is applied to the
// query and to the names alike.
test('a country is found without its hamza', () =>
  expect(searchCountries([jordan], ' الاردن')).toEqual([jordan]));

test('with a single country there is none to choose', () => {
  const open = jest.fn();
  const field = <PhoneNumberInput value="" country={jordan} showCountryPicker={open} />;
  store.dispatch(setTarvCountries([jordan, { ...jordan, CountryID: 2 }]));
  fireEvent.press(draw(field).getByLabelText('Jordan +962'));
  expect(open).toHaveBeenCalledTimes(1);
  // The first screen is still mounted and listens to the store, hence `act` around the dispatch.
  act(() => void store.dispatch(setTarvCountries([jordan])));
  expect(draw(field).queryByRole('button')).toBeNull();
});

test('a read-only number answers anywhere, its dialling code too', () => {
  const open = jest.fn();
  const screen = draw(<PhoneNumberInput country={jordan} value="79" disabled onPress={open} />);
  // The press starts at the text of the code and climbs to the nearest handler above it; exactly
  // one call means that it isn't answered twice.
  fireEvent.press(screen.getByText('+962'));
  expect(open).toHaveBeenCalledTimes(1);
});
