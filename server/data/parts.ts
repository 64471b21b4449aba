/*
 * Holds the catalogue of a parts shop with three branches: maintenance parts in families, tyres by
 * size and maker, and body parts by the damaged point of the car. Families and branches are both
 * mapped to category rows, while the tyre sizes are computed from a list of widths. These lists
 * are built when the module loads; the picture of a body part is looked up on demand from its
 * English name.
 */
import { banners, shapedBanners } from './banners';

export const PARTS = { spare: 109, tyres: 110, body: 111 } as const;

/** The fee in dinars, and the order total from which delivery is free. */
export const DELIVERY = { fee: 3, freeFrom: 50 };

type Part = {
  name: string;
  arabic: string;
  picture: string;
  /** Price of a new one in dinars. */
  price: number;
  maker: string;
};
type Family = { id: number; name: string; arabic: string; icon: string; parts: Part[] };

/**
 * The first three arguments and the maker are all strings, so two of them in the wrong order still
 * compile.
 */
const part = (name: string, arabic: string, picture: string, price: number, maker: string): Part => ({
  name,
  arabic,
  picture,
  price,
  maker,
});

export const families: Family[] = [
  {
    id: 1,
    name: 'Filters',
    arabic: 'فلاتر',
    icon: 'oil',
    parts: [
      part('Oil filter', 'فلتر زيت', 'filter', 6.5, 'Mann'),
      part('Air filter', 'فلتر هواء', 'filter', 11, 'Mann'),
      part('Cabin filter', 'فلتر مكيف', 'filter', 9, 'Bosch'),
    ],
  },
  {
    id: 2,
    name: 'Brakes',
    arabic: 'فرامل',
    icon: 'brake',
    parts: [
      part('Front brake pads', 'بريكات أمامية', 'pads', 38, 'Brembo'),
      part('Rear brake pads', 'بريكات خلفية', 'pads', 32, 'Brembo'),
      part('Brake disc', 'ديسك فرامل', 'disc', 46, 'TRW'),
    ],
  },
  {
    id: 3,
    name: 'Battery and lights',
    arabic: 'بطارية وأضوية',
    icon: 'battery',
    parts: [
      part('Battery 70 Ah', 'بطارية 70 أمبير', 'battery', 78, 'Varta'),
      part('Headlight bulb', 'لمبة ضوء أمامي', 'bulb', 7.5, 'Philips'),
    ],
  },
  {
    id: 4,
    name: 'Suspension',
    arabic: 'تعليق',
    icon: 'wrench',
    parts: [
      part('Front shock absorber', 'مساعد أمامي', 'shock', 64, 'KYB'),
      part('Stabiliser link', 'سكة توازن', 'link', 14, 'Lemförder'),
      part('Control arm', 'مقص أمامي', 'link', 52, 'TRW'),
    ],
  },
];

const icon = (name: string) => `icons/${name}.svg`;
const picture = (name: string) => `storage/parts/${name}.svg`;
/**
 * A branch stands as its own category: CategoryID repeats the main id, 109 for spare parts, and
 * the sub-category fields are null. That gives these rows the same fields as those of
 * partCategories.
 */
export const mainCategories = [
  {
    MainCategoryID: PARTS.spare,
    CategoryName: 'Spare parts',
    CategoryNameAr: 'قطع الصيانة',
    EncryptedName: picture('filter'),
  },
  {
    MainCategoryID: PARTS.tyres,
    CategoryName: 'Tyres',
    CategoryNameAr: 'إطارات',
    EncryptedName: picture('tyre'),
  },
  {
    MainCategoryID: PARTS.body,
    CategoryName: 'Body',
    CategoryNameAr: 'قطع الهيكل',
    EncryptedName: picture('door'),
  },
].map((row) => ({
  ...row,
  CategoryID: row.MainCategoryID,
  SubCategoryID: null,
  SubCategoryName: null,
  SubCategoryNameAr: null,
  IsChecked: false,
}));

/**
 * The families all belong to the spare parts. They keep their own ids, 1 to 4, as CategoryID,
 * which stay clear of the main ids from 109 on.
 */
export const partCategories = families.map((family) => ({
  MainCategoryID: PARTS.spare,
  CategoryID: family.id,
  CategoryName: family.name,
  CategoryNameAr: family.arabic,
  SubCategoryID: null,
  SubCategoryName: null,
  SubCategoryNameAr: null,
  EncryptedName: icon(family.icon),
  IsChecked: false,
}));

export const partBanners = banners('parts', 'service');
export const lowPartBanners = shapedBanners('strip', 'parts', 'service');
export const tyreBanners = shapedBanners('tyres', 'parts', 'service');

/**
 * The position of a width, not its value, sets the heights and diameters below, so a width put in
 * between changes the sizes of the wider ones.
 */
const widths = [175, 185, 195, 205, 215, 225, 235];
/**
 * Wider tyres get lower sides and larger rims, with two heights and two diameters per width, 28
 * sizes in all. Heights are rounded to steps of 5, and the second is lowered by 5 more to keep it
 * apart. Width 185 starts from 66 and 62, which become 65 and 60 - 5 = 55, on rims of 14 and 15.
 * The last width just reaches the floor of 40; an eighth would get 40 twice and so repeat its
 * sizes.
 */
