/*
 * Draws advertising banners as SVG, choosing everything from a short name that holds a subject, a
 * shape and a language. The subject gives the words, background tone and car, while the shape
 * gives the height and the scales. The car comes from carSide, and is moved and scaled so that it
 * stands near the bottom, at the right for English and flipped to the left for Arabic. The words
 * are drawn last, on the opposite side.
 */
import type { BodyName } from '../data/options';
import { carSide } from './car';
import { carShapes } from './carShapes';
import { lettering } from './lettering';
import { mix, svg } from './paint';

type Text = [title: string, line: string];
/**
 * Tone and paint are six hex digits without the leading #, which is added where the markup needs
 * it.
 */
type BannerText = { en: Text; ar: Text; tone: string; car: BodyName; paint: string };

/**
 * The keys are the first part of a banner's name. They must not contain a hyphen, because the name
 * is split on hyphens.
 */
const texts: Record<string, BannerText> = {
  finder: {
    en: ['Find your next car', 'Make, fuel and budget in three steps'],
    ar: ['اعثر على سيارتك القادمة', 'النوع والوقود والميزانية في ثلاث خطوات'],
    tone: '0a4f55',
    car: 'sedan',
    paint: 'b9322f',
  },
  electric: {
    en: ['Electric cars', 'Drive further for less'],
    ar: ['سيارات كهربائية', 'مسافة أطول بكلفة أقل'],
    tone: '0b6e75',
    car: 'crossover',
    paint: 'f4f4f1',
  },
  hybrid: {
    en: ['Hybrid cars', 'The city’s favourites'],
    ar: ['سيارات هايبرد', 'الخيار المفضل في المدينة'],
    tone: '3e6b50',
    car: 'sedan',
    paint: 'bfc5ca',
  },
  freezone: {
    en: ['Free zone cars', 'Prices before customs duty'],
    ar: ['سيارات المنطقة الحرة', 'أسعار قبل الجمرك'],
    tone: '7a5a2f',
    car: 'suv',
    paint: 'f4f4f1',
  },
  finance: {
    en: ['Finance from 4.5%', 'Up to 8 years to pay'],
    ar: ['تمويل يبدأ من 4.5%', 'سداد حتى 8 سنوات'],
    tone: '1e3352',
    car: 'hatchback',
    paint: 'd9722e',
  },
  inspection: {
    en: ['Inspect before you buy', '200 points, one clear report'],
    ar: ['افحص قبل أن تشتري', '200 نقطة في تقرير واضح'],
    tone: '0a4f55',
    car: 'crossover',
    paint: '2f6296',
  },
  insurance: {
    en: ['Insure in a minute', 'Easy instalments'],
    ar: ['أمّن سيارتك في دقيقة', 'أقساط مريحة'],
    tone: '54366b',
    car: 'sedan',
    paint: 'f4f4f1',
  },
  service: {
    en: ['Book your service', 'Care by people you trust'],
    ar: ['احجز موعد الصيانة', 'عناية من فريق تثق به'],
    tone: '0b6e75',
    car: 'wagon',
    paint: '7b848c',
  },
  charging: {
    en: ['Charging points near you', 'Open now, on the map'],
    ar: ['نقاط شحن قريبة منك', 'المفتوح الآن على الخريطة'],
    tone: '2f5d50',
    car: 'hatchback',
    paint: 'f4f4f1',
  },
  workshops: {
    en: ['Workshops you can trust', 'By make, area and service'],
    ar: ['مراكز صيانة موثوقة', 'حسب النوع والمنطقة والخدمة'],
    tone: '4a4f57',
    car: 'pickup',
    paint: 'b9322f',
  },
  road: {
    en: ['Stuck on the road?', 'Help is one call away'],
    ar: ['تعطلت سيارتك؟', 'المساعدة على بعد مكالمة'],
    tone: '8f2a2c',
    car: 'van',
    paint: 'e3b430',
  },
  sell: {
    en: ['Sell your car', 'Your ad online today'],
    ar: ['بع سيارتك', 'إعلانك منشور اليوم'],
    tone: 'b03a2e',
    car: 'sedan',
    paint: 'f4f4f1',
  },
  compare: {
    en: ['Compare two cars', 'Side by side, line by line'],
    ar: ['قارن بين سيارتين', 'جنبا إلى جنب'],
    tone: '2f4f7a',
    car: 'coupe',
    paint: 'e3b430',
  },
  parts: {
    en: ['Parts that fit', 'Delivered to your door'],
    ar: ['قطع تناسب سيارتك', 'توصيل إلى باب البيت'],
    tone: '3b4650',
    car: 'pickup',
    paint: 'd9722e',
  },
  offers: {
    en: ['This week’s offers', 'Service, tyres, finance'],
    ar: ['عروض هذا الأسبوع', 'صيانة وإطارات وتمويل'],
    tone: '9a4a1f',
    car: 'crossover',
    paint: 'f4f4f1',
  },
  bank1: {
    en: ['Safwa Bank', 'Murabaha up to 7 years'],
    ar: ['بنك صفوة', 'مرابحة حتى 7 سنوات'],
    tone: '56681f',
    car: 'crossover',
    paint: 'f4f4f1',
  },
  bank2: {
    en: ['Capital Bank', 'With or without salary transfer'],
    ar: ['كابيتال بنك', 'مع أو بدون تحويل الراتب'],
    tone: '5b2a86',
    car: 'coupe',
    paint: 'bfc5ca',
  },
  bank3: {
    en: ['Islamic International Arab Bank', 'For the public and private sector'],
    ar: ['البنك العربي الإسلامي الدولي', 'للقطاعين العام والخاص'],
    tone: '0f3e7a',
    car: 'sedan',
    paint: 'f4f4f1',
  },
  showroom: {
    en: ['Verified showrooms', 'Checked by our team'],
    ar: ['معارض معتمدة', 'زارها فريقنا وتحقق منها'],
    tone: '0a4f55',
    car: 'suv',
    paint: '23272b',
  },
};

