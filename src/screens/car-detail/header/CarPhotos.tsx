/*
 * Draws the picture area of a car's page and lays the badges, the heart and the share button over
 * it. Pictures picks what lies beneath: a dealership's cover, the gallery of the ad's photos, or a
 * placeholder. The badges get an altered copy of the ad, so that what they show follows the rules
 * of this page; the ad itself stays unchanged. The heart is reported to the parent, while sharing
 * is started here.
 */
import { Pressable, View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { HeartButton, PictureBadges } from '@/components/cars/CardParts';
import { Icon } from '@/components/icons';
import { Placeholder, StoredPicture } from '@/components/media/StoredPicture';
import { API, COLORS, grw, ROLE_IDS, SHARE_ICON_URL } from '@/data/constants';
import { navigate } from '@/data/navigation';
import type { PublicAd } from '@/data/types';
import { sharePage } from '@/data/utils/share';

import { isSold, primaryPicture } from '../carPage';
import { CarImageGallery } from '../gallery/CarImageGallery';
import { photoHeight } from '../gallery/photoHeight';

/** The car's pictures, overlaid with the ad's key facts. */
export function CarPhotos({ ad, onHeart }: { ad: PublicAd; onHeart: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  // Decides what the badges take for active. An ad that is inactive but not sold reaches them with
  // IsActive true, yet with BoostRequestID null, because the boost follows the ad's real IsActive.
  const sold = isSold(ad);
  return (
    <View>
      <Pictures ad={ad} />
      <PictureBadges
        isOnPage
        ad={{
          ...ad,
          AdImages: undefined,
          // An ad that is inactive for another reason isn't sold.
          IsActive: !sold,
          BoostRequestID: ad.IsActive ? ad.BoostRequestID : null,
        }}
      />
      <View style={styles.actions}>
        <HeartButton isOnPicture isFavourite={ad.FavouritePostID != null} onPress={onHeart} />
        <Pressable
          onPress={() => void sharePage(API.UI_URL, SHARE_ICON_URL.CAR, ad.PostSlug)}
          accessibilityRole="button"
          accessibilityLabel={strings.SHARE}
          style={styles.area}
        >
          {({ pressed }) => (
            <View style={[styles.share, pressed && styles.pressed]}>
              <Icon name="share" size={18} color={COLORS.PRIMARY_DARK} />
            </View>
          )}
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Tries the sources in order, and the first that fits wins: a dealership's cover hides the ad's
 * own photos, and the placeholder comes last.
 */
function Pictures({ ad }: { ad: PublicAd }) {
  const styles = useStyles();
  const strings = useStrings();
  const cover = ad.MobileCoverImageEncryptedName;
  // The role in the seller's profile wins; the ad's own RoleID counts only when the profile or its
  // role is missing. A dealership without a cover falls through to the photos.
  if ((ad.AdUserProfile?.RoleID ?? ad.RoleID) === ROLE_IDS.DEALERSHIP && cover) {
    const uri = API.BASE_STORAGE_URL + cover;
    // The full-screen viewer takes a list, so the cover goes in as a gallery of one, under the
    // same address as on the page.
    const imageViewObj = { Images: [{ uri }], currentIndexImage: null };
    return (
      <Pressable
        onPress={() => navigate('AnimatedImageView', { imageViewObj })}
        accessibilityRole="button"
        accessibilityLabel={strings.GALLERY}
        testID="car-cover"
        style={styles.cover}
      >
        <StoredPicture address={uri} fit="contain" priority="high" style={styles.fill} />
      </Pressable>
    );
  }
  // An empty list has length 0 and is treated like a missing one, so the gallery isn't opened
  // without photos.
  if (ad.AdImages?.length)
    return <CarImageGallery index={primaryPicture(ad.AdImages)} photos={ad.AdImages} ad={ad} isOnPage />;
  return (
    <View style={styles.cover}>
      <Placeholder />
    </View>
  );
}

/**
 * Cover and placeholder share one frame of photoHeight(). The share button's touch area stays 44
 * by 44 around the smaller white disc, and only the disc shrinks while pressed.
 */
const useStyles = createStyles((d) => ({
  cover: { width: '100%', height: photoHeight(), backgroundColor: COLORS.FIELD },
  fill: { width: '100%', height: '100%' },
  actions: {
    position: 'absolute',
    top: grw(4),
    [d.end]: grw(8),
    flexDirection: d.isArabic ? 'row' : 'row-reverse',
  },
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  share: {
    width: grw(32),
    height: grw(32),
    borderRadius: grw(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
  },
  pressed: { transform: [{ scale: 0.88 }] },
}));
