import { Platform, type ViewStyle } from 'react-native';

/**
 * For columns beside each other, whose text a browser may enlarge: one grows, or leaves the line, before a word
 * breaks.
 */
export const wholeWords = Platform.OS === 'web' && ({ minWidth: 'min-content' } as unknown as ViewStyle);
