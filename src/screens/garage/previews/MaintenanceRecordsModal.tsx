/*
 * Shows a garage car's summary above its visits to the service centre. The frame is drawn at once,
 * while the inner component looks the car up by its VIN and shows a spinner, a retry notice, a
 * "not found" notice or the visits.
 */
import { createStyles, useStrings } from '@/components/base';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { ListNotice } from '@/components/lists/ListNotice';
import { shownDay, writtenDay } from '@/components/pickers/calendar';
import { VisitList } from '@/components/visits/VisitList';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { useAppSelector } from '@/data/store/hooks';
import type { GarageCar } from '@/data/types';
import { textOf } from '@/data/utils/values';
import { MILES } from '@/data/vehicle/carForm';

import { CarSummary } from '../cars/CarSummary';
import { findServicedCar } from './servicedCar';

type Props = { isVisible: boolean; onClose: () => void; car: GarageCar };

/** The service history of a garage car. */
export function MaintenanceRecordsModal({ isVisible, onClose, car }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={onClose}
      isScrollable={false}
      title={strings.MAINTENANCE_RECORDS}
      cardStyle={styles.high}
    >
      <CarSummary car={car} />
      <Visits car={car} />
    </ModalFrame>
  );
}

function Visits({ car }: { car: GarageCar }) {
  const strings = useStrings();
  // A car without a VIN gets an empty string here, which becomes an undefined key below.
  const vin = car.ReportVin ?? '';
  // Any unit other than miles, a missing one included, is shown as kilometres.
  const unit = car.MileageUnitTypeID === MILES ? strings.MILES : strings.KM;
  const user = useAppSelector((state) => state.login.loginUser);
  // findServicedCar goes through the pages of ten until a VIN matches regardless of case, a page
  // is empty or the total is reached: with 25 cars it stops after page 3. Without a signed-in user
  // the answer is undefined, which ends in the "not found" notice.
  const { answer, isLoading, hasFailed, retry } = useAnswerFor(vin || undefined, async () =>
    user ? findServicedCar(user, vin) : undefined,
  );
  if (isLoading) return <LoadingIndicator style={{ flex: 1 }} />;
  if (hasFailed) return <FailedNotice onRetry={retry} />;
  if (!answer) return <ListNotice icon="wrench" text={strings.RECORD_NOT_FOUND} />;
  // Each visit is written as a day and a mileage. An empty mileage stays empty, so that no unit
  // stands there alone.
  return (
    <VisitList
      car={answer}
      write={({ ServiceDate, Mileage }) => [
        shownDay(writtenDay(textOf(ServiceDate))),
        textOf(Mileage) && `${textOf(Mileage)} ${unit}`,
      ]}
    />
  );
}

const useStyles = createStyles(() => ({ high: { height: '100%' } }));
