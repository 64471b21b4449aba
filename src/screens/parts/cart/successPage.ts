/*
 * Picks the title and message for the page shown after an order from the category ids of the
 * ordered rows: the title follows the first row alone, while the message turns on whether some row
 * is a spare part.
 */
import { PARTS_CATEGORY_ID } from '@/data/constants';
import type { StringTable } from '@/data/strings';
import type { CartItem } from '@/data/types';

/** What the page after an order says. The supplier calls about spare parts. */
export function successPage(ordered: CartItem[], strings: StringTable) {
  const { SpareParts, TyreParts, BodyParts } = PARTS_CATEGORY_ID;
  const titles: Record<number, string> = {
    [SpareParts]: strings.PARTS,
    [TyreParts]: strings.TYRES,
    [BodyParts]: strings.BODY_PARTS,
  };
  const isOrderSuccess = ordered.some(({ PartTypeID }) => Number(PartTypeID) === SpareParts);
  return {
    title: titles[Number(ordered[0]?.PartTypeID)],
    message: isOrderSuccess ? strings.ZORVIK_WILL_CONTACT_YOU : strings.ORDER_PLACED_SUCCESSFULLY,
    hideHomeButton: true,
    isOrderSuccess,
  };
}
