/*
 * Offers the fuels as tiles in two rows that scroll sideways together, led by a tile for all of
 * them. The marks are read from the home store, and a tap changes them through `rules`, which
 * brings the new marks back as a render.
 */
import { View } from 'react-native';

import { createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { BodyTypeIcon } from '@/components/icons';
import { SideStrip } from '@/components/layout/SideStrip';
import { grw } from '@/data/constants';
import { isChecked, type FilterOption } from '@/data/filters';
import { useAppSelector } from '@/data/store/hooks';

import { FuelPumpIcon } from '../shortcuts/drawings';
import { MissingTiles, OptionTile } from './OptionTile';
import { areAllFuels, isFuel, toggleAllFuels, toggleFuel } from './rules';

export function CarFinderFuelStep() {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  // The stored list holds more than fuels, so it is filtered before anything is counted or drawn.
  // While it is missing, the placeholder shows.
  const fuels = (useAppSelector((state) => state.home.ObjectTypes) ?? []).filter(isFuel);
  if (!fuels.length) return <MissingTiles />;

  // Rounded down because the tile for all fuels already takes a place in the upper row. Five fuels
  // give 2: three tiles above and three below. Six give 3: four above and three below.
  const half = Math.floor(fuels.length / 2);
  const tile = (fuel: FilterOption) => (
    <OptionTile
      key={fuel.ObjectTypeID}
      name={localName(fuel.TypeArabicName, fuel.TypeName)}
      isMarked={isChecked(fuel)}
      onPress={() => toggleFuel(fuel)}
    >
      <BodyTypeIcon bodyTypeID={Number(fuel.ObjectTypeID)} />
    </OptionTile>
  );
  return (
    <SideStrip contentContainerStyle={styles.strip}>
      <View style={styles.rows}>
        <Row gap={8}>
          <OptionTile name={strings.ALL} isMarked={areAllFuels(fuels)} onPress={toggleAllFuels}>
            <FuelPumpIcon width={grw(30)} height={grw(30)} />
          </OptionTile>
          {fuels.slice(0, half).map(tile)}
        </Row>
        <Row gap={8}>{fuels.slice(half).map(tile)}</Row>
      </View>
    </SideStrip>
  );
}

const useStyles = createStyles(() => ({
  strip: { paddingHorizontal: grw(16) },
  rows: { gap: grw(8) },
}));
