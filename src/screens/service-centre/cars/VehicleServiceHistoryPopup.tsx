/*
 * Shows a car's visits in a full-height dialog titled with its year, make and model. The dialog is
 * visible for as long as it is mounted, so the parent opens it by rendering it and has to remove
 * it in `onClose`.
 */
import { createStyles, useLocalName, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { VisitList } from '@/components/visits/VisitList';

import type { BrevaneVehicle } from '../records';

type Props = { car: BrevaneVehicle; onClose: () => void };

/** A car's service history. */
export function VehicleServiceHistoryPopup({ car, onClose }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Parts that are missing are filtered out before the join, so a car without a year gets "make
  // model" with no stray space.
  const title = [
    car.ProductionYear,
    localName(car.ArabicMakeName, car.EnglishMakeName),
    localName(car.ArabicModelName, car.EnglishModelName),
  ];
  return (
    <ModalFrame
      isVisible
      onClose={onClose}
      isScrollable={false}
      title={title.filter(Boolean).join(' ')}
      cardStyle={styles.high}
    >
      <VisitList car={car} caption={`${strings.PLATE_NUMBER}: \u2066${car.PlateNumber ?? ''}\u2069`} />
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({ high: { height: '100%' } }));
