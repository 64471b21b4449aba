/*
 * Draws one ad of a profile list as a card whose parts depend on the list it stands in. The upper
 * part is a link that opens the car; the trim line, corner marks and buttons lie outside it and
 * take their own presses. Ads in the 'ads' list can get a trim line, a reason for being declined
 * and a mark for interested buyers, favourites get a heart, and bids show a countdown and result
 * where the others show prices. Whatever needs a dialog is handed up through onAsk, so the card
 * keeps no state.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useLocalName, useStrings } from '@/components/base';
import { BiddingCountdownBadge, BiddingLabel } from '@/components/cars/BiddingCountdownBadge';
import { CarConditionTags } from '@/components/cars/CarConditionTags';
import { besidePicture, CardPicture, HeartButton } from '@/components/cars/CardParts';
import { CardPrices } from '@/components/cars/CardPrices';
import { carModel, carTitle } from '@/components/cars/carTexts';
import { openCar } from '@/components/cars/openCar';
import { AD_STATUS, type OwnAdList } from '@/components/cars/ownAdActions';
import { Icon } from '@/components/icons';
import { cardFrame } from '@/components/styles/cardFrame';
import { removeFavourite } from '@/data/api/services/ownAds';
import { COLORS, grw, ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { askToSignIn } from '@/data/navigation/signInGate';
import type { StringKey } from '@/data/strings';
import type { OwnAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { useProfilePage } from '../profileContext';
import { AdButtons, type MyAdProps } from './AdButtons';
import { bidResult, hasTrimLine } from './adTexts';

const signIn = () => askToSignIn({ name: 'Buy', screenID: STATIC_SCREEN_ID.BUY_SCREEN });

/** False for a sold car; nothing for one that was never on offer. */
function isOffered({ IsActive, StatusID }: OwnAd, list: OwnAdList) {
  // The flag outranks list and status. An inactive favourite gives false, and so does an inactive
  // ad of the user's own that was approved; an inactive own ad with another status gives
  // undefined. CardPicture receives the result as IsActive, so false and undefined must stay
  // distinct.
  if (isFlagSet(IsActive)) return true;
  return list === 'favourites' || StatusID === AD_STATUS.approved ? false : undefined;
}

/** An ad in the user's own profile, with what can be done with it. */
export function MyAdCard({ ad, list, onAsk }: MyAdProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const { profile, user, reload } = useProfilePage();
  const isOwn = list === 'ads';
  // An ad without a PostSlug counts as under review: its title is replaced, its model left out and
  // its link disabled.
  const isUnderReview = !ad.PostSlug;
  // Tied to isOwn because the role tested is the viewer's, which is the seller's role only in the
  // user's own list.
  const hasTrim = isOwn && hasTrimLine(ad, user?.RoleID);
  // InterestedBuyers spans the whole profile, so one entry with this PostID is enough for the
  // mark. Without a list the result is undefined, which renders nothing, just like false.
  const hasBuyers =
    isOwn &&
    ad.StatusID === AD_STATUS.approved &&
    Number(user?.RoleID) !== ROLE_IDS.INDIVIDUAL &&
    profile.InterestedBuyers?.some(({ PostID }) => PostID === ad.PostID);
  // Here an ad that takes bids shows its price too.
  const shown = { ...ad, Price: ad.Price ?? ad.PriceOnRoad, IsBidPost: false };
  const title = isUnderReview ? strings.POST_UNDER_REVIEW : carTitle(ad, isArabic);
  // Where the trim has its own line, the model is built from a copy without the price titles, so
  // that the trim isn't written twice. The ad itself stays untouched, since TrimLine reads those
  // titles. Under review this is false, which React renders as nothing.
  const model =
    !isUnderReview && carModel(hasTrim ? { ...ad, PriceTitleAR: null, PriceTitleEN: null } : ad, isArabic);

  // The marks come after the link and are placed absolutely in the card's top corners, so they lie
  // above it and a press on them doesn't open the car. The texts are padded on the end side when a
  // heart or buyers mark sits there. onAsk is optional because FavouritesTab and BiddingTab pass
  // none.
  return (
    <View style={styles.card} testID="own-ad">
      <Pressable
        onPress={() => openCar(ad, STATIC_SCREEN_ID.PRIVATE_PROFILE_ID, { onRefresh: reload })}
        disabled={isUnderReview}
        accessibilityRole="link"
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <Row align="stretch">
          <CardPicture ad={{ ...ad, IsActive: isOffered(ad, list) }} style={styles.picture} />
          <View style={styles.texts}>
            <View style={(list === 'favourites' || hasBuyers) && styles.besideMark}>
              <AppText
                size={14}
                weight="extraBold"
                numberOfLines={2}
                color={isUnderReview ? COLORS.RED : COLORS.BLACK}
              >
                {title}
              </AppText>
              <AppText size={12} color={COLORS.GRAY} numberOfLines={2}>
                {model}
              </AppText>
            </View>
            {list === 'bids' ? (
              <View style={styles.bid}>
                <BiddingCountdownBadge ad={ad} />
                <AppText size={12} weight="bold">
                  {bidResult(ad, user?.UserID, strings)}
                </AppText>
              </View>
            ) : (
              <CardPrices ad={shown} isOwn={isOwn} onSignIn={signIn} size={16} />
            )}
          </View>
        </Row>
      </Pressable>
      {hasTrim && <TrimLine ad={ad} onPress={() => onAsk?.('trim', ad)} />}
      <Row justify="space-between" style={styles.foot}>
        <CarConditionTags ad={isOwn ? { ...ad, RoleID: user?.RoleID } : ad} viewer={user} />
        {list !== 'bids' && <BiddingLabel ad={ad} />}
      </Row>
      {isOwn && !!ad.DeclinedNote && ad.StatusID === AD_STATUS.declined && (
        <Mark icon="info" text="DECLINED_REASON" onPress={() => onAsk?.('note', ad)} style={styles.note} />
      )}
      {hasBuyers && (
        <Mark
          icon="users"
          text="INTERESTED_BUYERS"
          onPress={() => onAsk?.('buyers', ad)}
          style={styles.mark}
        />
      )}
      {list === 'favourites' && (
        <HeartButton isFavourite onPress={() => void removeFavourite(ad.PostID)} style={styles.mark} />
      )}
      <AdButtons ad={ad} list={list} onAsk={onAsk} />
    </View>
  );
}

