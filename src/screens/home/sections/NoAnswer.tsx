/*
 * Shows a failure notice with a retry button and tells a lost connection from other failures. The
 * store's `isLoading` drives both parts: during a reload the button is disabled and asks for
 * patience, and the connection is checked again whenever loading starts or ends.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { Icon } from '@/components/icons/Icon';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { checkInternet } from '@/data/utils/values';

import { reloadHome } from '../start/useRetry';
import { bannerRoom } from './Banners';

/** Shown in place of content that failed to load; the page also retries automatically. */
export function NoAnswer() {
  const styles = useStyles();
  const strings = useStrings();
  const isLoading = useAppSelector((state) => state.home.isLoading);
  // Starts as online, so the general message shows until the check has answered.
  const [isOffline, setOffline] = useState(false);
  useEffect(() => {
    // A check that itself fails counts as connected, so the offline message needs an actual
    // negative answer.
    void checkInternet()
      .catch(() => true)
      .then((isConnected) => setOffline(!isConnected));
  }, [isLoading]);
  // The minimum height and the bottom margin of 10 add up to `bannerRoom()`, the space that the
  // page reserves for this notice.
  return (
    <View style={[styles.notice, { minHeight: bannerRoom() - grw(10) }]} accessibilityRole="alert">
      <Icon name={isOffline ? 'globe' : 'refresh'} size={28} color={COLORS.PRIMARY} />
      <AppText size={14} weight="bold" align="center">
        {isOffline ? strings.CHECK_YOUR_INTERNET : strings.SOMETHING_WENT_WRONG}
      </AppText>
      <AppButton
        kind="secondary"
        label={isLoading ? strings.PLEASE_WAIT : strings.TRY_AGAIN}
        onPress={reloadHome}
        disabled={isLoading}
        style={styles.button}
      />
    </View>
  );
}

const useStyles = createStyles(() => ({
  notice: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(10),
    marginHorizontal: grw(16),
    marginBottom: grw(10),
    padding: grw(16),
    borderRadius: grw(12),
    backgroundColor: COLORS.SERVICE_BG,
  },
  button: { minWidth: grw(140), height: 44, paddingHorizontal: grw(24) },
}));
