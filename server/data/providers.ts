/*
 * Builds three lists when the module loads: workshops, charging stations and roadside helpers.
 * Short seed rows are turned into Provider objects, each pairing the record to send with plain
 * values such as cities, type ids and hours. Ids, pictures and some features come from a row's
 * position, while places, areas and workshop hours come from one seeded random stream. That stream
 * is used by workshops first, then stations, then helpers, so an added row or draw changes what
 * comes after it.
 */
import { makes } from './catalogue';
import { areas, cityOf } from './places';
import { randomSource } from './random';
import { PROFILE_SLUGS } from './slugs';
import { cityCentres, mapEmbed, officeHours, slugOf, type OfficeHour } from './users';

/**
 * English comes first in both this pair and the seed rows; swapping them would go unnoticed by the
 * compiler, since both are strings.
 */
type Names = readonly [english: string, arabic: string];
/**
 * Latitude first, the order in which mapAddress joins the two for the map query and in which
 * mapEmbed receives them.
 */
type Place = readonly [latitude: number, longitude: number];

type ServiceType = {
  ObjectTypeID: number;
  TypeName: string;
  TypeArabicName: string;
  Icon: string;
  IsChecked: boolean;
};
/**
 * Spares the tables below the repeated keys: a row holds id, English name, Arabic name and the
 * bare name of the icon, which becomes a path here. Entries start unchecked.
 */
const services = (...rows: [number, string, string, string][]): ServiceType[] =>
  rows.map(([ObjectTypeID, TypeName, TypeArabicName, icon]) => ({
    ObjectTypeID,
    TypeName,
    TypeArabicName,
    Icon: `icons/${icon}.svg`,
    IsChecked: false,
  }));

/**
 * The order of these rows matters as well as their ids, because CARE to AIR are taken from them by
 * position further down.
 */
export const workshopServices = services(
  [201, 'Maintenance', 'صيانة عامة', 'wrench'],
  [202, 'Electrics', 'كهرباء السيارات', 'battery'],
  [203, 'Oil change', 'غيار الزيت', 'oil'],
  [204, 'Tyres', 'إطارات', 'wheel'],
  [205, 'Body and paint', 'سمكرة ودهان', 'boot'],
  [206, 'Air conditioning', 'تكييف', 'air'],
);
/**
 * Read by position too, for TOW to CHARGE; a new service belongs at the end.
 */
export const roadServices = services(
  [301, 'Towing', 'سحب المركبات', 'tow'],
  [302, 'Battery boost', 'تشغيل البطارية', 'battery'],
  [303, 'Flat tyre', 'تبديل إطار', 'wheel'],
  [304, 'Fuel delivery', 'توصيل الوقود', 'oil'],
  [305, 'Car unlocking', 'فتح السيارة', 'key'],
  [306, 'Mobile charging', 'شحن متنقل', 'charge'],
);

/**
 * Named because three places must agree on them: the charging types, the plugs and the choice of
 * plugs in createStation.
 */
const AC = 401;
const DC = 402;
export const chargingTypes = services(
  [AC, 'Slow charging', 'شحن بطيء', 'plug'],
  [DC, 'Fast charging', 'شحن سريع', 'charge'],
);
/**
 * The plugs refer to these ids as `origin`, and createStation uses whether they are odd or even to
 * spread the rarer plugs.
 */
export const carOrigins = services(
  [411, 'European cars', 'سيارات أوروبية', 'plug'],
  [412, 'American cars', 'سيارات أمريكية', 'plug'],
  [413, 'Chinese cars', 'سيارات صينية', 'plug'],
);
/** The plugs: one for each way of charging and origin of the car. */
export const plugs = [
  { TypeID: 421, ObjectTypeID: AC, origin: 411, TypeName: 'Type 2', TypeArabicName: 'Type 2 أوروبي' },
  { TypeID: 422, ObjectTypeID: AC, origin: 412, TypeName: 'Type 1', TypeArabicName: 'Type 1 أمريكي' },
  { TypeID: 423, ObjectTypeID: AC, origin: 413, TypeName: 'GB/T AC', TypeArabicName: 'GB/T AC صيني' },
  { TypeID: 424, ObjectTypeID: DC, origin: 411, TypeName: 'CCS2', TypeArabicName: 'CCS2 أوروبي' },
  { TypeID: 425, ObjectTypeID: DC, origin: 412, TypeName: 'CCS1', TypeArabicName: 'CCS1 أمريكي' },
  { TypeID: 426, ObjectTypeID: DC, origin: 413, TypeName: 'GB/T DC', TypeArabicName: 'GB/T DC صيني' },
].map((plug) => ({ ...plug, Icon: 'icons/plug.svg', IsChecked: false }));

