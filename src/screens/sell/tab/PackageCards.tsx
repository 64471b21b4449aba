/*
 * Draws the sell packages as a row of radio buttons. It holds no selection itself: `selected`
 * comes in, a press sends the card's id out through onSelect, and the parent's next render moves
 * the highlight.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { Artwork } from '@/components/icons';
import { COLORS, grw } from '@/data/constants';

import type { PackageCard, PackageID } from './packages';

type Props = { cards: PackageCard[]; selected: PackageID; onSelect: (id: PackageID) => void };

/**
 * The accent colours only the border of the selected card; the label keeps its own labelColor
 * whether selected or not.
 */
export function PackageCards({ cards, selected, onSelect }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <Row gap={8} align="stretch" accessibilityRole="radiogroup">
      {cards.map(({ id, picture, label, labelColor, accent }) => (
        <Pressable
          key={id}
          testID={`package-${id}`}
          accessibilityRole="radio"
          aria-checked={id === selected}
          onPress={() => onSelect(id)}
          style={({ pressed }) => [
            styles.card,
            id === selected && { borderColor: accent, backgroundColor: COLORS.WHITE },
            pressed && styles.pressed,
          ]}
        >
          <View style={styles.picture}>
            <Artwork name={picture} width="100%" />
          </View>
          <AppText size={13} weight="extraBold" align="center" color={labelColor}>
            {strings[label]}
          </AppText>
        </Pressable>
      ))}
    </Row>
  );
}

/**
 * The border is 1.5 wide in every state and merely transparent when unselected, so selecting a
 * card changes colours without shifting its content. With flex 1 the cards share the width
 * equally.
 */
const useStyles = createStyles(() => ({
  card: {
    flex: 1,
    alignItems: 'center',
    gap: grw(8),
    padding: grw(10),
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: COLORS.SMOKE_WHITE,
  },
  // The ratio is the artwork's: beside `maxWidth`, phones would take the height from the unlimited width.
  picture: { width: '100%', maxWidth: grw(160) },
  pressed: { opacity: 0.7 },
}));
