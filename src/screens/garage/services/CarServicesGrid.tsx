/*
 * Shows the services for the selected car as a grid of tiles, with links to the car's visits and
 * to a sample report below. A press either runs the service's own action, opens a dialog here or
 * goes on to the body parts. One state value names the open dialog, so no two of them are visible
 * together. The selected car comes from the store and may be missing, in which case the services
 * that need one answer with a toast.
 */
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useStrings } from '@/components/base';
import { ServiceTile } from '@/components/buttons/ServiceTile';
import { useBodyParts } from '@/components/garage/useBodyParts';
import { Icon, type IconName } from '@/components/icons';
import type { FoldingList } from '@/components/layout/FoldingPage';
import { COLORS, grw } from '@/data/constants';
import { useIsScreenLeft } from '@/data/navigation/screenFocus';
import { useAppSelector } from '@/data/store/hooks';
import { showToast } from '@/data/toast';

import { MaintenanceRecordsModal } from '../previews/MaintenanceRecordsModal';
import { ReportPreviewModal } from '../previews/ReportPreviewModal';
import { LicenseFeesModal } from './LicenseFeesModal';
import { MarketValueModal } from './MarketValueModal';
import { bodyCategory, servicesFor, type Figure, type Service } from './services';

type Props = {
  list: FoldingList;
  /** The user's cars are still loading. */
  isLoading: boolean;
};

export function CarServicesGrid({ list: { endRoom, ...folding }, isLoading }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  // Also passed to servicesFor, so the tiles themselves can change with the car.
  const car = useAppSelector((state) => state.parts.selectedCar);
  const [shown, setShown] = useState<Figure | 'records' | 'report'>();
  // The second value is an element that has to be rendered, which is done below the grid.
  const [openBodyParts, seriesCheck] = useBodyParts();
  const close = () => setShown(undefined);
  // Close the dialog on leaving, so that the user comes back to the grid.
  if (useIsScreenLeft() && shown) close();

  function press(service: Service) {
    // Checked before the kind of service, so that nothing that needs a car runs without one. While
    // the cars are still loading the user is asked to wait, since a car may yet turn up.
    if (service.needsCar && !car) showToast(isLoading ? strings.PLEASE_WAIT : strings.PLEASE_ADD_CAR);
    else if ('open' in service) service.open(car);
    else if ('figure' in service) setShown(service.figure);
    else openBodyParts(bodyCategory());
  }
  // The dialogs about a car are mounted only while there is one, so they can rely on it. The
  // sample report needs none and is always mounted.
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
        <View style={styles.more}>
          {car && (
            <More icon="clipboard" text={strings.VISITS_OF_THIS_CAR} onPress={() => setShown('records')} />
          )}
          <More icon="document" text={strings.SEE_A_SAMPLE_REPORT} onPress={() => setShown('report')} />
        </View>
      </ScrollView>
      {seriesCheck}
      {car && <LicenseFeesModal isVisible={shown === 'licenseFees'} onClose={close} car={car} />}
      {car && <MarketValueModal isVisible={shown === 'marketValue'} onClose={close} car={car} />}
      {car && <MaintenanceRecordsModal isVisible={shown === 'records'} onClose={close} car={car} />}
      <ReportPreviewModal isVisible={shown === 'report'} onClose={close} />
    </>
  );
}

type MoreProps = { icon: IconName; text: string; onPress: () => void };

/**
 * The whole line is the button, at least 48 high; the text takes up the free width and so pushes
 * the arrow to the far end.
 */
function More({ icon, text, onPress }: MoreProps) {
  const styles = useStyles();
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.line, pressed && styles.pressed]}
    >
      <Icon name={icon} size={20} color={COLORS.PRIMARY} />
      <AppText size={14} weight="bold" color={COLORS.PRIMARY} style={styles.text}>
        {text}
      </AppText>
      <Icon name="forward" size={18} color={COLORS.PRIMARY} />
    </Pressable>
  );
}

const useStyles = createStyles((d) => ({
  grid: { paddingHorizontal: grw(10), rowGap: grw(6) },
  tile: { width: `${100 / 3}%` },
  more: { marginTop: grw(8), marginHorizontal: grw(16), borderTopWidth: 1, borderColor: COLORS.LINE },
  line: { flexDirection: d.row, alignItems: 'center', gap: grw(12), minHeight: 48 },
  pressed: { opacity: 0.6 },
  text: { flex: 1 },
}));
