import type { RefObject } from 'react';

type Strip = { getScrollableNode: () => unknown; scrollTo?: (to: { x: number; animated: boolean }) => void };

/** Lets a mouse drag a horizontal strip as a finger does. A strip that snaps to pages passes their width. */
export function useDragScroll(_strip: RefObject<Strip | null>, _page?: number) {}
