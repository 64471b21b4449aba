import { Platform } from 'react-native';

/** For a button that stays on: browsers call that "pressed", phones know only "selected". */
export const toggleState = (isOn: boolean | undefined) =>
  Platform.OS === 'web' ? { 'aria-pressed': isOn } : { 'aria-selected': isOn };
