/*
 * Lays out the top of a car's page: the photos first, then a row with the texts on one side and
 * the condition badge on the other, then a row of tags. All of it is drawn from the one ad passed
 * in, and nothing is kept in state here. Presses are handed up: the heart goes through CarPhotos,
 * the call for a price through Prices, and the badge straight to its handler.
 */
import { View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { BuyBackMark } from '@/components/cars/CardParts';
import { carMileage } from '@/components/cars/carTexts';
import { Icon } from '@/components/icons';
import { CarConditionBadge } from '@/components/report/CarConditionBadge';
import { COLORS, grw } from '@/data/constants';
import type { PublicAd } from '@/data/types';
import { isFlagSet, shownTrim } from '@/data/utils/values';

import { BuyBackTag } from '../terms/BuyBackTag';
import { VerifiedCarTag } from '../terms/VerifiedCarTag';
import { CarPhotos } from './CarPhotos';
import { Prices } from './Prices';

type CarDetailHeaderProps = {
  ad: PublicAd;
  onHeart: () => void;
  /**
   * Without this handler Prices leaves out the call link, even for an ad whose price is on call.
   */
  onCallForPrice?: () => void;
  /** Scrolls to the car's inspection. */
  onBadgePress: () => void;
};

/** The car at a glance: photos, name, price and condition. */
export function CarDetailHeader({ ad, onHeart, onCallForPrice, onBadgePress }: CarDetailHeaderProps) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Joined with the model year in the title. Empty parts are filtered out first, so 2020 and Kia
  // give "2020 Kia", while a missing year gives "Kia" without a leading space.
  const make = localName(ad.MakeArabicName, ad.MakeName);
  const trim = localName(ad.PriceTitleAR, ad.PriceTitleEN);
  const isBuyBack = isFlagSet(ad.IsBuyBack);
  // The row of tags is drawn only if this or the buy-back flag is set; otherwise its bottom
  // padding would leave an empty strip.
  const isVerified = isFlagSet(ad.IsTarvVerified);
  return (
    <View>
      <CarPhotos ad={ad} onHeart={onHeart} />
      <Row align="flex-start" justify="space-between" gap={12} style={styles.titles}>
        <View style={styles.texts}>
          {isBuyBack && (
            <Row style={styles.mark}>
              <BuyBackMark />
            </Row>
          )}
          <AppText size={22} weight="extraBold" accessibilityRole="header" testID="car-title">
            {[ad.ModelYearCode, make].filter(Boolean).join(' ')}
          </AppText>
          <AppText size={16} weight="bold">
            {localName(ad.ModelArabicCode, ad.ModelCode)}
          </AppText>
          {!!shownTrim(ad) && !!trim && (
            <AppText size={13} color={COLORS.GRAY}>
              {trim}
            </AppText>
          )}
          {Number(ad.Mileage) > 0 && (
            <Row gap={6}>
              <Icon name="gauge" size={16} color={COLORS.GRAY} />
              <AppText size={13} color={COLORS.GRAY}>
                {carMileage({ ...ad, AdImages: undefined }, strings)}
              </AppText>
            </Row>
          )}
          <Prices ad={ad} onCallForPrice={onCallForPrice} />
        </View>
        <CarConditionBadge ad={ad} seller={ad.AdUserProfile} onPress={onBadgePress} isActive />
      </Row>
      {(isBuyBack || isVerified) && (
        <Row gap={12} align="stretch" style={styles.tags}>
          {isBuyBack && <BuyBackTag />}
          {isVerified && <VerifiedCarTag />}
        </Row>
      )}
    </View>
  );
}

const useStyles = createStyles(() => ({
  titles: { padding: grw(16) },
  mark: { marginBottom: grw(4) },
  texts: { flex: 1, gap: grw(2) },
  tags: { paddingHorizontal: grw(16), paddingBottom: grw(16) },
}));
