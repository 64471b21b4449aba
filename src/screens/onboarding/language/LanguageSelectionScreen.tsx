/*
 * Asks for the app's language over a full-screen drawing and then moves on to the tutorial. Both
 * buttons and the effect that runs after mounting end in the same function, so a choice handed
 * over by the page acts just like a tap. Layout depends on the safe area and on whether the frame
 * is low.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText, createStyles, useFrame } from '@/components/base';
import { Artwork } from '@/components/icons/Artwork';
import { edgeToEdge, useSafeArea } from '@/components/layout/useSafeArea';
import { COLORS, grw, hp } from '@/data/constants';
import { navigate } from '@/data/navigation';
import { chooseLanguage } from '@/data/utils/chooseLanguage';
import { takeChosenLanguage } from '@/platform/page';
import { Svg } from '@/platform/svg';

import { Background } from './Background';

/**
 * Sets the language before asking for the next screen, so the tutorial isn't requested ahead of
 * the choice. Nothing is awaited between the two calls.
 */
function choose(isArabic: boolean) {
  chooseLanguage(isArabic);
  navigate('TutorialSlider');
}

/** No language is chosen yet, so texts are in both. In browsers public/index.html paints the same first. */
export function LanguageSelectionScreen() {
  const styles = useStyles();
  const { top, bottom } = useSafeArea();
  // A low frame drops the logo, which leaves its height and one gap to the question and the
  // buttons.
  const { isLow } = useFrame();
  // The empty dependency list ties this to mounting, not to later renders. With nothing chosen the
  // screen just waits for a tap; 'arabic' gives true, and any other non-empty value gives English.
  useEffect(() => {
    const chosen = takeChosenLanguage();
    // The navigator around this screen is ready once all effects have run.
    if (chosen) queueMicrotask(() => choose(chosen === 'arabic'));
  }, []);
  return (
    <View style={styles.screen}>
      <View style={StyleSheet.absoluteFill}>
        <Svg
          width="100%"
          height="100%"
          viewBox="0 0 375 812"
          preserveAspectRatio="xMidYMax slice"
          aria-hidden
        >
          <Background />
        </Svg>
      </View>
      <View style={[styles.content, { paddingTop: top + Math.min(grw(72), hp(9)), paddingBottom: bottom }]}>
        {!isLow && <Artwork name="T_LOGO" width={grw(88)} height={grw(88)} label="Tarv" />}
        <View style={styles.question}>
          <AppText size={22} weight="bold" color={COLORS.WHITE} align="center">
            اختر اللغة
          </AppText>
          <AppText size={22} weight="bold" color={COLORS.WHITE} align="center">
            Select Language
          </AppText>
        </View>
        <View style={styles.buttons}>
          <Choice label="اللغة العربية" onPress={() => choose(true)} testID="language-arabic" />
          <Choice label="English" onPress={() => choose(false)} testID="language-english" />
        </View>
      </View>
    </View>
  );
}

/**
 * The label comes in as finished text, because each button is written in its own language whatever
 * the current one is.
 */
function Choice({ label, onPress, testID }: { label: string; onPress: () => void; testID: string }) {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.choice, pressed && { opacity: 0.85 }]}
    >
      <AppText size={16} weight="bold" color={COLORS.PRIMARY} align="center">
        {label}
      </AppText>
    </Pressable>
  );
}

/**
 * The buttons fill the width up to a limit, so they don't stretch across a wide window.
 */
const useStyles = createStyles(() => ({
  screen: { flex: 1, backgroundColor: COLORS.PRIMARY, ...edgeToEdge() },
  content: { flex: 1, alignItems: 'center', gap: grw(32), paddingHorizontal: grw(32) },
  question: { gap: grw(10) },
  buttons: { width: '100%', maxWidth: grw(320), gap: grw(12) },
  choice: {
    minHeight: grw(52),
    justifyContent: 'center',
    borderRadius: grw(26),
    backgroundColor: COLORS.WHITE,
  },
}));
