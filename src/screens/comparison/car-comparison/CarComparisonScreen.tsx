/*
 * Lets the user fill two slots with cars and opens the result of comparing them. The cars live in
 * the store: the picker modal writes them there, and a press on the compare button reads them
 * back, checks both and sends the request. The catalogue load starts on mount and feeds both the
 * banners and the picker, so a press on a slot waits for it if it hasn't arrived. The screen
 * itself holds just the slot being picked and the open or busy flags.
 */
import { useEffect, useState } from 'react';

import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingModal } from '@/components/dialogs/Loading';
import { Screen } from '@/components/layout/Screen';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { BannerRoom } from '@/components/media/BannerRoom';
import { grw, SHARE_ICON_URL } from '@/data/constants';
import { openBanner } from '@/data/links';
import { currentRoute, navigate } from '@/data/navigation';
import { store } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';
import { compareCars, validComparison } from '@/data/utils/comparison';

import { loadCatalogue } from '../catalogue';
import { CompareCarPickerModal } from '../picker/CompareCarPickerModal';
import { compareRequest } from '../request';
import { ComparisonSlots, type CarNumber } from '../slots/ComparisonSlots';
import { ElectricNoteModal } from './ElectricNoteModal';

/** Fetches the comparison of the chosen cars; nothing after a failure, whose message is already shown. */
async function compareChosen() {
  // Read from the store at the moment of the call, so the request carries the cars as they are
  // then.
  const { comparison, login } = store.getState();
  const { firstCar, secondCar } = comparison;
  const body = compareRequest(firstCar, secondCar, login.loginUser?.UserID);
  // A rejected request becomes undefined and then ends like an answer without an array, which
  // leaves the caller one test. An empty array still counts as a result.
  const answer = await compareCars(body).catch(() => undefined);
  return Array.isArray(answer?.data) ? answer.data : undefined;
}

/** Chooses two electric cars to compare. */
export function CarComparisonScreen() {
  const styles = useStyles();
  const strings = useStrings();
  // Null keeps the picker closed; a number both opens it and tells it which slot to fill.
  const [chosen, setChosen] = useState<CarNumber | null>(null);
  const [isNoteOpen, setNoteOpen] = useState(true);
  const [isBusy, setBusy] = useState(false);
  // `void` makes the effect return undefined, since React would take a returned promise for a
  // cleanup function.
  useEffect(() => void loadCatalogue(), []);

  async function openPicker(car: CarNumber) {
    // A press while the load from the mount is still running joins that request, because
    // `loadCatalogue` hands out the pending one.
    if (!store.getState().comparison.catalogue) {
      setBusy(true);
      const catalogue = await loadCatalogue();
      setBusy(false);
      // Without a catalogue the picker would have no makes to offer, so it stays closed.
      if (!catalogue) return;
    }
    setChosen(car);
  }

  async function compare() {
    const { firstCar, secondCar } = store.getState().comparison;
    if (!validComparison(firstCar) || !validComparison(secondCar)) return showToast(strings.SELECT_TWO_CARS);
    setBusy(true);
    // The key is taken before the wait and compared after it, so a user who goes back during the
    // request isn't pushed on to the result.
    const from = currentRoute()?.key;
    const rows = await compareChosen();
    setBusy(false);
    // The screen may have been left meanwhile.
    if (rows && currentRoute()?.key === from) navigate('ComparisonList', { featuresArray: rows });
  }

  return (
    <Screen
      title={strings.COMPARE_ACTION}
      isArrow
      hasShare
      baseURL={SHARE_ICON_URL.COMPARISON}
      description={strings.COMPARISON_INVITATION}
      style={styles.content}
      footer={<AppButton kind="main" label={strings.COMPARE} onPress={() => void compare()} />}
      overlay={
        <>
          <CompareCarPickerModal
            isVisible={chosen !== null}
            carNumber={chosen}
            onClose={() => setChosen(null)}
          />
          <LoadingModal isVisible={isBusy} />
          <ElectricNoteModal isVisible={isNoteOpen} onClose={() => setNoteOpen(false)} />
        </>
      }
    >
      <Banners />
      <View style={styles.slots}>
        <ComparisonSlots isLarge onPress={(car) => void openPicker(car)} />
      </View>
    </Screen>
  );
}

function Banners() {
  const meta = useAppSelector((state) => state.comparison.catalogue);
  if (!meta) return <BannerRoom />;
  // Two or more banners go in as an array, a single one as the object itself, and none as
  // undefined.
  const banners = meta.BannerSliders ?? [];
  return (
    <BannerCarousel
      data={banners.length > 1 ? banners : banners[0]}
      timer={meta.SliderSpeed}
      onPress={openBanner}
    />
  );
}

const useStyles = createStyles(() => ({
  content: { paddingVertical: grw(16), gap: grw(20) },
  slots: { flexGrow: 1, justifyContent: 'center' },
}));
