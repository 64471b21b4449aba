import { act, fireEvent, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { COLORS } from '@/data/constants';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import { setTarvCountries } from '@/data/store/mobileMetaReducer';

import { DropdownField } from '@/components/inputs/DropdownField';
import { LabeledTextInput } from '@/components/inputs/LabeledTextInput';
import { PhoneNumberInput } from '@/components/inputs/PhoneNumberInput';
import { TitledTextInput } from '@/components/inputs/TitledTextInput';
import { type Country } from '@/data/types/meta';

const jordan: Country = {
  CountryID: 1,
  CountryName: 'Jordan',
  CountryArabicName: 'الأردن',
  CountryCode: '+962',
  FlagUrl: '',
  RegExp: '/^7[0-9]{8}$/',
};

const draw = (element: ReactElement) => render(<Provider store={store}>{element}</Provider>);
beforeAll(() => void store.dispatch(english()));

test('each family of fields has its own rule for a missing value', () => {
  const screen = draw(
    <>
      <LabeledTextInput label="Name" value="" inputError inputErrorText="" />
      <TitledTextInput label="Salary" value="" required />
      <DropdownField placeholder="City" required />
    </>,
  );
  expect(screen.getAllByText(/Required/).map((line) => line.props.children)).toEqual(['*Required']);

  screen.rerender(
    <Provider store={store}>
      <TitledTextInput label="Salary" value="" required isRequiredActive />
      <DropdownField placeholder="City" required isRequiredActive testID="city" borderError />
      <DropdownField placeholder="City" required isRequiredActive value="Amman" />
    </Provider>,
  );
  expect(screen.getAllByText('*Required')).toHaveLength(2);
  expect(screen.getByTestId('city')).toHaveStyle({ borderColor: COLORS.RED });
});

test('number fields hand on Latin digits, text fields what was typed', () => {
  const onChange = jest.fn();
  const screen = draw(
    <>
      <LabeledTextInput label="Price" keyboardType="number-pad" onChangeText={onChange} />
      <LabeledTextInput label="Password" secureTextEntry onChangeText={onChange} />
      <PhoneNumberInput country={jordan} onChangeText={onChange} />
    </>,
  );
  fireEvent.changeText(screen.getByLabelText('Price'), '١٥٠٠');
  fireEvent.changeText(screen.getByLabelText('Password'), '١ a');
  fireEvent.changeText(screen.getByLabelText('Phone number'), '\u202a٧٩ 123-4567\u202c');
  expect(onChange.mock.calls).toEqual([['1500'], ['١ a'], ['791234567']]);
});

test('the icon of a date field answers anywhere on the field, that of a password alone', () => {
  const press = jest.fn();
  const screen = draw(
    <>
      <LabeledTextInput label="Date" editable={false} icon={<></>} onPressIcon={press} />
      <LabeledTextInput label="Password" icon={<></>} iconLabel="Eye" onPressIcon={press} />
    </>,
  );
  fireEvent.press(screen.getByText('Date'));
  expect(press).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Password'));
  expect(press).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('Eye'));
  expect(press).toHaveBeenCalledTimes(2);
});

test('with a single country there is none to choose', () => {
  const open = jest.fn();
  const field = <PhoneNumberInput country={jordan} showCountryPicker={open} />;
  store.dispatch(setTarvCountries([jordan, { ...jordan, CountryID: 2 }]));
  fireEvent.press(draw(field).getByLabelText('Jordan +962'));
  expect(open).toHaveBeenCalledTimes(1);
  act(() => void store.dispatch(setTarvCountries([jordan])));
  expect(draw(field).queryByRole('button')).toBeNull();
});

test('a read-only number answers anywhere, its dialling code too', () => {
  const open = jest.fn();
  const screen = draw(<PhoneNumberInput country={jordan} value="79" editable={false} onPress={open} />);
  fireEvent.press(screen.getByText('+962'));
  expect(open).toHaveBeenCalledTimes(1);
});

test('a read-only password is never shown', () => {
  const screen = draw(
    <>
      <LabeledTextInput
        value="s3cret"
        secureTextEntry
        editable={false}
        icon={<></>}
        onPressIcon={jest.fn()}
      />
      <TitledTextInput value="s3cret" secureTextEntry disabled />
    </>,
  );
  expect(screen.queryByText(/s3cret/)).toBeNull();
  expect(screen.queryByLabelText(/s3cret|Show/)).toBeNull();
});
