import type { Flag, MobileMetaLists } from '@/data/filters/types';

/** A country of the phone inputs. */
export interface Country {
  CountryID: number;
  CountryName: string;
  CountryArabicName: string;
  /** Dialling code, such as "+962". */
  CountryCode: string;
  /** Path under the main server's address. */
  FlagUrl: string;
  /** Pattern of a national number, between two slashes. */
  RegExp: string;
  IsChecked?: Flag;
}

/** The start-up lists and contacts of the whole app. */
export interface MobileMeta extends MobileMetaLists {
  TarvCountries?: Country[];
  CreditContact?: string | null;
  CustomerSupport?: string | null;
  WhatsAppCustomerSupport?: string | null;
  EmailCustomerSupport?: string | null;
  BrevaneProfileSlug?: string | null;
  GradixProfileSlug?: string | null;
  BankDocumentTypes?: unknown[];
}
