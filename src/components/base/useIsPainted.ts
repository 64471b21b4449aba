import { useEffect, useState } from 'react';

import { afterPaint } from '@/platform/afterPaint';

/** Turns true with the first picture of a screen, which so holds its upper part alone; the next one is whole. */
export function useIsPainted() {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  return isPainted;
}
