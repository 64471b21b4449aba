import { View } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { AppButton, type AppButtonProps } from '@/components/buttons/AppButton';
import { Icon, type IconName } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import type { GarageCar } from '@/data/types';

import { CarSummary } from './CarSummary';

type Props = {
  item: GarageCar;
  onSearchPress: () => void;
  onEditPress: () => void;
  onDeletePress: () => void;
};

export function GarageCarCard({ item, onSearchPress, onEditPress, onDeletePress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.card} testID="garage-car">
      <CarSummary item={item} />
      <Row gap={8} style={styles.actions}>
        <Action
          kind="quiet"
          icon="grid"
          borderColor={COLORS.GOLDEN_F9AE17}
          label={strings.SERVICES}
          onPress={onSearchPress}
        />
        <Action kind="quiet" icon="edit" label={strings.EDIT} onPress={onEditPress} />
        <Action
          kind="danger"
          icon="trash"
          color={COLORS.RED}
          label={strings.DELETE}
          onPress={onDeletePress}
        />
      </Row>
    </View>
  );
}

type ActionProps = Pick<AppButtonProps, 'kind' | 'label' | 'borderColor' | 'onPress'> & {
  icon: IconName;
  color?: string;
};

function Action({ icon, color = COLORS.BLACK, ...button }: ActionProps) {
  const styles = useStyles();
  return (
    <AppButton
      {...button}
      vectorIcon={<Icon name={icon} size={16} color={color} />}
      vectorIconStyle={styles.icon}
      style={styles.action}
    />
  );
}

const useStyles = createStyles(() => ({
  card: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: grw(12) },
  actions: { padding: grw(12), borderTopWidth: 1, borderColor: COLORS.LINE },
  action: { flex: 1, height: 44 },
  icon: { marginHorizontal: grw(4) },
}));
