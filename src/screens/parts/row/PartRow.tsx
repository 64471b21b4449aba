/*
 * Draws one part or tyre as a card and offers to add it to the cart. The helpers of partTexts read
 * the price, the category and the cart state from the part; PartRow combines them with its props
 * to choose between unfolding details, average prices and a plain price line. One collapsed flag
 * drives the information text, the detail rows and the toggle together. The toggle and the add
 * button only report presses: the first changes that flag, the second leaves through onAdd with
 * the part.
 */
import { memo, useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { ChevronDownIcon, Icon } from '@/components/icons';
import { CachedImage } from '@/components/media/CachedImage';
import { COLORS, grw } from '@/data/constants';
import type { PartItem } from '@/data/types';
import { textOf } from '@/data/utils/values';

import { PartDetailRows } from './PartDetailRows';
import { averageOf, cartState, hasPrice, isBodyPart, priceOf } from './partTexts';
import { PartTitle } from './PartTitle';

type Props = {
  part: PartItem;
  /**
   * Gets the part back, so one handler can serve a whole list. Keep its reference stable: the row
   * is memoized, and a new function on each render makes it draw again.
   */
  onAdd?: (part: PartItem) => void;
  /** The maker, the price beside it, and details to unfold. */
  hasDetails?: boolean | null;
  /** Hides the button unless it is absent or true. */
  IsShowCart?: boolean | null;
};

/** One part or tyre of a list. */
export const PartRow = memo(function PartRow({ part, onAdd, hasDetails = true, IsShowCart = true }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Kept by the row itself, so a card that the list unmounts while scrolling comes back collapsed.
  const [isCollapsed, setCollapsed] = useState(true);
  const information = localName(part.Information, part.InformationEng);
  // A price of 0, null or undefined is no price, and then there is no button even where IsShowCart
  // is true. For a body part without details this also drops the whole foot of the card, which
  // would otherwise be an empty band. When the button is there, the empty View beside it keeps it
  // at the far end of the row.
  const canBuy = IsShowCart && hasPrice(part);
  // priceOf gives undefined exactly when hasPrice is false, so the text for a missing price and
  // the missing button go together.
  const price = priceOf(part, strings.JOD) ?? strings.NO_PRICE;
  return (
    <View style={styles.card} testID="part">
      {!!part.PicturePath && <CachedImage uri={part.PicturePath} priority="normal" style={styles.picture} />}
      <View style={styles.texts}>
        <PartTitle name={[part.NameArabic, part.Name]} condition={[part.ConditionAr, part.Condition]} />
        {!!information && (
          <AppText size={12} color={COLORS.GRAY} numberOfLines={isCollapsed ? 1 : 2}>
            {information}
          </AppText>
        )}
        {hasDetails && (
          <>
            <Row justify="space-between" gap={8}>
              <AppText size={12} weight="bold" numberOfLines={1} style={styles.maker}>
                {part.Manufacturer}
              </AppText>
              <AppText weight="extraBold" color={COLORS.RED}>
                {price}
              </AppText>
            </Row>
            <PartDetailRows part={part} isCollapsed={isCollapsed} />
          </>
        )}
        {isBodyPart(part) && <Averages part={part} />}
        {(hasDetails || canBuy || !isBodyPart(part)) && (
          <Row justify="space-between" gap={8} style={styles.foot}>
            {hasDetails ? (
              <MoreToggle isCollapsed={isCollapsed} onPress={() => setCollapsed(!isCollapsed)} />
            ) : isBodyPart(part) ? (
              <View />
            ) : (
              <AppText size={12}>
                {strings.PRICE}:{' '}
                <AppText size={12} weight="bold" color={COLORS.RED}>
                  {price}
                </AppText>
              </AppText>
            )}
            {canBuy && <AddButton part={part} onPress={() => onAdd?.(part)} />}
          </Row>
        )}
      </View>
    </View>
  );
});

/**
 * Holds no state, because PartRow needs the same flag for the information and the detail rows. The
 * one chevron is turned by 180 degrees when open.
 */
function MoreToggle({ isCollapsed, onPress }: { isCollapsed: boolean; onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      aria-expanded={!isCollapsed}
      style={({ pressed }) => [styles.toggle, pressed && { opacity: 0.6 }]}
    >
      <AppText size={12} color={COLORS.PRIMARY}>
        {isCollapsed ? strings.MORE_DETAILS : strings.LESS_DETAILS}
      </AppText>
      <View style={!isCollapsed && { transform: [{ rotate: '180deg' }] }}>
        <ChevronDownIcon color={COLORS.PRIMARY} />
      </View>
    </Pressable>
  );
}

/**
 * Colours, icon and caption all follow from the one state. The spoken label adds the part's name,
 * since a list repeats the same caption on many buttons.
 */
function AddButton({ part, onPress }: { part: PartItem; onPress: () => void }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // Only a tyre can be sold out, and that wins over being in the cart. An added part looks muted
  // but can still be pressed, so onAdd must expect parts that already have a CartItemID.
  const state = cartState(part);
  const caption = { soldOut: strings.OUT_OF_STOCK, added: strings.ADDED, add: strings.ADD }[state];
  return (
    <AppButton
      kind="quiet"
      label={caption}
      accessibilityLabel={`${caption}: ${textOf(localName(part.NameArabic, part.Name))}`}
      onPress={onPress}
      disabled={state === 'soldOut'}
      icon={state !== 'soldOut' && <Icon name={state === 'added' ? 'check' : 'cart'} size={16} />}
      iconStyle={styles.buttonIcon}
      textStyle={styles.buttonText}
      backgroundColor={state === 'add' ? COLORS.WHITE : COLORS.DISABLE_CFCF}
      borderColor={state === 'add' ? COLORS.BLACK : COLORS.DISABLE_CFCF}
      style={styles.button}
    />
  );
}

/** What a body part costs elsewhere. */
function Averages({ part }: { part: PartItem }) {
  const strings = useStrings();
  // The order here is the order on the card. As const keeps each entry a pair of title and price;
  // without it the two types would blend into one union.
  const averages = [
    [strings.NEW_PRICE, part.AvgPrice],
    [strings.USED_PRICE, part.UsedAvgPrice],
    [strings.AFTER_MARKET_PRICE, part.AftermarketAvgPrice],
  ] as const;
  // Null, undefined and 0 all count as no average. If none of the three is known, a single line
  // says so in place of three dashes.
  if (!averages.some(([, price]) => price))
    return (
      <AppText size={12}>
        {strings.PRICE}:{' '}
        <AppText size={12} weight="bold" color={COLORS.RED}>
          {strings.NO_PRICE}
        </AppText>
      </AppText>
    );
  // One known average is enough to show all three rows. With AvgPrice 120 and the others null, the
  // first row reads 120 and the currency in red, and the other two a grey dash. The titles serve
  // as keys, so they must differ in every language.
  return averages.map(([title, price]) => {
    const text = averageOf(price, strings.JOD);
    return (
      <Row key={title} justify="space-between" gap={8}>
        <AppText size={12}>{title}</AppText>
        <AppText size={12} weight="bold" color={text ? COLORS.RED : COLORS.GRAY}>
          {text ?? '-'}
        </AppText>
      </Row>
    );
  });
}

/**
 * The foot is at least as high as the toggle, 44, so cards with and without one keep the same
 * foot, and its negative margin takes back part of the card's padding. The maker may shrink, which
 * cuts a long name short before it can push the price out.
 */
const useStyles = createStyles((d) => ({
  card: {
    flexDirection: d.row,
    gap: grw(12),
    padding: grw(12),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  picture: { width: grw(80), height: grw(80) },
  texts: { flex: 1, gap: grw(4) },
  maker: { flexShrink: 1 },
  foot: { minHeight: 44, marginBottom: -grw(4) },
  toggle: { flexDirection: d.row, alignItems: 'center', gap: grw(4), minHeight: 44 },
  button: { height: grw(36), minWidth: grw(88), paddingHorizontal: grw(12) },
  buttonText: { fontSize: grw(12) },
  buttonIcon: { marginHorizontal: grw(4) },
}));
