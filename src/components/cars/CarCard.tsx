/*
 * Draws one car as an upright card, with the screen that shows it deciding the card's width, its
 * title and how many lines the texts get. The ad goes unchanged to the picture, tags and heart,
 * while the prices may get a copy with a filled-in mileage. A tap on picture or title opens the
 * car and then logs the view; prices and heart lie outside that touch area and handle their own
 * taps.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useDirection } from '@/components/base';
import { cardFrame } from '@/components/styles/cardFrame';
import { COLORS, grw, STATIC_SCREEN_ID, wp, type ScreenID } from '@/data/constants';
import { askToSignIn } from '@/data/navigation/signInGate';

import { CarConditionTags } from './CarConditionTags';
import { CardPicture, HeartButton, isEmptyAd } from './CardParts';
import { CardPrices } from './CardPrices';
import { carFullTitle, carModel, carTitle } from './carTexts';
import { logCarView, openCar } from './openCar';
import type { CardProps } from './types';

const { BUY_SCREEN, FREEZONE, VIEW_CAR_DETAIL, SHOWROOM_SCREEN, FAVORITE_CARS, DRAWER_MY_CARS } =
  STATIC_SCREEN_ID;
const RESULTS: ScreenID[] = [BUY_SCREEN, FREEZONE];
/**
 * RESULTS is tested before this list, so a screen in both would get no width of its own; a screen
 * in neither gets narrowCard's width.
 */
const WIDE: ScreenID[] = [SHOWROOM_SCREEN, FAVORITE_CARS, DRAWER_MY_CARS];

/** Width of a card in a strip. */
export const narrowCard = () => grw(238);

/** A car under its picture: as broad as its column among search results, else of one size. */
export function CarCard({ ad, screenID, onHeart }: CardProps) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  // Must stay below the hooks: React needs the same hooks on each render, even if an ad turns from
  // empty to filled.
  if (isEmptyAd(ad)) return null;
  const isRelated = screenID === VIEW_CAR_DETAIL;
  const isResult = RESULTS.includes(screenID);
  const title = isRelated ? carFullTitle(ad, isArabic) : carTitle(ad, isArabic);

  function open() {
    openCar(ad, screenID);
    logCarView(ad, screenID);
  }

  // A Mileage of 0, null or text that Number can't read becomes a dash in a copy, so the ad given
  // to openCar keeps its value. The heart comes last to lie on top of the picture, and a
  // FavouritePostID of 0 still counts as a favourite.
  return (
    <View style={[styles.card, !isResult && (WIDE.includes(screenID) ? styles.wide : styles.narrow)]}>
      <Pressable
        onPress={open}
        accessibilityRole="link"
        testID="car"
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <CardPicture ad={ad} style={isResult ? styles.resultPicture : styles.picture} />
        <View style={styles.title}>
          <AppText size={15} weight="extraBold" numberOfLines={isRelated ? 2 : 1}>
            {title}
          </AppText>
          {!isRelated && (
            <AppText size={12} color={COLORS.GRAY} numberOfLines={isResult ? 2 : 1}>
              {carModel(ad, isArabic)}
            </AppText>
          )}
        </View>
      </Pressable>
      <CardPrices
        ad={Number(ad.Mileage) ? ad : { ...ad, Mileage: '-' }}
        onSignIn={() => askToSignIn({ name: 'ViewCarDetail' })}
        size={17}
        style={styles.prices}
      />
      <View style={styles.foot}>
        <CarConditionTags ad={ad} />
      </View>
      <HeartButton
        ad={ad}
        isOnPicture
        isFavourite={ad.FavouritePostID != null}
        onPress={() => onHeart?.(ad)}
        style={styles.heart}
      />
    </View>
  );
}

/**
 * resultPicture follows its column, for example 159 high at a width of 324, while the other cards
 * have a fixed picture height.
 */
const useStyles = createStyles((d) => ({
  card: {
    ...cardFrame(),
    borderRadius: grw(12),
  },
  narrow: { width: narrowCard() },
  wide: { width: wp(90) },
  link: { borderTopLeftRadius: grw(12), borderTopRightRadius: grw(12) },
  pressed: { opacity: 0.85 },
  resultPicture: { width: '100%', aspectRatio: 324 / 159 },
  picture: { width: '100%', height: grw(148) },
  title: { minHeight: grw(54), paddingHorizontal: grw(12), paddingTop: grw(10) },
  // Cards side by side get the same height, whatever they leave out.
  prices: { minHeight: grw(54), paddingHorizontal: grw(12), paddingVertical: grw(6) },
  foot: {
    minHeight: grw(36),
    justifyContent: 'center',
    marginHorizontal: grw(12),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
  heart: { position: 'absolute', top: grw(4), [d.end]: grw(4) },
}));
