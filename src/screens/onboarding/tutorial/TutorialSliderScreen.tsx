/*
 * Shows the tutorial as full-screen pages that are swiped sideways, with a fixed foot for the dots
 * and the two buttons. The pager hook owns the open page's index; scrolling and the next button
 * change it, and the dots and the button's action follow from it. Skipping, or pressing next on
 * the last page, stores that the tutorial was seen and replaces this screen with the tabs.
 */
import { Pressable, ScrollView, View } from 'react-native';

import { AppText, createStyles, Row, useDirection, useFrame, useStrings } from '@/components/base';
import { Icon } from '@/components/icons/Icon';
import { edgeToEdge, useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grw } from '@/data/constants';
import { replace } from '@/data/navigation';
import { storage } from '@/platform/storage';
import { Path, Svg } from '@/platform/svg';

import { pages, type TutorialPage } from './pages';
import { TutorialPagination } from './TutorialPagination';
import { usePager } from './usePager';

/** Without this flag the tutorial shows again at the next start. */
const rememberSeen = () =>
  storage.setItem('tutorialBit', 'true').catch((error: Error) => console.warn('tutorialBit', error.message));

/**
 * Replaces the route instead of pushing one, so going back from the tabs doesn't return to the
 * tutorial.
 */
const openTabs = () => replace('BottomTabs');

export function TutorialSliderScreen() {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const { width, side } = useFrame();
  const { bottom } = useSafeArea();
  // The hook counts in reading order, while the scroll view lays pages out from the left. That is
  // why the list is reversed for Arabic below: with seven pages and a width of 375, page 0 then
  // sits at 6 × 375 = 2250. Reversing only one of the two would open the wrong page.
  const { pager, index, onScroll, next } = usePager(pages.length, width, isArabic);
  // On the last page next finishes instead of scrolling. It waits for the flag to be stored; a
  // failed write is caught and logged, so the tabs open even then.
  const isLast = index === pages.length - 1;

  // Opens the tabs at once and stores the flag behind them, unlike the last page's button, which
  // stores first.
  function skip() {
    openTabs();
    void rememberSeen();
  }

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {(isArabic ? pages.toReversed() : pages).map((page) => (
          <Page key={page.name} {...page} />
        ))}
      </ScrollView>

      <View style={[styles.foot, { bottom, left: side, right: side }]}>
        <Svg width={grw(160)} height={grw(114)} viewBox="0 0 160 114" style={styles.corner} aria-hidden>
          <Path d={isArabic ? 'M0 0v114h160z' : 'M160 0v114H0z'} fill={COLORS.PRIMARY_LIGHT} />
        </Svg>
        <TutorialPagination count={pages.length} current={index} />
        <Row justify="space-between" align="flex-end" style={styles.buttons}>
          <Pressable role="button" hitSlop={60} onPress={skip} testID="tutorial-skip" style={styles.button}>
            <AppText size={14} weight="bold" color={COLORS.WHITE}>
              {strings.SKIP.toUpperCase()}
            </AppText>
          </Pressable>
          <Pressable
            role="button"
            hitSlop={60}
            onPress={isLast ? () => void rememberSeen().then(openTabs) : next}
            testID="tutorial-next"
            style={styles.button}
          >
            <Row gap={6}>
              <AppText size={14} weight="bold" color={COLORS.PRIMARY}>
                {strings.NEXT.toUpperCase()}
              </AppText>
              <Icon name="arrowForward" size={18} color={COLORS.PRIMARY} />
            </Row>
          </Pressable>
        </Row>
      </View>
    </View>
  );
}

/**
 * The name is a key for two strings: TUTORIAL_AI is the title and TUTORIAL_AI_TEXT the text below
 * it. A new page needs both. Its width must equal the one given to the pager, which scrolls by
 * multiples of it.
 */
function Page({ Scene, name }: TutorialPage) {
  const styles = useStyles();
  const strings = useStrings();
  const { top } = useSafeArea();
  // The smallest limit sets the picture's width, and its height is 0.8 of that, as in the 375 by
  // 300 view box. Suppose grw(255) is 255 and top is 0: a frame of 812 by 375 allows 232.5 by
  // height but (375 - 255) / 0.8 = 150 by free space, so the picture is 150 by 120. The inner
  // maximum keeps very low frames from giving a negative size.
  const { width, height } = useFrame();
  // In landscape the picture gets the space that the texts and buttons leave.
  const side = Math.min(width, height * 0.62, 680, Math.max(0, height - top - grw(255)) / 0.8);
  return (
    <View style={[styles.page, { width, height, paddingTop: top }]}>
      <Svg width={side} height={side * 0.8} viewBox="0 -14 375 300" aria-hidden>
        <Scene />
      </Svg>
      <View style={styles.texts}>
        <AppText size={26} weight="extraBold" color={COLORS.WHITE} align="center" accessibilityRole="header">
          {strings[name]}
        </AppText>
        <AppText size={16} color={COLORS.WHITE} align="center" style={styles.text}>
          {strings[`${name}_TEXT`]}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The foot lies over the pages; 'box-none' lets swipes pass through it while its buttons still
 * take taps. The coloured triangle sits at d.end, and its path is chosen by isArabic, so both have
 * to change sides together.
 */
const useStyles = createStyles((d) => ({
  screen: { flex: 1, backgroundColor: COLORS.PRIMARY_DARK, ...edgeToEdge() },
  page: { alignItems: 'center', justifyContent: 'center', gap: grw(28), paddingBottom: grw(120) },
  texts: { paddingHorizontal: grw(32), gap: grw(12), maxWidth: 560 },
  // Room for two lines, so that titles stay in place from page to page.
  text: { lineHeight: grw(26), minHeight: grw(52) },
  foot: { position: 'absolute', height: grw(114), pointerEvents: 'box-none' },
  corner: { position: 'absolute', bottom: 0, [d.end]: 0 },
  buttons: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  button: { minHeight: 44, paddingHorizontal: grw(20), paddingVertical: grw(15) },
}));
