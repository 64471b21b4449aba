import { openCompany } from '@/components/dealers/openCompany';
import { ROLE_IDS, STATIC_SCREEN_ID } from '@/data/constants';
import type { DirectoryProfile, SellerProfile } from '@/data/types';

/** Opens the public page of a company that sells a car. */
export function openSeller(seller: SellerProfile) {
  const { SHOWROOM_SCREEN, DEALERSHIP_SCREEN } = STATIC_SCREEN_ID;
  openCompany(
    seller as DirectoryProfile,
    seller.RoleID === ROLE_IDS.SHOWROOM ? SHOWROOM_SCREEN : DEALERSHIP_SCREEN,
  );
}