/** What the server knows of a provider beyond the record that it sends. */
export type Provider = {
  /**
   * The keys differ between workshops, stations and helpers, so only the slug, which all three
   * set, is typed.
   */
  record: Record<string, unknown> & { ProfileSlug: string };
  names: Names;
  /**
   * One city for a workshop or station; a helper can have several, with its base first.
   */
  CityIDs: number[];
  /**
   * Set for workshops only.
   */
  AreaID?: number;
  /**
   * The same coordinates that the record holds merely inside its map links.
   */
  place: Place;
  /** Service types, or the plugs of a station. */
  typeIDs: number[];
  /**
   * Ids from the catalogue's makes; empty for stations, helpers and some of the workshops.
   */
  makeIDs: number[];
  /**
   * For workshops and helpers the record holds this very array, so a change in place would show in
   * both.
   */
  hours: OfficeHour[];
};

/**
 * A fixed seed gives the same providers at each start. It has to be declared above the lists,
 * which draw from it while the module loads.
 */
const random = randomSource(1506);
/**
 * Moves a point by up to half the spread each way, 0.03 degrees by default, and keeps five
 * decimals. A draw of 0.75 adds 0.25 * 0.06 = 0.015. It takes two draws, latitude first.
 */
const near = ([latitude, longitude]: Place, spread = 0.06): Place => [
  Number((latitude + (random.next() - 0.5) * spread).toFixed(5)),
  Number((longitude + (random.next() - 0.5) * spread).toFixed(5)),
];
/**
 * Derives seven digits from the id, so a provider keeps its number and needs no draw. Id 11 gives
 * 3087109. From id 884 on the sum has eight digits and the last is cut: 901 gives 10135019, so
 * 1013501.
 */
const phone = (id: number) => `+96279${String(3000000 + id * 7919).slice(0, 7)}`;
const mapAddress = (place: Place) => `https://www.google.com/maps/search/?api=1&query=${place.join()}`;
/**
 * Picks out the two names, since the result is spread into records and the city's other fields
 * should not come along.
 */
const cityNames = (id: number) => {
  const { CityName, CityArabicName } = cityOf(id);
  return { CityName, CityArabicName };
};

/**
 * A single array shared by the stations and helpers that use it; treat it as read-only.
 */
const dayAndNight = officeHours('00:00', '23:59', true);

/**
 * These lists hold MakeID values of the catalogue; byIDs turns them into makes, in the order given
 * here.
 */
const GERMAN = [4, 5, 28, 35, 40];
const KOREAN = [18, 23];
const JAPANESE = [39, 25, 31, 17, 26, 27];
const AMERICAN = [10, 12, 14, 16];
const ELECTRIC = [6, 8, 9, 15];
/**
 * Six makes and no wildcard: it takes two each from the German, Korean and Japanese lists and none
 * from the American or electric ones.
 */
const ANY = [39, 18, 23, 31, 28, 5];

/**
 * Taken by position, so moving a row in workshopServices would quietly give these names other ids.
 */
const [CARE, ELECTRICS, OIL, TYRES, BODY, AIR] = workshopServices.map(({ ObjectTypeID }) => ObjectTypeID);

type WorkshopSeed = [english: string, arabic: string, city: number, makeIDs: number[], serviceIDs: number[]];
/**
 * The position of a row gives its id, 11 for the first, and through it the slug, phone number and
 * picture names. Add new rows at the end: one in the middle renumbers those below it. Even at the
 * end, a row takes five draws and so moves the stations without a fixed place and the helpers.
 */
