/*
 * Draws an HTML description whole until a layout shows it to be tall, then cuts it to a fixed
 * height with a fade and a button that opens and folds it. One state drives this: the inner view
 * reports its height, which moves `short` to `folded`, and from then on only the button changes
 * it. The outer view does the clipping, so the measured inner view can keep its full height while
 * folded.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText, createStyles, useStrings } from '@/components/base';
import { COLORS, grh } from '@/data/constants';
import { plainOf } from '@/data/utils/values';
import { Defs, LinearGradient, Rect, Stop, Svg } from '@/platform/svg';

import { HtmlContentView } from './HtmlContentView';

type ExpandableHtmlTextProps = {
  html?: string | null;
};

/**
 * Decides whether the button has words to reveal. For `<p> &nbsp;<br></p>` the tags go first, then
 * the entity becomes a space, and the trim leaves an empty string, so no button is drawn.
 */
const hasText = (html: string) =>
  !!String(html)
    .replace(/<[^>]*>/g, '')
    .replace(/&nbsp;/g, ' ')
    .trim();

/** A description that folds once it turns out to be long. */
export function ExpandableHtmlText({ html }: ExpandableHtmlTextProps) {
  const styles = useStyles();
  const strings = useStrings();
  // Nothing leads back to `short`: a text that was long once keeps its button, and a later layout
  // cannot fold a text that the reader has opened.
  const [fold, setFold] = useState<'short' | 'folded' | 'open'>('short');
  // This return has to stay below the hooks, which React needs in the same order on each render,
  // also when `html` goes from empty to filled.
  if (!html || !plainOf(html)) return null;

  return (
    <View>
      <View style={[styles.clip, fold === 'folded' && styles.folded]}>
        <View
          testID="html-content"
          onLayout={({ nativeEvent }) => {
            // Pictures that load late may still make it long.
            if (nativeEvent.layout.height > grh(120)) setFold((now) => (now === 'short' ? 'folded' : now));
          }}
        >
          <HtmlContentView html={html} />
        </View>
        {fold === 'folded' && <Fade />}
      </View>
      {fold !== 'short' && hasText(html) && (
        <Pressable
          accessibilityRole="button"
          aria-expanded={fold === 'open'}
          onPress={() => setFold(fold === 'open' ? 'folded' : 'open')}
          style={styles.toggle}
        >
          <AppText size={14} weight="bold" color={COLORS.PRIMARY}>
            {fold === 'open' ? strings.READ_LESS : strings.READ_MORE}
          </AppText>
        </Pressable>
      )}
    </View>
  );
}

/** Fades out the last line of a collapsed text. */
const Fade = () => (
  <Svg width="100%" height={grh(28)} style={{ position: 'absolute', bottom: 0, pointerEvents: 'none' }}>
    <Defs>
      <LinearGradient id="fade" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor="white" stopOpacity="0" />
        <Stop offset="1" stopColor="white" />
      </LinearGradient>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#fade)" />
  </Svg>
);

/**
 * The folded height of 96 lies below the 120 that starts the folding, so a text barely over the
 * limit still hides a visible part. A limit under 96 would give short texts a button and empty
 * space.
 */
const useStyles = createStyles((d) => ({
  clip: { overflow: 'hidden' },
  folded: { height: grh(96) },
  toggle: { alignSelf: d.alignStart, minHeight: 44, justifyContent: 'center' },
}));
