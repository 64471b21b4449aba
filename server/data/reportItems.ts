/**
 * Holds the wording and fixed ids from which reports.ts puts together inspection reports, and
 * picks the Arabic note for a fault. Shell panels carry their own ids, but the items of the other
 * sheets do not: their ids are counted from their position, so inserting or moving an item
 * renumbers those after it. The keys of chassisCorners follow the order of sheet 2 in the same
 * way. The first 14 shell panels are also those that the photo inspection can find damaged, which
 * makes their order matter too.
 */
type Item = [english: string, arabic: string];

/** Parts of the body shell; the drawings of the report know them by these ids. */
export const shellPanels: [id: number, english: string, arabic: string][] = [
  [1, 'Front bumper', 'الدعامية الأمامية'],
  [2, 'Hood', 'غطاء المحرك'],
  [3, 'Front right fender', 'الرفرف الأمامي الأيمن'],
  [4, 'Front right door', 'الباب الأمامي الأيمن'],
  [5, 'Rear right door', 'الباب الخلفي الأيمن'],
  [6, 'Rear right fender', 'الرفرف الخلفي الأيمن'],
  [7, 'Rear bumper', 'الدعامية الخلفية'],
  [8, 'Rear left fender', 'الرفرف الخلفي الأيسر'],
  [9, 'Rear left door', 'الباب الخلفي الأيسر'],
  [10, 'Front left door', 'الباب الأمامي الأيسر'],
  [11, 'Front left fender', 'الرفرف الأمامي الأيسر'],
  [12, 'Roof', 'السقف'],
  [164, 'Tail gate', 'غطاء الصندوق'],
  [13, 'Front windshield', 'الزجاج الأمامي'],
  [14, 'Rear windshield', 'الزجاج الخلفي'],
  [15, 'Right mirror', 'المرآة اليمنى'],
  [16, 'Left mirror', 'المرآة اليسرى'],
  [17, 'Windshield rubber', 'ربل الزجاج'],
  [18, 'Door rubber', 'ربل الأبواب'],
  [22, 'Interior condition', 'حالة الفرش الداخلي'],
  [166, 'Sunroof', 'فتحة السقف'],
];

/** Sheets 2 to 7 of the report. */
export const reportSheets: { id: number; items: Item[] }[] = [
  {
    id: 2,
    items: [
      ['Front right chassis', 'الشاصي الأمامي الأيمن'],
      ['Front left chassis', 'الشاصي الأمامي الأيسر'],
      ['Rear right chassis', 'الشاصي الخلفي الأيمن'],
      ['Rear left chassis', 'الشاصي الخلفي الأيسر'],
    ],
  },
  {
    id: 3,
    items: [
      ['Engine', 'المحرك'],
      ['Gearbox', 'ناقل الحركة'],
      ['Oil leaks', 'تسريب الزيت'],
      ['Exhaust', 'نظام العادم'],
    ],
  },
  {
    id: 4,
    items: [
      ['Front suspension', 'التعليق الأمامي'],
      ['Rear suspension', 'التعليق الخلفي'],
      ['Steering', 'نظام التوجيه'],
      ['Tyres', 'الإطارات'],
    ],
  },
  {
    id: 5,
    items: [
      ['Battery', 'البطارية'],
      ['Lights', 'الأضوية'],
      ['Windows', 'الزجاج الكهربائي'],
      ['Dashboard warnings', 'إشارات الطبلون'],
    ],
  },
  {
    id: 6,
    items: [
      ['Air conditioning', 'التكييف'],
      ['Radiator', 'الرديتر'],
      ['Cooling fan', 'مروحة التبريد'],
    ],
  },
  {
    id: 7,
    items: [
      ['Front brakes', 'الفرامل الأمامية'],
      ['Rear brakes', 'الفرامل الخلفية'],
      ['Hand brake', 'فرامل اليد'],
      ['Airbags', 'الأكياس الهوائية'],
    ],
  },
];

