import { useEffect, useState } from 'react';

import { afterPaint } from '@/platform/afterPaint';

/** Turns true after a screen's first paint, so that the first frame can hold only the upper part. */
export function useIsPainted() {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => afterPaint(() => setPainted(true)), []);
  return isPainted;
}
