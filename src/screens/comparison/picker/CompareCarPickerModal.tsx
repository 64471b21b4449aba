/*
 * Lets the user build the car of one slot in a dialog and stores it when it is complete. The form
 * edits a working copy: `choose` turns each selection into the next copy, and `pickFields` derives
 * from it which fields to show and what they offer. The store isn't touched until the add button,
 * so a cancel needs no undoing. One `PickerModal` serves the fields in turn, told by `list.kind`
 * which options to show.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { createStyles, Row, useDirection, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ModalFrame } from '@/components/dialogs/ModalFrame';
import { PickerField } from '@/components/inputs/PickerField';
import { PickerModal } from '@/components/pickers/PickerModal';
import { grw, PICKER_ID, type PickerID } from '@/data/constants';
import { store } from '@/data/store';
import { setComparison } from '@/data/store/comparison';
import { useAppSelector } from '@/data/store/hooks';
import { missingFieldsToast } from '@/data/toast';
import { validComparison } from '@/data/utils/comparison';

import type { CarNumber } from '../slots/ComparisonSlots';
import { choose, copyPick, pickFields } from './carPick';

type Props = {
  isVisible: boolean;
  /**
   * Null while no slot is being picked.
   */
  carNumber: CarNumber | null;
  /** `hasSaved`: the slot holds the car that was chosen. */
  onClose: (hasSaved: boolean) => void;
};

/** Chooses the car of one slot, step by step. */
export function CompareCarPickerModal({ isVisible, carNumber, onClose }: Props) {
  const strings = useStrings();
  // Dismissing the frame counts as a cancel. Any number but 1, and null too, maps to the second
  // slot, so a caller must pass the slot whenever it shows the modal.
  return (
    <ModalFrame isVisible={isVisible} onClose={() => onClose(false)} title={strings.ADDING_CAR}>
      <CarForm field={carNumber === 1 ? 'firstCar' : 'secondCar'} onClose={onClose} />
    </ModalFrame>
  );
}

/**
 * `field` names the slot both when it is read from the state and when it is written back.
 */
type FormProps = Pick<Props, 'onClose'> & { field: 'firstCar' | 'secondCar' };

/** Starts from the slot's car each time the picker opens. */
function CarForm({ field, onClose }: FormProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const saved = useAppSelector((state) => state.comparison[field]);
  const meta = useAppSelector((state) => state.comparison.catalogue);
  // The fallback stands outside the selector, which would otherwise return a new array each time
  // and cause needless renders.
  const years = useAppSelector((state) => state.meta.years) ?? [];
  // The initialiser runs once per mount, so a later change of the stored car doesn't overwrite
  // choices in progress.
  const [pick, setPick] = useState(() => copyPick(saved));
  // The kind outlives the closing of the list, so its options don't change while it goes away.
  const [list, setList] = useState({ kind: PICKER_ID.MAKE as PickerID, isOpen: false });
  // Empty fields are marked only after a failed attempt to add; each mark goes once its field has
  // a text.
  const [isTried, setTried] = useState(false);

  // Derived anew on each render instead of being kept as state, so the fields can't fall out of
  // step with the pick.
  const fields = pickFields(pick, meta, isArabic);

  const closeList = () => setList({ ...list, isOpen: false });

  function add() {
    if (!validComparison(pick)) {
      setTried(true);
      return missingFieldsToast();
    }
    // Stored before `onClose`, because the comparison list reads the cars from the store in its
    // close handler.
    store.dispatch(setComparison({ [field]: pick }));
    onClose(true);
  }

  // The key on `PickerModal` mounts a fresh one for another kind, so nothing it holds for makes
  // carries over to years.
  return (
    <View style={styles.form}>
      {fields.map(({ kind, label, text, isEnabled }) => (
        <PickerField
          key={kind}
          required
          label={strings[label]}
          text={text}
          disabled={!isEnabled}
          error={isTried && !text && strings.FIELD_REQUIRED}
          onPress={() => setList({ kind, isOpen: true })}
        />
      ))}
      <Row gap={12} style={styles.buttons}>
        <AppButton kind="quiet" label={strings.CANCEL} onPress={() => onClose(false)} style={styles.button} />
        <AppButton kind="main" label={strings.ADD} onPress={add} style={styles.button} />
      </Row>
      <PickerModal
        key={list.kind}
        isVisible={list.isOpen}
        kind={list.kind}
        options={fields.find(({ kind }) => kind === list.kind)?.options}
        onSelect={(option, kind) => {
          setPick(choose(pick, kind, option, meta, years));
          closeList();
        }}
        onClose={closeList}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  form: { paddingHorizontal: grw(16), paddingBottom: grw(16) },
  buttons: { marginTop: grw(16) },
  button: { flex: 1 },
}));
