import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, bottom: 0, left: 0, right: 0 };

/** What the status bar, the notch and the home mark take of the window. */
export const useSafeArea = () => useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? none;
