/*
 * Builds shop products on demand from the tables in ./parts and keeps no list of its own.
 * Condition, price and ids follow from a row's position and the numbers passed in, without chance,
 * so the same arguments give the same rows again. productOf depends on that: it takes the numbers
 * out of a code, rebuilds the list they point to and looks for the exact code there. The code
 * formats and that parsing must therefore change together.
 */
import { bodyPictureOf, damagePoints, families, PARTS, tyreMakers, tyreSizes } from './parts';

const pictureOf = (name: string) => `storage/parts/${name}.svg`;

export type Product = {
  Code: string;
  Name: string;
  NameArabic: string;
  Condition: string;
  ConditionAr: string;
  Information: string;
  InformationEng: string;
  Manufacturer: string;
  Family: string;
  FamilyArabic: string;
  /** Relative to the server's address. */
  PicturePath: string;
  /** In dinars; 0: not for sale. */
  Price5: number;
  MainCategoryID: number;
};

/** The spare parts that fit a series of cars. */
export const sparePartsFor = (series: number): Product[] =>
  families.flatMap((family) =>
    family.parts.map((part, index) => {
      // One row in four is used, shifted by the series: for series 10 it is index 2, as 12 % 4 is
      // 0.
      const isUsed = (series + index) % 4 === 0;
      // Prices rise by 0 to 30 percent with series % 7 and are rounded to quarters. A part of 40
      // in series 10 gets the factor 1.15: new it costs 46, used 40 * 0.55 * 1.15 = 25.3, which
      // becomes 25.25.
      return {
        Code: `${family.id}${index + 1}-${series}`,
        Name: part.name,
        NameArabic: part.arabic,
        Condition: isUsed ? 'Used' : 'New',
        ConditionAr: isUsed ? 'مستعمل' : 'جديد',
        Information: `مناسبة لسيارتك، كفالة ${isUsed ? 'شهر' : 'ستة أشهر'}`,
        InformationEng: `Fits your car, ${isUsed ? 'one month' : 'six months'} guarantee`,
        Manufacturer: part.maker,
        Family: family.name,
        FamilyArabic: family.arabic,
        PicturePath: pictureOf(part.picture),
        Price5: Math.round(part.price * (isUsed ? 0.55 : 1) * (1 + (series % 7) / 20) * 4) / 4,
        MainCategoryID: PARTS.spare,
      };
    }),
  );

/** The tyres of a size; none for a size that no car has. */
export function tyresOf(width: number, height: number, diameter: number) {
  // Numbers missing from a code arrive here as undefined, match no size and so end in an empty
  // list.
  const isKnown = tyreSizes.some(
    (size) => size.TireWidth === width && size.TireHeight === height && size.TireDiameter === diameter,
  );
  if (!isKnown) return [];
  // Height has no part in the price: 205 wide on 16 inches gives 34.17 + 28.8, so 63 at level 1.
  // The third maker is out of stock for odd widths.
  return tyreMakers.map(([maker, level], index) => ({
    Code: `T${index + 1}-${width}-${height}-${diameter}`,
    Name: `${width}/${height} R${diameter}`,
    NameArabic: `${width}/${height} R${diameter}`,
    Condition: 'New',
    ConditionAr: 'جديد',
    Information: 'يشمل التركيب والترصيص',
    InformationEng: 'Fitting and balancing included',
    Manufacturer: maker,
    Family: 'Tyres',
    FamilyArabic: 'إطارات',
    PicturePath: pictureOf('tyre'),
    Price5: Math.round((width / 6 + diameter * 1.8) * level),
    MainCategoryID: PARTS.tyres,
    IsStockAvailable: index !== 2 || width % 2 === 0,
  }));
}

