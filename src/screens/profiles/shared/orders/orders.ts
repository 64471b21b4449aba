import type { PurchaseOrder } from '@/data/types';

/** Parts of an order, each piece counted. */
export const piecesOf = ({ POItems }: PurchaseOrder) =>
  (POItems ?? []).reduce((sum, { PurchasedQuantity }) => sum + (Number(PurchasedQuantity) || 0), 0);

export const amount = (dinars: number | null | undefined, currency: string) =>
  `${(Number(dinars) || 0).toFixed(2)} ${currency}`;
