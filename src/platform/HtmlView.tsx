import {
  RenderHTML,
  type CustomRendererProps,
  type MixedStyleDeclaration,
  type MixedStyleRecord,
  type TBlock,
} from '@native-html/render';
import type { TextStyle } from 'react-native';

import MapFrame from './MapFrame';

export type HtmlViewProps = {
  /** Cleaned HTML: browsers put it into the page as it stands. */
  html: string;
  baseStyle: TextStyle;
  tagStyles: Record<string, TextStyle>;
  /** By the names of the classes. */
  classStyles: Record<string, TextStyle>;
  /** Pictures are never wider. */
  width: number;
  fonts: string[];
  onLinkPress: (address: string) => void;
};

const renderers = {
  // Maps are the only frames that cleaned HTML holds.
  iframe: ({ tnode }: CustomRendererProps<TBlock>) => (
    <MapFrame address={tnode.attributes.src} title="" zoom={1} />
  ),
};

/** Draws cleaned HTML. */
export default function HtmlView(props: HtmlViewProps) {
  return (
    <RenderHTML
      source={{ html: props.html }}
      contentWidth={props.width}
      // Each paragraph orders its words by its own language.
      baseStyle={{ ...props.baseStyle, writingDirection: 'auto' } as MixedStyleDeclaration}
      tagsStyles={props.tagStyles as MixedStyleRecord}
      classesStyles={props.classStyles as MixedStyleRecord}
      systemFonts={props.fonts}
      renderers={renderers}
      renderersProps={{ a: { onPress: (_, address) => props.onLinkPress(address) } }}
      defaultTextProps={{ allowFontScaling: false }}
      enableExperimentalMarginCollapsing
      debug={false}
    />
  );
}
