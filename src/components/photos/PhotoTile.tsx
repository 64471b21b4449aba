/*
 * Draws one slot of a photo form and hands its taps to the owner. `PhotoTile` reads the slot's
 * `photo` and shows `Empty` without one, `Refused` for a picture that cannot be used, and
 * otherwise the picture itself, under `OnItsWay` until it is stored. The tile keeps no state of
 * its own: progress and problems arrive with the upload row. The remove button lies beside the
 * main one and not inside it, so that each has its own press and label.
 */
import { ActivityIndicator, Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { Icon } from '@/components/icons';
import { Drawn } from '@/components/icons/Drawn';
import { useFieldMessage } from '@/components/inputs/FieldParts';
import { StoredPicture } from '@/components/media/StoredPicture';
import { COLORS, grw } from '@/data/constants';
import type { PhotoSlot } from '@/data/media/photoSlots';
import type { UploadRow } from '@/data/media/uploads';

import { captureView } from './captures';

type Props = {
  slot: PhotoSlot;
  /**
   * Left out, the border falls back to `DISABLED`, but the icon of an empty tile to `PRIMARY`.
   */
  color?: string;
  /**
   * Concerns the form as a whole; the tile works out for itself whether it is one of those lacking
   * a photo.
   */
  hasError?: boolean;
  /**
   * Also called for failed and refused photos, so the owner decides between a retry, a new choice
   * and showing the picture. Removing does not pass through here.
   */
  onPress: () => void;
};

/** One photo of a form: empty, uploading, uploaded, or failed with a retry. */
export function PhotoTile({ slot, color, hasError, onPress }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const { photo } = slot;
  // `slot.label` is a key into the strings. The translated text names the tile for screen readers,
  // with the problem added if there is one, and names the remove button too.
  const label = strings[slot.label];
  // No picture or too large: there is nothing to show or to send again.
  const isRefused = !!photo?.problem && photo.problem !== 'UPLOAD_FAILED';
  // Required only while a mandatory slot is empty, so the requirement ends as soon as a photo is
  // there, even one still uploading. `told` goes onto the main button, and `message` is drawn
  // below it.
  const { told, message } = useFieldMessage({ required: slot.isMandatory && !photo });
  // The slot with the key `next` is left out, so it is not marked red when empty. A refused photo
  // gets its red border from its problem instead. For other photos `styles.filled` comes later in
  // the list and sets the border to `LINE`.
  const isMissing = hasError && !photo && slot.key !== 'next';
  return (
    <View
      style={[
        styles.tile,
        { borderColor: isMissing || photo?.problem ? COLORS.RED : (color ?? COLORS.DISABLED) },
        photo && !isRefused && styles.filled,
      ]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={photo?.problem ? `${label}. ${strings[photo.problem]}` : label}
        {...told}
        aria-busy={photo?.state === 'waiting' || photo?.state === 'sending'}
        onPress={onPress}
        style={({ pressed }) => [styles.inside, pressed && styles.pressed]}
      >
        {!photo && <Empty slot={slot} color={color} />}
        {photo && !isRefused && (
          <StoredPicture address={photo.uri} fit="cover" priority="high" style={styles.photo} />
        )}
        {photo &&
          photo.state !== 'stored' &&
          (isRefused ? <Refused photo={photo} /> : <OnItsWay photo={photo} />)}
      </Pressable>
      {message}
      {photo && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${strings.REMOVE} ${label}`}
          onPress={photo.remove}
          style={({ pressed }) => [styles.cross, pressed && styles.pressed]}
        >
          <View style={styles.disc}>
            <Icon name="close" size={12} strokeWidth={2.5} color={COLORS.RED} />
          </View>
        </Pressable>
      )}
    </View>
  );
}

/**
 * `guide` is compared with undefined because side 0 is a real side, which a plain truth test would
 * take for no guide. Slots with a guide show the drawn view of the car in place of an icon.
 */
function Empty({
  slot: { label, guide, isMandatory },
  color = COLORS.PRIMARY,
}: Pick<Props, 'slot' | 'color'>) {
  const strings = useStrings();
  return (
    <>
      {guide === undefined ? (
        <Icon name={label === 'MORE_PHOTOS' ? 'plus' : 'camera'} size={24} color={color} />
      ) : (
        <Drawn picture={captureView(guide)} height={grw(36)} />
      )}
      <AppText size={12} weight="bold" align="center">
        {strings[label]}
      </AppText>
      {isMandatory && (
        <AppText size={12} align="center" color={COLORS.RED}>
          {strings.MANDATORY}
        </AppText>
      )}
    </>
  );
}

/**
 * Takes the picture's place, since a refused photo is not drawn. It asks for another photo and
 * offers no retry, as sending the same one again would not help.
 */
function Refused({ photo: { problem } }: { photo: UploadRow }) {
  const strings = useStrings();
  return (
    <>
      <Icon name="image" size={20} color={COLORS.RED} />
      <AppText size={12} align="center" color={COLORS.RED}>
        {problem && strings[problem]}
      </AppText>
      <AppText size={12} weight="bold" align="center">
        {strings.CHOOSE_ANOTHER_PHOTO}
      </AppText>
    </>
  );
}

/** Over the photo: the upload's progress, or a retry. */
function OnItsWay({ photo: { state, progress, problem } }: { photo: UploadRow }) {
  // A problem that gets here is `UPLOAD_FAILED`, because the tile sends the others to `Refused`. A
  // waiting upload shows the spinner alone, and one being sent also shows the bar: a progress of
  // 0.456 becomes 46%. The veil has no press handler, so a tap for a retry reaches the tile's
  // button around it.
  const styles = useStyles();
  const strings = useStrings();
  return (
    <View style={styles.veil}>
      {problem ? (
        <>
          <Icon name="refresh" size={20} color={COLORS.WHITE} />
          <AppText size={12} weight="bold" align="center" color={COLORS.WHITE}>
            {strings[problem]}
          </AppText>
        </>
      ) : (
        <ActivityIndicator color={COLORS.WHITE} />
      )}
      {state === 'sending' && (
        <View style={styles.track}>
          <View style={[styles.bar, { width: `${Math.round(progress * 100)}%` }]} />
        </View>
      )}
    </View>
  );
}

/**
 * `tile` clips its content, which keeps the picture and the veil inside the rounded corners.
 * `cross` and the bar take their side from `d`, so the remove button sits at the end of the
 * reading direction and the bar grows from its start.
 */
const useStyles = createStyles((d) => ({
  tile: {
    flexGrow: 1,
    minHeight: grw(96),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: grw(12),
    overflow: 'hidden',
    backgroundColor: COLORS.SMOKE_WHITE,
  },
  filled: { borderStyle: 'solid', borderColor: COLORS.LINE },
  inside: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: grw(2), padding: grw(4) },
  pressed: { opacity: 0.7 },
  photo: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(16,24,40,0.6)',
    padding: grw(4),
    gap: grw(2),
  },
  track: {
    position: 'absolute',
    bottom: grw(8),
    width: '80%',
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    alignItems: d.alignStart,
    backgroundColor: 'rgba(255,255,255,0.4)',
  },
  bar: { height: 4, backgroundColor: COLORS.WHITE },
  // The touch area reaches into the tile; the mark stays small.
  cross: {
    position: 'absolute',
    top: 0,
    [d.end]: 0,
    width: 44,
    height: 44,
    padding: grw(6),
    alignItems: d.alignEnd,
  },
  disc: {
    width: grw(22),
    height: grw(22),
    borderRadius: grw(11),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
  },
}));
