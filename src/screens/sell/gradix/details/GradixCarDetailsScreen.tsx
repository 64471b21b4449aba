import { useState } from 'react';

import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { getAdMeta } from '@/data/api/services/home';
import { grh } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { saveGradixMetaData } from '@/data/store/gradixListing';
import { useAppSelector } from '@/data/store/hooks';

import { DetailsForm } from './DetailsForm';
import { ListingStep } from '../ListingStep';

/** The car of a new listing, and the first step of every edit. */
export function GradixCarDetailsScreen({ route }: ScreenProps<'GradixCarDetail'>) {
  const loaded = useAppSelector((state) => state.gradixListing.adMeta);
  // The form stays when a listing that is begun over it gets no lists.
  const [meta, setMeta] = useState(loaded);
  if (!meta && loaded) setMeta(loaded);
  return meta ? (
    <DetailsForm meta={meta} isForUpdate={!!route.params?.isForUpdateReport} />
  ) : (
    <MissingLists />
  );
}

/** The lists are loaded by the step before; that may have failed. */
function MissingLists() {
  const [isLoading, setLoading] = useState(false);
  async function load() {
    setLoading(true);
    const meta = await getAdMeta(store.getState().login.loginUser?.UserID);
    if (meta) store.dispatch(saveGradixMetaData(meta));
    else setLoading(false);
  }
  return (
    <ListingStep step="details" changeStep={() => {}}>
      {isLoading ? (
        <LoadingIndicator style={{ marginTop: grh(120) }} />
      ) : (
        <FailedNotice onRetry={() => void load()} />
      )}
    </ListingStep>
  );
}
