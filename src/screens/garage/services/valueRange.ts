import type { MarketValueEstimate } from '@/data/types';

/** "18500 - 21300", or the one end that is known; it reads from the left in Arabic too. */
export function valueRange({ StartValue, EndValue }: MarketValueEstimate) {
  const range = [StartValue, EndValue].filter(Boolean).join(' - ');
  return range && `\u2066${range}\u2069`;
}
