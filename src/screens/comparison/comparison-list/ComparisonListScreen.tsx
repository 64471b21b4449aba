/*
 * Keeps the two car slots above a scrolling list of their attributes and lets either car be
 * replaced on the spot. `useComparison` owns the rows and the phase of the request; the screen
 * adds which slot is being picked and whether the picker is being prepared. A press on a slot goes
 * through `prepare` to the picker, and a saved car goes through `carSaved`, which compares again
 * if both cars are valid.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { LoadingModal } from '@/components/dialogs/Loading';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { Screen } from '@/components/layout/Screen';
import { useBottomInset } from '@/components/layout/useSafeArea';
import { COLORS, grw } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';

import { CompareCarPickerModal } from '../picker/CompareCarPickerModal';
import { ComparisonSlots, type CarNumber } from '../slots/ComparisonSlots';
import { AttributeRow, OptionsRow } from './ComparedRows';
import { carPicture, isOptionsRow, listedRows, shareOf } from './rows';
import { useComparison } from './useComparison';

/** Two cars side by side, attribute by attribute. */
export function ComparisonListScreen({ route }: ScreenProps<'ComparisonList'>) {
  const styles = useStyles();
  const strings = useStrings();
  const bottom = useBottomInset();
  // A comparison that is run again keeps its old rows during 'busy', so they stay in view under
  // the loading modal. 'failed' and 'missing' come with no rows.
  const { rows, phase, compare, prepare, carSaved } = useComparison(route.params);
  // The two cars serve the shared sentence here, which therefore names a newly saved car even
  // before its rows arrive.
  const first = useAppSelector((state) => state.comparison.firstCar);
  const second = useAppSelector((state) => state.comparison.secondCar);
  const [chosen, setChosen] = useState<CarNumber | null>(null);
  const [isPreparing, setPreparing] = useState(false);

  async function openPicker(car: CarNumber) {
    setPreparing(true);
    // Has to finish before the picker opens: for a comparison from a link it may first put the two
    // cars into the store, and the picker's form copies its slot from there when it mounts.
    const isReady = await prepare();
    setPreparing(false);
    if (isReady) setChosen(car);
  }

  // The row about the cars is left out here but still feeds the slots, the pictures and the
  // sharing through `rows`. If it is the sole row, the page can be shared and yet shows the
  // notice.
  const listed = listedRows(rows);
  const comparisonID = route.params?.comparisonID;
  return (
    <Screen
      title={strings.COMPARE_ACTION}
      isArrow
      hasShare={rows.length > 0}
      {...shareOf({ rows, first, second, comparisonID }, strings)}
      isScrolling={false}
      overlay={
        <>
          <CompareCarPickerModal
            isVisible={chosen !== null}
            carNumber={chosen}
            onClose={(hasSaved) => {
              // Each way of closing clears the slot, but a cancel starts no request. The picker
              // has stored the car before it calls this, so `carSaved` finds the new one.
              setChosen(null);
              if (hasSaved) carSaved();
            }}
          />
          <LoadingModal isVisible={phase === 'busy' || isPreparing} />
        </>
      }
    >
      <View style={styles.cars}>
        <ComparisonSlots
          onPress={(car) => void openPicker(car)}
          compared={rows[0]}
          pictures={{ First: carPicture(rows, 'First'), Second: carPicture(rows, 'Second') }}
          hasPencils
        />
      </View>
      {listed.length > 0 ? (
        <ScrollView contentContainerStyle={{ paddingBottom: bottom + grw(24) }}>
          {listed.map((row, index) =>
            isOptionsRow(row) ? <OptionsRow key={index} row={row} /> : <AttributeRow key={index} row={row} />,
          )}
        </ScrollView>
      ) : (
        <View style={styles.notice}>
          {phase === 'failed' && <FailedNotice onRetry={compare} />}
          {(phase === 'missing' || phase === 'shown') && <RecordNotFoundText />}
        </View>
      )}
    </Screen>
  );
}

/**
 * `notice` fills the height left under the slots, which centres its text there; it stays empty
 * while the first rows are loading.
 */
const useStyles = createStyles(() => ({
  // Stays in view above the rows.
  cars: { paddingTop: grw(12), paddingBottom: grw(8), borderBottomWidth: 1, borderColor: COLORS.LINE },
  notice: { flex: 1, justifyContent: 'center' },
}));
