/*
 * Lists small pictures of the gallery and marks the current one. A press only reports its index;
 * the parent changes current, and an effect then scrolls the strip until that thumbnail is in the
 * middle.
 */
import { useEffect, useRef } from 'react';
import { FlatList, Pressable } from 'react-native';

import { createStyles, useStrings } from '@/components/base';
import { COLORS, hp, wp } from '@/data/constants';
import { useDragScroll } from '@/platform/dragScroll';

import { StoredPicture } from './StoredPicture';

type Props = {
  /**
   * The same address may occur twice, as the keys contain the index.
   */
  addresses: string[];
  current: number;
  onSelect: (index: number) => void;
};

/** The strip follows once the picture has turned. */
const FOLLOW = 200;

export function ThumbnailStrip({ addresses, current, onSelect }: Props) {
  const styles = useStyles();
  const strings = useStrings();
  const list = useRef<FlatList<string>>(null);
  // The list computes offsets from this instead of measuring, which lets it scroll to thumbnails
  // that aren't rendered yet. It must match the frame's real width and margin.
  const length = styles.frame.width + styles.frame.marginRight;
  useDragScroll(list);

  useEffect(() => {
    // An index beyond the data would make scrollToIndex throw.
    if (current <= 0 || current >= addresses.length) return;
    const timer = setTimeout(
      () => list.current?.scrollToIndex({ index: current, viewPosition: 0.5, animated: true }),
      FOLLOW,
    );
    // Quick turns cancel the waiting scroll, so only the last one moves the strip.
    return () => clearTimeout(timer);
  }, [current, addresses.length]);

  return (
    <FlatList
      ref={list}
      horizontal
      accessibilityRole="radiogroup"
      accessibilityLabel={strings.PHOTO_GALLERY}
      data={addresses}
      extraData={current}
      keyExtractor={(address, index) => `${index} ${address}`}
      getItemLayout={(_, index) => ({ length, offset: length * index, index })}
      initialNumToRender={6}
      windowSize={5}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => (
        <Pressable
          onPress={() => onSelect(index)}
          accessibilityRole="radio"
          accessibilityLabel={`${strings.PHOTO} ${index + 1}`}
          aria-checked={index === current}
          style={[styles.frame, index === current && styles.current]}
        >
          <StoredPicture address={item} fit="cover" priority="low" style={styles.picture} />
        </Pressable>
      )}
    />
  );
}

/**
 * The frame is larger than its picture by the padding on both sides, 25 + 2 * 0.5 = 26 in width,
 * so the current one's white ground shows as a border. Change these sizes together.
 */
const useStyles = createStyles(() => ({
  strip: { flexGrow: 0 },
  // Centres the thumbnails when there are few.
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: wp(5) },
  frame: {
    width: wp(26),
    height: hp(10) + wp(1),
    padding: wp(0.5),
    borderRadius: wp(1.5),
    marginRight: wp(1),
  },
  current: { backgroundColor: COLORS.WHITE },
  picture: { width: wp(25), height: hp(10), borderRadius: wp(1) },
}));
