/*
 * React has applied the state that `change` sets when `flushSync` returns.
 */
import { flushSync } from 'react-dom';

export const beforePaint = (change: () => void) => flushSync(change);