const workshopSeeds: WorkshopSeed[] = [
  ['Bayader German Cars Care', 'البيادر لصيانة السيارات الألمانية', 1, GERMAN, [CARE, ELECTRICS, OIL, AIR]],
  ['Seoul Auto Service', 'سيول لخدمة السيارات', 1, KOREAN, [CARE, OIL, ELECTRICS]],
  ['Hybrid House', 'بيت الهايبرد', 1, [39, 25, 18], [CARE, ELECTRICS]],
  ['Marj Al Hamam Garage', 'كراج مرج الحمام', 1, ANY, [CARE, OIL, TYRES]],
  ['Volt Electric Car Clinic', 'عيادة فولت للسيارات الكهربائية', 1, ELECTRIC, [ELECTRICS, AIR]],
  ['Wadi Saqra Tyres', 'وادي صقرة للإطارات', 1, [], [TYRES]],
  ['Sweileh Body Works', 'صويلح للسمكرة والدهان', 1, ANY, [BODY]],
  ['Khalda Quick Oil', 'خلدا لغيار الزيت السريع', 1, [], [OIL, TYRES]],
  ['Tabarbour Auto Centre', 'مركز طبربور للسيارات', 1, JAPANESE, [CARE, OIL, AIR]],
  ['Mecca Street Motors', 'شارع مكة للمحركات', 1, GERMAN, [CARE, ELECTRICS, OIL]],
  ['Abdoun Car Spa', 'عبدون للعناية بالسيارات', 1, [], [BODY, AIR]],
  ['Amman American Cars Workshop', 'ورشة عمّان للسيارات الأمريكية', 1, AMERICAN, [CARE, ELECTRICS, AIR, OIL]],
  ['Jabal Gearbox Specialists', 'الجبل لصيانة الجير', 1, ANY, [CARE]],
  ['Cool Breeze Car Air', 'النسيم لتكييف السيارات', 1, [], [AIR]],
  ['Al Yarmouk Auto Electrics', 'اليرموك لكهرباء السيارات', 3, ANY, [ELECTRICS, AIR]],
  ['Irbid Japanese Cars Centre', 'مركز إربد للسيارات اليابانية', 3, JAPANESE, [CARE, OIL, ELECTRICS]],
  ['Al Husn Workshop', 'ورشة الحصن', 3, KOREAN, [CARE, TYRES]],
  ['University Street Garage', 'كراج شارع الجامعة', 3, ANY, [CARE, OIL, TYRES, AIR]],
  ['New Zarqa Service', 'الزرقاء الجديدة للصيانة', 2, KOREAN, [CARE, OIL]],
  ['Russeifa Paint House', 'بيت الدهان - الرصيفة', 2, [], [BODY]],
  ['Zarqa Truck and Pickup Care', 'الزرقاء لصيانة البكبات', 2, [27, 39, 31], [CARE, TYRES]],
  ['Aqaba Coast Garage', 'كراج ساحل العقبة', 4, ANY, [CARE, AIR, OIL]],
  ['Red Sea Tyres', 'البحر الأحمر للإطارات', 4, [], [TYRES, OIL]],
  ['Salt Hills Workshop', 'ورشة تلال السلط', 5, JAPANESE, [CARE, OIL]],
  ['Madaba Mosaic Motors', 'مادبا للمحركات', 6, KOREAN, [CARE, ELECTRICS]],
  ['Karak Castle Garage', 'كراج قلعة الكرك', 7, ANY, [CARE, TYRES]],
  ['Mafraq Gate Service', 'بوابة المفرق للصيانة', 8, JAPANESE, [CARE, OIL]],
  ['Jerash Auto Care', 'جرش للعناية بالسيارات', 9, ANY, [CARE, AIR]],
  ['Petra Road Workshop', 'ورشة طريق البتراء', 12, [39, 27], [CARE, TYRES, OIL]],
];

/**
 * Keeps the order of the ids rather than that of the rows. An id without a row is dropped, since
 * flatMap flattens the empty list, and a repeated id gives its row twice.
 */
const byIDs = <Row, Key extends keyof Row>(rows: readonly Row[], key: Key, ids: readonly unknown[]) =>
  ids.flatMap((id) => rows.find((row) => row[key] === id) ?? []);

/**
 * Makes one workshop from a seed. The slug is built from the English name and id unless the caller
 * passes a fixed one.
 */
