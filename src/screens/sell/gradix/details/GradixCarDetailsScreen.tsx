/*
 * Shows the details form when the draft has the lists it chooses from, and otherwise a notice with
 * a retry. MissingLists puts what it loads into the store, and the screen changes to the form
 * because it reads the draft from there.
 */
import { useState } from 'react';

import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { getAdMeta } from '@/data/api/services/home';
import { grh } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { setAdMeta } from '@/data/store/gradixListing';

import { useDraft } from '../listing';
import { ListingStep } from '../ListingStep';
import { DetailsForm } from './DetailsForm';

/** The car of a new listing, and the first step of every edit. */
export function GradixCarDetailsScreen({ route }: ScreenProps<'GradixCarDetail'>) {
  const { adMeta } = useDraft();
  return adMeta ? (
    <DetailsForm meta={adMeta} isForUpdate={!!route.params?.isForUpdateReport} />
  ) : (
    <MissingLists />
  );
}

/** The lists are loaded by the step before; that may have failed. */
function MissingLists() {
  // Nothing is loaded on opening; the first request follows a press on retry.
  const [isLoading, setLoading] = useState(false);
  async function load() {
    setLoading(true);
    const meta = await getAdMeta(store.getState().login.loginUser?.UserID);
    // Without an answer the draft stays as it is, and the notice returns for another try.
    if (meta) store.dispatch(setAdMeta(meta));
    setLoading(false);
  }
  // There is no main button and other steps do not open; only the way to the report still works,
  // through ListingStep.
  return (
    <ListingStep step="details" onChangeStep={() => {}}>
      {isLoading ? (
        <LoadingIndicator style={{ marginTop: grh(120) }} />
      ) : (
        <FailedNotice onRetry={() => void load()} />
      )}
    </ListingStep>
  );
}
