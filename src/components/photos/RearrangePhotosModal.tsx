/*
 * Shows a form's photos as one large preview above a strip of thumbnails, and changes their order.
 * The order itself lives with the caller: `rows` comes in, each change goes out through `move`,
 * and the next render draws the result, so closing has nothing to save. The only state here is the
 * place of the chosen photo, which the turn controls, a tap and the two move buttons set. A long
 * press lifts a thumbnail, after which `useStripDrag` follows the finger, calls `move` and scrolls
 * the strip.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, useFrame, useStrings } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalLayer } from '@/components/dialogs/ModalLayer';
import { useSafeArea } from '@/components/layout/useSafeArea';
import { CloseButton, TurnControls } from '@/components/media/GalleryParts';
import { StoredPicture } from '@/components/media/StoredPicture';
import { COLORS, getFrame, grw, hp } from '@/data/constants';
import type { PhotoSlots } from '@/data/media/usePhotoSlots';
import { toggleState } from '@/platform/toggleState';

import { useStripDrag } from './useStripDrag';

type RearrangePhotosModalProps = {
  photos: PhotoSlots;
  isVisible?: boolean;
  onClose: () => void;
};

/** Puts a form's photos in another order, by dragging or by buttons; each step counts at once. */
export function RearrangePhotosModal({ isVisible, onClose, ...props }: RearrangePhotosModalProps) {
  const strings = useStrings();
  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={onClose}
      position="full"
      backdropColor={COLORS.BLACK_1C1C}
      label={strings.REARRANGE_PHOTOS}
    >
      <Editor {...props} onClose={onClose} />
    </ModalLayer>
  );
}

type EditorProps = Pick<RearrangePhotosModalProps, 'photos'> & { onClose: () => void };

function Editor({ photos: { rows, move }, onClose }: EditorProps) {
  const styles = useStyles();
  const strings = useStrings();
  const { top, bottom } = useSafeArea();
  const frame = useFrame();
  // A place in the row, not a photo's key. After a drag has reordered the rows, the preview shows
  // whichever photo now stands at this place.
  const [chosen, setChosen] = useState(0);
  // One thumbnail's width plus the gap of the `strip` style. The drag divides the finger's way by
  // it to count places, so it must change together with `thumb` and `strip`. With a width of 400
  // and a gap of 8 it is 108, and a way of 150 rounds to one place.
  const step = frame.width / 4 + grw(8);
  const strip = useRef<ScrollView>(null);
  const drag = useStripDrag({
    step,
    count: rows.length,
    width: frame.width,
    move,
    // Not animated, because the edge scroll calls this every 16 ms and already reckons with the
    // new offset. A strip gliding after it would leave the lifted photo away from the finger.
    scrollTo: (x) => strip.current?.scrollTo({ x, animated: false }),
  });
  const last = rows.length - 1;
  // Keeps the place in range when the rows become fewer: with 3 left and 4 chosen, the last one,
  // 2, is shown. Without rows it is -1, which the early return below catches.
  const current = Math.min(chosen, last);

  // Leaves one neighbour visible before the chosen thumbnail. At a step of 108, place 3 scrolls to
  // 216, where thumbnail 2 comes first and the chosen one second.
  useEffect(() => {
    strip.current?.scrollTo({ x: step * (current - 1), animated: true });
  }, [current, step]);

  // The choice moves along with the photo, so repeated presses carry the same one onwards. There
  // is no range check here: the buttons are disabled at either end.
  function shift(by: 1 | -1) {
    move(current, current + by);
    setChosen(current + by);
  }

  // Stands after the hooks, which must run in the same order on every render, and before
  // `rows[current].uri`, which would fail on an empty list.
  if (last < 0) return null;
  // The drag handlers sit on a view around the strip and capture the touch at the first move after
  // a lift. The pressed thumbnail then gets `onPressOut`, and `letGo` waits a tick to tell this
  // takeover from a finger that was raised. Keys come from the photos, so the held thumbnail stays
  // mounted while its place changes.
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + grw(16) }]}>
      <View style={styles.head}>
        <AppText size={18} weight="extraBold" color={COLORS.WHITE} accessibilityRole="header">
          {strings.REARRANGE_PHOTOS}
        </AppText>
        <IconButton icon="close" label={strings.CLOSE} color={COLORS.WHITE} onPress={onClose} />
      </View>
      <StoredPicture address={rows[current].uri} fit="contain" priority="high" style={styles.preview} />
      <TurnControls
        position={current}
        count={rows.length}
        onPrevious={() => setChosen(current === 0 ? last : current - 1)}
        onNext={() => setChosen(current === last ? 0 : current + 1)}
      />
      <View {...drag.handlers}>
        <ScrollView
          ref={strip}
          onScroll={({ nativeEvent }) => drag.noteScroll(nativeEvent.contentOffset.x)}
          scrollEventThrottle={32}
          horizontal
          scrollEnabled={!drag.lifted}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {rows.map(({ key, uri }, place) => (
            <View
              key={key}
              style={
                drag.lifted === key && {
                  zIndex: 1,
                  transform: [{ translateX: drag.offset }, { scale: 1.05 }],
                }
              }
            >
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={`${place + 1}/${rows.length}`}
                {...toggleState(place === current)}
                onPress={() => setChosen(place)}
                onLongPress={({ nativeEvent }) => drag.lift(key, place, nativeEvent.pageX)}
                onPressOut={drag.letGo}
                delayLongPress={250}
                style={[
                  styles.thumb,
                  { width: frame.width / 4 },
                  place === current && { borderColor: COLORS.WHITE },
                  drag.lifted === key && { borderColor: COLORS.RED },
                ]}
              >
                <StoredPicture address={uri} fit="cover" priority="high" style={styles.picture} />
              </Pressable>
            </View>
          ))}
        </ScrollView>
      </View>
      <AppText color={COLORS.WHITE} align="center">
        {strings.PRESS_AND_HOLD_TO_REARRANGE}
      </AppText>
      <View style={styles.buttons}>
        <AppButton
          kind="quiet"
          label={strings.MOVE_PHOTO_EARLIER}
          disabled={current === 0}
          onPress={() => shift(-1)}
          style={styles.button}
        />
        <AppButton
          kind="quiet"
          label={strings.MOVE_PHOTO_LATER}
          disabled={current === last}
          onPress={() => shift(1)}
          style={styles.button}
        />
      </View>
      {!frame.isLow && <CloseButton onPress={onClose} />}
    </View>
  );
}

/**
 * The thumbnail's border is there even when transparent, so choosing or lifting one only colours
 * it and shifts nothing.
 */
const useStyles = createStyles((d) => ({
  page: { flex: 1, gap: grw(getFrame().isLow ? 4 : 16) },
  head: {
    flexDirection: d.row,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: grw(16),
    paddingBottom: 0,
  },
  preview: { flex: 1, marginHorizontal: grw(16), borderRadius: grw(12) },
  // Photos run from left to right in both languages.
  strip: { gap: grw(8), paddingHorizontal: grw(16) },
  thumb: {
    height: hp(10),
    borderWidth: 3,
    borderRadius: grw(8),
    borderColor: 'transparent',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  buttons: { flexDirection: 'row', gap: grw(8), paddingHorizontal: grw(16) },
  button: { flex: 1 },
}));
