/** After 1 (and whole hundreds), after 3 to 10, and after 11 to 99. */
const UNITS = {
  second: ['ثانية', 'ثواني', 'ثانية'],
  minute: ['دقيقة', 'دقائق', 'دقيقة'],
  hour: ['ساعة', 'ساعات', 'ساعة'],
  day: ['يوم', 'أيام', 'يوماً'],
  month: ['شهر', 'أشهر', 'شهراً'],
  year: ['سنة', 'سنوات', 'سنة'],
  car: ['سيارة', 'سيارات', 'سيارة'],
  photo: ['صورة', 'صور', 'صورة'],
  showroom: ['معرض', 'معارض', 'معرضاً'],
  dealership: ['وكالة', 'وكالات', 'وكالة'],
  workshop: ['مركز صيانة', 'مراكز صيانة', 'مركز صيانة'],
  station: ['موقع شحن', 'مواقع شحن', 'موقع شحن'],
  roadHelp: ['مزود مساعدة على الطريق', 'مزودي مساعدة على الطريق', 'مزود مساعدة على الطريق'],
} as const;

type ArabicUnit = keyof typeof UNITS;

/** The form that Arabic grammar asks for beside a number: 7 سنوات, 16 يوماً. */
export function arabicUnit(count: number, unit: ArabicUnit) {
  const [one, few, many] = UNITS[unit];
  const rest = Math.abs(count) % 100;
  return rest < 3 ? one : rest <= 10 ? few : many;
}
