/*
 * Shows a round picture, a name and an optional city in one row, with room for more content beside
 * the city. It keeps no state and handles no tap: `isLink` only underlines the city, so the press
 * has to be handled by whatever is wrapped around it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppText, createStyles, Row } from '@/components/base';
import { Artwork, Icon, IMAGES } from '@/components/icons';
import { StoredPicture } from '@/components/media/StoredPicture';
import { API, COLORS, grw } from '@/data/constants';
import type { SellerProfile } from '@/data/types';

type Props = {
  /**
   * Only the picture's file name is taken from the seller; the words come separately in `name`. No
   * seller, or an empty `EncryptedName`, gives the logo artwork.
   */
  seller?: Pick<SellerProfile, 'EncryptedName'>;
  name?: string | null;
  /**
   * Null, undefined or empty drops the icon together with the text, while `children` still show.
   */
  city?: string | null;
  /** It leads to the seller's page. */
  isLink?: boolean;
  /** Beside the city. */
  children?: ReactNode;
};

/** Who sells a car, and where. */
export function SellerLine({ seller, name, city, isLink, children }: Props) {
  const styles = useStyles();
  return (
    <Row gap={12} style={styles.line}>
      <View style={styles.face}>
        {seller?.EncryptedName ? (
          <StoredPicture
            address={API.BASE_STORAGE_URL + seller.EncryptedName}
            fit="cover"
            priority="normal"
            style={styles.picture}
          />
        ) : (
          <Artwork name={IMAGES.T_LOGO} width="100%" height="100%" />
        )}
      </View>
      <View style={styles.about}>
        <AppText size={15} weight="extraBold" numberOfLines={2}>
          {name}
        </AppText>
        <Row gap={8} wrap>
          {!!city && (
            <Row gap={4}>
              <Icon name="location" size={14} color={COLORS.GRAY} />
              <AppText size={12} color={COLORS.GRAY} style={isLink && styles.city}>
                {city}
              </AppText>
            </Row>
          )}
          {children}
        </Row>
      </View>
    </Row>
  );
}

/**
 * The radius of `face` is half its width, 24 of 48, and `overflow: 'hidden'` clips the picture to
 * that circle.
 */
const useStyles = createStyles(() => ({
  line: { flex: 1 },
  face: {
    width: grw(48),
    height: grw(48),
    borderRadius: grw(24),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  about: { flex: 1, gap: grw(4) },
  city: { textDecorationLine: 'underline' },
}));
