/*
 * Draws a car as a row, with the picture beside title, model and prices and the condition tag
 * underneath. Nearly the whole card is one touch area that opens the car; the heart lies over its
 * corner as a sibling, so a tap there does not open anything. Unlike CarCard, it logs a view on
 * two screens alone and passes the mileage on as it is.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection } from '@/components/base';
import { cardFrame } from '@/components/styles/cardFrame';
import { COLORS, grw, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { askToSignIn } from '@/data/navigation/signInGate';
import type { CarAd } from '@/data/types';

import { CarConditionTags } from './CarConditionTags';
import { besidePicture, CardPicture, HeartButton, isEmptyAd } from './CardParts';
import { CardPrices } from './CardPrices';
import { carModel, carTitle } from './carTexts';
import { logCarView, openCar } from './openCar';

type ListViewCarCardProps = {
  /** An empty record draws nothing. */
  ad: CarAd;
  /** The list that shows the card. */
  screenID: ScreenID;
  /** The heart was tapped. */
  onHeart?: (ad: CarAd) => void;
};

const { BUY_SCREEN, FREEZONE } = STATIC_SCREEN_ID;

/**
 * Shared by all rows because it depends on no ad: a guest who asks for a price is sent with the
 * buy list as the target, whichever list shows the card.
 */
const signIn = () => askToSignIn({ name: 'Buy', screenID: BUY_SCREEN });

/** A car as a wide row, as broad as its column. */
export function ListViewCarCard({ ad, screenID, onHeart }: ListViewCarCardProps) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  // Comes after the hooks, whose number must not change between renders, and before the title,
  // which needs a filled ad.
  if (isEmptyAd(ad)) return null;
  const title = carTitle(ad, isArabic);

  function open() {
    openCar(ad, screenID);
    // Opening from other lists, such as a showroom's, goes unlogged. The test beside this
    // component pins that down, so a new screen needs a change in both.
    if (screenID === BUY_SCREEN || screenID === FREEZONE) logCarView(ad, screenID);
  }

  // The stretched Row lets the picture grow with the texts beyond its minimum height. onHeart is
  // optional, so without it a tap on the heart reaches no list.
  return (
    <View style={styles.card}>
      <Pressable
        onPress={open}
        accessibilityRole="link"
        testID="car"
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Row align="stretch">
          <CardPicture ad={ad} style={styles.picture} />
          <View style={styles.texts}>
            <View>
              <AppText size={14} weight="extraBold" numberOfLines={2} style={styles.title}>
                {title}
              </AppText>
              <AppText size={12} color={COLORS.GRAY} numberOfLines={2}>
                {carModel(ad, isArabic)}
              </AppText>
            </View>
            <CardPrices ad={ad} onSignIn={signIn} size={16} />
          </View>
        </Row>
        <View style={styles.foot}>
          <CarConditionTags ad={ad} />
        </View>
      </Pressable>
      <HeartButton
        ad={ad}
        isFavourite={ad.FavouritePostID != null}
        onPress={() => onHeart?.(ad)}
        style={styles.heart}
      />
    </View>
  );
}

/**
 * besidePicture supplies the picture and texts styles used above. The title's padding matches the
 * heart: where grw(n) equals n, the circle of 32 sits centred in an area of 44 and ends 38 from
 * the edge, and the texts' 8 plus the title's 30 make the same 38.
 */
const useStyles = createStyles((d) => ({
  card: cardFrame(),
  link: { borderRadius: grw(12) },
  pressed: { backgroundColor: COLORS.SMOKE_WHITE },
  ...besidePicture(),
  // Clear of the heart.
  title: { [d.isArabic ? 'paddingLeft' : 'paddingRight']: grw(30) },
  foot: {
    minHeight: grw(34),
    justifyContent: 'center',
    paddingHorizontal: grw(10),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
  heart: { position: 'absolute', top: 0, [d.end]: 0 },
}));
