import { createContext, createElement, useContext, useSyncExternalStore, type ReactNode } from 'react';
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { getFrame, subscribeFrame } from '@/data/constants/sizes';
import { store, type RootState } from '@/data/store';
import { useAppSelector } from '@/data/store/hooks';
import { tables, type StringTable } from '@/data/strings';
import { localName, type ServerText } from '@/data/utils/localName';

type Direction = {
  isArabic: boolean;
  /** The `flexDirection` that follows the reading direction. */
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

type Look = { direction: Direction; frame: ReturnType<typeof getFrame> };

const LookContext = createContext<Look | null>(null);

const directionIn = ({ localization }: RootState) => (localization.isArabic ? arabic : english);

/**
 * Provides language and window size as context: hundreds of texts read them, and a store subscription for
 * each would slow every action.
 */
export function LookProvider({ children }: { children: ReactNode }) {
  const direction = useAppSelector(directionIn);
  const frame = useSyncExternalStore(subscribeFrame, getFrame, getFrame);
  return createElement(LookContext, { value: { direction, frame } }, children);
}

const lookNow = (): Look => ({
  direction: directionIn(store.getState()),
  frame: getFrame(),
});

const useLook = () => useContext(LookContext) ?? lookNow();

/** The system never mirrors a layout: components take their sides from here. */
export const useDirection = () => useLook().direction;

export const useIsArabic = () => useDirection().isArabic;

/** The texts of the current language; switching it re-renders the component. */
export const useStrings = (): StringTable => (useIsArabic() ? tables.arabic : tables.english);

/** Picks the name in the app's language out of an Arabic and an English one. */
export function useLocalName() {
  const isArabic = useIsArabic();
  return <Name extends ServerText>(arabic: Name, english: Name) => localName(isArabic, arabic, english);
}

/** The app's area of the window; re-renders when the window changes. */
export const useFrame = () => useLook().frame;

type NamedStyles<T> = { [Key in keyof T]: ViewStyle | TextStyle | ImageStyle };

/**
 * Styles that follow the language's direction and the window's size: `const useStyles = createStyles((d) =>
 * ({ box: { flexDirection: d.row, padding: grw(12) } }))`. Cached for each direction and frame, not rebuilt
 * on every render.
 */
export function createStyles<T extends NamedStyles<T>>(make: (direction: Direction) => T & NamedStyles<any>) {
  let built: { frame: object; left?: T; right?: T } = { frame: {} };
  return function useStyles(): T {
    const { direction, frame } = useLook();
    if (built.frame !== frame) built = { frame };
    const side = direction.isArabic ? 'right' : 'left';
    return (built[side] ??= StyleSheet.create(make(direction)) as T);
  };
}
