/*
 * Leads from a drawing of the car to a priced list of parts. Pressing the drawing or editing a
 * chosen part opens an area in the picker, whose selections land in the list of chosen parts kept
 * by the damage hook. That list feeds the drawing, the summary and the price request. Removals
 * pass through a confirmation first, and a successful price check hands the answer to the listing
 * screen as route params.
 */
import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ConfirmationDialog } from '@/components/dialogs/ConfirmationDialog';
import { LoadingModal } from '@/components/dialogs/Loading';
import { SelectedCarBar } from '@/components/garage/SelectedCarBar';
import { Screen } from '@/components/layout/Screen';
import { checkPartsPrice } from '@/data/api/services/parts';
import { COLORS, grw } from '@/data/constants';
import { currentRoute, navigate, type ScreenProps } from '@/data/navigation';
import { useAppDispatch, useAppSelector } from '@/data/store/hooks';
import { setPartsData } from '@/data/store/parts';
import { showToast } from '@/data/toast';
import type { DamagePointPart } from '@/data/types';

import { BodyPartsPickerModal } from './BodyPartsPickerModal';
import { without } from './choice';
import { ChosenParts } from './ChosenParts';
import { CarBodyDrawing } from './drawing/CarBodyDrawing';
import { useDamagedParts } from './useDamagedParts';

/** The user shows where the car is damaged, chooses the parts and asks what they cost. */
export function BodyPartsScreen({ route }: ScreenProps<'BodyParts'>) {
  // Not used here beyond passing it on to the listing, where it becomes the category for the cart.
  const category = route.params?.category;
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  const dispatch = useAppDispatch();
  const { selectedCar: car, UserRemainingCount } = useAppSelector((state) => state.parts);
  const damage = useDamagedParts();
  // area also controls the picker: it is mounted only while an area is open.
  const { chosen, setChosen, area } = damage;
  const [isPricing, setPricing] = useState(false);
  // Holds what the confirmation is about: one part, 'all', or undefined while the dialog is
  // closed. One value for both keeps the dialog from being open without a subject.
  const [removing, setRemoving] = useState<DamagePointPart | 'all'>();
  const scroll = useRef<ScrollView>(null);

  // Scrolls to the end because the chosen parts are the last thing in the content. With nothing
  // chosen the user stays at the drawing.
  function closeArea() {
    damage.closeArea();
    if (chosen.length) scroll.current?.scrollToEnd({ animated: true });
  }

  // The loading dialog covers the request. The button is disabled while nothing is chosen, so the
  // request carries at least one part.
  async function checkPrice() {
    setPricing(true);
    try {
      // The car's ids are undefined if no car is selected; the request is made all the same.
      const answer = await checkPartsPrice({
        BodyParts: chosen,
        GarageID: car?.GarageID,
        SeriesID: car?.SeriesID,
        MVSeriesID: car?.MVSeriesID,
      });
      if (answer) {
        // Stored before the error is looked at, so the remaining count shown in the footer is
        // updated even when the answer brings an error and no prices. An empty answer skips this
        // and the navigation.
        dispatch(setPartsData({ UserRemainingCount: answer.UserRemainingCount }));
        if (answer.Error) showToast(localName(answer.ErrorAr, answer.Error));
        // Navigate only if the user is still on this screen.
        else if (currentRoute()?.key === route.key)
          navigate('BodyPartsListing', {
            parts: answer.BodyParts,
            MainCategory: category,
            IsShowCart: answer.IsShowCart,
            PartPopup: answer.PartPopup ?? null,
          });
      }
    } catch {
      // Catches whatever the request or the handling of its answer throws, so the promise dropped
      // by the button's handler isn't left rejected.
      showToast(strings.SOMETHING_WENT_WRONG);
    }
    // Reached after success and after a caught failure alike, so the loading dialog doesn't stay
    // open.
    setPricing(false);
  }

  // Runs when the dialog is confirmed; cancelling only clears the subject and leaves the parts
  // alone.
  function remove() {
    if (!removing) return;
    // Either empties the list or replaces it with what without returns for this part. The drawing
    // and the summary both read chosen, so they change together.
    setChosen(removing === 'all' ? [] : without(removing, chosen));
    showToast(removing === 'all' ? strings.ALL_PARTS_REMOVED : strings.PART_REMOVED_SUCCESSFULLY);
    // Clearing the subject is what closes the dialog.
    setRemoving(undefined);
  }

  // Picks the dialog's texts only; what gets removed is decided from removing itself.
  const isAll = removing === 'all';
  return (
    <Screen
      isArrow
      title={strings.BODY_PARTS}
      scroll={{ ref: scroll }}
      style={styles.content}
      footer={
        <>
          <AppText size={12} align="center" color={COLORS.GRAY} style={styles.count}>
            {strings.REMAINING_BODY_PARTS_INQUIRIES} {UserRemainingCount}
          </AppText>
          <Row gap={12}>
            <AppButton
              kind="quiet"
              label={strings.CLEAR_ALL}
              disabled={!chosen.length}
              onPress={() => setRemoving('all')}
              style={styles.button}
            />
            <AppButton
              kind="main"
              label={strings.CHECK_PRICE}
              disabled={!chosen.length}
              onPress={() => void checkPrice()}
              style={styles.button}
            />
          </Row>
        </>
      }
      overlay={
        <>
          {area && (
            <BodyPartsPickerModal area={area} chosen={chosen} onSelect={damage.press} onClose={closeArea} />
          )}
          <ConfirmationDialog
            isVisible={!!removing}
            title={isAll ? strings.CLEAR_ALL : strings.REMOVE}
            question={isAll ? strings.ARE_YOU_SURE_DELETE_ALL_PARTS : strings.DELETE_ITEM}
            confirmLabel={isAll ? strings.CONFIRM : strings.REMOVE}
            onConfirm={remove}
            onClose={() => setRemoving(undefined)}
          />
          <LoadingModal isVisible={isPricing || damage.isOpening} />
        </>
      }
    >
      <SelectedCarBar disabled />
      <AppText size={13} color={COLORS.GRAY} style={styles.hint}>
        {strings.CLICK_ON_AREA_TO_ADD}
      </AppText>
      <CarBodyDrawing onPress={(DamagePointID) => void damage.openArea(DamagePointID)} chosen={chosen} />
      <ChosenParts
        parts={chosen}
        onEdit={(part) => void damage.openArea(part.DamagePointID, part)}
        onRemove={setRemoving}
      />
    </Screen>
  );
}

/**
 * Both footer buttons flex equally, so they share the row in halves whatever their labels' length.
 */
const useStyles = createStyles(() => ({
  content: { paddingTop: grw(8) },
  hint: { marginHorizontal: grw(16), marginTop: grw(12) },
  count: { marginBottom: grw(8) },
  button: { flex: 1 },
}));
