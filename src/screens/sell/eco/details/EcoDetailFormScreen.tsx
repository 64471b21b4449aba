/*
 * Chooses what step 1 shows by the state of the listing data: an indicator while it is undefined,
 * a notice with a retry after a failure, and otherwise the form. The form is mounted only once the
 * data is there, because its initial values are built from it. An inactive account also gets a
 * warning, and closing that leads to 'Sell'.
 */
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { GradixWarningModal } from '@/components/selling/GradixWarningModal';
import { GRADIX_MODAL, grh, USER_STATUS } from '@/data/constants';
import { navigate } from '@/data/navigation';

import { EcoStep } from '../EcoStep';
import { CarDetailsForm } from './CarDetailsForm';
import { useListingMeta } from './useListingMeta';

/** Step 1 of a free ad: the car. */
export function EcoDetailFormScreen() {
  const { meta, retry } = useListingMeta();
  if (meta && meta !== 'failed')
    return (
      <>
        <CarDetailsForm meta={meta} />
        <GradixWarningModal
          isVisible={meta.StatusID === USER_STATUS.INACTIVE}
          onClose={() => navigate('Sell')}
          warningID={GRADIX_MODAL.ACCOUNT_INACTIVE}
        />
      </>
    );
  // The step bar does nothing here, as there is no form to submit yet.
  return (
    <EcoStep step={1} onChangeStep={() => {}}>
      {meta === 'failed' ? (
        <FailedNotice onRetry={retry} />
      ) : (
        <LoadingIndicator style={{ marginTop: grh(120) }} />
      )}
    </EcoStep>
  );
}
