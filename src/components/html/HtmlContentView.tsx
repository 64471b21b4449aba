import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { createStyles, useDirection } from '@/components/base';
import { COLORS, FONTS, grh, grw } from '@/data/constants';
import { openAppLink } from '@/data/links';
import { useIsScreenInFront } from '@/data/navigation/screenFocus';
import { store } from '@/data/store';
import { setLinkLoading } from '@/data/store/links';
import { useAppSelector } from '@/data/store/hooks';
import { plainOf } from '@/data/utils/values';
import HtmlView from '@/platform/HtmlView';

import { backendStyles, editorClasses } from './backendStyles';
import { sanitizeHtml } from './sanitizeHtml';
import { isRightToLeft } from './textDirection';

type HtmlContentViewProps = {
  /** HTML of the server or of a user; cleaned before it is drawn. */
  html?: string | null;
  /** Without its border. */
  isPlain?: boolean;
  /** The text of a whole page: larger, and without a box. */
  isPage?: boolean;
};

/** The text editor parts paragraphs by an empty one, which needs no full line. */
const withGaps = (html: string) =>
  html.replace(/<p[^>]*>\s*(<br>|\u00a0)\s*<\/p>/g, '<p class="gap"><br></p>');

/** A description in a bordered box; its links open the matching screens. */
export function HtmlContentView({ html, isPlain, isPage }: HtmlContentViewProps) {
  const styles = useStyles();
  const { isArabic } = useDirection();
  const openLink = useContentLink();
  if (!html || !plainOf(html)) return null;

  const toLeft = isRightToLeft(html, isArabic);
  return (
    <View style={!isPage && [styles.box, isPlain && { borderWidth: 0 }]}>
      <HtmlView
        html={withGaps(sanitizeHtml(html))}
        baseStyle={{
          color: COLORS.BLACK,
          fontFamily: FONTS.AlmaraiRegular_400,
          fontSize: Math.max(12, grw(isPage ? 15 : 14)),
          textAlign: toLeft ? 'right' : 'left',
          writingDirection: toLeft ? 'rtl' : 'ltr',
        }}
        tagStyles={backendStyles()}
        classStyles={{ ...editorClasses(toLeft), gap: { fontSize: 8 } }}
        onLinkPress={openLink}
      />
    </View>
  );
}

/** Hands each address to the link router once: until the screen comes back or the router is done. */
export function useContentLink() {
  const handled = useRef(new Set<string>());
  const inFront = useIsScreenInFront();
  const isRouting = useAppSelector((state) => state.links.isLoading);
  useEffect(() => {
    if (inFront && !isRouting) handled.current.clear();
  }, [inFront, isRouting]);

  return (address: string) => {
    if (handled.current.has(address)) return;
    handled.current.add(address);
    store.dispatch(setLinkLoading(true));
    void openAppLink(address, false, store.getState().navigation.adChain, true);
  };
}

const useStyles = createStyles(() => ({
  box: {
    backgroundColor: COLORS.WHITE,
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: grw(12),
    marginVertical: grh(1),
    padding: grw(12),
  },
}));
