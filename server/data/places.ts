/**
 * Lists the cities of Jordan with their areas, and the countries whose phone numbers can be
 * entered. One table holds each city together with its weight and areas; it is split into separate
 * lists that stay linked by CityID. The countries stand apart from it, and their number patterns
 * are strings with the slashes included, not RegExp objects. Jordan is the country of all the
 * cities and the one that starts checked.
 */
type City = {
  CityID: number;
  CityName: string;
  CityArabicName: string;
  CityCode: string;
  CountryID: number;
  IsChecked: boolean;
  IsExpanded: boolean;
};

/**
 * The number after the code is the city's weight. The weights add up to 100, so they can be read
 * as percentages; a change to one needs a balancing change elsewhere to keep that.
 */
const rows: [number, string, string, string, number, [string, string][]][] = [
  [
    1,
    'Amman',
    'عمان',
    'AMM',
    52,
    [
      ['Abdoun', 'عبدون'],
      ['Al Bayader', 'البيادر'],
      ['Marj Al Hamam', 'مرج الحمام'],
      ['Sweileh', 'صويلح'],
      ['Wadi Saqra', 'وادي صقرة'],
      ['Khalda', 'خلدا'],
      ['Tabarbour', 'طبربور'],
      ['Mecca Street', 'شارع مكة'],
    ],
  ],
  [
    2,
    'Zarqa',
    'الزرقاء',
    'ZRQ',
    14,
    [
      ['New Zarqa', 'الزرقاء الجديدة'],
      ['Russeifa', 'الرصيفة'],
    ],
  ],
  [
    3,
    'Irbid',
    'إربد',
    'IRB',
    13,
    [
      ['University Street', 'شارع الجامعة'],
      ['Al Husn', 'الحصن'],
      ['Industrial City', 'المدينة الصناعية'],
    ],
  ],
  [
    4,
    'Aqaba',
    'العقبة',
    'AQB',
    5,
    [
      ['Third Area', 'المنطقة الثالثة'],
      ['Industrial Area', 'المنطقة الصناعية'],
    ],
  ],
  [5, 'Salt', 'السلط', 'SLT', 4, [['Al Salalem', 'السلالم']]],
  [6, 'Madaba', 'مادبا', 'MDB', 3, [['City Centre', 'وسط المدينة']]],
  [7, 'Karak', 'الكرك', 'KRK', 2, [['Al Thaniyya', 'الثنية']]],
  [8, 'Mafraq', 'المفرق', 'MFQ', 2, [['City Centre', 'وسط المدينة']]],
  [9, 'Jerash', 'جرش', 'JRS', 2, [['City Centre', 'وسط المدينة']]],
  [10, 'Ajloun', 'عجلون', 'AJL', 1, [['Anjara', 'عنجرة']]],
  [11, 'Tafilah', 'الطفيلة', 'TFL', 1, [['City Centre', 'وسط المدينة']]],
  [12, "Ma'an", 'معان', 'MAN', 1, [['City Centre', 'وسط المدينة']]],
  [13, 'Zarqa-freezone', 'المنطقة الحرة - الزرقاء', 'ZFZ', 0, [['Free zone', 'المنطقة الحرة']]],
];

export const cities: City[] = rows.map(([CityID, CityName, CityArabicName, CityCode]) => ({
  CityID,
  CityName,
  CityArabicName,
  CityCode,
  CountryID: 1,
  IsChecked: false,
  IsExpanded: false,
}));
/**
 * Pairs of CityID and weight, such as 1 and 52 for Amman. The free zone has weight 0 and so adds
 * nothing to the total.
 */
export const cityWeights = rows.map((row) => [row[0], row[4]] as const);
/**
 * Has to match the id of the last row above, as nothing ties the two together.
 */
export const FREE_ZONE_CITY = 13;

/**
 * The id of an area contains its city: the third area of Irbid, city 3, is 3 * 100 + 2 + 1 = 303.
 * This leaves room for 100 areas per city, as the next one in Amman would be 201, the first of
 * Zarqa. Areas added at the end of a city's list leave the other ids alone.
 */
export const areas = rows.flatMap(([CityID, , , , , list]) =>
  list.map(([AreaName, AreaArabicName], index) => ({
    AreaID: CityID * 100 + index + 1,
    CityID,
    AreaName,
    AreaArabicName,
    IsChecked: false,
  })),
);

/**
 * An unknown id gives the first city, Amman, so callers always get a city but can't tell that
 * theirs wasn't found.
 */
export const cityOf = (id: number) => cities.find((city) => city.CityID === id) ?? cities[0];

/** Numbers may be typed without the dialling code, so the patterns leave it out. */
export const countries = (
  [
    [1, 'Jordan', 'الأردن', '+962', 'jo', '/^7[0-9]{8}$/'],
    [2, 'Saudi Arabia', 'السعودية', '+966', 'sa', '/^5[0-9]{8}$/'],
    [3, 'United Arab Emirates', 'الإمارات', '+971', 'ae', '/^5[0-9]{8}$/'],
    [4, 'Palestine', 'فلسطين', '+970', 'ps', '/^5[0-9]{8}$/'],
    [5, 'Iraq', 'العراق', '+964', 'iq', '/^7[0-9]{9}$/'],
    [6, 'Kuwait', 'الكويت', '+965', 'kw', '/^[569][0-9]{7}$/'],
    [7, 'Qatar', 'قطر', '+974', 'qa', '/^[3567][0-9]{7}$/'],
    [8, 'Bahrain', 'البحرين', '+973', 'bh', '/^3[0-9]{7}$/'],
    [9, 'Oman', 'عُمان', '+968', 'om', '/^[79][0-9]{7}$/'],
    [10, 'Egypt', 'مصر', '+20', 'eg', '/^1[0-9]{9}$/'],
    [11, 'Lebanon', 'لبنان', '+961', 'lb', '/^[0-9]{7,8}$/'],
    [12, 'Turkey', 'تركيا', '+90', 'tr', '/^5[0-9]{9}$/'],
    [13, 'Germany', 'ألمانيا', '+49', 'de', '/^1[0-9]{9,10}$/'],
    [14, 'United Kingdom', 'المملكة المتحدة', '+44', 'gb', '/^7[0-9]{9}$/'],
    [15, 'United States', 'الولايات المتحدة', '+1', 'us', '/^[2-9][0-9]{9}$/'],
  ] as const
).map(([CountryID, CountryName, CountryArabicName, CountryCode, flag, RegExp]) => ({
  CountryID,
  CountryName,
  CountryArabicName,
  CountryCode,
  FlagUrl: `flags/${flag}.svg`,
  RegExp,
  IsChecked: CountryID === 1,
}));