/** One picture for each banner slot's proportions, with its bottom free for the carousel's dots. */
const shapes = {
  wide: { height: 362, title: 46, line: 28, car: 0.8, foot: 70 },
  strip: { height: 260, title: 38, line: 24, car: 0.54, foot: 26 },
  workshop: { height: 271, title: 38, line: 24, car: 0.56, foot: 26 },
  tyres: { height: 288, title: 40, line: 25, car: 0.6, foot: 30 },
  form: { height: 302, title: 42, line: 26, car: 0.64, foot: 30 },
  tall: { height: 520, title: 54, line: 32, car: 1.12, foot: 74 },
};
/**
 * Follows the keys of the table above, so a new shape there becomes part of this type by itself.
 */
export type BannerShape = keyof typeof shapes;

/** "electric-wide-ar": what it says, its shape and its language. */
export function bannerPicture(name: string): string | null {
  const [key, shape, language] = name.split('-');
  const text = texts[key];
  // The cast only satisfies the type checker. A shape that is not in the table gives undefined
  // here, and the next line deals with it.
  const size = shapes[shape as BannerShape];
  // Must come before the words are read: it also narrows language to the two keys that a text has.
  if (!text || !size || (language !== 'en' && language !== 'ar')) return null;
  const [title, line] = text[language];
  const arabic = language === 'ar';
  // The height at which the tyres touch the ground. For wide this is 362 - 70 = 292.
  const ground = size.height - size.foot;
  // Puts x 590 of the car drawing 10 units outside the picture on either side. For wide, 590 * 0.8
  // is 472: English starts at 258 and reaches 730, while Arabic starts at 462 and runs back to
  // -10.
  const edge = arabic ? 590 * size.car - 10 : 730 - 590 * size.car;
  // Cars are drawn with their ground at y 290, so that much, scaled, is taken off. For wide the
  // shift is 292 - 232 = 60. The negative x scale turns the car round for Arabic.
  const place = `translate(${edge} ${ground - 290 * size.car}) scale(${arabic ? -size.car : size.car} ${size.car})`;
  // Leaves a margin of 44 on the side where reading starts. The 632 allowed for the text is the
  // width of 720 without both margins.
  const x = arabic ? 676 : 44;
  // Later parts cover earlier ones: background, circle, car, then words, so a long title stays
  // readable over the car. The text heights follow from the sizes: for wide, the title sits at
  // 80.5 and the line at 125.3.
  return svg(
    720,
    size.height,
    `<rect width="720" height="${size.height}" fill="#${text.tone}"/><circle cx="${arabic ? 190 : 530}" cy="${size.height}" r="${size.height * 0.84}" fill="#${mix(text.tone, 'ffffff', 0.12)}"/>` +
      `<g transform="${place}">${carSide(carShapes[text.car], text.paint, 1)}</g>` +
      lettering(title, { x, y: size.title * 1.75, size: size.title, maxWidth: 632 }) +
      lettering(line, {
        x,
        y: size.title * 1.75 + size.line * 1.6,
        size: size.line,
        weight: 'regular',
        maxWidth: 632,
      }),
  );
}
