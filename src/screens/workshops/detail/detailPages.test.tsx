/*
 * Renders the detail pages against a fake server and checks the texts a user would read. Each test
 * goes through open, which renders the page inside the store's provider and then waits for pending
 * work, so that the checks see the page after its request was answered.
 */
import { serve } from '@/testing/fakeServer';

import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { store } from '@/data/store';
import type { ServiceProvider } from '@/data/types';
import { chooseLanguage } from '@/data/utils/chooseLanguage';
import { settled } from '@/testing/settled';

import { RoadAssistanceDetailScreen } from './RoadAssistanceDetailScreen';
import { WorkshopDetailScreen } from './WorkshopDetailScreen';

beforeEach(() => chooseLanguage(false));

const route = (detailItem: ServiceProvider) => ({ key: '', name: '', params: { detailItem } });
async function open(page: React.ReactElement) {
  render(<Provider store={store}>{page}</Provider>);
  // Waiting inside act applies the state updates of the answer before the checks run.
  await act(settled);
}

// The list's entry is named "Rescue" in both cases. A record with its own name replaces it even
// without an id; a body without a name doesn't.
test.each([
  ['a full record without its number', { CompanyNameEn: 'Amman Rescue' }, 'Amman Rescue'],
  ['a failure in place of the record', { Message: 'An error has occurred.' }, 'Rescue'],
])('road help: %s', async (_, body, name) => {
  serve(() => ({ body: { ...body, RoadAssistanceServices: [], WorkingHours: [] } }));
  await open(<RoadAssistanceDetailScreen route={route({ AssistanceID: 4, CompanyNameEn: 'Rescue' })} />);
  expect(screen.getByText(name)).toBeTruthy();
  expect(screen.queryByText('Record not found')).toBeNull();
});

test('a workshop without hours has no heading for them', async () => {
  await open(<WorkshopDetailScreen route={route({ WorkShopID: 4, WorkShopHours: [] })} />);
  expect(screen.queryByText('Working hours')).toBeNull();
});
