/*
 * Frames a car's summary with a row of buttons for its services, editing and deleting. It changes
 * no data itself: each press goes straight to a callback, so asking before a delete is up to the
 * parent. The buttons share their icon size and layout through `Action`.
 */
import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import type { GarageCar } from '@/data/types';

import { CarSummary } from './CarSummary';

type Props = {
  car: GarageCar;
  /**
   * Run by the button labelled as services, despite its name.
   */
  onSearch: () => void;
  onEdit: () => void;
  onDelete: () => void;
};

export function GarageCarCard({ car, onSearch, onEdit, onDelete }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.card} testID="garage-car">
      <CarSummary car={car} />
      <Row gap={8} style={styles.actions}>
        <Action
          kind="quiet"
          icon="grid"
          borderColor={COLORS.GOLDEN_F9AE17}
          label={strings.SERVICES}
          onPress={onSearch}
        />
        <Action kind="quiet" icon="edit" label={strings.EDIT} onPress={onEdit} />
        <Action kind="danger" icon="trash" color={COLORS.RED} label={strings.DELETE} onPress={onDelete} />
      </Row>
    </View>
  );
}

/**
 * Takes from the button's props just what differs between the actions.
 */
type ActionProps = Pick<AppButtonProps, 'kind' | 'label' | 'borderColor' | 'onPress'> & {
  icon: IconName;
  color?: string;
};

/**
 * `color` tints the icon alone, so the delete button passes red besides its `danger` kind. The
 * spread comes first, which lets the icon and styles set here win.
 */
function Action({ icon, color = COLORS.BLACK, ...button }: ActionProps) {
  const styles = useStyles();
  return (
    <AppButton
      {...button}
      icon={<Icon name={icon} size={16} color={color} />}
      iconStyle={styles.icon}
      style={styles.action}
    />
  );
}

/**
 * `flex: 1` gives the three actions equal widths, while their height is a plain 44, outside `grw`.
 */
const useStyles = createStyles(() => ({
  card: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: grw(12) },
  actions: { padding: grw(12), borderTopWidth: 1, borderColor: COLORS.LINE },
  action: { flex: 1, height: 44 },
  icon: { marginHorizontal: grw(4) },
}));
