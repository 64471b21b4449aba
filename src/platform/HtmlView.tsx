import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View, type TextStyle } from 'react-native';

import { htmlBlocks, type HtmlBlock, type HtmlText } from './htmlBlocks';
import { LINE } from './htmlLooks';
import MapFrame from './MapFrame';
import { parseHtml } from './parseHtml';

export type HtmlViewProps = {
  /** Sanitized HTML: browsers insert it into the page as it is. */
  html: string;
  baseStyle: TextStyle;
  tagStyles: Record<string, TextStyle>;
  /** By the names of the classes. */
  classStyles: Record<string, TextStyle>;
  onLinkPress: (address: string) => void;
};

type Follow = HtmlViewProps['onLinkPress'];

/** Draws cleaned HTML. */
export default function HtmlView({ html, baseStyle, tagStyles, classStyles, onLinkPress }: HtmlViewProps) {
  const isRightToLeft = baseStyle.writingDirection === 'rtl';
  const blocks = htmlBlocks(parseHtml(html), {
    // Each paragraph orders its words by its own language.
    base: { ...baseStyle, writingDirection: 'auto' },
    tags: tagStyles,
    classes: classStyles,
    isRightToLeft,
  });
  return <Blocks blocks={blocks} isRightToLeft={isRightToLeft} follow={onLinkPress} />;
}

type BlocksProps = { blocks: HtmlBlock[]; isRightToLeft: boolean; follow: Follow };

const Blocks = ({ blocks, ...rest }: BlocksProps) =>
  blocks.map((block, index) => <Block key={index} block={block} {...rest} />);

/** As high as the largest letters in it ask for. */
const lineOf = (texts: HtmlText[]) => ({
  lineHeight: LINE * Math.max(...texts.map(({ style }) => style.fontSize ?? 14)),
});

function Block({ block, isRightToLeft, follow }: Omit<BlocksProps, 'blocks'> & { block: HtmlBlock }) {
  switch (block.kind) {
    case 'text':
      return (
        <Text allowFontScaling={false} style={[block.style, lineOf(block.texts)]}>
          {block.texts.map((text, index) => (
            <Piece key={index} {...text} follow={follow} />
          ))}
        </Text>
      );
    case 'box':
      return (
        <View style={block.style}>
          {block.marker && (
            <Text
              allowFontScaling={false}
              style={[
                block.marker.style,
                lineOf([block.marker]),
                styles.marker,
                isRightToLeft ? styles.atRight : styles.atLeft,
              ]}
            >
              {block.marker.text}
            </Text>
          )}
          <Blocks blocks={block.blocks} isRightToLeft={isRightToLeft} follow={follow} />
        </View>
      );
    case 'picture':
      return <HtmlPicture {...block} follow={follow} />;
    case 'map':
      return (
        <View style={styles.map}>
          <MapFrame address={block.address} title="" zoom={1} />
        </View>
      );
    case 'rule':
      return <View style={styles.rule} />;
  }
}

const Piece = ({ text, style, link, follow }: HtmlText & { follow: Follow }) => (
  <Text
    style={style}
    accessibilityRole={link ? 'link' : undefined}
    onPress={link ? () => follow(link) : undefined}
  >
    {text}
  </Text>
);

type PictureProps = Extract<HtmlBlock, { kind: 'picture' }> & { follow: Follow };

/** At its own size, but never wider than the text; nothing if it fails to load. */
function HtmlPicture({ address, width, height, label, link, follow }: PictureProps) {
  const [own, setOwn] = useState<{ width: number; height: number }>();
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return null;
  const known = width && height ? { width, height } : own;
  // A picture without any size would not be loaded.
  const ratio = known ? known.width / known.height : 1.6;
  // `maxWidth` is on a wrapper: on the same view, the aspect ratio would use the unlimited width.
  const picture = (
    <View style={{ width: width ?? (height ? height * ratio : (own?.width ?? '100%')), maxWidth: '100%' }}>
      <Image
        source={address}
        contentFit="contain"
        accessible={!!label}
        accessibilityLabel={label}
        onLoad={({ source }) => setOwn(source)}
        onError={() => setFailed(true)}
        style={{ width: '100%', aspectRatio: ratio }}
      />
    </View>
  );
  if (!link) return picture;
  return (
    <Pressable accessibilityRole="link" accessibilityLabel={label} onPress={() => follow(link)}>
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  marker: { position: 'absolute', top: 0 },
  // Ends where the entry starts.
  atLeft: { right: '100%', paddingRight: 5 },
  atRight: { left: '100%', paddingLeft: 5 },
  map: { height: 200 },
  rule: { height: StyleSheet.hairlineWidth, marginVertical: 8, backgroundColor: 'gray' },
});
