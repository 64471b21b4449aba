/*
 * Serves a handful of information pages in English or Arabic as complete HTML documents. The texts
 * sit in one table, and registration turns each entry into a route of its own. A request then only
 * chooses the language and joins the texts into markup, so nothing is stored or shared between
 * requests. The finished page reports its height to the window that frames it.
 */
import type { FastifyInstance } from 'fastify';

import { escapeText } from '../pictures/paint';

/**
 * The order matters: pick reads the first text as English and the second as Arabic, and the
 * compiler can't notice a swapped pair, since both are strings.
 */
type Text = [english: string, arabic: string];
/**
 * A part without a heading becomes a bare paragraph, as the opening part of the about page does.
 * Parts appear in the order of the array.
 */
type Page = { title: Text; parts: { heading?: Text; text: Text }[] };

/**
 * Each key is the last piece of an address: 'faqs-mobile' is served at /public/faqs-mobile. Adding
 * an entry is enough to add a page, while renaming a key breaks the links to it. The texts pass
 * through escapeText on their way into the HTML, so write them as plain text and not as markup.
 */
const pages: Record<string, Page> = {
  'about-us-mobile': {
    title: ['About Tarv', 'عن تارف'],
    parts: [
      {
        text: [
          'Tarv brings buyers, owners, showrooms and dealerships of Jordan together in one place.',
          'تارف يجمع المشترين وأصحاب السيارات والمعارض والوكالات في الأردن في مكان واحد.',
        ],
      },
      {
        heading: ['For buyers', 'للمشترين'],
        text: [
          'Each car comes with what you need to decide: an inspection, its history, finance and insurance.',
          'مع كل سيارة ما تحتاجه لتقرر: الفحص والتاريخ والتمويل والتأمين.',
        ],
      },
      {
        heading: ['For owners', 'لأصحاب السيارات'],
        text: [
          'List your car yourself in a few minutes, or let our inspectors photograph and describe it.',
          'أعلن عن سيارتك بنفسك في دقائق، أو دع فريق الفحص يصورها ويصفها.',
        ],
      },
      {
        heading: ['On the road', 'على الطريق'],
        text: [
          'Workshops, charging stations, road assistance and parts are in the same app, with their numbers and opening hours.',
          'مراكز الصيانة ومحطات الشحن والمساعدة على الطريق وقطع الغيار في التطبيق نفسه، مع أرقامها وساعات عملها.',
        ],
      },
    ],
  },
  'faqs-mobile': {
    title: ['Frequently asked questions', 'الأسئلة الشائعة'],
    parts: [
      {
        heading: ['How do I sell my car?', 'كيف أبيع سيارتي؟'],
        text: ['Open Sell, choose a package and follow the steps.', 'افتح بيع، اختر الباقة واتبع الخطوات.'],
      },
      {
        heading: ['How long does approval take?', 'كم تستغرق الموافقة؟'],
        text: ['Usually less than a day.', 'أقل من يوم عادة.'],
      },
      {
        heading: ['Can I change my ad later?', 'هل يمكنني تعديل إعلاني لاحقا؟'],
        text: [
          'Yes: open the ad in your profile. The price and the pictures can be changed at any time.',
          'نعم، افتح الإعلان من صفحة حسابك. يمكنك تغيير السعر والصور في أي وقت.',
        ],
      },
      {
        heading: ['Can I return a car?', 'هل يمكنني إرجاع السيارة؟'],
        text: [
          'Cars with the buy-back tag, within seven days.',
          'نعم، خلال سبعة أيام للسيارات التي تحمل علامة إعادة الشراء.',
        ],
      },
      {
        heading: ['What does an inspection look at?', 'ماذا يشمل الفحص؟'],
        text: [
          'The chassis, engine, gearbox, paint and electronics. The report stands in the ad.',
          'الشاصي والمحرك والجير والدهان والأنظمة الإلكترونية. ويظهر التقرير في الإعلان.',
        ],
      },
    ],
  },
  'privacy-policy-mobile': {
    title: ['Privacy policy', 'سياسة الخصوصية'],
    parts: [
      {
        heading: ['What we keep', 'ما نحتفظ به'],
        text: [
          'We keep your number and your ads to run the service, and share them with nobody else.',
          'نحتفظ برقمك وإعلاناتك لتشغيل الخدمة فقط ولا نشاركها مع أحد.',
        ],
      },
      {
        heading: ['What others see', 'ما يراه الآخرون'],
        text: [
          'Buyers see your name and the number that you give in an ad, while the ad is published.',
          'يرى المشترون اسمك والرقم الذي تضعه في الإعلان ما دام منشورا.',
        ],
      },
      {
        heading: ['How to delete it', 'كيف تحذفه'],
        text: [
          'You can delete your account and everything in it at any time from your profile.',
          'يمكنك حذف حسابك وكل ما فيه في أي وقت من صفحة حسابك.',
        ],
      },
    ],
  },
  'terms-conditions-mobile': {
    title: ['Terms and conditions', 'الشروط والأحكام'],
    parts: [
      {
        heading: ['Ads', 'الإعلانات'],
        text: [
          'The seller answers for what the ad says. An ad may be declined when its pictures or texts do not match the car.',
          'البائع مسؤول عن صحة ما ورد في الإعلان. ويمكن رفض الإعلان إذا لم تطابق الصور أو النصوص السيارة.',
        ],
      },
      {
        heading: ['Inspections', 'الفحص'],
        text: ['Inspection results hold for the day of the inspection.', 'نتائج الفحص تخص يوم الفحص.'],
      },
      {
        heading: ['Payments', 'الدفع'],
        text: [
          'Packages are paid before the ad is published. What was not used stays as credit in your profile.',
          'تدفع الباقات قبل نشر الإعلان، ويبقى ما لم يستخدم رصيدا في حسابك.',
        ],
      },
    ],
  },
};

