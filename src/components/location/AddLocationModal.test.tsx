/*
 * Presses Add in the real dialog and checks which callbacks, marks and toasts follow. Only the
 * toasts and the client's `post` are replaced, so the form's check, the trimming and the service
 * call run as they do in the app. `add` renders and submits in one go, so a test has to set the
 * outcome of `post` before calling it.
 */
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
const [onDone, onClear, onSaved] = [jest.fn(), jest.fn(), jest.fn()];

async function add(name: string) {
  // The button is found by its English label and the marks by their English text.
  store.dispatch(english());
  render(
    <Provider store={store}>
      <AddLocationModal
        isVisible
        name={name}
        onChangeName={jest.fn()}
        street=" Mecca St "
        onChangeStreet={jest.fn()}
        embedLink=""
        onChangeEmbedLink={jest.fn()}
        onClose={jest.fn()}
        {...{ onDone, onClear, onSaved }}
      />
    </Provider>,
  );
  // The async `act` lets the promises started by the press settle before the assertions.
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Add' })));
}

beforeEach(() => jest.clearAllMocks());

// Blanks fail the form's check and mark the field. The word "null" passes that check and is
// stopped in `send`, which shows a toast instead of a mark.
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
  expect(onDone).toHaveBeenCalled();
  expect(onSaved).toHaveBeenCalledWith(true);
});

// Neither `onDone` nor `onClear` may run, because the caller holds the texts and would close the
// dialog or empty them.
test('a refused location stays as it was typed', async () => {
  post.mockRejectedValue({ message: 'no network' });
  await add('Showroom');
  expect(onSaved).not.toHaveBeenCalled();
  expect(onClear).not.toHaveBeenCalled();
  expect(onDone).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenCalledWith(Strings.SOMETHING_WENT_WRONG);
});
