/*
 * Turns an ad into the rows that CarSpecificationsTable can draw. carSpecifications builds the
 * main list with help from conditionText and paints, and licenceRows builds the fees. Unknown
 * values are mostly left undefined rather than filtered here, because the table hides such rows
 * itself. The functions take the strings and the language as arguments and use no hooks, so tests
 * can call them directly.
 */
import { ROLE_IDS } from '@/data/constants';
import type { StringTable } from '@/data/strings';
import type { InspectionReport, LoginUser, PublicAd } from '@/data/types';
import { localName, type ServerText } from '@/data/utils/localName';
import { groupThousands, isFlagOff, isFlagSet } from '@/data/utils/values';

/**
 * The id is the React key in the table, so it has to be unique within one list; the two lists here
 * each start at 1.
 */
export type SpecificationRow = {
  id: number;
  label: string;
  value?: string | number | null;
  /** Paints shown after the value, as "#rrggbb". */
  colors?: string[];
};

/** New or used, with or without duty. */
export function conditionText(ad: PublicAd, strings: StringTable) {
  // The order matters: pre-owned wins over the AI flag, and an AI ad counts as used whatever its
  // other two flags say.
  if (isFlagSet(ad.IsPreOwn)) return strings.PRE_OWNED;
  if (isFlagSet(ad.IsAIPost)) return strings.USED;
  const { IsGradixed, IsCustomPaid } = ad;
  if (isFlagSet(IsGradixed) && isFlagSet(IsCustomPaid)) return strings.USED;
  // isFlagOff is not the opposite of isFlagSet: a missing flag is neither, so it falls through all
  // four cases to undefined.
  if (isFlagOff(IsGradixed) && isFlagSet(IsCustomPaid)) return strings.NEW;
  if (isFlagSet(IsGradixed) && isFlagOff(IsCustomPaid)) return strings.USED_FREEZONE;
  if (isFlagOff(IsGradixed) && isFlagOff(IsCustomPaid)) return strings.NEW_FREEZONE;
  return undefined;
}

/** A dealership's new car is offered in all colours of its model. */
export function paints(ad: PublicAd) {
  const isNew = isFlagOff(ad.IsGradixed) || isFlagSet(ad.IsGradixedNew);
  const codes =
    ad.AdUserProfile?.RoleID === ROLE_IDS.DEALERSHIP && isNew
      ? (ad.ModelColors ?? []).map(({ ColorCode }) => ColorCode)
      : [ad.ExteriorColorCode];
  // Missing codes are dropped before the # is added, since "#undefined" would otherwise end up as
  // a colour.
  return codes.filter(Boolean).map((code) => `#${code}`);
}

export function carSpecifications(
  ad: PublicAd,
  strings: StringTable,
  isArabic: boolean,
  viewer?: LoginUser | null,
): SpecificationRow[] {
  const pick = <Text extends ServerText>(arabic: Text, english: Text) => localName(isArabic, arabic, english);
  // Also chooses the label of row 10: without a colour name the row is headed as available
  // colours.
  const color = pick(ad.ExteriorColorArabicName, ad.ExteriorColorName);
  // The null check keeps a viewer without an id from matching an ad without an owner id. Only the
  // owner gets the telephone number in row 12.
  const isOwn = viewer?.UserID != null && viewer.UserID === ad.AdUserProfile?.UserID;
  // For example, a Mileage of 120500 with unit type 1 gives '120,500 Miles'; unit type 2 gives Km,
  // and a null mileage gives '-'. The engine row shows '-' for 0 as well as for a missing value.
  return [
    { id: 1, label: strings.MAKE, value: pick(ad.MakeArabicName, ad.MakeName) },
    { id: 2, label: strings.GROUP_NAME, value: pick(ad.GroupArabicName, ad.GroupName) },
    { id: 3, label: strings.MODEL, value: pick(ad.ModelArabicCode, ad.ModelCode) },
    { id: 4, label: strings.SPEC_YEAR, value: ad.ModelYearCode },
    { id: 5, label: strings.BODY_TYPE, value: pick(ad.VehicleTypeArabicName, ad.VehicleTypeName) },
    {
      id: 6,
      label: strings.SPEC_MILEAGE,
      value:
        ad.Mileage == null
          ? '-'
          : `${groupThousands(String(ad.Mileage))} ${ad.MileageUnitTypeID === 2 ? strings.KM : strings.MILES}`,
    },
    { id: 7, label: strings.SPEC_FUEL, value: pick(ad.FuelTypeArabicName, ad.FuelTypeName) },
    {
      id: 8,
      label: strings.SPEC_TRANSMISSION,
      value: pick(ad.TransmissionTypeArabicName, ad.TransmissionTypeName),
    },
    {
      id: 9,
      label: strings.SPEC_ENGINE,
      value: Number(ad.EnginePowerCC) ? `${ad.EnginePowerCC} ${strings.CC}` : '-',
    },
    {
      id: 10,
      label: color ? strings.CAR_COLOR : strings.AVAILABLE_COLOR,
      value: color,
      colors: paints(ad),
    },
    { id: 11, label: strings.CONDITION, value: conditionText(ad, strings) },
    { id: 12, label: strings.PHONE_NUMBER, value: isOwn ? ad.ContactPhoneNumber : undefined },
    { id: 13, label: strings.AD_ID, value: `#${ad.PostID}` },
  ];
}

/**
 * The date is in English form in both languages, such as 'May 4, 2026'.
 */
const longDate = (date: string | null | undefined) =>
  date
    ? new Date(date).toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' })
    : undefined;

/** The licence and ownership transfer fees. */
export function licenceRows(
  ad: PublicAd,
  report: InspectionReport | null,
  strings: StringTable,
): SpecificationRow[] {
  const isAi = isFlagSet(ad.IsAIPost);
  // An AI ad shows its own fee as it stands. Otherwise the report's fee gets the currency, so 180
  // becomes '180 JD', and a fee of 0 or null leaves the row without a value.
  const fee = (own: number | string | null | undefined, reported: number | null | undefined) =>
    isAi ? own : reported ? `${reported} ${strings.JOD}` : undefined;
  return [
    {
      id: 1,
      label: strings.YEARLY_REGISTRATION_FEE,
      value: fee(ad.LicenseAnnualFee, report?.LicenseAnnualFee),
    },
    {
      id: 2,
      label: strings.OWNERSHIP_TRANSFER_FEE,
      value: fee(ad.VehicleTransferFee, report?.VehicleTransferFee),
    },
    {
      id: 3,
      label: strings.LICENSE_EXPIRY_DATE,
      value: longDate(isAi ? ad.LicenseExpiryDate : ad.GradixReport?.LicenseExpiryDate),
    },
  ];
}
