/*
 * Leaves the filters of the previous search behind, then opens the screen that fits the seller's
 * role, passing the whole profile along.
 */
import { ROLL_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import { changePayload, clearBuyFilters, FilterState, resetFilters } from '@/data/filters';
import { navigate } from '@/data/navigation';
import type { SellerProfile } from '@/data/types';

/** Opens the seller's public page; a private seller has none. */
export function openSeller(seller: SellerProfile) {
  const { SHOWROOM_SCREEN, DEALERSHIP_SCREEN } = STATIC_SCREEN_ID;
  resetFilters();
  clearBuyFilters();
  if (seller.RoleID === ROLL_IDS.SHOWROOM) {
    navigate('ShowroomScreen', { obj: { item: seller, screenID: SHOWROOM_SCREEN } });
    // Set after the resets above, so they cannot undo it. Without a slug, FilterState holds an
    // empty string while the payload gets the missing value itself.
    FilterState.ProfileSlug = seller.ProfileSlug ?? '';
    changePayload({ ProfileSlug: seller.ProfileSlug });
  }
  if (seller.RoleID === ROLL_IDS.DEALERSHIP)
    navigate('DealershipScreen', { obj: { item: seller, screenID: DEALERSHIP_SCREEN } });
}
