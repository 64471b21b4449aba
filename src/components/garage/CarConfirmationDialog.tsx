import { AppText } from '@/components/base';
import { ConfirmationDialog, type ConfirmationDialogProps } from '@/components/dialogs/ConfirmationDialog';
import type { GarageCar } from '@/data/types';

type Props = Omit<ConfirmationDialogProps, 'isVisible' | 'children'> & { car?: GarageCar };

/** A question about a car of the garage, which it names; open while there is one. */
export const CarConfirmationDialog = ({ car, ...dialog }: Props) => (
  <ConfirmationDialog {...dialog} isVisible={!!car}>
    {!!car?.CarTitle && (
      <AppText size={13} weight="bold" align="center">
        {car.CarTitle}
      </AppText>
    )}
  </ConfirmationDialog>
);
