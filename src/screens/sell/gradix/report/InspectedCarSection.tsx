import { useState } from 'react';

import { useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { bookingCar } from '@/components/report/booking';
import { GradixWarningModal } from '@/components/selling/GradixWarningModal';
import { GRADIX_MODAL } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import type { ListingSource, PublicAd } from '@/data/types';

import type { Listing } from '../listing';
import { NewReportModal } from './NewReportModal';
import { reportWarning } from './reportAge';
import { ReportCard, type ShownCar } from './ReportCard';
import { useNewerReport } from './useNewerReport';

type Props = {
  /** Of a used car. */
  listing: Listing;
  car: ShownCar;
  isForUpdate: boolean;
  /** Called when the draft has a newer report, so that the form can update. */
  onNewReport: () => void;
};

/** Opens the booking of a new inspection for the same car. */
function bookAgain(source: ListingSource) {
  const { ModelYearCode, ProductionYear, GradixReport } = source;
  navigate('BookAnAppointment', {
    miniCarObj: {
      ...bookingCar(source as PublicAd),
      modelYear: Number(ModelYearCode || ProductionYear) || null,
      modelCode: source.ModelCode,
      modelArabicCode: source.ModelArabicCode,
      carOptions: GradixReport?.CarOptions || source.CarOptions,
      sellerNumber: null,
      sellerName: null,
      sellerId: null,
      reportVIN: store.getState().gradixListing.vin,
    },
  });
}

/** The report behind a listing: what it says, whether it is too old, and the way to a newer one. */
export function InspectedCarSection({ listing, car, isForUpdate, onNewReport }: Props) {
  const strings = useStrings();
  const isInFront = useIsScreenInFront();
  const [isWarned, setWarned] = useState(false);
  const [warning] = useState(() => reportWarning(listing));
  const problem = reportWarning(listing);
  const { open, dialog } = useNewerReport({ isForUpdate, onTaken: onNewReport });

  // Warn only once.
  if (!isInFront && !isWarned) setWarned(true);

  function closeWarning(isBooking?: true) {
    setWarned(true);
    if (isBooking && listing.source) bookAgain(listing.source);
  }

  return (
    <>
      <ReportCard
        car={car}
        listing={listing}
        hidesScore={problem === GRADIX_MODAL.NEED_24HR_REPORT}
        onRefresh={open}
      />
      {problem === GRADIX_MODAL.OLD_REPORT && (
        <AppButton kind="quiet" label={strings.GET_NEW_REPORT_DATA} onPress={open} />
      )}
      {warning && (
        <GradixWarningModal
          // A newer report may have settled it.
          isVisible={!isWarned && !dialog.isVisible && problem === warning}
          warningID={warning}
          onClose={closeWarning}
        />
      )}
      <NewReportModal {...dialog} />
    </>
  );
}
