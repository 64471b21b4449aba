/*
 * Defines the payment methods and what each needs before it can be paid with. The ids in VENDORS
 * tie the code together: the list, the logos and the required fields are all keyed by them.
 */
import type { Errors } from '@/components/forms/useForm';
import type { Tones } from '@/components/icons/ToneDrawing';
import type { PaymentMethod } from '@/data/types';
import { isEmptyValue } from '@/data/utils/values';

import { drawings } from './drawings';

export const VENDORS = { credit: 1, cliq: 2, cards: 3, eFawateercom: 4 } as const;

export const methodsWith = (credit: number): PaymentMethod[] => [
  { vendorId: VENDORS.credit, vendorNameEn: 'Credit', vendorNameAr: 'الرصيد', credit },
  { vendorId: VENDORS.cliq, vendorNameEn: 'CliQ', vendorNameAr: 'كليك' },
  { vendorId: VENDORS.cards, vendorNameEn: 'Cards', vendorNameAr: 'بطاقة' },
  { vendorId: VENDORS.eFawateercom, vendorNameEn: 'E-Fawateercom', vendorNameAr: 'إي فواتيركم' },
];

/**
 * Holds arrays because a method can have several marks, as cards do.
 */
export const LOGOS: Record<number, Tones[] | undefined> = {
  [VENDORS.credit]: [drawings.wallet],
  [VENDORS.cliq]: [drawings.transfer],
  [VENDORS.cards]: [drawings.stripedCard, drawings.ringedCard],
  [VENDORS.eFawateercom]: [drawings.bill],
};

type Alias = { id: number; AliasName: string };
export const ALIASES: Alias[] = [
  { id: 1, AliasName: 'ALIAS1' },
  { id: 2, AliasName: 'ALIAS2' },
];

/**
 * Payment is derived from this value, so the cast is what lets selectedAlias hold an Alias later.
 */
export const emptyPayment = {
  selectedAlias: undefined as Alias | undefined,
  aliasName: '',
  cardNumber: '',
  expiryDate: '',
  cvvCode: '',
  firstName: '',
  isSaved: false,
};
export type Payment = typeof emptyPayment;

const REQUIRED: Record<number, (keyof Payment)[]> = {
  [VENDORS.cliq]: ['selectedAlias', 'aliasName'],
  [VENDORS.cards]: ['cardNumber', 'expiryDate', 'cvvCode', 'firstName'],
};

/**
 * An empty result means nothing is missing. An undefined vendor looks up 0, which is no vendor's
 * id, and so requires nothing, like a vendor without an entry in REQUIRED. A card payment lacking
 * only its first name gives { firstName: 'FIELD_REQUIRED' }.
 */
export const missingIn = (vendorId: number | undefined, payment: Payment): Errors<Payment> =>
  Object.fromEntries(
    (REQUIRED[vendorId ?? 0] ?? [])
      .filter((field) => isEmptyValue(payment[field]))
      .map((field) => [field, 'FIELD_REQUIRED'] as const),
  );
