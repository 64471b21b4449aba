import { createStyles, useLocalName, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { VisitList } from '@/components/visits/VisitList';

import type { BrevaneVehicle } from '../records';

type Props = { item: BrevaneVehicle; onClose: () => void };

/** A car's service history. */
export function VehicleServiceHistoryPopup({ item, onClose }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const title = [
    item.ProductionYear,
    localName(item.ArabicMakeName, item.EnglishMakeName),
    localName(item.ArabicModelName, item.EnglishModelName),
  ];
  return (
    <ModalFrame
      isVisible
      onClose={onClose}
      isScrollable={false}
      title={title.filter(Boolean).join(' ')}
      cardStyle={styles.high}
    >
      <VisitList car={item} caption={`${strings.PLATE_NUMBER}: \u2066${item.PlateNumber ?? ''}\u2069`} />
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({ high: { height: '100%' } }));
