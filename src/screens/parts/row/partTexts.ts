import { PARTS_CATEGORY_ID } from '@/data/constants';
import type { PartItem } from '@/data/types';
import { dinarsText } from '@/data/utils/dinars';
import { isFlagSet } from '@/data/utils/values';

export const hasPrice = ({ Price5 }: PartItem) => Number(Price5) > 0;

/** The sale price, or nothing for a part that can't be bought. */
export const priceOf = (part: PartItem, currency: string) =>
  hasPrice(part) ? `${dinarsText(part.Price5)} ${currency}` : undefined;

/** An average as the server counted it. */
export const averageOf = (price: number | null | undefined, currency: string) =>
  Number(price) > 0 ? `${price} ${currency}` : undefined;

export const isBodyPart = ({ MainCategoryID }: PartItem) =>
  Number(MainCategoryID) === PARTS_CATEGORY_ID.BodyParts;

/** What the button of a part offers. */
export function cartState(part: PartItem): 'soldOut' | 'added' | 'add' {
  const isTyre = Number(part.MainCategoryID) === PARTS_CATEGORY_ID.TyreParts;
  if (isTyre && !isFlagSet(part.IsStockAvailable)) return 'soldOut';
  return part.CartItemID ? 'added' : 'add';
}
