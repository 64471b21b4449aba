/*
 * Tests answers that arrive late, when the user has left a page or begun another listing. Requests
 * are held back with holdAnswers, the draft in the shared store is moved on to another listing,
 * and then the answers are released to see which listing they change. Whether a page is in front
 * is decided by a variable that the mocked focus hook reads.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { Provider } from 'react-redux';

import { navigationRef, type ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { clearGradixDraft, setAdMeta, beginListing, updateGradixDraft } from '@/data/store/gradixListing';
import { setLoginUser } from '@/data/store/login';
import { Strings } from '@/data/strings';
import { serve } from '@/testing/fakeServer';
import { settled } from '@/testing/settled';

import { GradixCarDetailsScreen } from './details/GradixCarDetailsScreen';
import { useStart } from './details/useStart';
import { LinkedReport } from './entry/LinkedReport';
import { startListing } from './entry/startListing';
import { useEntryMeta, type EntryMeta } from './entry/useEntryMeta';

/**
 * Jest lifts jest.mock above the other code and lets a factory use only outside variables whose
 * names begin with mock. It is read at each call, so a test can change it between renders.
 */
let mockIsInFront = true;
jest.mock('@/data/navigation/screenFocus', () => ({ useIsScreenInFront: () => mockIsInFront }));
jest.mock('./entry/GradixReportSummaryView', () => ({ GradixReportSummaryView: () => null }));
// MockForm is a function declaration, so it is defined even when this factory runs before its line
// is reached.
jest.mock('./details/DetailsForm', () => ({ DetailsForm: MockForm }));

/**
 * Keeps useStart, whose effect on the draft is tested, and one input by which a test can tell
 * whether the form was mounted anew.
 */
function MockForm() {
  useStart();
  return <TextInput testID="price" />;
}

const draftNow = () => store.getState().gradixListing;

function begin(vin: string) {
  store.dispatch(clearGradixDraft());
  store.dispatch(beginListing({ vin, reportNo: vin }));
}

/** What it returns answers the requests that are waiting. */
function holdAnswers(body: object) {
  // One entry for each held request; calling it resolves that request with the body.
  const waiting: (() => void)[] = [];
  serve(() => new Promise((resolve) => waiting.push(() => resolve({ body }))));
  return () =>
    act(async () => {
      // splice(0) empties the list as it hands it out, so a second call answers only the requests
      // made since.
      waiting.splice(0).forEach((answer) => answer());
      await settled();
    });
}

beforeEach(() => void store.dispatch(setLoginUser({ UserID: 2, RoleID: 2, access_token: 'token' })));

function openDetails() {
  const props = { route: {} } as ScreenProps<'GradixCarDetail'>;
  render(<GradixCarDetailsScreen {...props} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
}

test('a listing begun over another one leaves its form alone, and does not take its earlier ad', async () => {
  const answer = holdAnswers({ PostID: 70 });
  // Even an empty object counts as loaded lists, so the screen draws the form and not
  // MissingLists.
  store.dispatch(setAdMeta({}));
  begin('FIRST');
  openDetails();
  const form = screen.getByTestId('price');
  const first = draftNow();

  // The lists are taken away as well. A screen that followed the new draft would swap its form for
  // MissingLists here.
  await act(async () => {
    begin('OTHER');
    store.dispatch(setAdMeta(null));
  });
  await answer();
  expect(draftNow()).toMatchObject({ vin: 'OTHER', formerAd: null });
  // toBe asks for the same instance; a form mounted again would have lost what was typed.
  expect(screen.queryByTestId('price')).toBe(form);

  // With FIRST as the open listing again, its earlier ad does reach the draft.
  await act(async () => void store.dispatch(updateGradixDraft(first)));
  await answer();
  expect(draftNow()).toMatchObject({ vin: 'FIRST', formerAd: { PostID: 70 } });
});

test("lists that come late for a page that was left are not the open listing's", async () => {
  // Set here because another test leaves it false.
  mockIsInFront = true;
  const answer = holdAnswers({ makes: [] });
  renderHook(() => useEntryMeta('private'));
  await act(settled);
  begin('FIRST');
  const { adMeta } = draftNow();
  await answer();
  expect(draftNow().adMeta).toBe(adMeta);
});

test('a second tap on the first step, as the details open, does not begin the listing anew', async () => {
  const answer = holdAnswers({ PostID: 70 });
  store.dispatch(setAdMeta({}));
  begin('FIRST');
  openDetails();
  // These two make the navigator report the details as the open screen.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'details', name: 'GradixCarDetail' });
  const { signal } = new AbortController();
  await act(async () => void startListing({ vin: 'FIRST', reportNo: 'FIRST', isUsed: true }, signal));
  await answer();
  expect(draftNow().formerAd).toEqual({ PostID: 70 });
  jest.restoreAllMocks();
});

// After Next, the linked report may still wait for the lists or for an answer of the server; each
// run delays one of them.
test.each(['check', 'lists'])('late %s of a linked report change no later listing', async (late) => {
  mockIsInFront = true;
  const answer = holdAnswers({});
  let bringLists = () => {};
  // In the 'check' run this is false, so ready() gives nothing to wait for and bringLists does
  // nothing.
  const lists = late === 'lists' && new Promise<void>((done) => (bringLists = done));
  const GradixReportData = { GradixReportObj: { VIN: 'FIRST', SerialNumber: '1' } };
  const entry = { meta: { GradixReportData }, ready: () => lists } as unknown as EntryMeta;
  const page = () => (
    <Provider store={store}>
      <LinkedReport entry={entry} overlay={null} />
    </Provider>
  );
  render(page());
  await act(async () => void fireEvent.press(screen.getByRole('button', { name: Strings.NEXT })));
  // The page is now covered; it notices this only through the rerender.
  mockIsInFront = false;
  screen.rerender(page());
  begin('OTHER');
  bringLists();
  await answer();
  expect(draftNow()).toMatchObject({ vin: 'OTHER', listedCar: null });
});