/**
 * Both a missing and an empty trim show the invitation to add one, hence || for the visible text.
 * The whole line is the button; the pencil is only a sign.
 */
function TrimLine({ ad, onPress }: { ad: OwnAd; onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={`${strings.TRIM}: ${localName(ad.PriceTitleAR, ad.PriceTitleEN) ?? ''}`}
      style={({ pressed }) => [styles.trim, pressed && styles.pressed]}
    >
      <AppText size={12} numberOfLines={1} style={styles.trimText}>
        {localName(ad.PriceTitleAR, ad.PriceTitleEN) || strings.ADD_CAR_TRIM}
      </AppText>
      <Icon name="edit" size={16} color={COLORS.GRAY} />
    </Pressable>
  );
}

type MarkProps = {
  icon: 'info' | 'users';
  text: StringKey;
  onPress: () => void;
  style: object;
};

/**
 * An icon without visible text, so the looked-up string serves as its accessibility label. The
 * caller's style comes last in the list and sets the corner.
 */
function Mark({ icon, text, onPress, style }: MarkProps) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={strings[text]}
      style={({ pressed }) => [styles.touch, pressed && styles.pressed, style]}
    >
      <View style={styles.sign}>
        <Icon name={icon} size={20} color={icon === 'info' ? COLORS.RED : COLORS.PRIMARY} />
      </View>
    </Pressable>
  );
}

/**
 * The picture and texts styles used by the card come from besidePicture(). note relies on touch
 * for its absolute position, while mark repeats it because HeartButton gets mark alone. The sides
 * follow the reading direction: note sits at the start and mark at the end, so the two never cover
 * each other.
 */
const useStyles = createStyles((d) => ({
  card: cardFrame(),
  link: { borderTopLeftRadius: grw(12), borderTopRightRadius: grw(12) },
  pressed: { opacity: 0.6 },
  ...besidePicture(),
  besideMark: { [d.isArabic ? 'paddingLeft' : 'paddingRight']: grw(30) },
  bid: { gap: grw(4) },
  trim: {
    flexDirection: d.row,
    alignItems: 'center',
    gap: grw(8),
    minHeight: 44,
    paddingHorizontal: grw(10),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
  trimText: { flex: 1 },
  foot: {
    minHeight: grw(34),
    paddingHorizontal: grw(10),
    paddingVertical: grw(7),
    borderTopWidth: 1,
    borderColor: COLORS.LINE,
  },
  touch: { position: 'absolute', width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  sign: { padding: grw(5), borderRadius: grw(15), backgroundColor: COLORS.WHITE },
  note: { top: 0, [d.start]: 0 },
  mark: { position: 'absolute', top: 0, [d.end]: 0 },
}));
