/*
 * Checks that step 1 stores the WhatsApp number of an answer that arrives while its draft is set
 * aside. The order matters: render with the request open, take the drafts, let the answer in,
 * return the drafts, then press Next and look at the store.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { returnDrafts, takeDrafts } from '@/data/navigation/drafts';
import { store } from '@/data/store';
import { setLoginUser } from '@/data/store/login';
import { Strings } from '@/data/strings';
import { serve } from '@/testing/fakeServer';
import { settled } from '@/testing/settled';

import { EcoDetailFormScreen } from './EcoDetailFormScreen';

// With `checkCar` finding no errors, a form that nobody filled in can be submitted. The other
// rules stay real.
jest.mock('@/components/selling/car/carRules', () => ({
  ...jest.requireActual('@/components/selling/car/carRules'),
  checkCar: () => ({}),
}));

test("an ad has its seller's WhatsApp number also if that arrived behind another page", async () => {
  store.dispatch(setLoginUser({ UserID: 1, RoleID: 1, access_token: 'token' }));
  // Replaced by the promise's resolver once a request is made, so the server stays silent until
  // the test calls `answer()`.
  let answer = () => {};
  serve(() => new Promise((resolve) => (answer = () => resolve({ body: { WhatsAppNumber: '+962' } }))));
  render(<EcoDetailFormScreen />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(settled);
  takeDrafts()('details');
  await act(async () => {
    answer();
    await settled();
  });
  act(() => returnDrafts([{ key: 'details' }]));
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: Strings.NEXT }));
    await settled();
  });
  expect(store.getState().ecoListing.draft).toMatchObject({
    car: {},
    account: { WhatsAppNumber: '+962' },
  });
});