export const tyreSizes = widths.flatMap((TireWidth, index) =>
  [70 - index * 4, 65 - index * 3].flatMap((height, place) =>
    [14 + Math.floor(index / 2), 15 + Math.floor(index / 2)].map((TireDiameter) => ({
      TireWidth,
      TireHeight: Math.max(40, Math.round(height / 5) * 5 - place * 5),
      TireDiameter,
    })),
  ),
);
/**
 * The `as const` keeps each row a pair of name and number; without it both places would have the
 * type string or number.
 */
export const tyreMakers = [
  ['Michelin', 1.35],
  ['Hankook', 1],
  ['Kumho', 0.92],
  ['Triangle', 0.68],
] as const;

type BodyPart = [english: string, arabic: string, price: number];

/**
 * The right and the left headlamp point to this same array, so a change made to it at run time
 * shows on both sides. The same goes for the fenders and the quarter panels.
 */
const lamp: BodyPart[] = [
  ['Headlamp', 'ضوء أمامي', 85],
  ['Headlamp bracket', 'حامل الضوء', 11],
];
const fender: BodyPart[] = [
  ['Fender', 'رفرف', 62],
  ['Fender liner', 'بطانة الرفرف', 18],
];
/**
 * The mirror has to stay last: the rear doors take the first three rows and so go without it. Only
 * the door itself varies in price, 165 in front and 150 at the rear.
 */
const door = (price: number): BodyPart[] => [
  ['Door', 'باب', price],
  ['Door handle', 'يد الباب', 14],
  ['Door glass', 'زجاج الباب', 38],
  ['Mirror', 'مرآة', 55],
];
/**
 * The liner is named like the one in front but costs 16 instead of 18, so a part's name alone
 * doesn't give its price; the point of the car is needed too.
 */
const quarter: BodyPart[] = [
  ['Quarter panel', 'رفرف خلفي', 130],
  ['Fender liner', 'بطانة الرفرف', 16],
];

/** Parts of the body by the seventeen points of the car drawing. */
export const damagePoints: [id: number, english: string, arabic: string, parts: BodyPart[]][] = [
  [1, 'Right headlamp', 'الضوء الأمامي الأيمن', lamp],
  [2, 'Front right fender', 'الرفرف الأمامي الأيمن', fender],
  [3, 'Front right door', 'الباب الأمامي الأيمن', door(165)],
  [4, 'Rear right door', 'الباب الخلفي الأيمن', door(150).slice(0, 3)],
  [5, 'Rear right fender', 'الرفرف الخلفي الأيمن', quarter],
  [
    6,
    'Rear bumper',
    'الدعامية الخلفية',
    [
      ['Bumper cover', 'غطاء الدعامية', 88],
      ['Reflector', 'عاكس', 9],
    ],
  ],
  [7, 'Rear left fender', 'الرفرف الخلفي الأيسر', quarter],
  [8, 'Rear left door', 'الباب الخلفي الأيسر', door(150).slice(0, 3)],
  [9, 'Front left door', 'الباب الأمامي الأيسر', door(165)],
  [10, 'Front left fender', 'الرفرف الأمامي الأيسر', fender],
  [11, 'Left headlamp', 'الضوء الأمامي الأيسر', lamp],
  [
    12,
    'Front bumper',
    'الدعامية الأمامية',
    [
      ['Bumper cover', 'غطاء الدعامية', 95],
      ['Grille', 'شبك أمامي', 45],
      ['Fog lamp', 'ضوء ضباب', 28],
    ],
  ],
  [
    13,
    'Hood',
    'غطاء المحرك',
    [
      ['Hood', 'غطاء المحرك', 140],
      ['Hood hinge', 'مفصل الغطاء', 12],
    ],
  ],
  [
    14,
    'Windshield',
    'الزجاج الأمامي',
    [
      ['Windshield', 'زجاج أمامي', 120],
      ['Wiper blade', 'مسّاحة', 8],
    ],
  ],
  [
    15,
    'Roof',
    'السقف',
    [
      ['Roof panel', 'سقف', 210],
      ['Roof rail', 'سكة سقف', 34],
    ],
  ],
  [16, 'Rear window', 'الزجاج الخلفي', [['Rear glass', 'زجاج خلفي', 95]]],
  [
    17,
    'Trunk lid',
    'غطاء الصندوق',
    [
      ['Trunk lid', 'غطاء الصندوق', 155],
      ['Tail lamp', 'ضوء خلفي', 48],
    ],
  ],
];

/**
 * The first match wins, so small pieces come before the parts they are fixed to. Headlamp bracket
 * is small and not a lamp, and Door glass is glass because that row stands above the one for
 * doors.
 */
const bodyPictures: [RegExp, string][] = [
  [/bracket|hinge|handle|rail|wiper|reflector/i, 'small'],
  [/bumper|grille/i, 'bumper'],
  [/lamp/i, 'lamp'],
  [/glass|windshield|mirror/i, 'glass'],
  [/hood|trunk|roof/i, 'hood'],
  [/door/i, 'door'],
];
/**
 * Names that match no row, such as Fender or Quarter panel, get the plain panel. The patterns must
 * stay without the g flag, with which test would remember its last position and give changing
 * answers.
 */
export const bodyPictureOf = (part: string) =>
  bodyPictures.find(([names]) => names.test(part))?.[1] ?? 'panel';