function createWorkshop(
  WorkShopID: number,
  [english, arabic, cityID, makeIDs, typeIDs]: WorkshopSeed,
  ProfileSlug = slugOf(english, WorkShopID),
): Provider {
  // Place, area, opening and closing time are drawn in this order; swapping the steps would give
  // the workshops other data.
  const place = near(cityCentres[cityID]);
  // The city needs at least one area: pick gives undefined for an empty list, and reading AreaID
  // from it would then stop the module from loading.
  const area = random.pick(areas.filter(({ CityID }) => CityID === cityID));
  const hours = officeHours(
    random.pick(['08:00', '08:30', '09:00']),
    random.pick(['17:30', '18:00', '20:00']),
  );
  // The service and make ids appear twice: bare in the provider, and as full rows in the record.
  return {
    names: [english, arabic],
    CityIDs: [cityID],
    AreaID: area.AreaID,
    place,
    typeIDs,
    makeIDs,
    hours,
    record: {
      WorkShopID,
      ProfileSlug,
      CompanyName: arabic,
      CompanyNameEn: english,
      LocationName: `${cityOf(cityID).CityArabicName}، ${area.AreaArabicName}`,
      ...cityNames(cityID),
      GoogleMapAddress: mapAddress(place),
      LocationEmbededLink: mapEmbed(...place),
      PhoneNumber: phone(WorkShopID),
      WhatsAppNumber: phone(WorkShopID),
      WorkshopCoverImageEncryptedName: `places/workshop-${WorkShopID}.svg`,
      EncryptedName: `places/workshop-${WorkShopID}-sign.svg`,
      WorkShopMakes: byIDs(makes, 'MakeID', makeIDs),
      WorkShopServices: byIDs(workshopServices, 'ObjectTypeID', typeIDs),
      WorkShopHours: hours,
    },
  };
}

/** These two have pages of their own in the app. */
const SERVICE_CENTRE = 1;
/**
 * Far from the seeded ids, which run from 11 to 39, just as 1 lies below them.
 */
const INSPECTION = 530;

/**
 * The two special workshops come first and take the first ten draws. Their slugs come from
 * PROFILE_SLUGS, so renaming them here does not change their addresses.
 */
export const workshops: Provider[] = [
  createWorkshop(
    SERVICE_CENTRE,
    ['Brevane Service Centre', 'مركز خدمة بريفان', 1, ANY, [CARE, ELECTRICS, OIL, AIR]],
    PROFILE_SLUGS.serviceCentre,
  ),
  createWorkshop(
    INSPECTION,
    ['Gradix Car Inspection', 'غراديكس لفحص السيارات', 1, [], [CARE]],
    PROFILE_SLUGS.inspection,
  ),
  ...workshopSeeds.map((seed, index) => createWorkshop(11 + index, seed)),
];

/**
 * Stations take these in turn, and the sign picture is numbered by the same position, so the order
 * here ties names to pictures.
 */
const operators: Names[] = [
  ['Volt Point', 'نقطة فولت'],
  ['Green Charge', 'الشحن الأخضر'],
  ['Sun Station', 'محطة الشمس'],
  ['Spark', 'شرارة'],
];
/**
 * Without a place the station is put near the centre of its city.
 */
type StationSeed = [english: string, arabic: string, city: number, place?: Place];
/** Where cars stop anyway: malls, fuel stations, hotels and the desert road. */
const stationSeeds: StationSeed[] = [
  ['Abdali', 'العبدلي', 1, [31.9636, 35.9089]],
  ['Seventh Circle', 'الدوار السابع', 1, [31.9576, 35.8577]],
  ['Mecca Street', 'شارع مكة', 1, [31.969, 35.87]],
  ['Airport Road', 'طريق المطار', 1, [31.8812, 35.8893]],
  ['Sports City', 'المدينة الرياضية', 1, [31.9849, 35.9031]],
  ['Khalda', 'خلدا', 1, [31.9962, 35.8363]],
  ['Abdoun', 'عبدون', 1, [31.9474, 35.8793]],
  ['Marj Al Hamam', 'مرج الحمام', 1, [31.8907, 35.8316]],
  ['Tabarbour', 'طبربور', 1, [31.9987, 35.9447]],
  ['Sweileh', 'صويلح', 1, [32.0226, 35.8413]],
  ['Queen Alia Airport', 'مطار الملكة علياء', 1, [31.7226, 35.9932]],
  ['Jabal Amman', 'جبل عمّان', 1, [31.9509, 35.9237]],
  ['University of Jordan', 'الجامعة الأردنية', 1, [32.0135, 35.873]],
  ['Al Bayader', 'البيادر', 1, [31.9521, 35.8357]],
  ['Shmeisani', 'الشميساني', 1, [31.9722, 35.8969]],
  ['Wadi Saqra', 'وادي صقرة', 1, [31.9601, 35.8942]],
  ['New Zarqa', 'الزرقاء الجديدة', 2],
  ['Russeifa', 'الرصيفة', 2, [32.0177, 36.0464]],
  ['Zarqa Highway', 'أوتوستراد الزرقاء', 2],
  ['Irbid Mall', 'إربد مول', 3],
  ['University Street', 'شارع الجامعة', 3],
  ['Al Husn', 'الحصن', 3, [32.4881, 35.8807]],
  ['Yarmouk', 'اليرموك', 3],
  ['Aqaba Corniche', 'كورنيش العقبة', 4],
  ['Aqaba Third Area', 'المنطقة الثالثة', 4],
  ['South Beach', 'الشاطئ الجنوبي', 4, [29.4369, 34.9766]],
  ['Wadi Rum Rest House', 'استراحة وادي رم', 4, [29.6407, 35.4137]],
  ['Salt Centre', 'وسط السلط', 5],
  ['Dead Sea Hotels', 'فنادق البحر الميت', 5, [31.7195, 35.5874]],
  ['Madaba Gate', 'بوابة مادبا', 6],
  ['Mount Nebo', 'جبل نيبو', 6, [31.7681, 35.7256]],
  ['Karak Castle', 'قلعة الكرك', 7],
  ['Al Qatraneh Rest House', 'استراحة القطرانة', 7, [31.2424, 36.0453]],
  ['Mafraq Centre', 'وسط المفرق', 8],
  ['Jerash Ruins', 'آثار جرش', 9],
  ['Ajloun Forest', 'غابات عجلون', 10],
  ['Tafila Road', 'طريق الطفيلة', 11],
  ["Ma'an Rest House", 'استراحة معان', 12],
  ['Petra Visitor Centre', 'مركز زوار البتراء', 12, [30.3222, 35.4793]],
  ['Desert Highway', 'الطريق الصحراوي', 12, [30.6125, 35.9046]],
];

