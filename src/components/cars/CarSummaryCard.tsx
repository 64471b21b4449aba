/*
 * Shows a car as a still row, with its picture beside title, model, mileage, prices and condition
 * tag. It takes no touches and holds no state: everything is worked out from the ad on each
 * render, with the shared text helpers choosing by language.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { cardFrame } from '@/components/styles/cardFrame';
import { API, COLORS, grw } from '@/data/constants';
import type { CarAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { CarConditionTags } from './CarConditionTags';
import { Mileage } from './CardPrices';
import { carModel, carPrice, carTitle, monthlyPrice } from './carTexts';

/** The car page's record names make and model in fields of its own. */
export type CarPageAd = CarAd & {
  /**
   * CarSummaryCard reads none of these four fields itself; it hands the whole record to carTitle
   * and carModel.
   */
  MakeName?: string | null;
  MakeArabicName?: string | null;
  ModelCode?: string | null;
  ModelArabicCode?: string | null;
};

type CarSummaryCardProps = { ad: CarPageAd };

/**
 * The mobile cover wins. Because of the ||, an empty name counts as missing too, and the first
 * image flagged as primary is used instead. With no image list or no flagged image the result is
 * undefined, which CachedImage then gets as its uri.
 */
const coverPicture = ({ MobileCoverImageEncryptedName, AdImages }: CarAd) =>
  MobileCoverImageEncryptedName || AdImages?.find((image) => isFlagSet(image.IsPrimaryImage))?.EncryptedName;

/** The car that a request is about. */
export function CarSummaryCard({ ad }: CarSummaryCardProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  // The stretched Row makes picture and texts equally high, whichever of them is taller. Mileage
  // is used alone here instead of CardPrices, so this card offers neither a call link nor a
  // sign-in.
  return (
    <Row align="stretch" style={styles.card}>
      <CachedImage uri={coverPicture(ad)} baseURL={API.BASE_STORAGE_URL} isCover style={styles.picture} />
      <View style={styles.texts}>
        <AppText size={14} weight="extraBold" numberOfLines={1}>
          {carTitle(ad, isArabic)}
        </AppText>
        <AppText size={12} color={COLORS.GRAY} numberOfLines={1}>
          {carModel(ad, isArabic)}
        </AppText>
        <Row justify="space-between" align="flex-end" gap={6} style={styles.prices}>
          <Mileage ad={ad} />
          <View>
            <AppText size={15} weight="extraBold" color={COLORS.PRIMARY_DARK} align="end" numberOfLines={1}>
              {carPrice(ad, strings)}
            </AppText>
            <AppText size={12} color={COLORS.GRAY} align="end" numberOfLines={1}>
              {monthlyPrice(ad, strings)}
            </AppText>
          </View>
        </Row>
        <CarConditionTags ad={ad} />
      </View>
    </Row>
  );
}

/**
 * The picture's automatic height lets the Row stretch it, and minHeight keeps it from getting too
 * flat beside short texts. The texts take the 66% of the width that the picture leaves.
 */
const useStyles = createStyles(() => ({
  card: cardFrame(),
  picture: { width: '34%', height: 'auto', minHeight: grw(112) },
  texts: { flex: 1, padding: grw(10) },
  prices: { paddingVertical: grw(6) },
}));
