/*
 * Holds the data and rules of the sell request, apart from any screen. A request starts as
 * emptyRequest, changes through followVehicle when a part of the car is chosen, is judged by
 * checkRequest, and is turned by requestBody into what the server receives. Photos are kept
 * outside the request and passed in separately, both for the check and for the body. The functions
 * change nothing they are given; they return new objects.
 */
import type { Errors } from '@/components/forms/useForm';
import type { FilterOption } from '@/data/filters/types';
import type { MakeModels } from '@/data/api/services/workshops';
import type { usedCarConditions } from '@/data/api/services/listingOptions';
import { MAX_LENGTH } from '@/data/constants/ids';
import type { PhotoTile } from '@/data/media/photoSlots';
import type { Country } from '@/data/types/meta';
import { noVehicle, type VehicleIdentity } from '@/data/vehicle/identity';

/**
 * What the form holds while it is edited. Price and mileage stay text, as typed, and become
 * numbers in requestBody; choices are null until they are made.
 */
export type ProRequest = VehicleIdentity & {
  vin: string;
  /** Whose models are offered; null: those of all groups. */
  modelsOf: FilterOption | null;
  /** Null until it is edited. */
  plateNumber: string | null;
  city: FilterOption;
  /** With its dialling code. */
  phoneNumber: string;
  country?: Country | null;
  condition: (typeof usedCarConditions)[number] | null;
  price: string;
  source: FilterOption | null;
  mileage: string;
  mileageUnit: 'KM' | 'Miles';
  notes: string;
  isTermsAgreed: boolean;
  /** Only a key for their error; the photos themselves are held by their tiles. */
  photos: null;
};

/**
 * The order matters: requestBody assigns the photos to the server's fields by position. Moving a
 * tile would send its photo under another side.
 */
export const PHOTO_TILES: readonly PhotoTile[] = [
  { label: 'EXTERIOR_1', fileName: 'Exterior1.png', isMandatory: true },
  { label: 'EXTERIOR_2', fileName: 'Exterior2.png', isMandatory: true },
  { label: 'INTERIOR_1', fileName: 'Interior1.png', isMandatory: true },
  { label: 'INTERIOR_2', fileName: 'Interior2.png', isMandatory: true },
];

const AMMAN: FilterOption = { CityID: 1, CityName: 'Amman', CityArabicName: 'عمان' };

/**
 * The spread of noVehicle supplies the empty fields of the car, so they are defined in one place.
 * The city is already chosen, which lets it pass the required check without any action.
 */
export const emptyRequest: ProRequest = {
  vin: '',
  plateNumber: null,
  city: AMMAN,
  ...noVehicle,
  modelsOf: null,
  phoneNumber: '',
  condition: null,
  price: '',
  source: null,
  mileage: '',
  mileageUnit: 'KM',
  notes: '',
  isTermsAgreed: false,
  photos: null,
};

/** What stays for the next request of the same person. */
export const requestAfter = ({ phoneNumber, country, isTermsAgreed }: ProRequest): ProRequest => ({
  ...emptyRequest,
  plateNumber: '',
  phoneNumber,
  country,
  isTermsAgreed,
});

/** Another year keeps the group but offers all models; choosing a model sets its group. */
export function followVehicle(
  change: Partial<VehicleIdentity>,
  field: keyof VehicleIdentity,
  known?: MakeModels,
): Partial<ProRequest> {
  // Returns the year without the rest of the change. The result is merged into the request, so
  // leaving the group out keeps the present one even if the change carries a null group.
  if (field === 'year') return { year: change.year, model: null, modelsOf: null };
  // The chosen group also narrows the models on offer. The year case above undoes the narrowing
  // without clearing the group, which is why the two are separate fields.
  if (field === 'group') return { ...change, modelsOf: change.group };
  if (field === 'make') return { ...change, modelsOf: null };
  // Reached for a model. Its group is looked up by name among the known ones: a model with
  // GroupName E brings the object of group E. If the groups are not known or none matches, the
  // change goes through as it is and the group stays as it was.
  const group = known?.VehicleGroups?.find(({ GroupName }) => GroupName === change.model?.GroupName);
  return group ? { ...change, group } : change;
}

/** The photos are validated once all fields are valid. */
export function checkRequest(
  request: ProRequest,
  photos: { stored: readonly unknown[]; isBusy: boolean },
): Errors<ProRequest> {
  const missing = (value: unknown) => (value ? undefined : 'FIELD_REQUIRED');
  // Fields without an error are present as undefined, so this object has keys even for a valid
  // request. The VIN's length is looked at only when there is one: empty gives FIELD_REQUIRED, 16
  // characters give the message about 17. A chosen model satisfies the group as well; with
  // neither, both fields report an error. Plate number and notes have no entry and may stay empty.
  const errors: Errors<ProRequest> = {
    vin:
      missing(request.vin) ??
      (request.vin.length < MAX_LENGTH.VIN ? 'MINIMUM_17_CHARACTERS_REQUIRED' : undefined),
    city: missing(request.city),
    make: missing(request.make),
    year: missing(request.year),
    // Where a make has groups, one leads to the models.
    group: missing(request.model ?? request.group),
    model: missing(request.model),
    phoneNumber: missing(request.phoneNumber),
    condition: missing(request.condition),
    price: missing(request.price),
    source: missing(request.source),
    mileage: missing(request.mileage),
  };
  // Any field error ends the check here, so photos are not mentioned yet. Each missing photo must
  // be an undefined entry in the list: every() is true for an empty list, which would count as
  // complete.
  if (Object.values(errors).some(Boolean) || photos.stored.every(Boolean)) return errors;
  // Reached with valid fields and a gap among the photos. An upload still running asks for
  // patience rather than for another photo.
  return { photos: photos.isBusy ? 'PHOTOS_ON_THEIR_WAY' : 'UPLOAD_INTERIOR_EXTERIOR_IMAGES' };
}

type Sender = {
  UserID: number;
  isArabic: boolean;
  /**
   * In the order of PHOTO_TILES, with undefined where a tile has no photo.
   */
  photos: readonly ({ EncryptedName: string } | undefined)[];
};

/**
 * Meant for a request that has passed checkRequest. Number('') is 0, so an unchecked empty price
 * or mileage would be sent as a real zero. The condition travels as a name in the sender's
 * language, whereas source, city, make and model travel as ids.
 */
export function requestBody(request: ProRequest, { UserID, isArabic, photos }: Sender) {
  // Taken by position; a missing photo gives an undefined name.
  const [exterior1, exterior2, interior1, interior2] = photos.map((photo) => photo?.EncryptedName);
  return {
    CarConditionName: isArabic ? request.condition?.NameAr : request.condition?.Name,
    CarSourceID: request.source?.ObjectTypeID,
    CityID: request.city.CityID,
    ContactPhoneNumber: request.phoneNumber,
    Description: request.notes,
    IsAgree: true,
    Language: isArabic ? 'ar' : 'en',
    MakeID: request.make?.MakeID,
    GroupName: request.group?.GroupName ?? '',
    Mileage: Number(request.mileage),
    MileageUnit: request.mileageUnit,
    ModelID: request.model?.ModelID,
    ModelYearCode: request.year,
    PlateNo: request.plateNumber,
    UserID,
    // The server names the four photos by sides.
    VehicleFrontEncryptedName: exterior1,
    VehicleRightEncryptedName: exterior2,
    VehicleBackEncryptedName: interior1,
    VehicleLeftEncryptedName: interior2,
    Vin: request.vin,
    askingPriceMax: Number(request.price),
  };
}
