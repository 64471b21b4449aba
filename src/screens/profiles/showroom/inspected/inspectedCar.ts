import type { StringKey } from '@/data/strings';
import type { InspectedCar, UserPackage } from '@/data/types';
import { isFlagSet } from '@/data/utils/values';

export type InspectedCarAction = 'viewReport' | 'postAd' | 'updateReport' | 'viewPost';

export const ACTION_TEXTS: Record<InspectedCarAction, StringKey> = {
  viewReport: 'VIEW_REPORT',
  postAd: 'POST_AD',
  updateReport: 'UPDATE_REPORT',
  viewPost: 'VIEW_POST',
};

/** The car's buttons, what a tap on it does, and whether its ad shows an outdated report. */
export function inspectedCarState({ IsTarvPostCreated, ParentSerialNumber }: InspectedCar): {
  buttons: InspectedCarAction[];
  tap: InspectedCarAction;
  hasNewReport: boolean;
} {
  const hasAd = Number(IsTarvPostCreated) === 1;
  const hasNone = IsTarvPostCreated != null && Number(IsTarvPostCreated) === 0;
  return {
    buttons: hasAd ? ['updateReport', 'viewPost'] : hasNone ? ['viewReport', 'postAd'] : [],
    tap: hasAd ? 'viewPost' : 'viewReport',
    hasNewReport: hasAd && ParentSerialNumber != null,
  };
}

const IN_FORCE = 12;

/** The inspections that the showroom's packages still hold, and whether one can be booked. */
export function inspectionsLeft(packages: UserPackage[] | null | undefined) {
  const all = packages ?? [];
  const approved = all.find(({ AdminRequestStatus }) => isFlagSet(AdminRequestStatus));
  return {
    left: approved?.InspectionsLeft || 0,
    mayBook:
      Number(all[0]?.InspectionsLeft) > 0 &&
      all.some(({ PackageStatusID }) => Number(PackageStatusID) === IN_FORCE),
  };
}
