/*
 * Holds the values of a car insurance form and the pure functions around them: first values,
 * checks and the bodies of two requests. `firstInsurance` joins what `vehicleOf` takes from the
 * car with what `ownerOf` takes from the user, and `followInsurance` gives the further changes
 * that an edit brings. `insuranceRequest` starts from the body of `quoteRequest` and overrides
 * parts of it, so its spread has to stay first. No state is kept and nothing is sent from here.
 */
import { missing } from '@/components/finance/work';
import { withStandardCode } from '@/components/forms/phone';
import type { Errors } from '@/components/forms/useForm';
import { fieldValue } from '@/components/inputs/kinds';
import { INSURER } from '@/data/api/services/insurance';
import { ROLE_IDS } from '@/data/constants';
import type { FilterOption } from '@/data/filters/types';
import type { InsuranceCar } from '@/data/store/insuranceCar';
import type { LoginUser, PrivateProfile } from '@/data/types';
import { localName } from '@/data/utils/localName';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

export type Insurance = VehicleIdentity & {
  fuel: FilterOption | null;
  /**
   * Text, as typed: `checkCar` converts it just to test for an empty or zero amount, and the
   * request carries the text itself.
   */
  price: string;
  /** The quoted yearly fee, and the quote's id. */
  fee?: number | null;
  /**
   * `followInsurance` clears the fee but not this id, which both requests carry as
   * `InsuranceCalculatorLogId`.
   */
  quoteID?: number | null;
  firstName: string;
  familyName: string;
  nationalID: string;
  phone: string;
  email: string;
  isTermsAgreed: boolean;
};

type Owner = { user: LoginUser | null; profile: PrivateProfile };

/**
 * An individual fills `firstName` with the first name, any other role with the company name.
 * `Number` accepts a role given as a number or as digits; with no user it yields NaN, so the
 * company branch runs and reads undefined. The email is the one value taken from the profile.
 */
export function ownerOf({ user, profile }: Owner) {
  const isPerson = Number(user?.RoleID) === ROLE_IDS.INDIVIDUAL;
  return {
    firstName: fieldValue('name', isPerson ? user?.FirstName : user?.CompanyName),
    familyName: fieldValue('name', user?.LastName),
    phone: fieldValue('phone', user?.PhoneNumber),
    email: fieldValue('email', profile.Email),
  };
}

/** A car's page names its car in one language. */
function vehicleOf(car: InsuranceCar): VehicleIdentity {
  // The single name fills both language slots, so a lookup in either language finds it. An absent
  // or zero ID leaves its part null, which `checkCar` counts as missing; a year of "2020" becomes
  // 2020, and an absent one null.
  const { makeID, makeName, year, group, modelID, modelName } = car;
  return {
    make: makeID ? { MakeID: makeID, MakeName: makeName, MakeArabicName: makeName } : null,
    year: Number(year) || null,
    group: group ? { GroupName: group, GroupArabicName: group } : null,
    model: modelID ? { ModelID: modelID, ModelCode: modelName, ModelArabicCode: modelName } : null,
  };
}

/**
 * Without a car the identity comes from `noVehicle` and the fuel is null. The national ID starts
 * blank even for a known user, and the terms start unaccepted.
 */
export const firstInsurance = (owner: Owner, car: InsuranceCar | null): Insurance => ({
  ...(car ? vehicleOf(car) : noVehicle),
  fuel: car?.fuelTypeID
    ? { ObjectTypeID: car.fuelTypeID, TypeName: car.fuelTypeName, TypeArabicName: car.fuelTypeName }
    : null,
  price: fieldValue('amount', car?.carPrice),
  fee: car?.annualFees,
  quoteID: car?.quoteID,
  ...ownerOf(owner),
  nationalID: '',
  isTermsAgreed: false,
});

/** Changing the make or price clears the quoted fee. */
export const followInsurance = (change: Partial<Insurance>): Partial<Insurance> =>
  'price' in change || 'make' in change ? { fee: null } : {};

/** `isLocked`: the car comes from an ad; fields that the ad lacks can't be entered. */
export const checkCar = (values: Insurance, isLocked = false): Errors<Insurance> => ({
  ...(!isLocked && {
    make: missing(!values.make),
    year: missing(!values.year),
    // Models open after the group, where a make has groups.
    group: missing(!values.group && !values.model),
    model: missing(!values.model),
    fuel: missing(!values.fuel),
  }),
  price: missing(!Number(values.price)),
});

/**
 * Family name, national ID and email may stay blank; the request bodies then send null for them.
 */
export const checkOwner = (values: Insurance): Errors<Insurance> => ({
  firstName: missing(!values.firstName),
  phone: missing(!values.phone),
});

type Asker = { UserID?: number; isArabic: boolean };

/** The request for a yearly quote. */
export function quoteRequest(values: Insurance, { UserID, isArabic }: Asker) {
  // A car locked to its ad can pass the checks without year, group or fuel, so these parts are
  // read as optional. Names go out in the asker's language, except the group's, which is taken
  // from `GroupName` in both.
  const { make, group, model, fuel } = values;
  const name = (arabic?: string | null, english?: string | null) => localName(isArabic, arabic, english);
  return {
    CompanyName: INSURER.CompanyName,
    CreatedBy: UserID ?? null,
    CustomerName: values.firstName || null,
    Email: values.email || null,
    FamilyName: values.familyName || null,
    FuelTypeID: fuel?.ObjectTypeID,
    FuelTypeName: name(fuel?.TypeArabicName, fuel?.TypeName),
    InsuranceAmount: values.price,
    InsuranceCalculatorLogId: values.quoteID ?? null,
    InsuranceCompanyId: INSURER.InsuranceCompanyId,
    IsAgree: false,
    IsEmailSentToCompany: false,
    IsRequestSent: false,
    MakeName: name(make?.MakeArabicName, make?.MakeName),
    MakeID: make?.MakeID,
    GroupName: group?.GroupName ?? null,
    ModelName: name(model?.ModelArabicCode, model?.ModelCode),
    ModelID: model?.ModelID,
    PostID: null as number | null,
    ReportVin: null as string | null,
    Year: values.year,
  };
}

/** The request to insure the car. */
export const insuranceRequest = (values: Insurance, asker: Asker, car: InsuranceCar | null) => ({
  ...quoteRequest(values, asker),
  IsAgree: true,
  IsRequestSent: true,
  PostID: car?.postID ?? null,
  ReportVin: car?.reportVin ?? null,
  PhoneNumber: withStandardCode(values.phone),
  NationalIDNumber: values.nationalID || null,
  InstallmentFee: values.fee,
});
