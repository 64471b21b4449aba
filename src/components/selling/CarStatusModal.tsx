import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { grw } from '@/data/constants';

import { CarStatusOptions, type CarStatusOptionsProps } from './CarStatusOptions';

type CarStatusModalProps = CarStatusOptionsProps & {
  /** The opener hides the dialog, also after a choice. */
  isVisible: boolean;
  /** Called with true when the user leaves without a choice. */
  onClose?: (isLeft: boolean) => void;
};

/** Asks a showroom in which state the car is that it wants to list. */
export function CarStatusModal({ isVisible, onClose, selected = 1, onSelect }: CarStatusModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalFrame isVisible={isVisible} onClose={() => onClose?.(true)} title={strings.CAR_STATUS}>
      <View style={styles.body}>
        <CarStatusOptions selected={selected} onSelect={onSelect} />
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  body: { gap: grw(16), paddingHorizontal: grw(12), paddingBottom: grw(16) },
}));
