/*
 * Decides what an owner may do with an ad from the page of that car. Both functions start from the
 * action list that ownAdActions gives for the ad and the viewer's role, so a change there changes
 * the button and the boost offer together.
 */
import { AD_STATUS, ownAdActions } from '@/components/cars/ownAdActions';
import type { StringTable } from '@/data/strings';
import type { LoginUser, PublicAd } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

import { isOwner } from '../carPage';

type Viewer = LoginUser | null | undefined;

/** A showroom can boost its own ads. */
export const canBoost = (ad: PublicAd, viewer: Viewer) =>
  isOwner(ad, viewer) && ownAdActions(ad, viewer?.RoleID).includes('boost');

/** The button that opens the owner's actions. */
export function ownerButton(ad: PublicAd, viewer: Viewer, strings: StringTable) {
  const actions = ownAdActions(ad, viewer?.RoleID);
  // A deleted ad that is active again gets the edit button, even if the list still has 'activate'.
  const isBack = ad.StatusID === AD_STATUS.deleted && isFlagSet(ad.IsActive);
  if (actions.includes('activate') && !isBack)
    return { text: strings.ACTIVATE, opens: 'deactivation' } as const;
  if (isBack || actions.length === 1) return { text: strings.EDIT, opens: 'edit' } as const;
  return { text: `${strings.EDIT}/${strings.DEACTIVATE}`, opens: 'choice' } as const;
}
