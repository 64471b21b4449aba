/*
 * Shows the licence slots in two columns under a title marked optional. The grid gets neither an
 * error nor a ref here, so this section has no way to show a failed check or be scrolled to by
 * one.
 */
import { View } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { PhotoSlotGrid } from '@/components/photos/PhotoSlotGrid';
import { COLORS, grw } from '@/data/constants';
import type { PhotoSlots } from '@/data/media/usePhotoSlots';

import { SectionTitle } from '../SectionTitle';

/** Both sides of the car's licence, for the office alone. */
export function LicencePhotos({ photos }: { photos: PhotoSlots }) {
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.licence}>
      <SectionTitle icon="card" text={strings.UPLOAD_VEHICLE_LICENSE} hint={`(${strings.OPTIONAL})`} />
      <PhotoSlotGrid photos={photos} columns={2} color={COLORS.AI_COLOR} />
    </View>
  );
}

const useStyles = createStyles(() => ({ licence: { marginTop: grw(8) } }));
