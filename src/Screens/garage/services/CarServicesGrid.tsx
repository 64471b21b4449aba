/*
 * Lays out the services for the selected car as a grid of tiles and decides what a press on each
 * one does. The car comes from the store and goes into `servicesFor`, so the tiles follow every
 * change of it. A press opens something through the service itself, sets the figure whose dialog
 * is shown here, or passes on to the body parts hook, which also supplies the element drawn after
 * the grid.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { createStyles, Row, useStrings } from '@/components/base';
import { ServiceTile } from '@/components/buttons/ServiceTile';
import { useBodyParts } from '@/components/garage/useBodyParts';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';
import { CustomToast } from '@/data/toast';

import { LicenseFeesModal } from './LicenseFeesModal';
import { MarketValueModal } from './MarketValueModal';
import { bodyCategory, servicesFor, type Figure, type Service } from './services';

export function CarServicesGrid({ list: { endRoom, ...folding } }: { list: FoldingList }) {
  const styles = useStyles();
  const strings = useStrings();
  const car = useAppSelector((state) => state.PartsReducer.SelectedCar);
  // Undefined while both dialogs are closed. One value serves the two of them, so they can't be
  // visible together.
  const [figure, setFigure] = useState<Figure>();
  const [openBodyParts, seriesCheck] = useBodyParts();
  const closeFigure = () => setFigure(undefined);

  function press(service: Service) {
    // Checked first, so the branches below never run without a car for a service that needs one. A
    // service with neither `open` nor `figure` ends at the body parts.
    if (service.needsCar && !car) CustomToast(strings.PLEASE_ADD_CAR);
    else if ('open' in service) service.open(car);
    else if ('figure' in service) setFigure(service.figure);
    else openBodyParts(bodyCategory());
  }
  return (
    <>
      <ScrollView
        {...folding}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingTop: grw(16), paddingBottom: grw(24) + endRoom }}
      >
        <Row wrap align="flex-start" style={styles.grid}>
          {servicesFor(car).map((service) => (
            <ServiceTile
              key={service.title}
              icon={service.icon}
              label={strings[service.title]}
              role={'open' in service ? 'link' : 'button'}
              onPress={() => press(service)}
              style={styles.tile}
            />
          ))}
        </Row>
      </ScrollView>
      {seriesCheck}
      {car && <LicenseFeesModal visible={figure === 'licenseFees'} closeModal={closeFigure} data={car} />}
      {car && <MarketValueModal visible={figure === 'marketValue'} closeModal={closeFigure} car={car} />}
    </>
  );
}

/**
 * Three tiles of 33.3% fill a row exactly; a column gap would push the third into the next row.
 */
const useStyles = createStyles(() => ({
  grid: { paddingHorizontal: grw(10), rowGap: grw(6) },
  tile: { width: `${100 / 3}%` },
}));
