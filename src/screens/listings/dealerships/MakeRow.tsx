/*
 * Draws a strip of pressable tiles, one for each make, with its logo and its name in the app's
 * language. It keeps no choice of its own: the caller passes the checked IDs and gets the pressed
 * make back, and the tiles change when a new set comes in. Several makes can be checked at once,
 * hence the checkbox role.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useLocalName } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { CachedImage } from '@/components/media/CachedImage';
import { API, COLORS, grw } from '@/data/constants';
import type { FilterOption } from '@/data/filters';

type Props = { makes: FilterOption[]; chosen: ReadonlySet<string>; onPress: (make: FilterOption) => void };

/** Makes by their logos; the checked ones narrow the list. */
export function MakeRow({ makes, chosen, onPress }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  return (
    <SideStrip style={styles.row} contentContainerStyle={styles.strip}>
      {makes.map((make) => {
        const name = localName(make.MakeArabicName, make.MakeName);
        // The set holds strings and has() converts nothing, so a numeric ID of 7 would miss "7"
        // without String().
        const isChosen = chosen.has(String(make.MakeID));
        // One colour serves both the tile's border and the name, so the two change together.
        const color = isChosen ? COLORS.RED : COLORS.PRIMARY;
        return (
          <Pressable
            key={make.MakeID}
            onPress={() => onPress(make)}
            accessibilityRole="checkbox"
            accessibilityLabel={name}
            aria-checked={isChosen}
            style={({ pressed }) => [styles.tile, { borderColor: color }, pressed && styles.pressed]}
          >
            <CachedImage
              uri={make.ImgURL}
              baseURL={API.GRADIX_BASE_URL}
              priority="normal"
              style={styles.logo}
            />
            <View style={styles.name}>
              <AppText size={12} weight="bold" align="center" color={color} numberOfLines={1}>
                {name}
              </AppText>
            </View>
          </Pressable>
        );
      })}
    </SideStrip>
  );
}

/**
 * The row's minimum of 96 is the tile's 80 plus the strip's padding of 8 above and below, which
 * keeps the row's height while there are no makes. Without flexGrow 0 the strip could take free
 * height from the list beneath it.
 */
const useStyles = createStyles(() => ({
  row: { flexGrow: 0, minHeight: grw(96) },
  strip: { gap: grw(8), paddingHorizontal: grw(16), paddingVertical: grw(8) },
  tile: {
    width: grw(80),
    height: grw(80),
    alignItems: 'center',
    justifyContent: 'center',
    gap: grw(4),
    borderWidth: 1,
    borderRadius: grw(12),
    backgroundColor: COLORS.WHITE,
  },
  pressed: { backgroundColor: COLORS.PRIMARY_LIGHT },
  logo: { width: grw(57), height: grw(44) },
  name: { alignSelf: 'stretch', paddingHorizontal: grw(1) },
}));
