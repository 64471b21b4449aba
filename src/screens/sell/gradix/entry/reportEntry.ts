import type { Errors } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import type { StringKey } from '@/data/strings';

export type ReportEntry = {
  /** False for a brand-new car, which has no report. */
  isUsed: boolean;
  reportNo: string;
  vin: string;
  link: string;
  isTermsAgreed: boolean;
};

const VIN_LENGTH = 17;

/** Normalises outside values as the form's fields would. */
export const carNamed = (vin: unknown, reportNo: unknown) => ({
  vin: fieldValue('vin', vin),
  reportNo: fieldValue('reportNumber', reportNo),
});

/** What a pasted report link names: the car itself, or a code that the server knows. */
export function readLink(link: string): { vin: string; reportNo: string } | { code: string } | null {
  const pieces = link.split('/');
  const last = pieces[pieces.length - 1];
  if (link.includes('report/')) {
    const [word, vin] = pieces.slice(-3);
    return word === 'report' && pieces[0] === 'https:' ? carNamed(vin, last) : null;
  }
  return link.includes('r/') ? { code: last.trim() } : null;
}

/** Switching between used and new clears the report number; switching to new also the VIN and link. */
export const followEntry = ({ isUsed }: Partial<ReportEntry>, before: ReportEntry): Partial<ReportEntry> => {
  if (isUsed === undefined || isUsed === before.isUsed) return {};
  return isUsed ? { reportNo: '' } : { reportNo: '', vin: '', link: '' };
};

export const isFilled = ({ isUsed, reportNo, vin, isTermsAgreed }: ReportEntry) =>
  isTermsAgreed && vin !== '' && (!isUsed || reportNo !== '');

export const checkEntry = ({ isUsed, reportNo, vin }: ReportEntry): Errors<ReportEntry> => ({
  ...(isUsed && !reportNo && { reportNo: 'FIELD_REQUIRED' }),
  ...(vin.length < VIN_LENGTH && { vin: vin ? 'MINIMUM_17_CHARACTERS_REQUIRED' : 'FIELD_REQUIRED' }),
});

/** Texts for the server's known rejections; any other is shown as it was sent. */
export const REFUSALS: Record<string, StringKey | undefined> = {
  'Your package has no longer available. Please contact admin for renewal': 'PACKAGE_EXPIRE_ERROR',
  'Report result does not qualify for ad': 'CAR_WITH_F_SCORE_CANT_BE_POSTED',
  'Vin number already Exists': 'VIN_NUMBER_ALREADY_EXIST',
  'Report Invalid': 'ONLY_PREMIUM_INSPECTION_REPORT',
};