/** The parts of a point of the car's body. */
export function partsOfPoint(pointID: number) {
  // An unknown point leaves all four names undefined; the map below then runs over an empty list,
  // which is why the `!` marks hold. Ids are point * 100 + position, so the third part of point 12
  // is 1203, and a point has room for 99 parts.
  const [id, english, arabic, parts] = damagePoints.find(([point]) => point === pointID) ?? [];
  return (parts ?? []).map(([Name1English, Name1], index) => ({
    AutomotivePartID: id! * 100 + index + 1,
    DamagePointID: id!,
    ItemNumber: String(index + 1),
    Name1,
    Name1English,
    PartName: `${Name1} - ${arabic}`,
    PartNameEnglish: `${Name1English}, ${english!.toLowerCase()}`,
  }));
}

const KINDS = [
  ['(original)', '(أصلي)'],
  ['(aftermarket)', '(تجاري)'],
];

/** The variants of a body part; their ids are the part's with one more digit. */
export function kindsOfPart(pointID: number, itemNumber: number) {
  // Item numbers count from 1; 0 or one past the end finds nothing and gives an empty list.
  const main = partsOfPoint(pointID)[itemNumber - 1];
  return main
    ? KINDS.map(([english, arabic], place) => ({
        ...main,
        AutomotivePartID: main.AutomotivePartID * 10 + place + 1,
        PartName: `${main.Name1} ${arabic}`,
        PartNameEnglish: `${main.Name1English} ${english}`,
      }))
    : [];
}

/** The price of a body part, or of one of its variants. */
export function bodyPart(id: number) {
  // Tells variants from parts by size alone, which works for points 2 to 19: their parts lie
  // between 201 and 1999, their variants from 2011 up. 12031 leads to part 1203, point 12, item 3.
  const mainID = id > 2000 ? Math.floor(id / 10) : id;
  const pointID = Math.floor(mainID / 100);
  // Searching the rows themselves rejects ids that only look right, such as 12039, whose last
  // digit belongs to no variant.
  const part = [...partsOfPoint(pointID), ...kindsOfPart(pointID, mainID % 100)].find(
    (row) => row.AutomotivePartID === id,
  );
  if (!part) return undefined;
  // The point and the item exist here, because a row was found for them above.
  const price = damagePoints.find(([point]) => point === pointID)![3][(mainID % 100) - 1][2];
  const aftermarketPrice = Math.round(price * 0.7);
  // The last digit counts only for variants; the plain part 1202 ends in 2 as well. Parts whose id
  // divides by 3, such as 1203, get price 0 along with their variants, while the average prices
  // stay filled.
  const isAftermarket = id !== mainID && id % 10 === 2;
  return {
    Code: `B-${id}`,
    AutomotivePartID: id,
    Name: part.PartNameEnglish,
    NameArabic: part.PartName,
    Condition: 'New',
    ConditionAr: 'جديد',
    Information: 'التوصيل خلال ثلاثة أيام',
    InformationEng: 'Delivered within three days',
    Manufacturer: 'OEM',
    Family: 'Body',
    FamilyArabic: 'قطع الهيكل',
    PicturePath: pictureOf(bodyPictureOf(part.Name1English)),
    Price5: mainID % 3 === 0 ? 0 : isAftermarket ? aftermarketPrice : price,
    AvgPrice: price,
    UsedAvgPrice: Math.round(price * 0.5),
    AftermarketAvgPrice: aftermarketPrice,
    MainCategoryID: PARTS.body,
  };
}

/** A product by the code under which the shop sells it. */
export function productOf(code: string): Product | undefined {
  // `T1-205-55-16` gives 1, 205, 55, 16, and the first is skipped as the maker's position. A
  // family id must hold no digit, which would shift the numbers, and must not start with T or B,
  // which lead elsewhere.
  const numbers = code.match(/\d+/g)?.map(Number) ?? [];
  const found = code.startsWith('T')
    ? tyresOf(numbers[1], numbers[2], numbers[3])
    : code.startsWith('B')
      ? [bodyPart(numbers[0])]
      : sparePartsFor(numbers[1]);
  // Comparing the whole code turns down near misses such as `B-01203`, whose number reads as 1203.
  // bodyPart may have put undefined in the list, hence the `?.`.
  return found.find((product) => product?.Code === code);
}
