/** Object types share one id space: fuels 1 to 5, transmissions, conditions, body types. */
type ObjectType = {
  ObjectTypeID: number;
  ObjectName: 'Body' | 'Fuel Type' | 'Car Condition' | 'Transmission Type';
  TypeName: string;
  TypeArabicName: string;
  IsChecked: boolean;
};

/**
 * Typing ObjectName by the field that it fills makes a misspelt group name a compile error.
 */
const types = (ObjectName: ObjectType['ObjectName'], rows: [number, string, string][]): ObjectType[] =>
  rows.map(([ObjectTypeID, TypeName, TypeArabicName]) => ({
    ObjectTypeID,
    ObjectName,
    TypeName,
    TypeArabicName,
    IsChecked: false,
  }));

/**
 * The names let other code pick a fuel without its number, as insuranceFee does with FUEL.electric
 * to choose the higher share.
 */
export const FUEL = { gasoline: 1, diesel: 2, electric: 3, hybrid: 4, plugIn: 5 } as const;
export const fuelTypes = types('Fuel Type', [
  [FUEL.gasoline, 'Gasoline', 'بنزين'],
  [FUEL.diesel, 'Diesel', 'ديزل'],
  [FUEL.electric, 'Electric', 'كهربائي'],
  [FUEL.hybrid, 'Hybrid', 'هايبرد'],
  [FUEL.plugIn, 'Plug-in hybrid', 'هايبرد قابل للشحن'],
]);

/**
 * Goes on after the last fuel, 5, because an id has to tell the object type without its group.
 */
export const TRANSMISSION = { automatic: 6, manual: 7 } as const;
export const transmissionTypes = types('Transmission Type', [
  [TRANSMISSION.automatic, 'Automatic', 'أوتوماتيك'],
  [TRANSMISSION.manual, 'Manual', 'عادي'],
]);

/**
 * addInspections writes these ids as plain numbers, 9 for inspected cars and 8 for brand-new ones,
 * so a change here has to be made there too.
 */
export const CONDITION = { new: 8, used: 9 } as const;
export const carConditions = types('Car Condition', [
  [CONDITION.new, 'New', 'جديدة'],
  [CONDITION.used, 'Used', 'مستعملة'],
]);

/** The inspection drawings group these ids: 23 and 24 have a boot lid, 27 is open, 34 has one row. */
export const BODY = {
  sedan: 23,
  suv: 35,
  crossover: 89,
  hatchback: 22,
  pickup: 36,
  coupe: 24,
  wagon: 25,
  van: 37,
  convertible: 27,
} as const;
/**
 * Follows the keys of BODY, so a body type added there is accepted as a name at once; its row in
 * bodyTypes has to be added by hand.
 */
export type BodyName = keyof typeof BODY;
export const bodyTypes = types('Body', [
  [BODY.sedan, 'Sedan', 'سيدان'],
  [BODY.suv, 'SUV', 'دفع رباعي'],
  [BODY.crossover, 'Crossover', 'كروس أوفر'],
  [BODY.hatchback, 'Hatchback', 'هاتشباك'],
  [BODY.pickup, 'Pickup', 'بيك أب'],
  [BODY.coupe, 'Coupe', 'كوبيه'],
  [BODY.wagon, 'Station wagon', 'ستيشن'],
  [BODY.van, 'Van', 'فان'],
  [BODY.convertible, 'Convertible', 'كشف'],
]);

/**
 * Transmissions are left out. The rows are the same objects as in the lists above and not copies,
 * so setting IsChecked on one shows in both places.
 */
export const searchObjectTypes = [...fuelTypes, ...bodyTypes, ...carConditions];

type Color = {
  ColorID: number;
  ColorName: string;
  ColorArabicName: string;
  /**
   * Six hex digits without a leading #.
   */
  ColorCode: string;
  IsChecked: boolean;
};
const colors = (rows: [number, string, string, string][]): Color[] =>
  rows.map(([ColorID, ColorName, ColorArabicName, ColorCode]) => ({
    ColorID,
    ColorName,
    ColorArabicName,
    ColorCode,
    IsChecked: false,
  }));

/**
 * An id stands for a colour name and not for a shade: 5 is Black both here and inside, but 23272B
 * here and 2A2D31 there. A shade therefore has to be looked up in the right list.
 */
export const exteriorColors = colors([
  [1, 'White', 'أبيض', 'F4F4F1'],
  [2, 'Pearl', 'لؤلؤي', 'E6E0D4'],
  [3, 'Silver', 'فضي', 'BFC5CA'],
  [4, 'Grey', 'رمادي', '7B848C'],
  [5, 'Black', 'أسود', '23272B'],
  [6, 'Red', 'أحمر', 'B9322F'],
  [7, 'Maroon', 'خمري', '6E1F2B'],
  [8, 'Blue', 'أزرق', '2F6296'],
  [9, 'Navy', 'كحلي', '1E3352'],
  [10, 'Green', 'أخضر', '3E6B50'],
  [11, 'Beige', 'بيج', 'CDB998'],
  [12, 'Brown', 'بني', '6B4A35'],
  [13, 'Gold', 'ذهبي', 'B99754'],
  [14, 'Orange', 'برتقالي', 'D9722E'],
  [15, 'Yellow', 'أصفر', 'E3B430'],
]);
/** With the ids that the same colours have outside. */
export const interiorColors = colors([
  [5, 'Black', 'أسود', '2A2D31'],
  [11, 'Beige', 'بيج', 'CDB998'],
  [4, 'Grey', 'رمادي', '8A9096'],
  [12, 'Brown', 'بني', '70492F'],
  [6, 'Red', 'أحمر', '8F2A2C'],
  [1, 'White', 'أبيض', 'EFECE6'],
]);

/** Score bands of the inspection; each ends where the better one begins. */
export const gradeBands = [
  { GradixRatingID: 8, Grade: 'Excellent', GradeArabic: 'ممتازة', from: 87, to: 101 },
  { GradixRatingID: 9, Grade: 'Very good', GradeArabic: 'جيدة جدا', from: 72, to: 87 },
  { GradixRatingID: 10, Grade: 'Average', GradeArabic: 'متوسطة', from: 55, to: 72 },
];
/**
 * The limits of the bands are left out. A score below 55, such as the 48 of one demo report, falls
 * in none of them and so has no grade here.
 */
export const grades = gradeBands.map(({ GradixRatingID, Grade, GradeArabic }) => ({
  GradixRatingID,
  Grade,
  GradeArabic,
  IsChecked: false,
}));

/**
 * The gaps widen with the price: 2,500 up to 20,000, then 5,000 up to 40,000, and 50,000 at the
 * end.
 */
const steps = [
  5000, 7500, 10000, 12500, 15000, 17500, 20000, 25000, 30000, 35000, 40000, 50000, 60000, 80000, 100000,
  150000, 200000, 250000,
];
/**
 * A row holds one price and not a span: the first has 5000 in both fields.
 */
export const budgetRange = steps.map((step) => ({ MinPrice: step, MaxPrice: step }));
