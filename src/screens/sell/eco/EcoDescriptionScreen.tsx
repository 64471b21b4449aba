/*
 * Shows the introduction to a free ad and starts its steps. Opening the page empties the stored
 * draft; pressing Next turns the advice note on and then starts the 'eco' package. The banner
 * comes from the slider hook, which also serves the refresh, while the picture of the steps keeps
 * a loading state of its own.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useIsArabic, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { LoadingIndicator } from '@/components/dialogs/LoadingIndicator';
import { PackageIntro, usePackageSliders } from '@/components/selling/PackageIntro';
import { startPackage } from '@/components/selling/packages';
import { API, COLORS } from '@/data/constants';
import { store } from '@/data/store';
import { clearEcoDraft, setAdviceNote } from '@/data/store/ecoListing';
import { useAppSelector } from '@/data/store/hooks';
import { Picture } from '@/platform/picture';

import { ecoTitle } from '@/components/selling/ecoSteps';

/** Explains how a free ad is made; a new one starts here. */
export function EcoDescriptionScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const role = useAppSelector((state) => state.login.loginUser?.RoleID);
  const { SlidersData, load } = usePackageSliders('eco');
  // The empty list ties the clearing to mounting, not to each render. `void` makes the effect
  // return undefined, because React takes a returned value for a cleanup function.
  useEffect(() => void store.dispatch(clearEcoDraft()), []);

  function start() {
    // The gallery step shows its photo advice while this flag is true and sets it to false on
    // closing, so a start from here brings the advice back.
    store.dispatch(setAdviceNote(true));
    startPackage('eco');
  }

  return (
    <PackageIntro
      title={strings[ecoTitle(role)]}
      banner={SlidersData}
      onRefresh={load}
      footer={<AppButton kind="main" label={strings.NEXT} onPress={start} />}
    >
      <AppText size={18} weight="extraBold" align="center" accessibilityRole="header">
        {`${strings.ECO_FIRST_PAGE_TITLE} `}
        <AppText size={18} weight="extraBold" color={COLORS.RED}>
          {strings.FREE}
        </AppText>
      </AppText>
      <View style={styles.steps}>
        <StepsPicture />
      </View>
    </PackageIntro>
  );
}

function StepsPicture() {
  const isArabic = useIsArabic();
  const [isLoading, setLoading] = useState(true);
  // Serves success and failure alike: with `onLoad` alone the indicator would stay on after a
  // failed download.
  const settle = () => setLoading(false);
  return (
    <>
      {isLoading && <LoadingIndicator color={COLORS.PRIMARY_DARK} />}
      <Picture
        address={`${API.API_URL}logo/MobileApp/AI-Step-${isArabic ? 'Ar' : 'En'}.png`}
        fit="contain"
        onLoad={settle}
        onError={settle}
      />
    </>
  );
}

/**
 * The ratio gives the box its height before the picture has loaded: a width of 300 makes it about
 * 333 high.
 */
const useStyles = createStyles(() => ({
  steps: { width: '100%', aspectRatio: 0.9, justifyContent: 'center' },
}));
