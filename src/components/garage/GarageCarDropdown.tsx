/*
 * Draws the list of cars over the bar that opened it, along with the name and the button that the
 * bar shows too. The cars and the selection are read from the store, and a choice is written back
 * with `setSelectedCar`. Keeping or adding a car is left to the parent through callbacks. Each of
 * these actions closes the list first.
 */
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalLayer } from '@/components/dialogs/ModalLayer';
import type { useAnchor } from '@/components/dialogs/useAnchor';
import { Icon } from '@/components/icons';
import { COLORS, grw, hp } from '@/data/constants';
import { isSameCar, setSelectedCar } from '@/data/api/services/garage';
import { useAppSelector } from '@/data/store/hooks';
import type { GarageCar } from '@/data/types';
import { isFlagSet, textOf } from '@/data/utils/values';

/** `place` is that of the bar, which the list covers. */
type GarageCarDropdownProps = Pick<ReturnType<typeof useAnchor>, 'isOpen' | 'place' | 'close'> & {
  /** A searched car shall stay in the garage. */
  onKeep: (car: GarageCar) => void;
  onAdd: () => void;
};

/** The cars of the garage and the one that was searched for last. */
export function GarageCarDropdown(props: GarageCarDropdownProps) {
  // `place` positions the panel inside the full layer, so it must be measured before the list is
  // shown.
  const { isOpen, place, close, onKeep, onAdd } = props;
  const styles = useStyles();
  const strings = useStrings();
  const { garageCars, selectedCar } = useAppSelector((state) => state.parts);

  // Closes the list even if the pressed car is the selected one already.
  function select(car: GarageCar) {
    close();
    setSelectedCar(car);
  }
  // Builds a handler instead of running one, so it can be given straight to `onPress`. Closing
  // first keeps the list from lying open together with the dialog that `next` may open.
  const closeAnd = (next: () => void) => () => {
    close();
    next();
  };
  return (
    <ModalLayer
      isVisible={isOpen}
      onClose={close}
      closeOnBackdrop
      backdropColor="transparent"
      label={strings.MY_CARS}
    >
      <View style={[styles.panel, { left: place.left, top: place.top, width: place.width }]}>
        <Row align="flex-start">
          <Pressable
            onPress={close}
            accessibilityRole="button"
            accessibilityLabel={strings.CLOSE}
            style={styles.chevron}
          >
            <Icon name="chevronUp" size={18} color={COLORS.PRIMARY} />
          </Pressable>
          <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.cars}>
            {garageCars.map((car) => {
              // Compared by `GarageID`, not by object: the selected car may be another object than
              // its entry in the list, as when it comes from a server's answer.
              const isSelected = isSameCar(car.GarageID, selectedCar?.GarageID);
              // The name and the keep button are siblings, so pressing the button does not also
              // select the car.
              return (
                <Row key={car.GarageID}>
                  <Pressable
                    onPress={() => select(car)}
                    accessibilityRole="radio"
                    aria-checked={isSelected}
                    style={({ pressed }) => [styles.car, pressed && styles.pressed]}
                  >
                    <CarName car={car} color={isSelected ? COLORS.PRIMARY : COLORS.BLACK} />
                    {isSelected && <Icon name="check" size={16} color={COLORS.PRIMARY} />}
                  </Pressable>
                  {!isFlagSet(car.IsShowGarage) && <KeepButton onPress={closeAnd(() => onKeep(car))} />}
                </Row>
              );
            })}
          </ScrollView>
        </Row>
        <AddNewCarFooter onPress={closeAnd(onAdd)} />
      </View>
    </ModalLayer>
  );
}

/**
 * Without a car or a title the general caption stands in. Capitals are applied after that choice,
 * so both look alike. A long title shrinks to one line and leaves room for what stands beside it.
 */
export const CarName = ({ car, color = COLORS.PRIMARY_DARK }: { car: GarageCar | null; color?: string }) => {
  const strings = useStrings();
  return (
    <AppText size={14} weight="bold" color={color} numberOfLines={1} style={{ flexShrink: 1 }}>
      {(textOf(car?.CarTitle) || strings.MY_CARS).toUpperCase()}
    </AppText>
  );
};

/** Beside a car that isn't in the garage yet. */
export function KeepButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.keep}>
      <IconButton
        icon="plusCircle"
        size={20}
        color={COLORS.RED}
        label={strings.ADD_TO_GARAGE}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * Stands below the scrolled list, not in it, and so stays in reach however many cars there are.
 */
function AddNewCarFooter({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.footer, pressed && styles.pressed]}
    >
      <Icon name="plus" size={18} color={COLORS.RED} />
      <AppText size={13} weight="bold" color={COLORS.RED}>
        {strings.ADD_NEW_CAR}
      </AppText>
    </Pressable>
  );
}

/**
 * Both the least height of a row and the unit of the list's greatest height. The two must stay
 * equal, or the list no longer ends in the middle of a row.
 */
const ROW = 44;

/**
 * If `hp(40)` gives 400, nine whole rows would fit (400 / 44 is 9.09), so the list ends at 8.5
 * rows, which is 374.
 */
const useStyles = createStyles((d) => ({
  panel: {
    position: 'absolute',
    borderWidth: 1,
    borderColor: COLORS.PRIMARY,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 2px 8px rgba(0,0,0,0.15)',
    overflow: 'hidden',
  },
  chevron: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  // Half a row shows that there are more.
  cars: { flex: 1, maxHeight: (Math.floor(hp(40) / ROW) - 0.5) * ROW },
  car: { flex: 1, flexDirection: d.row, alignItems: 'center', gap: grw(8), minHeight: ROW },
  pressed: { opacity: 0.6 },
  keep: { marginHorizontal: grw(14) },
  footer: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(12),
    minHeight: 48,
    paddingHorizontal: 13,
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
}));
