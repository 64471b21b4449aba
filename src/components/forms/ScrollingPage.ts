import { createContext, type RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** The scrolling page around a form, in which the form shows its first error. */
export const ScrollingPage = createContext<RefObject<ScrollView | null> | null>(null);
