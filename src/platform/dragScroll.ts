import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Lets a mouse drag a horizontal strip as a finger does; `page` is the width it comes to rest by. */
export function useDragScroll(_strip: RefObject<ScrollView | null>, _page?: number) {}
