/*
 * Lays out a page around the state of a loading article, which the calling screen obtains and
 * passes in. The head appears at once, and the space below it shows placeholder lines, a notice
 * with a retry, a not-found text or the HTML, depending on the phase. Footer and children wait
 * until the text is shown.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import { View, type ScrollView } from 'react-native';

import { createStyles } from '@/components/base';
import { LoadingModal } from '@/components/dialogs/Loading';
import { HtmlContentView } from '@/components/html/HtmlContentView';
import { FailedNotice } from '@/components/layout/FailedNotice';
import { Pulse } from '@/components/layout/Pulse';
import { RecordNotFoundText } from '@/components/layout/RecordNotFoundText';
import { Screen } from '@/components/layout/Screen';
import { COLORS, grw } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';

import type { useArticle } from './useArticle';

type Props = {
  title: string;
  /**
   * The hook's entire result; this component loads nothing itself and only calls `retry` from it.
   */
  loading: ReturnType<typeof useArticle>;
  /** Above the text. */
  head: ReactNode;
  /** HTML. */
  text?: string | null;
  /**
   * Withheld until the text is shown, so that a button can't precede what it refers to.
   */
  footer?: ReactNode;
  /** Below the text, once that has loaded. */
  children?: ReactNode;
};

/** Longer lines are hard to follow. */
export const READING_WIDTH = 640;

/** The layout that articles and offers share. */
export function ArticlePage({ title, loading, head, text, footer, children }: Props) {
  const styles = useStyles();
  const page = useRef<ScrollView>(null);
  // Independent of the article's phase: while the store reports a link as loading, a modal covers
  // the page whatever it shows.
  const isRouting = useAppSelector((state) => state.links.isLoading);
  // The scroll effect depends on `opened`, so a change of `article` alone leaves the reader's
  // place untouched.
  const { phase, opened, article, retry } = loading;
  // A missing article that has a title in either language keeps its head, with the notice below
  // it. Only without both titles does the notice replace everything.
  const isNothing = phase === 'missing' && !article.TitleAr && !article.TitleEn;
  // Scroll to the top for another article.
  useEffect(() => page.current?.scrollTo({ y: 0 }), [opened]);
  return (
    <Screen
      title={title}
      isArrow
      scroll={{ ref: page }}
      style={styles.content}
      footer={phase === 'shown' && footer}
      overlay={<LoadingModal isVisible={isRouting} />}
    >
      {isNothing ? (
        <RecordNotFoundText />
      ) : (
        <>
          <View style={styles.article}>
            {head}
            {phase === 'loading' && <LoadingText />}
            {phase === 'failed' && <FailedNotice onRetry={retry} />}
            {phase === 'missing' && <RecordNotFoundText />}
            {phase === 'shown' && <HtmlContentView html={text} isPage />}
          </View>
          {phase === 'shown' && children}
        </>
      )}
    </Screen>
  );
}

function LoadingText() {
  // The widths double as React keys, so they must stay distinct.
  const styles = useStyles();
  return (
    <Pulse style={styles.lines}>
      {(['100%', '92%', '97%', '60%'] as const).map((width) => (
        <View key={width} style={[styles.line, { width }]} />
      ))}
    </Pulse>
  );
}

/**
 * `content` has no side padding, which lets children run to the edges; the text column brings its
 * own.
 */
const useStyles = createStyles((d) => ({
  content: { paddingTop: grw(16), gap: grw(24) },
  article: {
    width: '100%',
    maxWidth: READING_WIDTH,
    alignSelf: 'center',
    gap: grw(12),
    paddingHorizontal: grw(16),
  },
  lines: { gap: grw(12), paddingVertical: grw(8), alignItems: d.alignStart },
  line: { height: grw(12), borderRadius: 4, backgroundColor: COLORS.LINE_LIGHT },
}));
