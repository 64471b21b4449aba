import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { grw } from '@/data/constants';
import type { GarageCar } from '@/data/types';

import { GarageCarForm } from './GarageCarForm';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The car to change; a new one is added without it. */
  car?: GarageCar;
};

/** Adds a car to the garage, or changes one; it is selected then. */
export function AddCarModal({ isVisible, onClose, car }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <ModalFrame
      isVisible={isVisible}
      onClose={onClose}
      title={car ? strings.UPDATE_CAR : strings.ADD_NEW_CAR}
    >
      <View style={styles.form}>
        <GarageCarForm isForGarage edited={car} onCancel={onClose} onSearch={onClose} />
      </View>
    </ModalFrame>
  );
}

const useStyles = createStyles(() => ({
  form: { paddingHorizontal: grw(16), paddingBottom: grw(16) },
}));
