import { useSyncExternalStore } from 'react';
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { getFrame, subscribeFrame } from '@/data/constants/sizes';
import { useAppSelector } from '@/data/store/hooks';
import { tables, type StringTable } from '@/data/strings';
import { localName } from '@/data/utils/localName';

export type Direction = {
  isArabic: boolean;
  /** Children from the reading side on. */
  row: 'row' | 'row-reverse';
  /** The side where reading starts. */
  start: 'left' | 'right';
  end: 'left' | 'right';
  /** As `alignItems` / `alignSelf` in a column. */
  alignStart: 'flex-start' | 'flex-end';
  alignEnd: 'flex-start' | 'flex-end';
  writingDirection: 'ltr' | 'rtl';
  /** Mirrors a drawing that points along the reading direction. */
  flip: { scaleX: 1 | -1 }[];
};

const english: Direction = {
  isArabic: false,
  row: 'row',
  start: 'left',
  end: 'right',
  alignStart: 'flex-start',
  alignEnd: 'flex-end',
  writingDirection: 'ltr',
  flip: [{ scaleX: 1 }],
};

const arabic: Direction = {
  isArabic: true,
  row: 'row-reverse',
  start: 'right',
  end: 'left',
  alignStart: 'flex-end',
  alignEnd: 'flex-start',
  writingDirection: 'rtl',
  flip: [{ scaleX: -1 }],
};

export const useIsArabic = () => useAppSelector((state) => state.localization.isArabic);

/** The system never mirrors a layout: components take their sides from here. */
export const useDirection = () => (useIsArabic() ? arabic : english);

/** The texts of the current language; a switch draws the component again. */
export const useStrings = (): StringTable => (useIsArabic() ? tables.arabic : tables.english);

/** Picks the name in the app's language out of an Arabic and an English one. */
export function useLocalName() {
  const isArabic = useIsArabic();
  return <Name>(arabic: Name, english: Name) => localName(isArabic, arabic, english);
}

/** The app's part of the window, drawn again when the window changes. */
export const useFrame = () => useSyncExternalStore(subscribeFrame, getFrame, getFrame);

type NamedStyles<T> = { [Key in keyof T]: ViewStyle | TextStyle | ImageStyle };

/**
 * Styles that follow the language's direction and the window's size:
 * `const useStyles = createStyles((d) => ({ box: { flexDirection: d.row, padding: grw(12) } }))`.
 * Built once for each direction and frame, not at each drawing.
 */
export function createStyles<T extends NamedStyles<T>>(make: (direction: Direction) => T & NamedStyles<any>) {
  let built: { frame: object; left?: T; right?: T } = { frame: {} };
  return function useStyles(): T {
    const direction = useDirection();
    const frame = useFrame();
    if (built.frame !== frame) built = { frame };
    const side = direction.isArabic ? 'right' : 'left';
    return (built[side] ??= StyleSheet.create(make(direction)) as T);
  };
}