/**
 * Makes one station, varying operator, speed, plugs and hours by the row's index instead of by
 * chance, so that only the place may need draws.
 */
function createStation([english, arabic, cityID, known]: StationSeed, index: number): Provider {
  const StationID = 701 + index;
  // With four operators, index 5 gives 5 % 4 = 1, the second one.
  const [operator, operatorAr] = operators[index % operators.length];
  // A known place uses no draw. Giving a row a place, or removing it, therefore moves the later
  // stations without one and all helpers.
  const place = known ?? near(cityCentres[cityID], 0.03);
  const names: Names = [`${operator} ${english}`, `${operatorAr} - ${arabic}`];
  // Two stations in three charge fast; indexes 2, 5, 8 and so on do not.
  const isFast = index % 3 !== 2;
  // Plugs of the other origins need an odd sum of origin and index, so odd indexes get 412 and
  // even ones 413. Index 0 is fast and has 421, 423, 424 and 426; index 5 is not and has 421 and
  // 422. Each fifth station, from index 4, closes at night.
  return {
    names,
    CityIDs: [cityID],
    place,
    // Each station has the European plugs; the others are rarer.
    typeIDs: plugs.flatMap(({ TypeID, ObjectTypeID, origin }) =>
      (ObjectTypeID === AC || isFast) && (origin === 411 || (origin + index) % 2) ? TypeID : [],
    ),
    makeIDs: [],
    hours: index % 5 === 4 ? officeHours('08:00', '22:00') : dayAndNight,
    record: {
      StationID,
      ProfileSlug: slugOf(names[0], StationID),
      StationName: names[0],
      StationNameAr: names[1],
      StationAddress: `${cityOf(cityID).CityArabicName}، ${arabic}`,
      ...cityNames(cityID),
      GoogleMapAddress: mapAddress(place),
      PhoneNumber: phone(StationID),
      WhatsAppNumber: phone(StationID),
      WorkshopCoverImageEncryptedName: `places/station-${index}.svg`,
      LogoEncryptedName: `places/station-${index % operators.length}-sign.svg`,
    },
  };
}
export const stations = stationSeeds.map(createStation);

/**
 * Also taken by position, here from roadServices.
 */
const [TOW, BOOST, FLAT, FUEL, UNLOCK, CHARGE] = roadServices.map(({ ObjectTypeID }) => ObjectTypeID);
/**
 * The area texts are only shown; `cities` holds the matching ids and must be kept in step with
 * them by hand.
 */
type HelperSeed = [
  english: string,
  arabic: string,
  area: string,
  areaAr: string,
  cities: number[],
  ids: number[],
];
/**
 * Row positions set ids, pictures and hours, so an inserted row changes these for the rows below.
 */
