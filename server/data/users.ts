/*
 * Defines the user record and creates the starting accounts, together with password hashing, slugs
 * and map markup. createUsers builds the three demo accounts first, then the other companies
 * through `company`, then sixty individuals; all of them get their defaults from newUser. Random
 * values are drawn in a fixed order from the source passed in, so with a repeatable source an
 * added or removed draw changes everything generated after it.
 */
import { randomUUID, scryptSync, timingSafeEqual } from 'node:crypto';

import { dealerships, familyNames, firstNames, showroomNames } from './people';
import { cityOf, cityWeights } from './places';
import type { RandomSource } from './random';

export const ROLE = { individual: 1, showroom: 2, dealership: 4 } as const;

export type OfficeHour = {
  Id: number;
  Day: string;
  ArabicDay: string;
  /**
   * 1 or 0. This marks a closed day, since officeHours fills in the times even then.
   */
  IsOpened: number;
  StartTime: string | null;
  EndTime: string | null;
};

export type UserLocation = {
  UserLocationID: number;
  UserProfileID: number;
  LocationName: string;
  StreetAddress: string;
  EmbededLink: string;
  EncryptedLink: string;
};

export type User = {
  UserID: number;
  RoleID: number;
  UserAccountId: string;
  /** 12 active, 2 inactive. */
  StatusID: number;
  IsPhoneVerified: boolean;
  /**
   * The output of hashPassword, salt included, or null for an account that no password opens.
   */
  password: string | null;
  PhoneNumber: string;
  WhatsAppNumber: string;
  Email: string;
  FirstName: string;
  LastName: string;
  CompanyName: string;
  ProfileSlug: string;
  CityID: number;
  IsAccountLabelVerified: boolean;
  CreatedOn: number;
  CreditAmount: number;
  OfficeHours: OfficeHour[];
  Locations: UserLocation[];
  /** Makes a dealership sells. */
  makeIDs: number[];
  /** The profile fields that a save of the profile carries beyond the ones above. */
  profile: Record<string, unknown>;
};

/**
 * The week starts on Saturday, and officeHours numbers the days by position: Saturday is 1 and
 * Friday 7.
 */
const days: [string, string][] = [
  ['Saturday', 'السبت'],
  ['Sunday', 'الأحد'],
  ['Monday', 'الاثنين'],
  ['Tuesday', 'الثلاثاء'],
  ['Wednesday', 'الأربعاء'],
  ['Thursday', 'الخميس'],
  ['Friday', 'الجمعة'],
];

export const officeHours = (start = '09:00', end = '18:00', alsoFriday = false): OfficeHour[] =>
  days.map(([Day, ArabicDay], index) => {
    // Friday is matched by its English name, so that text must stay as it is in `days`.
    const open = Day !== 'Friday' || alsoFriday;
    return {
      Id: index + 1,
      Day,
      ArabicDay,
      IsOpened: open ? 1 : 0,
      StartTime: start,
      EndTime: end,
    };
  });

/**
 * The salt is stored in front of the hash, split off by a colon, so a salt must not contain one; a
 * UUID does not. The length and the cost N are not stored, and changing either would make existing
 * passwords fail.
 */
export function hashPassword(password: string, salt: string = randomUUID()): string {
  return `${salt}:${scryptSync(password, salt, 32, { N: 1024 }).toString('base64')}`;
}
export function passwordMatches(stored: string | null, password: string): boolean {
  // An account without a password is refused before any hashing.
  if (!stored) return false;
  const expected = Buffer.from(stored);
  // Hashes the given password with the salt taken from the stored value, so that equal passwords
  // yield the same whole string.
  const given = Buffer.from(hashPassword(password, stored.split(':')[0]));
  // timingSafeEqual throws on buffers of different length, hence the length test before it.
  return expected.length === given.length && timingSafeEqual(expected, given);
}

/**
 * The given fields are spread last and replace the defaults, and a field given explicitly as
 * undefined does so too. WhatsAppNumber and ProfileSlug are derived from the phone number and the
 * id unless they are passed in.
 */
