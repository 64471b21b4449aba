/*
 * Shows the selected car and opens everything that can be done about it: the list of cars, the
 * question whether to keep one, and the form for a new one. The list reports back through
 * callbacks, and the state here decides which dialog follows. The selection itself is read from
 * the store, so a choice made in the list appears in the bar without a callback.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { createStyles } from '@/components/base';
import { useAnchor } from '@/components/dialogs/useAnchor';
import { Icon } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';
import { isSignedIn } from '@/data/navigation/signInGate';
import { useAppSelector } from '@/data/store/hooks';
import type { GarageCar } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { AddCarModal } from './AddCarModal';
import { CarName, GarageCarDropdown, KeepButton } from './GarageCarDropdown';
import { signInForGarage } from './GarageCarForm';
import { KeepCarDialog } from './KeepCarDialog';

type SelectedCarBarProps = {
  /** Only names the car. */
  disabled?: boolean;
};

/** The car that the garage's services and the shop work for; a press lists the others and adds new ones. */
export function SelectedCarBar({ disabled = false }: SelectedCarBarProps) {
  const styles = useStyles();
  const car = useAppSelector((state) => state.parts.selectedCar);
  // `field` marks the view to be measured and `open` starts the list. The rest holds `isOpen`,
  // `place` and `close`, which the dropdown takes as they are.
  const { field, open, ...list } = useAnchor();
  const [isAdding, setAdding] = useState(false);
  // Holds the car and not just a flag, since the question may concern the selected car or another
  // one from the list. Undefined closes the dialog.
  const [keeping, setKeeping] = useState<GarageCar>();

  // Must stay below the hooks, so that their order remains the same when `disabled` changes.
  if (disabled)
    return (
      <View style={[styles.bar, styles.readOnly]}>
        <CarName car={car} />
      </View>
    );
  return (
    <>
      <View ref={field} style={styles.bar}>
        <Pressable
          onPress={open}
          accessibilityRole="button"
          aria-expanded={list.isOpen}
          testID="selected-car"
          style={({ pressed }) => [styles.opener, pressed && styles.pressed]}
        >
          <View style={styles.chevron}>
            <Icon name="chevronDown" size={18} color={COLORS.PRIMARY} />
          </View>
          <View style={styles.name}>
            <CarName car={car} />
          </View>
        </Pressable>
        {car && !isFlagSet(car.IsShowGarage) && <KeepButton onPress={() => setKeeping(car)} />}
      </View>
      <GarageCarDropdown
        {...list}
        onKeep={setKeeping}
        onAdd={() => (isSignedIn() ? setAdding(true) : signInForGarage())}
      />
      <KeepCarDialog car={keeping} onClose={() => setKeeping(undefined)} />
      <AddCarModal isVisible={isAdding} onClose={() => setAdding(false)} />
    </>
  );
}

/**
 * The chevron is as wide as the one in the dropdown, so the two line up when the list covers the
 * bar.
 */
const useStyles = createStyles((d) => ({
  bar: {
    flexDirection: d.row,
    alignItems: 'center',
    minHeight: 48,
    marginHorizontal: grw(16),
    borderWidth: 1,
    borderColor: COLORS.PRIMARY,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  readOnly: {
    paddingHorizontal: grw(16),
    borderColor: COLORS.PRIMARY_LIGHT,
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  opener: { flex: 1, flexDirection: d.row, alignItems: 'center', minHeight: 44 },
  pressed: { opacity: 0.6 },
  chevron: { width: 44, alignItems: 'center' },
  name: { flex: 1 },
}));
