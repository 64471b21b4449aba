import { GRADIX_MODAL } from '@/data/constants';

import type { Listing } from '../listing';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const APPROVED = 16;

type Warned = Pick<Listing, 'source' | 'isUsed' | 'isIndividual'>;

/** What to say about the age of the report behind a listing; nothing when it is neither old nor brand-new. */
export function reportWarning({ source, isUsed, isIndividual }: Warned, now = Date.now()) {
  const inspected = Date.parse(String(source?.InspectionDate ?? ''));
  if (!isUsed || !source || Number.isNaN(inspected)) return undefined;
  const age = Math.abs(now - inspected);
  if (age >= 30 * DAY) return GRADIX_MODAL.OLD_REPORT;
  const isBooked = source.AppointmentID || source.GradixReport?.AppointmentID;
  const isWaiting = isIndividual && source.StatusID !== APPROVED && isBooked && !source.SellRequestID;
  return isWaiting && age <= DAY ? GRADIX_MODAL.NEED_24HR_REPORT : undefined;
}
