import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { apiClient } from '@/data/api/clients';
import { store } from '@/data/store';
import { english } from '@/data/store/localization';
import { Strings } from '@/data/strings';
import { missingFieldsToast, showToast } from '@/data/toast';

import { AddLocationModal } from './AddLocationModal';

jest.mock('@/data/toast', () => ({
  ...jest.requireActual('@/data/toast'),
  showToast: jest.fn(),
  missingFieldsToast: jest.fn(),
}));

const post = jest.spyOn(apiClient, 'post');
const [closePopUp, clearFields, sendData] = [jest.fn(), jest.fn(), jest.fn()];

async function add(name: string) {
  store.dispatch(english());
  render(
    <Provider store={store}>
      <AddLocationModal
        isVisible
        locName={name}
        locNameChange={jest.fn()}
        locStreet=" Mecca St "
        locStreetChange={jest.fn()}
        embedLink=""
        embedLinkChange={jest.fn()}
        onClose={jest.fn()}
        {...{ closePopUp, clearFields, sendData }}
      />
    </Provider>,
  );
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Add' })));
}

beforeEach(() => jest.clearAllMocks());

test.each([
  ['  ', 1, 0],
  ['null', 0, 1],
])('the name %j counts as missing', async (name, marks, toasts) => {
  await add(name);
  expect(post).not.toHaveBeenCalled();
  expect(screen.queryAllByText('*Required')).toHaveLength(marks);
  expect(missingFieldsToast).toHaveBeenCalledTimes(toasts);
});

test('closes once the location is saved, and reports it', async () => {
  post.mockResolvedValue({ status: 200, data: {} });
  await add(' Showroom ');
  expect(post.mock.calls[0][1]).toMatchObject({ LocationName: 'Showroom', StreetAddress: 'Mecca St' });
  expect(closePopUp).toHaveBeenCalled();
  expect(sendData).toHaveBeenCalledWith(true);
});

test('a refused location stays as it was typed', async () => {
  post.mockRejectedValue({ message: 'no network' });
  await add('Showroom');
  expect(sendData).not.toHaveBeenCalled();
  expect(clearFields).not.toHaveBeenCalled();
  expect(closePopUp).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledWith(Strings.SOMETHING_WENT_WRONG);
});
