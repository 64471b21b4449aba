import type { CartItem } from '@/data/types';
import { toUnits } from '@/data/utils/dinars';

type Dinars = number | null | undefined;

/** What one row of the cart costs, in the units of `dinars.ts`. */
export const rowUnits = ({ UnitPrice, PurchasedQuantity }: CartItem) =>
  toUnits(UnitPrice) * (Number(PurchasedQuantity) || 0);

/** What an order costs. Delivery is free from `freeFrom` dinars, and until the shop's terms have loaded. */
export function cartTotals(rows: CartItem[], deliveryFee: Dinars, freeFrom: Dinars) {
  const parts = rows.reduce((sum, row) => sum + rowUnits(row), 0);
  const fee = toUnits(deliveryFee);
  const missing = Math.max(0, toUnits(freeFrom) - parts);
  return { parts, fee, isFree: !missing, missing, net: missing ? parts + fee : parts };
}
