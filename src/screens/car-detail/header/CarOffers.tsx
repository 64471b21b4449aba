/*
 * Shows up to two pressable offer pictures and, below them, the ad's own banners. The bank's
 * picture leads to onFinance and the booking discount's to onBooking, while banner presses go to
 * openBanner. Each Offer decides for itself whether it appears, so the parent passes on whatever
 * the ad holds, including nothing.
 */
import { Pressable, View } from 'react-native';

import { createStyles, Row, useDirection, useStrings } from '@/components/base';
import { BannerCarousel } from '@/components/media/BannerCarousel';
import { StoredPicture } from '@/components/media/StoredPicture';
import { API, grw } from '@/data/constants';
import { openBanner } from '@/data/links';
import type { PublicAd } from '@/data/types';

type Props = { ad: PublicAd; onFinance: () => void; onBooking: () => void };

/** Offers for this car: a bank's, the inspection's, and the page's own banners. */
export function CarOffers({ ad, onFinance, onBooking }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { FinanceData: bank, AppointmentDiscountObj: booking, SlidersData } = ad;
  // A missing list counts as empty. The carousel then gets the whole list for two or more banners,
  // the banner itself for exactly one, and undefined for none.
  const banners = SlidersData ?? [];
  return (
    <View style={styles.banners}>
      <Row wrap gap={12} style={styles.offers}>
        <Offer
          arabic={bank?.BankImageUrlMobileAppAr}
          english={bank?.BankImageUrlMobileApp}
          label={strings.FINANCE}
          onPress={onFinance}
        />
        <Offer
          arabic={booking?.GradixDiscountImgMobileAppAr}
          english={booking?.GradixDiscountImgMobileApp}
          label={strings.BOOK_AN_APPOINTMENT}
          onPress={onBooking}
        />
      </Row>
      <BannerCarousel
        data={banners.length > 1 ? banners : banners[0]}
        timer={ad.SliderSpeed}
        onPress={openBanner}
      />
    </View>
  );
}

type OfferProps = { arabic?: string | null; english?: string | null; label: string; onPress: () => void };

function Offer({ arabic, english, label, onPress }: OfferProps) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  const path = isArabic ? arabic : english;
  // Only an offer without a picture in either language disappears. If just the other language has
  // one, path is empty and a blank area of the same proportions stays, still pressable and still
  // labelled. The check must follow the hook calls above, as hooks may not be skipped between
  // renders.
  if (!arabic && !english) return null;
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="link"
      accessibilityLabel={label}
      style={({ pressed }) => [styles.offer, pressed && styles.pressed]}
    >
      {path ? (
        <StoredPicture address={API.API_URL + path} fit="contain" priority="normal" style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
    </Pressable>
  );
}

const useStyles = createStyles(() => ({
  banners: { gap: grw(12), paddingBottom: grw(12) },
  offers: { paddingHorizontal: grw(16) },
  // Two fit side by side on a tablet.
  offer: { flexGrow: 1, flexBasis: grw(330), maxWidth: '100%' },
  picture: { aspectRatio: 343 / 81 },
  pressed: { opacity: 0.7 },
}));
