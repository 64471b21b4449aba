/*
 * Draws two tiles side by side, one for buying a car and one for selling. Both come from the same
 * `Tile`, which gets its texts, colour, press handler and drawing from `BigTiles` and knows
 * nothing of where it leads. Buying opens the list directly, while selling hands `askCarStatus` on
 * to `openSell`, which calls it for a showroom instead of opening the sell page.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useStrings } from '@/components/base';
import { Drawn, type Picture } from '@/components/icons/Drawn';
import { BigArrow } from '@/components/icons/pictures/grounds';
import { COLORS, grw } from '@/data/constants';

import { openBuyWithBrands, openSell } from '../targets';
import { AddCircleIcon, CarSearchIcon, TileArrowIcon } from './drawings';

/**
 * Shared by both tiles; with `fit="cover"` it fills a tile of another shape than 170 by 110.
 */
const ground: Picture = { box: [170, 110], Drawing: BigArrow };

type Props = { askCarStatus: () => void };

/** Buying and selling: in this order in both languages. */
export function BigTiles({ askCarStatus }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.tiles}>
      <Tile
        title={strings.BUY_A_CAR}
        text={strings.GRADIX_INSPECTED__CARS}
        color="#004D66"
        onPress={openBuyWithBrands}
      >
        <CarSearchIcon width={grw(80)} height={grw(51)} />
      </Tile>
      <Tile
        title={strings.SELL_YOUR_CAR}
        text={strings.SELL_WITH_TARV}
        color={COLORS.RED}
        onPress={() => openSell(askCarStatus)}
      >
        <AddCircleIcon width={grw(50)} height={grw(44)} />
      </Tile>
    </View>
  );
}

type TileProps = {
  title: string;
  text: string;
  color: string;
  onPress: () => void;
  children: React.ReactNode;
};

/**
 * The ground is rendered first so that the title, text and drawing lie on top of it. In the style
 * list later entries win, so the colour and the pressed opacity are added to the shared tile
 * style.
 */
function Tile({ title, text, color, onPress, children }: TileProps) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="link"
      accessibilityLabel={title}
      style={({ pressed }) => [styles.tile, { backgroundColor: color }, pressed && styles.pressed]}
    >
      <View style={styles.ground}>
        <Drawn picture={ground} width="100%" height="100%" fit="cover" />
      </View>
      <AppText size={18} weight="extraBold" color={COLORS.WHITE} numberOfLines={1}>
        {title}
      </AppText>
      <Row gap={6}>
        <AppText size={12} color={COLORS.WHITE} numberOfLines={1}>
          {text.trim()}
        </AppText>
        <TileArrowIcon isArabic={isArabic} />
      </Row>
      <View style={styles.drawing}>{children}</View>
    </Pressable>
  );
}

/**
 * Only the ground takes `d.flip`, so texts and drawings are not mirrored with it. `d.end` is a
 * computed key: it names the side the drawing sticks to in the current direction.
 */
const useStyles = createStyles((d) => ({
  tiles: { flexDirection: 'row', gap: grw(12), paddingHorizontal: grw(16) },
  tile: {
    flex: 1,
    height: grw(124),
    paddingHorizontal: grw(14),
    paddingTop: grw(12),
    borderRadius: grw(16),
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
  ground: { position: 'absolute', inset: 0, transform: d.flip },
  drawing: { position: 'absolute', bottom: grw(10), [d.end]: grw(12) },
}));
