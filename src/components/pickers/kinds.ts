/*
 * Holds a table that says, for a picker kind, which fields name an option, which ones the search
 * reads and how the option looks, and answers questions about options from it. Records arrive as
 * loose field maps, so the field names in the table are what ties a kind to its data. Searching,
 * naming and series all look the kind up through kindOf. Times, car locations and bidding hours
 * are no plain names, so optionText builds their texts itself. Nothing here changes the options or
 * keeps state.
 */
import { PICKER_ID, type PickerID } from '@/data/constants';
import type { StringKey } from '@/data/strings';
import { asTyped } from '@/data/utils/fieldRules';
import { localName, type ServerText } from '@/data/utils/localName';
import { formatTime, groupThousands, textOf } from '@/data/utils/values';

/** The fields depend on the kind; editor colours are bare texts. */
export type OptionRecord = Readonly<Record<string, unknown>>;

type Kind = {
  /** Second word of the search placeholder. */
  title?: StringKey;
  /** Above the list; the title unless given. */
  heading?: StringKey;
  hasNoSearch?: true;
  /** The fields that name an option, in Arabic and in English. */
  name?: [arabic: string, english: string];
  /** What the search reads; the two names unless given. */
  search?: string[];
  /** Draws more than a name. */
  look?: 'logo' | 'series' | 'check' | 'body' | 'color' | 'swatch';
  /**
   * The field with the image's address, for the look 'logo'; makes and appointment makes use
   * different ones.
   */
  logo?: string;
};

/**
 * For values that read the same in both languages, such as a year. One field fills both places of
 * the pair, so nameOf and the search need no special case.
 */
const both = (field: string): [string, string] => [field, field];
const type: [string, string] = ['TypeArabicName', 'TypeName'];
const tyre = (heading: StringKey, name: string): Kind => ({ heading, hasNoSearch: true, name: both(name) });

/**
 * The field names are plain strings that the compiler does not check against the records, so a
 * renamed server field must be changed here by hand. A kind may be left out: it then has no search
 * fields, an empty name and no special look.
 */
