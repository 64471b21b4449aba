/*
 * Shows who is signed in, or a guest text, as a card at the top of the menu. All it shows of the
 * user comes from the store's `loginUser`, and a press goes through `openProfile`, which chooses
 * between the profile and the sign-in.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Artwork } from '@/components/icons/Artwork';
import { Icon } from '@/components/icons/Icon';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { displayName } from '@/data/utils/savedLogin';

import { openProfile } from './menuEntries';

export function ProfileRow() {
  const styles = useStyles();
  const strings = useStrings();
  const user = useAppSelector((state) => state.login.loginUser);
  // A user object alone is not enough, it must hold a token: without one the guest texts are
  // shown. The picture depends on `EncryptedName` instead, not on this value.
  const isSignedIn = !!user?.access_token;
  return (
    <Pressable
      role="button"
      testID="more-profile"
      onPress={openProfile}
      style={({ pressed }) => [styles.card, pressed && { opacity: 0.8 }]}
    >
      <Row gap={12}>
        {user?.EncryptedName ? (
          <CachedImage
            uri={user.EncryptedName}
            baseURL={API.BASE_STORAGE_URL}
            isCover
            style={styles.picture}
          />
        ) : (
          <Artwork name="T_LOGO" width={grw(56)} height={grw(56)} />
        )}
        <View style={styles.texts}>
          <AppText size={16} weight="extraBold" numberOfLines={2}>
            {isSignedIn ? displayName(user) : strings.GUEST_LOGIN}
          </AppText>
          <AppText size={12} weight="bold" color={COLORS.PRIMARY}>
            {isSignedIn ? strings.AFTER_LOGIN : strings.BEFORE_LOGIN}
          </AppText>
        </View>
        <Icon name="forward" size={16} color={COLORS.GRAY} />
      </Row>
    </Pressable>
  );
}

/**
 * The picture has the same 56 by 56 as the logo that replaces it, so the texts do not move between
 * the two. Their `flex: 1` lets a long name wrap before the arrow.
 */
const useStyles = createStyles(() => ({
  card: { padding: grw(12), borderRadius: grw(12), backgroundColor: COLORS.PRIMARY_LIGHT },
  picture: { width: grw(56), height: grw(56), borderRadius: grw(16) },
  texts: { flex: 1, gap: grw(6) },
}));