export function newUser(fields: Partial<User> & Pick<User, 'UserID' | 'RoleID' | 'PhoneNumber'>): User {
  return {
    UserAccountId: randomUUID(),
    StatusID: 12,
    IsPhoneVerified: true,
    password: null,
    WhatsAppNumber: fields.PhoneNumber,
    Email: '',
    FirstName: '',
    LastName: '',
    CompanyName: '',
    ProfileSlug: `user-${fields.UserID}`,
    CityID: 1,
    IsAccountLabelVerified: false,
    CreatedOn: Date.now(),
    CreditAmount: 0,
    OfficeHours: [],
    Locations: [],
    makeIDs: [],
    profile: {},
    ...fields,
  };
}

/**
 * In milliseconds, to match Date.now().
 */
const DAY = 86_400_000;
/**
 * Runs of anything but Latin letters, digits and the Arabic block become one hyphen, and those at
 * the ends are dropped: 'Al-Noor Motors!' with id 12 gives 'al-noor-motors-12'. The id keeps equal
 * names apart.
 */
export const slugOf = (name: string, id: number) =>
  `${name
    .toLowerCase()
    .replace(/[^a-z0-9\u0600-\u06ff]+/g, '-')
    .replace(/^-|-$/g, '')}-${id}`;

/** The map service's embed markup for a place, as its share dialog gives it. */
export const mapEmbed = (latitude: number, longitude: number) =>
  `<iframe src="https://www.google.com/maps/embed?pb=!1m14!1m12!1m3!1d13000!2d${longitude}!3d${latitude}!2m3!1f0!2f0!3f0!3m2!1i1024!2i768!4f13.1" width="600" height="450" style="border:0;" allowfullscreen="" loading="lazy"></iframe>`;

/**
 * Latitude, then longitude, by CityID. A city that `company` can draw needs an entry, or taking
 * the pair apart there throws.
 */
export const cityCentres: Record<number, [number, number]> = {
  1: [31.9539, 35.9106],
  2: [32.0728, 36.088],
  3: [32.5556, 35.85],
  4: [29.5321, 35.0063],
  5: [32.0392, 35.7272],
  6: [31.7167, 35.8],
  7: [31.1853, 35.7048],
  8: [32.3429, 36.208],
  9: [32.2747, 35.8961],
  10: [32.3326, 35.7517],
  11: [30.8375, 35.6044],
  12: [30.1962, 35.736],
};

function company(random: RandomSource, id: number, role: number, name: string, makeIDs: number[]): User {
  // Dealerships are placed in city 1 without a draw; showrooms draw theirs by weight.
  const CityID = role === ROLE.dealership ? 1 : random.weighted(cityWeights);
  const city = cityOf(CityID);
  const [latitude, longitude] = cityCentres[CityID];
  // Seven digits that follow from the id, so companies get different numbers: id 10 gives 2001370.
  // Individuals start from 5000000 in createUsers, which keeps the two groups apart.
  const phone = `+9627${random.pick(['7', '8', '9'])}${String(2000000 + id * 137).slice(0, 7)}`;
  const kind = role === ROLE.dealership ? 'dealer' : 'showroom';
  const cover = `covers/${kind}-${id}.svg`;
  const picture = `profiles/${kind}-${id}.svg`;
  // A dealership is verified without a draw, as the `||` stops before random.chance. The map point
  // is shifted from the city centre so that companies do not share one spot; if next() lies
  // between 0 and 1, the shift is at most 0.01 degrees each way.
  return newUser({
    UserID: id,
    RoleID: role,
    PhoneNumber: phone,
    Email: `info@company${id}.example`,
    CompanyName: name,
    FirstName: name,
    ProfileSlug: slugOf(name, id),
    CityID,
    IsAccountLabelVerified: role === ROLE.dealership || random.chance(0.55),
    CreatedOn: Date.now() - random.int(60, 1800) * DAY,
    CreditAmount: 25,
    OfficeHours: officeHours(random.pick(['09:00', '10:00']), random.pick(['18:00', '20:00', '21:00'])),
    Locations: [
      {
        UserLocationID: id * 10,
        UserProfileID: id,
        LocationName: `${city.CityArabicName} - الفرع الرئيسي`,
        StreetAddress: random.pick([
          'شارع مكة',
          'شارع المدينة المنورة',
          'شارع الملك عبدالله الثاني',
          'شارع الجامعة',
        ]),
        EmbededLink: mapEmbed(latitude + (random.next() - 0.5) / 50, longitude + (random.next() - 0.5) / 50),
        EncryptedLink: `place-${id * 10}`,
      },
    ],
    makeIDs,
    profile: {
      AboutUs: `<p><strong>${name}</strong></p><p>نعمل في سوق السيارات الأردني منذ أكثر من ${random.int(
        5,
        25,
      )} عاما، ونفحص كل سيارة قبل عرضها. نساعدكم في التمويل والترخيص ونقل الملكية.</p><p>We inspect every car before we offer it, and help with finance, licence and transfer.</p>`,
      OperatingSince: String(random.int(1995, 2018)),
      EncryptedName: picture,
      DealerCoverImageEncryptedName: cover,
      DealerMobileCoverImageEncryptedName: cover,
      DealerMobileProfileImageEncryptedName: picture,
      ListingMobileCoverImageEncryptedName: cover,
      ListingMobileProfileImageEncryptedName: picture,
      ListingWebCoverImageEncryptedName: cover,
      ListingWebProfileImageEncryptedName: picture,
    },
  });
}