const KINDS: Partial<Record<PickerID, Kind>> = {
  [PICKER_ID.MAKE]: { title: 'MAKES', name: ['MakeArabicName', 'MakeName'], look: 'logo', logo: 'ImgURL' },
  [PICKER_ID.MODEL]: { title: 'MODEL', name: ['ModelArabicCode', 'ModelCode'], look: 'series' },
  [PICKER_ID.LOCATION]: { title: 'LOCATION', name: ['CityArabicName', 'CityName'], look: 'check' },
  [PICKER_ID.SORT_BY]: { title: 'SORT_BY', name: ['displayName_ar', 'displayName_en'] },
  [PICKER_ID.MAX_PRICE]: { title: 'MAX_PRICE', name: both('MaxPrice') },
  [PICKER_ID.MIN_PRICE]: { title: 'MIN_PRICE', name: both('MinPrice') },
  [PICKER_ID.FINANCE]: { name: ['nameAr', 'name'] },
  [PICKER_ID.CITY]: { title: 'CITY', name: ['CityArabicName', 'CityName'] },
  [PICKER_ID.YEAR]: { title: 'YEAR', name: both('YearCode') },
  [PICKER_ID.USED_CAR_CONDITION]: { title: 'CAR_CONDITION', name: ['NameAr', 'Name'] },
  [PICKER_ID.CAR_SOURCES]: { title: 'CAR_SOURCE', name: type },
  [PICKER_ID.REPAIR_AGENCY_ID]: { title: 'REPAIR_AGENCY', name: type },
  [PICKER_ID.TRANSMISSION]: { title: 'TRANSMISSION', name: type },
  [PICKER_ID.FUEL_TYPE]: { title: 'FUEL_TYPE', name: type },
  [PICKER_ID.DOCUMENT_TYPE]: { heading: 'DOCUMENT_TYPE', name: type },
  [PICKER_ID.MILEAGE]: { heading: 'MILEAGE', name: ['NameAr', 'Name'] },
  [PICKER_ID.GROUP]: { title: 'GROUP', name: both('GroupName') },
  [PICKER_ID.OCCUPATION_TYPE]: { title: 'OCCUPATION', name: ['ar_name', 'name'] },
  [PICKER_ID.SALARY_TRANSFER_TYPE]: { heading: 'SALARY_TRANSFER', name: ['ar_name', 'name'] },
  [PICKER_ID.PROFESSION_TYPE]: { heading: 'PROFESSION_TYPE', name: ['ar_name', 'name'] },
  [PICKER_ID.BODY_TYPE]: { title: 'BODY_TYPE', name: type, look: 'body' },
  [PICKER_ID.EXTERIOR_COLOR]: { title: 'COLOR', name: ['ColorArabicName', 'ColorName'], look: 'color' },
  [PICKER_ID.INTERIOR_COLOR]: { title: 'COLOR', name: ['ColorArabicName', 'ColorName'], look: 'color' },
  [PICKER_ID.CAR_LOCATION]: { title: 'CAR_LOCATION', search: ['LocationName', 'StreetAddress'] },
  [PICKER_ID.BRANCH]: { heading: 'BRANCH', hasNoSearch: true, name: ['BranchArabicName', 'BranchName'] },
  [PICKER_ID.APPOINTMENT_TIME]: { heading: 'BOOKING_TIME', hasNoSearch: true },
  [PICKER_ID.BIDDING_HOUR]: { title: 'BIDDING_HOUR', search: ['hour'] },
  [PICKER_ID.APPOINTMENT_MAKES]: {
    title: 'MAKES',
    name: ['ArabicName', 'Name'],
    look: 'logo',
    logo: 'ImageURL',
  },
  [PICKER_ID.FORE_COLOR]: { heading: 'COLOR', hasNoSearch: true, look: 'swatch' },
  [PICKER_ID.HILITE_COLOR]: { heading: 'COLOR', hasNoSearch: true, look: 'swatch' },
  [PICKER_ID.TYPE]: { title: 'CHARGING_TYPE', name: type },
  [PICKER_ID.CHARGING_SUB_TYPES]: { title: 'CAR_ORIGIN', name: type },
  [PICKER_ID.SERVICE_TYPE]: { title: 'SERVICE_TYPE', name: type },
  [PICKER_ID.WORKSHOP_AREAS]: { title: 'AREA', name: ['AreaArabicName', 'AreaName'] },
  [PICKER_ID.FONT_SIZE]: { hasNoSearch: true, name: both('pixelSize') },
  [PICKER_ID.WIDTH]: tyre('WIDTH', 'TireWidth'),
  [PICKER_ID.HEIGHT]: tyre('HEIGHT', 'TireHeight'),
  [PICKER_ID.DIAMETER]: tyre('DIAMETER', 'TireDiameter'),
  [PICKER_ID.ENGINE_CAPACITY]: { heading: 'ENGINE_CAPACITY', name: both('EngineCapacityName') },
  [PICKER_ID.ENGINE_CODE]: { heading: 'ENGINE_CODE', name: both('EngineCodeName') },
  [PICKER_ID.TRIM]: { title: 'TRIM', name: both('ModelTrims') },
  [PICKER_ID.ALIAS]: { title: 'ALIAS_TYPE', name: both('AliasName') },
  [PICKER_ID.BOOKING_TIME_BREVANE]: { heading: 'BOOKING_TIME', hasNoSearch: true },
  [PICKER_ID.PACKAGES]: {
    heading: 'PACKAGES',
    hasNoSearch: true,
    name: ['PackageArabicName', 'PackageName'],
  },
  [PICKER_ID.NEW_MODEL]: { title: 'MODEL', name: ['ArabicModelName', 'EnglishModelName'], look: 'series' },
  [PICKER_ID.APPOINTMENT_MODEL]: { title: 'MODEL', name: ['ModelArabicName', 'ModelName'], look: 'series' },
};

/**
 * The empty kind lets callers take fields from the result without a check.
 */
export const kindOf = (id: PickerID): Kind => KINDS[id] ?? {};

