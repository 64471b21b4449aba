/*
 * Draws a chassis artwork with a dot for each marker of the report, and a note below it.
 * `chassisPicture` and `chassisMarkers` read the same report, so the drawing and its dots belong
 * together. The dots are placed in percent of the picture's box and follow it when its width
 * changes.
 */
import { View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Artwork } from '@/components/icons/Artwork';
import { COLORS, grw, wp } from '@/data/constants';
import type { InspectionReport } from '@/data/types';
import { textOf } from '@/data/utils/values';

import { chassisMarkers, chassisPicture } from './sheets';

/** The chassis with the points that the inspector marked on it. */
export function ChassisPicture({ report }: { report: InspectionReport }) {
  const styles = useStyles();
  const strings = useStrings();
  // The artwork is stretched to fill its box, because the percentages count from the edges of that
  // box and blank margins would shift the drawing under the dots. `Latitude` is the distance from
  // the left and `Longitude` that from the top: 50 and 20 mean halfway across and a fifth of the
  // way down.
  return (
    <View style={styles.chassis}>
      <View style={styles.frame}>
        <View style={styles.picture}>
          <Artwork
            name={chassisPicture(report)}
            width="100%"
            height="100%"
            fit="stretch"
            label={strings.CHASSIS_CONDITION}
          />
          {chassisMarkers(report).map(({ Latitude, Longitude, MarkerColor }, index) => (
            <View
              key={index}
              testID="chassis-marker"
              style={[
                styles.marker,
                { left: `${Latitude}%`, top: `${Longitude}%`, backgroundColor: textOf(MarkerColor) },
              ]}
            />
          ))}
        </View>
      </View>
      <View style={styles.note}>
        <AppText size={12} color={COLORS.GRAY} style={styles.arabic}>
          {strings.CHASSIS_NOTE}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The radius of a dot before scaling. The dot is 10 wide, and its margin of -5 pulls it back by
 * one radius, so that its centre and not its corner lies on the marked point.
 */
const MARKER = 5;

/**
 * The ratio gives the box its height from its width alone. The note is set from right to left
 * whatever the app's language.
 */
const useStyles = createStyles(() => ({
  chassis: { gap: grw(12), marginTop: grw(8) },
  frame: { width: wp(88), maxWidth: '100%', alignSelf: 'center' },
  picture: { width: '100%', aspectRatio: 320 / 225 },
  marker: {
    position: 'absolute',
    width: grw(2 * MARKER),
    height: grw(2 * MARKER),
    margin: -grw(MARKER),
    borderRadius: grw(MARKER),
    borderWidth: grw(1.5),
    borderColor: COLORS.WHITE,
  },
  note: { padding: grw(12), borderRadius: grw(12), backgroundColor: COLORS.LINE_LIGHT },
  arabic: { textAlign: 'right', writingDirection: 'rtl' },
}));
