/*
 * Lays out the centre's services in three columns of tiles and hands the pressed service to the
 * parent. While the centre loads, outlines of the same size hold the places; if no answer came, a
 * page with a retry button is shown instead.
 */
import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName } from '@/components/base';
import { FailedPage } from '@/components/layout/FailedPage';
import { Pulse } from '@/components/layout/Pulse';
import { COLORS, grw } from '@/data/constants';

import type { BrevaneService, WorkshopProfile } from '../records';
import { ServicePicture } from './ServicePicture';

type Props = {
  centre: { answer?: WorkshopProfile; isLoading: boolean; hasFailed?: boolean; retry: () => void };
  onPress: (service: BrevaneService) => void;
};

/** What the centre does, in tiles. */
export function ServicesTab({ centre, onPress }: Props) {
  const styles = useStyles();
  const localName = useLocalName();
  // Loading has to be tested first: there may be no answer yet, and the next line would take that
  // for a failure. Nine outlines make three rows of three.
  if (centre.isLoading)
    return (
      <Pulse style={styles.tiles}>
        {Array.from({ length: 9 }, (_, index) => (
          <View key={index} style={styles.place}>
            <View style={[styles.tile, styles.outline]} />
          </View>
        ))}
      </Pulse>
    );
  // The missing answer decides, not `hasFailed`, so an answer that is still held stays on the
  // screen after a failed reload. An answer without services gives an empty grid.
  if (!centre.answer) return <FailedPage onRetry={centre.retry} />;
  return (
    <Row wrap align="stretch" style={styles.tiles}>
      {centre.answer.BrevaneServices?.map((service) => (
        <View key={service.ServiceID} style={styles.place}>
          <Pressable
            onPress={() => onPress(service)}
            accessibilityRole="button"
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            <ServicePicture id={service.ServiceID} size={36} />
            <AppText size={12} weight="bold" align="center">
              {localName(service.ServiceNameAr, service.ServiceName)}
            </AppText>
          </Pressable>
        </View>
      ))}
    </Row>
  );
}

/**
 * Three places of 33.33% stay just under the full width, so the third doesn't wrap. Each place has
 * its own padding, which makes 5 + 5 = 10 between tiles and 11 + 5 = 16 at the screen's edge,
 * before `grw`.
 */
const useStyles = createStyles((d) => ({
  tiles: { flexDirection: d.row, flexWrap: 'wrap', padding: grw(11) },
  place: { width: '33.33%', padding: grw(5) },
  tile: {
    flexGrow: 1,
    minHeight: grw(112),
    alignItems: 'center',
    gap: grw(8),
    paddingVertical: grw(12),
    paddingHorizontal: grw(4),
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
  },
  outline: { backgroundColor: COLORS.LINE_LIGHT, borderColor: COLORS.LINE_LIGHT },
  pressed: { opacity: 0.6 },
}));
