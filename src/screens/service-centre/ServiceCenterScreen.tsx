/*
 * Offers the warranty check as a page of its own, below a cover picture with a share button and
 * the centre's name. It loads no profile, so WarrantyCheck runs here without the warrantyTexts
 * that the centre's page hands it. The footer button leads to that page.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { Artwork, Icon, IMAGES } from '@/components/icons';
import { Screen } from '@/components/layout/Screen';
import { API, COLORS, grw, SERVICE_CENTRE_TAB, SHARE_ICON_URL } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { useAppSelector } from '@/data/store/hooks';
import { shareLink } from '@/data/utils/share';

import { WarrantyCheck } from './warranty/WarrantyCheck';

/** The warranty check by itself, with the way to the service centre. */
export function ServiceCenterScreen() {
  const styles = useStyles();
  const strings = useStrings();
  // Sent with the navigation as it stands, even when the store has no slug yet. The centre's page
  // reads the same store field as its default, so it can pick up a slug that arrives later.
  const ProfileSlug = useAppSelector((state) => state.meta.BrevaneProfileSlug);
  // The centre's name is written out in both languages instead of being chosen by the user's
  // language, since no profile is at hand to take it from. Each line is cut after two rows.
  return (
    <Screen
      title={strings.CHECK_WARRANTY}
      isArrow
      isNarrow
      footer={
        <AppButton
          kind="danger"
          label={strings.BREVANE_BOOK_AN_APPOINTMENT}
          onPress={() =>
            navigate('BrevaneDetail', { obj: { ProfileSlug, TabID: SERVICE_CENTRE_TAB.warranty } })
          }
          style={styles.book}
        />
      }
    >
      <View style={styles.cover}>
        <Artwork name={IMAGES.TARV_WARRANTY_BREVANE} width="100%" />
        <IconButton
          icon="share"
          size={20}
          color={COLORS.PRIMARY}
          label={strings.SHARE}
          onPress={() => void shareLink(API.UI_URL, SHARE_ICON_URL.CHECK_WARRANTY)}
          style={styles.share}
        />
      </View>
      <Row gap={12} style={styles.brand}>
        <View style={styles.logo}>
          <Icon name="wrench" size={32} color={COLORS.WHITE} />
        </View>
        <View style={styles.names}>
          <AppText size={18} weight="extraBold" numberOfLines={2}>
            بريفان لصيانة السيارات
          </AppText>
          <AppText size={15} color={COLORS.GRAY} numberOfLines={2}>
            Brevane Service Center
          </AppText>
        </View>
      </Row>
      <WarrantyCheck />
    </Screen>
  );
}

/**
 * The share button is positioned absolutely against the cover, as React Native views are
 * positioned parents by default. Its side comes from `d.end` rather than a fixed left or right, so
 * it follows the layout direction. The flex 1 on the names keeps long ones inside the row beside
 * the logo.
 */
const useStyles = createStyles((d) => ({
  book: { width: '100%' },
  cover: { margin: grw(16), marginBottom: 0 },
  share: {
    position: 'absolute',
    top: grw(8),
    [d.end]: grw(8),
    margin: 0,
    borderRadius: 22,
    backgroundColor: COLORS.WHITE,
  },
  brand: { padding: grw(16), paddingBottom: 0 },
  logo: { padding: grw(10), borderRadius: grw(12), backgroundColor: COLORS.PRIMARY_DARK },
  names: { flex: 1 },
}));
