import { NavigationContext } from '@react-navigation/native';
import { useContext, useLayoutEffect } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { getFrame, setSideInsets } from '@/data/constants';

const none = { top: 0, bottom: 0, left: 0, right: 0 };

/** The insets of the status bar, the notch and the home indicator. */
export const useSafeArea = () => useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? none;

/** The home indicator's inset at a screen's lower edge; 0 above the tab bar. */
export function useBottomInset() {
  const { bottom } = useSafeArea();
  const isTab = useContext(NavigationContext)?.getState().type === 'tab';
  return isTab ? 0 : bottom;
}

/** Keeps the app's frame between the left and right insets. Mounted once, at the root. */
export function SideInsets() {
  const { left, right } = useSafeArea();
  useLayoutEffect(() => setSideInsets(left, right), [left, right]);
  return null;
}

/** For a screen whose background reaches under the side insets. Read it inside `createStyles`. */
export function edgeToEdge() {
  const { side } = getFrame();
  return { marginHorizontal: -side, paddingHorizontal: side };
}