const DEMO_PHONES = {
  individual: '+962790000001',
  showroom: '+962790000002',
  dealership: '+962790000003',
};

/** Users 1 to 3 are the demo accounts: an individual, a showroom and a dealership. */
export function createUsers(random: RandomSource, demoPassword: string): User[] {
  // Hashed once and shared by the three demo accounts. The other users keep newUser's null, so
  // passwordMatches refuses them.
  const password = hashPassword(demoPassword);
  // For the two companies the demo values come after the spread in order to win. WhatsAppNumber
  // has to be set again because newUser had already copied the generated phone number into it.
  const users: User[] = [
    newUser({
      UserID: 1,
      RoleID: ROLE.individual,
      UserAccountId: '00000000-0000-4000-8000-000000000001',
      PhoneNumber: DEMO_PHONES.individual,
      Email: 'ahmad@tarv.example',
      FirstName: 'Ahmad',
      LastName: 'Haddad',
      password,
      profile: {
        EncryptedName: 'profiles/person-1.svg',
        IsFinanceRequestSubmitted: true,
        OccupationTypeID: 47,
        Employer: 'Petra Trading',
        MonthlyIncome: 900,
        EmploymentYears: 4,
        SalaryTransferTypeID: 57,
      },
    }),
    {
      ...company(random, 2, ROLE.showroom, showroomNames[0], []),
      UserAccountId: '00000000-0000-4000-8000-000000000002',
      PhoneNumber: DEMO_PHONES.showroom,
      WhatsAppNumber: DEMO_PHONES.showroom,
      Email: 'showroom@tarv.example',
      IsAccountLabelVerified: true,
      CityID: 1,
      password,
    },
    {
      ...company(random, 3, ROLE.dealership, dealerships[0][0], dealerships[0][1]),
      UserAccountId: '00000000-0000-4000-8000-000000000003',
      PhoneNumber: DEMO_PHONES.dealership,
      WhatsAppNumber: DEMO_PHONES.dealership,
      Email: 'dealer@tarv.example',
      password,
    },
  ];
  // Generated users start at 10, clear of the demo ids. The first showroom and the first
  // dealership already belong to demo accounts, which is why both lists are sliced from 1.
  let id = 10;
  for (const name of showroomNames.slice(1)) users.push(company(random, id++, ROLE.showroom, name, []));
  for (const [name, makeIDs] of dealerships.slice(1)) {
    users.push(company(random, id++, ROLE.dealership, name, makeIDs));
  }
  // The id carries on from the companies and advances with the index, so it stays unique across
  // all groups.
  for (let index = 0; index < 60; index++, id++) {
    // One draw picks the column for both names, so a first and a family name come from the same
    // one.
    const arabic = random.chance(0.6) ? 1 : 0;
    users.push(
      newUser({
        UserID: id,
        RoleID: ROLE.individual,
        PhoneNumber: `+9627${random.pick(['7', '8', '9'])}${String(5000000 + id * 1913).slice(0, 7)}`,
        FirstName: random.pick(firstNames)[arabic],
        LastName: random.pick(familyNames)[arabic],
        CityID: random.weighted(cityWeights),
        CreatedOn: Date.now() - random.int(10, 900) * DAY,
        profile: { EncryptedName: `profiles/person-${id}.svg` },
      }),
    );
  }
  return users;
}
