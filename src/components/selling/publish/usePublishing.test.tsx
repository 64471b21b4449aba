/*
 * Tests the publishing hook without drawing its overlay: the props of the contact dialog are read
 * from the returned element, and its callbacks are called by hand. `open` mounts the hook in the
 * real store, where each test starts signed in as user 1 and without photos. A test changes
 * `photos` before it publishes, since the hook asks for them at that moment.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { UploadRow } from '@/data/media/uploads';
import { store } from '@/data/store';
import { setLoginUser } from '@/data/store/login';
import { showToast } from '@/data/toast';

import { usePublishing } from './usePublishing';

jest.mock('@/data/toast', () => ({ showToast: jest.fn(), hideToast: jest.fn() }));
jest.mock('./ContactPhoneModal', () => ({ ContactPhoneModal: () => null }));

let photos: Partial<UploadRow>[] = [];

function open() {
  const { result, unmount } = renderHook(
    () =>
      usePublishing({
        step: 'EcoOptionsForm',
        contact: '+1',
        onContact: () => {},
        photos: () => photos as UploadRow[],
      }),
    {
      wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
    },
  );
  // The dialog must stay the first child of the overlay's fragment. It is looked up anew at each
  // call, so the props are those of the latest render.
  const dialog = () => result.current.overlay.props.children[0].props;
  return { result, unmount, dialog };
}

const signIn = (UserID: number) =>
  act(() => void store.dispatch(setLoginUser({ UserID, PhoneNumber: `+own${UserID}`, access_token: 'a' })));

beforeEach(() => {
  jest.clearAllMocks();
  photos = [];
  signIn(1);
});

// The candidates are '+1' from `contact` and '+own1' from the account; the first that is not empty
// wins.
test('a confirmed number goes before that of the account', () => {
  expect(open().dialog().phoneNumber).toBe('+1');
});

test('a photo that was not uploaded holds up the ad', () => {
  // One failed row among stored ones is enough to stop before the dialog opens.
  photos = [{ state: 'stored' }, { state: 'failed', problem: 'UPLOAD_FAILED' }];
  const { result, dialog } = open();
  act(() => result.current.publish(jest.fn()));
  expect(dialog().isVisible).toBe(false);
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a refused ad tells why, also to who has left meanwhile', async () => {
  const { result, unmount, dialog } = open();
  // A placeholder until `save` runs, which happens only when the dialog closes with a number; from
  // then on it rejects the pending save.
  let refuse = (_: unknown) => {};
  const save = () => new Promise<() => void>((_, reject) => (refuse = reject));
  act(() => result.current.publish(save));
  act(() => dialog().onClose('+1'));
  unmount();
  await act(async () => refuse({ response: { status: 400, data: { Message: 'Too many ads' } } }));
  expect(showToast).toHaveBeenCalledWith('Too many ads');
});
