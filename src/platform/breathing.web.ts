import { StyleSheet } from 'react-native';

import type { useBreathing as Phone } from './breathing';

const styles = StyleSheet.create({
  breathing: {
    animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } },
    animationDuration: '1400ms',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as object,
});

/** The browser moves it by itself: what loads meanwhile has the script's whole time. */
export const useBreathing: typeof Phone = () => styles.breathing;
