/*
 * Shows one row of the cart and lets the user change its quantity by one or remove it. The two
 * steppers send their change through `changeQuantity`; the cross opens a dialog, and confirming
 * there runs `remove`. The state here says whether the dialog is open and whether a change of
 * quantity is under way. Quantity and price are read from `cartItem`, so the row shows new values
 * when its parent passes them in.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { Icon, ModalCrossIcon, type IconName } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { changeQuantity, removeFromCart } from '@/data/api/services/cart';
import { COLORS, grw } from '@/data/constants';
import { goBack } from '@/data/navigation';
import { store } from '@/data/store';
import { removeCartItem } from '@/data/store/cart';
import { showToast } from '@/data/toast';
import type { CartItem } from '@/data/types';
import { unitsText } from '@/data/utils/dinars';

import { PartTitle } from '../row/PartTitle';
import { rowUnits } from './totals';

export function CartItemRow({ cartItem }: { cartItem: CartItem }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // The description is shown when both languages have one; if either is missing, the line is left
  // out.
  const { CartItemID, PurchasedQuantity, PartDescription, PartDescriptionAr } = cartItem;
  const [isDeleteModal, setDeleteModal] = useState(false);
  // While true, both steppers are disabled and a spinner stands in for the number. A second press
  // therefore cannot send another change before the first has been answered.
  const [isChangingQuantity, setChangingQuantity] = useState(false);

  // Does not check the lower bound itself: the minus button is disabled at a quantity of 1, and
  // taking the last piece out goes through the cross.
  async function change(step: 1 | -1) {
    setChangingQuantity(true);
    try {
      await changeQuantity(cartItem, step);
    } catch {
      showToast(strings.SOMETHING_WENT_WRONG);
    }
    // Reached after success and failure alike, because the error is caught above. Otherwise a
    // failed request would leave the steppers disabled.
    setChangingQuantity(false);
  }

  // The request comes first and the store follows, so a row whose removal fails stays in the list.
  // The dialog closes in either case.
  async function remove() {
    try {
      if (await removeFromCart(CartItemID, false)) {
        showToast(strings.DELETED_SUCCESSFULLY);
        store.dispatch(removeCartItem(cartItem));
        // Reads the store afresh, as a dispatch has taken effect by the time it returns. When the
        // removed row was the last one, the screen is left instead of showing an empty cart.
        if (!store.getState().cart.cartItems.length) goBack();
      }
    } catch {
      showToast(strings.SOMETHING_WENT_WRONG);
    }
    setDeleteModal(false);
  }

  return (
    <View style={styles.card} testID="cart-row">
      {!!cartItem.ImgUrl && <CachedImage uri={cartItem.ImgUrl} style={styles.picture} />}
      <View style={styles.texts}>
        <Row justify="space-between" align="flex-start" gap={8}>
          <PartTitle
            name={[cartItem.PartNameAr, cartItem.PartName]}
            condition={[cartItem.ConditionAr, cartItem.Condition]}
          />
          <Pressable
            onPress={() => setDeleteModal(true)}
            accessibilityRole="button"
            accessibilityLabel={`${strings.REMOVE}: ${localName(cartItem.PartNameAr, cartItem.PartName) ?? ''}`}
            style={({ pressed }) => [styles.cross, pressed && { opacity: 0.6 }]}
          >
            <ModalCrossIcon width={14} height={14} color={COLORS.GRAY} />
          </Pressable>
        </Row>
        {!!PartDescription && !!PartDescriptionAr && (
          <AppText size={12} color={COLORS.GRAY}>
            {localName(PartDescriptionAr, PartDescription)}
          </AppText>
        )}
        <Row justify="space-between" gap={8}>
          <Row>
            <Step
              icon="minus"
              label={strings.ONE_FEWER}
              disabled={isChangingQuantity || PurchasedQuantity <= 1}
              isAtEnd={PurchasedQuantity <= 1}
              onPress={() => void change(-1)}
            />
            <View style={styles.quantity}>
              {isChangingQuantity ? (
                <ActivityIndicator size="small" color={COLORS.PRIMARY} />
              ) : (
                <AppText size={14} weight="bold" align="center" accessibilityLabel={strings.QUANTITY}>
                  {PurchasedQuantity}
                </AppText>
              )}
            </View>
            <Step
              icon="plus"
              label={strings.ONE_MORE}
              disabled={isChangingQuantity}
              onPress={() => void change(1)}
            />
          </Row>
          <AppText size={14} weight="extraBold" color={COLORS.RED}>
            {`${unitsText(rowUnits(cartItem))} ${strings.JOD}`}
          </AppText>
        </Row>
      </View>
      <ConfirmationDialog
        isVisible={isDeleteModal}
        title={strings.REMOVE}
        question={strings.DELETE_ITEM}
        confirmLabel={strings.REMOVE}
        onConfirm={remove}
        onClose={() => setDeleteModal(false)}
      />
    </View>
  );
}

type StepProps = {
  icon: IconName;
  label: string;
  disabled: boolean;
  /**
   * Greys the button at the lowest quantity. It is separate from `disabled`, which is also true
   * during a request, so the buttons do not turn grey for a moment on each change.
   */
  isAtEnd?: boolean;
  onPress: () => void;
};

/**
 * The outer element takes the touches and dims while pressed; the inner one draws the visible
 * button. Its look can thus change without changing the touch area.
 */
function Step({ icon, label, disabled, isAtEnd, onPress }: StepProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [styles.stepArea, pressed && { opacity: 0.6 }]}
    >
      <View style={[styles.step, isAtEnd && styles.atEnd]}>
        <Icon name={icon} size={16} color={isAtEnd ? COLORS.GRAY : COLORS.BLACK} />
      </View>
    </Pressable>
  );
}

/**
 * The cross has an icon of 14 with a padding of 15 on each side, which makes 44, the size of
 * `stepArea` too. Its equal negative margin takes the padding out of the layout again, so the
 * title beside it loses no room. Icon size and padding have to be changed together.
 */
const useStyles = createStyles((d) => ({
  card: {
    flexDirection: d.row,
    gap: grw(12),
    padding: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  picture: { width: grw(72), height: grw(72) },
  texts: { flex: 1, gap: grw(4) },
  // A full touch area in browsers too, where `hitSlop` has no effect.
  cross: { padding: 15, margin: -15 },
  quantity: { width: grw(32), alignItems: 'center' },
  stepArea: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  step: { padding: grw(6), borderRadius: grw(8), backgroundColor: '#F5F5F5' },
  atEnd: { backgroundColor: '#D8D8D8' },
}));