/** The options in which one of the kind's search fields holds the typed text, in either language. */
export function searchOptions<Option>(options: readonly Option[], id: PickerID, typed: string) {
  const { search, name } = kindOf(id);
  // A search list replaces the names instead of adding to them. Car locations have no name pair,
  // so their list is what makes them searchable.
  const fields = search ?? name;
  // Here the same array comes back, including options without a name. Typed blanks go on instead:
  // they trim to an empty query, which any text includes, so only options whose search fields are
  // all null or undefined drop out.
  if (!typed || !fields) return options;
  // The typed text and the options' values both pass through asTyped, so that they are compared in
  // one form. Doing this on one side only would lose matches such as "عمان" for "عمّان".
  const query = asTyped(typed).trim();
  // Amounts are shown as "40,000".
  const digits = /^[\d,]+$/.test(query) ? query.replaceAll(',', '') : query;
  return options.filter((option) =>
    fields.some((field) => {
      const value = (option as OptionRecord)[field];
      // Without this check a missing value would become the text "null" or "undefined" and could
      // be found by typing a part of it.
      if (value == null) return false;
      const text = asTyped(String(value));
      // For "40,000" the query itself is not in "40000", but its digits are. For a query with
      // letters both tests look for the same text.
      return text.includes(query) || text.includes(digits);
    }),
  );
}

/** Full, past and closed times cannot be chosen. */
export function isUnavailable(option: OptionRecord, id: PickerID) {
  // A record without BookingAllowed counts as closed, while an appointment time below stays open
  // unless something rules it out.
  if (id === PICKER_ID.BOOKING_TIME_BREVANE) return !option.BookingAllowed;
  if (id !== PICKER_ID.APPOINTMENT_TIME) return false;
  // Reaching the limit is enough: 3 of 3 is full, 1 of 3 is not. An undefined count becomes NaN,
  // whose comparisons are false, so such a time is not taken for full.
  const isFull = Number(option.AppointmentCount) >= Number(option.AppointmentTimeSlotCount);
  return isFull || option.isTimePassed === 1 || option.isTimePassed === true;
}

/** Keeps "09:00 AM" in this order inside Arabic text. */
const leftToRight = (time?: string) => (time ? `\u2066${time}\u2069` : '');

/**
 * Expects the pair with Arabic first, as the table has it; swapping the two would show each reader
 * the other language. A missing name gives way to the other one, as with "Opel" in Arabic.
 */
const nameOf = (option: OptionRecord, [arabic, english]: string[], isArabic: boolean) =>
  textOf(localName(isArabic, option[arabic] as ServerText, option[english] as ServerText));

/** What the row of an option says. */
export function optionText(option: OptionRecord, id: PickerID, isArabic: boolean): string {
  const time = option.AppointmentTime as string | undefined;
  // These kinds return a text of their own; the others leave the switch and take the name pair
  // from the table.
  switch (id) {
    case PICKER_ID.CAR_LOCATION:
      return `${textOf(option.LocationName)} - ${textOf(option.StreetAddress)}`;
    case PICKER_ID.APPOINTMENT_TIME:
      return leftToRight(formatTime(time));
    case PICKER_ID.BOOKING_TIME_BREVANE:
      return formatTime(time, isArabic) ?? '';
    case PICKER_ID.BIDDING_HOUR:
      // An empty part is dropped before joining, so no stray blank stays beside the other.
      return [leftToRight(formatTime(time)), textOf(option.hour)].filter(Boolean).join(' ');
  }
  const { name } = kindOf(id);
  const value = name ? nameOf(option, name, isArabic) : '';
  // Only the shown text is grouped: the record keeps 40000 while the row says "40,000". That is
  // why the search has to take commas out of what is typed.
  return id === PICKER_ID.MIN_PRICE || id === PICKER_ID.MAX_PRICE ? groupThousands(value) : value;
}

/**
 * Model lists arrive flat: a series' main model, then its sub-models. The main model carries the
 * heading of the series; sub-models stand a little further in.
 */
export function seriesOf(option: OptionRecord, id: PickerID, isArabic: boolean) {
  // For other looks both fields of the result read as undefined.
  if (kindOf(id).look !== 'series') return {};
  const names =
    id === PICKER_ID.MODEL ? ['ModelArabicCode', 'ModelCode'] : ['ArabicModelName', 'EnglishModelName'];
  const english = option[names[1]];
  // The comparison uses English names whatever the app's language, because MainModelEnglishName is
  // English: a ModelCode "C" with the main name "C" is the main model. `english` must be filled
  // too, or two undefined names would count as equal.
  const isMain = option.GroupName && english && option.MainModelEnglishName === english;
  // A main name that differs from the option's own gives neither a heading nor a sub-model, and so
  // does a missing GroupName.
  return {
    heading: isMain ? nameOf(option, names, isArabic) : undefined,
    isSubModel: Boolean(option.GroupName && !option.MainModelEnglishName),
  };
}