/** Pages of the public site that the app shows inside itself. */
export function pageRoutes(app: FastifyInstance) {
  // Runs once at registration. name and page are fresh constants in each round, so each handler
  // keeps its own page.
  for (const [name, page] of Object.entries(pages)) {
    app.get<{ Querystring: { lan?: string } }>(`/public/${name}`, async (request, reply) => {
      // Only the exact text 'en' gives English. A missing lan, 'ar' or 'EN' gives Arabic.
      const english = request.query.lan === 'en';
      // Chooses and escapes in one step, so titles, headings and paragraphs should all go through
      // it rather than into the template directly.
      const pick = ([en, ar]: Text) => escapeText(english ? en : ar);
      // The type is set by hand because Fastify sends a string as plain text otherwise, and the
      // browser would show the tags. The head and body tags are left out on purpose of brevity in
      // HTML: the parser creates both, so document.body exists when the script runs on load. The
      // height is also sent on resize, since a narrower window wraps the text into more lines. The
      // message is JSON text such as {"height":900}. join('') matters too, as an array placed in a
      // template would gain commas between the parts.
      return reply.type('text/html; charset=utf-8').send(
        `<!doctype html><html lang="${english ? 'en' : 'ar'}" dir="${english ? 'ltr' : 'rtl'}"><meta charset="utf-8">` +
          `<meta name="viewport" content="width=device-width,initial-scale=1"><title>${pick(page.title)}</title>` +
          '<link rel="stylesheet" href="/fonts/almarai.css">' +
          '<style>body{max-width:608px;margin:auto;padding:16px;font:15px/1.6 Almarai_400Regular,system-ui,sans-serif;color:#1b2430}' +
          'h1,h2{font:20px/1.4 Almarai_700Bold,system-ui,sans-serif;margin:0 0 16px}' +
          'h2{font-size:16px;margin:24px 0 4px}p{margin:0}</style>' +
          // The app makes room for the whole page, also where it comes from another origin.
          '<script>onload=onresize=()=>parent.postMessage(JSON.stringify({height:document.body.scrollHeight}),"*")</script>' +
          `<h1>${pick(page.title)}</h1>${page.parts.map(({ heading, text }) => `${heading ? `<h2>${pick(heading)}</h2>` : ''}<p>${pick(text)}</p>`).join('')}</html>`,
      );
    });
  }
}
