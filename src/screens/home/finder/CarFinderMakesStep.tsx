/*
 * Shows the makes as logo tiles, stacked in columns that scroll sideways. The makes and their
 * marks come from the home store; a tap calls `toggleMake`, and the changed list flows back in as
 * props.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { createStyles, useLocalName } from '@/components/base';
import { columnsOf } from '@/components/layout/columns';
import { SideStrip } from '@/components/layout/SideStrip';
import { CachedImage } from '@/components/media/CachedImage';
import { API, grw } from '@/data/constants';
import { isChecked, type FilterOption } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';

import { MissingTiles, OptionTile, tileWidth } from './OptionTile';
import { toggleMake } from './rules';

export function CarFinderMakesStep() {
  const styles = useStyles();
  const makes = useAppSelector((state) => state.home.Makes) ?? [];
  // Must stay below the hooks, which React needs to run in the same order on each render.
  if (!makes.length) return <MissingTiles />;
  return (
    <SideStrip itemWidth={tileWidth()} contentContainerStyle={styles.strip}>
      {columnsOf(makes, 2).map((column) => (
        <View key={column[0].MakeID} style={styles.column}>
          {column.map((make) => (
            <Make key={make.MakeID} make={make} />
          ))}
        </View>
      ))}
    </SideStrip>
  );
}

/** Memoised: only the tapped make re-renders. */
const Make = memo(function Make({ make }: { make: FilterOption }) {
  // For the memo to help, `toggleMake` has to replace the tapped make with a new object and leave
  // the others as they are: a make changed in place would not be drawn again, and copying them all
  // would redraw the whole strip.
  const localName = useLocalName();
  return (
    <OptionTile
      name={localName(make.MakeArabicName, make.MakeName)}
      isMarked={isChecked(make)}
      onPress={() => toggleMake(make.MakeID)}
    >
      <CachedImage
        uri={make.ImgURL}
        baseURL={API.GRADIX_BASE_URL}
        priority="normal"
        style={{ width: grw(58), height: grw(44) }}
      />
    </OptionTile>
  );
});

/**
 * The same gap of 8 separates columns and rows, as in the placeholder, so the tiles do not shift
 * when the makes arrive.
 */
const useStyles = createStyles(() => ({
  strip: { gap: grw(8), paddingHorizontal: grw(16) },
  column: { gap: grw(8) },
}));
