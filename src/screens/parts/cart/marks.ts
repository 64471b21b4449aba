import { useAppSelector } from '@/data/store/hooks';
import type { CartItem, PartItem } from '@/data/types';

const codeOf = (code: unknown) => String(code).trim();

/** Gives each part the id of its cart row, or null. */
export function markCartParts(parts: PartItem[], rows: CartItem[]): PartItem[] {
  const rowByCode = new Map(rows.map((row) => [codeOf(row.PartID), row.CartItemID]));
  return parts.map((part) => ({ ...part, CartItemID: rowByCode.get(codeOf(part.Code)) ?? null }));
}

/** The parts, marked with their current cart rows. */
export function useMarkedParts(parts: PartItem[] | undefined) {
  const rows = useAppSelector((state) => state.cart.cartItems);
  return markCartParts(parts ?? [], rows);
}

/** The cart row of a part just added, until the server sends its own. */
export const cartRowOf = (part: PartItem, CartItemID: number): CartItem => ({
  ...part,
  CartItemID,
  PartID: part.Code,
  PartTypeID: part.MainCategoryID,
  PartName: part.Name,
  PartNameAr: part.NameArabic,
  PartDescription: part.InformationEng,
  PartDescriptionAr: part.Information,
  ImgUrl: part.PicturePath,
  UnitPrice: part.Price5 ?? 0,
  PurchasedQuantity: 1,
});