const helperSeeds: HelperSeed[] = [
  ['Amman Rescue', 'نجدة عمّان', 'All of Amman', 'كل عمّان', [1], [TOW, BOOST, FLAT, FUEL, UNLOCK]],
  ['Seventh Circle Towing', 'ونش الدوار السابع', 'West Amman', 'غرب عمّان', [1], [TOW]],
  ['Charge on Wheels', 'شحن على عجلات', 'Amman and Salt', 'عمّان والسلط', [1, 5], [CHARGE, BOOST]],
  ['Night Owl Assistance', 'مساعدة بومة الليل', 'All of Amman', 'كل عمّان', [1], [TOW, BOOST, FLAT]],
  ['Key and Lock Man', 'أبو المفاتيح', 'Amman and Zarqa', 'عمّان والزرقاء', [1, 2], [UNLOCK]],
  [
    'Airport Road Help',
    'مساعدة طريق المطار',
    'Airport Road',
    'طريق المطار',
    [1, 6],
    [TOW, FUEL, FLAT, BOOST],
  ],
  ['Zarqa Winch Service', 'ونش الزرقاء', 'Zarqa and Russeifa', 'الزرقاء والرصيفة', [2], [TOW, FLAT]],
  ['Battery Express', 'بطارية إكسبرس', 'Amman and Zarqa', 'عمّان والزرقاء', [1, 2], [BOOST]],
  ['Irbid Road Angels', 'ملائكة طريق إربد', 'Irbid and Ajloun', 'إربد وعجلون', [3, 10], [TOW, BOOST, FUEL]],
  ['Northern Winch', 'ونش الشمال', 'Irbid, Jerash, Mafraq', 'إربد وجرش والمفرق', [3, 9, 8], [TOW]],
  ['Aqaba Sea Rescue Cars', 'إنقاذ سيارات العقبة', 'Aqaba', 'العقبة', [4], [TOW, BOOST, FLAT]],
  [
    'Desert Highway Patrol Towing',
    'ونش الطريق الصحراوي',
    "Karak to Ma'an",
    'من الكرك إلى معان',
    [7, 11, 12],
    [TOW, FUEL, FLAT],
  ],
  ['Petra Road Help', 'مساعدة طريق البتراء', 'Petra and Wadi Rum', 'البتراء ووادي رم', [12, 4], [TOW, FLAT]],
  ['Madaba Assistance', 'مساعدة مادبا', 'Madaba and Dead Sea', 'مادبا والبحر الميت', [6, 5], [TOW, BOOST]],
  ['Fuel Friend', 'صديق الوقود', 'All of Amman', 'كل عمّان', [1], [FUEL]],
  ['Quick Wheel', 'العجلة السريعة', 'Amman and Salt', 'عمّان والسلط', [1, 5], [FLAT, BOOST, UNLOCK]],
];

/**
 * Makes one helper; only its place comes from the random stream.
 */
function createHelper(
  [english, arabic, ServiceArea, ServiceAreaAr, CityIDs, typeIDs]: HelperSeed,
  index: number,
): Provider {
  const AssistanceID = 901 + index;
  // The first city is the base: it gives the place and LocationName, so the order of the ids
  // matters. Northern Winch, with 3, 9 and 8, stands near city 3.
  const place = near(cityCentres[CityIDs[0]]);
  // Indexes 1, 4, 7 and so on close at night; the rest, such as Night Owl Assistance at index 3,
  // work around the clock.
  const hours = index % 3 === 1 ? officeHours('08:30', '22:00') : dayAndNight;
  return {
    names: [english, arabic],
    CityIDs,
    place,
    typeIDs,
    makeIDs: [],
    hours,
    record: {
      AssistanceID,
      ProfileSlug: slugOf(english, AssistanceID),
      CompanyNameEn: english,
      CompanyNameAr: arabic,
      ServiceArea,
      ServiceAreaAr,
      LocationName: cityOf(CityIDs[0]).CityArabicName,
      GoogleMapAddress: mapAddress(place),
      LocationEmbededLink: mapEmbed(...place),
      PhoneNumber: phone(AssistanceID),
      WhatsAppNumber: phone(AssistanceID),
      CoverImage: `places/helper-${index}.svg`,
      ProfileImage: `places/helper-${index}-sign.svg`,
      RoadAssistanceServices: byIDs(roadServices, 'ObjectTypeID', typeIDs),
      WorkingHours: hours,
    },
  };
}
export const helpers = helperSeeds.map(createHelper);
