/*
 * Lets the user pick a width, height and diameter and searches for tyres of that size. The known
 * sizes come from the store; tyreSizes narrows them to the options of each field and works out the
 * next choice after every pick. A search sends the three numbers and then opens TyresListing with
 * the cart flag and the popup. The tyres themselves are not passed along, as that screen reads
 * them from the store.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingModal } from '@/components/dialogs/Loading';
import { ListField } from '@/components/forms/ListField';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Screen } from '@/components/layout/Screen';
import { getTyres, getTyresMeta } from '@/data/api/services/parts';
import { useAnswerFor } from '@/data/api/useAnswerFor';
import { COLORS, grw, IMAGE_SLIDER_ID, PICKER_ID } from '@/data/constants';
import { openBanner } from '@/data/links';
import { currentRoute, goBack, navigate, type ScreenProps } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { missingFieldsToast, showToast } from '@/data/toast';
import type { TyreSize } from '@/data/types';

import { ShopBanners } from '../ShopBanners';
import { TyrePicture } from './TyrePicture';
import { chooseHeight, chooseWidth, diameters, heights, noTyre, widths } from './tyreSizes';

/** Finds tyres by the three numbers on their side. */
export function TyresDetailScreen({ route }: ScreenProps<'TyresDetail'>) {
  const { headerName, category } = route.params ?? {};
  const styles = useStyles();
  const strings = useStrings();
  const {
    TiresData: sizes = [],
    BannerSliders,
    SliderSpeed,
  } = useAppSelector((state) => state.parts.tyresMeta);
  const catalogue = useAnswerFor('tyres', getTyresMeta);
  // Only a load with no sizes in the store blocks the form. While sizes are at hand, it stays
  // usable during a reload, and a failed reload shows no notice.
  const isWaiting = catalogue.isLoading && !sizes.length;
  const [isSearching, setSearching] = useState(false);
  const [choice, setChoice] = useState(noTyre);
  // Set by the first search with a gap and not reset afterwards. From then on a field is marked
  // whenever it has no value, so each mark goes as its field is filled and returns if a new width
  // clears it.
  const [isTried, setRequiredActive] = useState(false);

  // One entry for each picker, in the order they must be filled: height waits for a width, and
  // diameter for both. Each choose returns the complete next choice, which replaces the old one.
  const fields = [
    {
      label: strings.WIDTH,
      value: choice.width?.TireWidth,
      isReady: !isWaiting,
      kind: PICKER_ID.WIDTH,
      options: widths(sizes),
      // May change all three fields. If only 175/70/13 has width 175, picking 175 fills in 70 and
      // 13 as well; a width with several sizes clears the other two.
      choose: (row: TyreSize) => chooseWidth(sizes, choice, row),
    },
    {
      label: strings.HEIGHT,
      value: choice.height?.TireHeight,
      isReady: !!choice.width,
      kind: PICKER_ID.HEIGHT,
      options: heights(sizes, choice),
      choose: (row: TyreSize) => chooseHeight(sizes, choice, row),
    },
    {
      label: strings.DIAMETER,
      value: choice.diameter?.TireDiameter,
      isReady: !!choice.width && !!choice.height,
      kind: PICKER_ID.DIAMETER,
      options: diameters(sizes, choice),
      // Nothing depends on the diameter, so the rest of the choice stays.
      choose: (row: TyreSize) => ({ ...choice, diameter: row }),
    },
  ];

  async function search() {
    const { width, height, diameter } = choice;
    // Stops before the loading modal is raised, so this early return has nothing to undo.
    if (!width || !height || !diameter) {
      setRequiredActive(true);
      return missingFieldsToast();
    }
    setSearching(true);
    // Remembered before the wait, since the user may have left by the time the answer arrives.
    const from = currentRoute()?.key;
    try {
      const answer = await getTyres({
        TireWidth: width.TireWidth,
        TireHeight: height.TireHeight,
        TireDiameter: diameter.TireDiameter,
      });
      // Navigate only if the user is still on this screen.
      if (answer && currentRoute()?.key === from) {
        // A popup left out of the answer becomes null.
        const { IsShowCart, PartPopup = null } = answer;
        navigate('TyresListing', { category, IsShowCart, PartPopup });
      }
    } catch {
      // Any error thrown in the block ends here with the same message as an empty result, a failed
      // request included.
      showToast(strings.NO_RECORD_FOUND);
    }
    // Reached after success and failure alike because the catch doesn't rethrow; otherwise the
    // modal would stay over the screen.
    setSearching(false);
  }

  return (
    <Screen
      isArrow
      isNarrow
      title={headerName ?? strings.TYRES}
      overlay={<LoadingModal isVisible={isSearching} />}
      footer={
        <Row gap={8}>
          <AppButton kind="quiet" label={strings.BACK} onPress={goBack} style={styles.button} />
          <AppButton kind="main" label={strings.SEARCH} onPress={() => void search()} style={styles.button} />
        </Row>
      }
    >
      <ShopBanners
        banners={BannerSliders}
        isLoading={catalogue.isLoading}
        timer={SliderSpeed}
        imageSliderID={IMAGE_SLIDER_ID.TYRES_BANNER}
        onPress={openBanner}
      />
      <View style={styles.form}>
        <AppText size={16} weight="bold" color={COLORS.GRAY} style={styles.heading}>
          {strings.TYRES_DETAILS}
        </AppText>
        <View style={styles.picture}>
          <TyrePicture />
        </View>
        {catalogue.hasFailed && !sizes.length && <FailedNotice onRetry={catalogue.retry} />}
        {fields.map(({ kind, label, value, isReady, options, choose }) => (
          <ListField
            key={kind}
            required
            label={label}
            kind={kind}
            options={options}
            names={[value?.toString(), value?.toString()]}
            onChoose={(row) => setChoice(choose(row))}
            disabled={!isReady}
            icon={
              kind === PICKER_ID.WIDTH &&
              isWaiting && <ActivityIndicator size="small" color={COLORS.PRIMARY} />
            }
            error={isTried && value === undefined}
          />
        ))}
      </View>
    </Screen>
  );
}

const useStyles = createStyles(() => ({
  form: { paddingHorizontal: grw(16), paddingTop: grw(8) },
  heading: { paddingBottom: grw(8), borderBottomWidth: 1, borderColor: COLORS.LINE },
  picture: { paddingVertical: grw(16) },
  button: { flex: 1 },
}));
