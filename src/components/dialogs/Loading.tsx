import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { COLORS, grh, grw, hp, wp } from '@/data/constants';
import { pressBack } from '@/platform/hardwareBack';

import { LoadingIndicator } from './LoadingIndicator';
import { ModalLayer } from './ModalLayer';

type LoadingModalProps = {
  showLoadingModal?: boolean;
  /** Draws a layer over the screen instead of a modal; shown for as long as it is drawn. */
  IsPhotos?: boolean | number;
  /** With `IsPhotos`: lighter and wider, for use inside a card. */
  forWorkShop?: boolean;
};

/** A "Please wait" card. Only its caller closes it; the system's back leaves the screen below. */
export function LoadingModal({ showLoadingModal, IsPhotos, forWorkShop }: LoadingModalProps) {
  const styles = useStyles();
  const strings = useStrings();
  if (IsPhotos === true || IsPhotos === 1)
    return (
      <View style={[styles.overlay, forWorkShop && styles.workShop]}>
        <WaitCard />
      </View>
    );
  return (
    <ModalLayer
      isVisible={!!showLoadingModal}
      isLoading
      isBackPassing
      label={strings.PLEASE_WAIT}
      style={styles.center}
    >
      <WaitCard isLeavable />
    </ModalLayer>
  );
}

/** After this many milliseconds the card shows a Back button. */
const LONG = 6000;

function WaitCard({ isLeavable }: { isLeavable?: boolean }) {
  const styles = useStyles();
  const strings = useStrings();
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), LONG);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.card} accessibilityLiveRegion="polite">
      <LoadingIndicator size="large" color={COLORS.PRIMARY_DARK} />
      <AppText size={13} weight="bold" align="center">
        {strings.PLEASE_WAIT}...
      </AppText>
      {isLeavable && isLong && <AppButton kind="quiet" label={strings.BACK} onPress={pressBack} />}
    </View>
  );
}

const useStyles = createStyles(() => ({
  overlay: {
    position: 'absolute',
    top: 0,
    zIndex: 1000,
    width: wp(100),
    height: hp(100),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.BACKDROP,
  },
  workShop: { width: wp(111), backgroundColor: 'rgba(0,0,0,0.2)' },
  center: { alignItems: 'center' },
  card: {
    minWidth: grw(132),
    gap: grh(12),
    padding: grw(20),
    borderRadius: 16,
    backgroundColor: COLORS.WHITE,
  },
}));
