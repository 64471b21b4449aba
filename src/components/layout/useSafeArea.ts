import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, bottom: 0, left: 0, right: 0 };

/** What the status bar, the notch and the home mark take of the window. */
export const useSafeArea = () => useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? none;

/** What the home mark takes of a screen's lower edge; nothing over the tab bar. */
export function useBottomInset() {
  const { bottom } = useSafeArea();
  const isTab = useContext(NavigationContext)?.getState().type === 'tab';
  return isTab ? 0 : bottom;
}