/** The report's text values. */
export const plain = {
  titles: [
    ['Title status', 'حالة الملكية'],
    ['Mileage record', 'سجل العداد'],
  ] as Item[],
  history: [
    [109, 'Accidents in Jordan', 'حوادث داخل الأردن', ['لا يوجد', 'حادث بسيط']],
    [110, 'Owners', 'عدد المالكين', ['1', '2', '3']],
    [115, 'Customs', 'الجمرك', ['مدفوع']],
    [122, 'Country of origin', 'بلد المنشأ', ['كوريا', 'الولايات المتحدة', 'الصين', '']],
    [111, 'Accidents abroad', 'حوادث خارج الأردن', ['لا يوجد', '']],
    [114, 'Mileage at import', 'العداد عند الاستيراد', ['32,000', '58,400', '']],
  ] as [id: number, english: string, arabic: string, texts: string[]][],
  records: [
    ['عمّان', 'تجديد الترخيص السنوي والفحص الفني'],
    ['الزرقاء', 'نقل ملكية'],
    ['عمّان', 'صيانة دورية في الوكالة'],
    ['إربد', 'تجديد الترخيص السنوي'],
  ] as [place: string, text: string][],
};

/** The state of a car's ownership papers, by how well it did. */
export const titles = {
  clean: ['Clean', 'نظيف'],
  rebuilt: ['Rebuilt', 'معاد بناؤها'],
  salvage: ['Salvage', 'سالفج'],
} satisfies Record<string, Item>;

/** Where the four ends of the chassis lie on its picture, in percent; its nose points to the left. */
export const chassisCorners: Record<number, [across: number, down: number]> = {
  1: [17, 42],
  2: [17, 58],
  3: [84, 42],
  4: [84, 58],
};

/**
 * Keyed by sheet id, with the worse note first. Entry 1 must stay, because faultNote falls back to
 * it for sheets that have none. The texts name no part, as they serve a whole sheet; initialReport
 * puts the item's name in front.
 */
const faultNotes: Record<number, [bad: string, average: string]> = {
  1: ['يحتاج إلى إصلاح ودهان', 'خدوش سطحية بسيطة'],
  2: ['ضربة على الشاصي أثرت على القياسات', 'قصعة بسيطة لا تؤثر على القياسات'],
  3: ['تسريب واضح ويلزم إصلاحه', 'تعريق زيت بسيط، ينصح بالمتابعة'],
  4: ['القطعة تالفة ويلزم تبديلها', 'بداية تلف، ينصح بالمتابعة'],
  5: ['لا يعمل ويلزم إصلاحه', 'يعمل بشكل متقطع'],
  6: ['أداء ضعيف ويلزم إصلاحه', 'أداء أقل من المعتاد'],
  7: ['مستهلكة ويلزم تبديلها', 'متبقٍ نصف العمر تقريباً'],
};

/** Parts of the shell that have no paint. */
const partNotes: Record<number, [bad: string, average: string]> = {
  13: ['كسر في الزجاج ويلزم تبديله', 'نقرة صغيرة في الزجاج'],
  14: ['كسر في الزجاج ويلزم تبديله', 'نقرة صغيرة في الزجاج'],
  17: ['الربل تالف ويلزم تبديله', 'بداية تشقق في الربل'],
  18: ['الربل تالف ويلزم تبديله', 'بداية تشقق في الربل'],
  22: ['تمزق في الفرش ويلزم إصلاحه', 'بقع بسيطة على الفرش'],
};

/**
 * Chooses a note for an item already known to be faulty. It has no answer for a good score: 90
 * would still get the average note, so both callers first keep only values below 75.
 */
export function faultNote(sheetID: number, scoreID: number, value: number) {
  // The most specific pair wins: the part's own, then the sheet's, then that of the shell. Score
  // 13 on sheet 1 gets the note about broken or chipped glass, score 4 the general one about
  // paint. Looking up the part without checking the sheet works because items of the other sheets
  // have score ids from 301 up, far from the keys 13 to 22.
  const [bad, average] = partNotes[scoreID] ?? faultNotes[sheetID] ?? faultNotes[1];
  // 50 itself counts as average, the same border as in the score labels and marker colours of the
  // report. For score 13, a value of 40 gives the note about a break and 60 the one about a small
  // chip.
  return value < 50 ? bad : average;
}
