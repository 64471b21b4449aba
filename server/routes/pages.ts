import type { FastifyInstance } from 'fastify';

import { escapeText } from '../pictures/paint';

type Page = { title: [string, string]; parts: [english: string, arabic: string][] };

const pages: Record<string, Page> = {
  'about-us-mobile': {
    title: ['About Tarv', 'عن تارف'],
    parts: [
      [
        'Tarv brings buyers, owners, showrooms and dealerships of Jordan together in one place.',
        'تارف يجمع المشترين وأصحاب السيارات والمعارض والوكالات في الأردن في مكان واحد.',
      ],
      [
        'Each car comes with what you need to decide: an inspection, its history, finance and insurance.',
        'مع كل سيارة ما تحتاجه لتقرر: الفحص والتاريخ والتمويل والتأمين.',
      ],
    ],
  },
  'faqs-mobile': {
    title: ['Frequently asked questions', 'الأسئلة الشائعة'],
    parts: [
      [
        'How do I sell my car? Open Sell, choose a package and follow the steps.',
        'كيف أبيع سيارتي؟ افتح بيع، اختر الباقة واتبع الخطوات.',
      ],
      ['How long does approval take? Usually less than a day.', 'كم تستغرق الموافقة؟ أقل من يوم عادة.'],
      [
        'Can I return a car? Cars with the buy-back tag, within seven days.',
        'هل يمكنني إرجاع السيارة؟ نعم، خلال سبعة أيام للسيارات التي تحمل علامة إعادة الشراء.',
      ],
    ],
  },
  'privacy-policy-mobile': {
    title: ['Privacy policy', 'سياسة الخصوصية'],
    parts: [
      [
        'We keep your number and your ads to run the service, and share them with nobody else.',
        'نحتفظ برقمك وإعلاناتك لتشغيل الخدمة فقط ولا نشاركها مع أحد.',
      ],
      [
        'You can delete your account and everything in it at any time from your profile.',
        'يمكنك حذف حسابك وكل ما فيه في أي وقت من صفحة حسابك.',
      ],
    ],
  },
  'terms-conditions-mobile': {
    title: ['Terms and conditions', 'الشروط والأحكام'],
    parts: [
      ['The seller answers for what the ad says.', 'البائع مسؤول عن صحة ما ورد في الإعلان.'],
      [
        'An ad may be declined when its pictures or texts do not match the car.',
        'يمكن رفض الإعلان إذا لم تطابق الصور أو النصوص السيارة.',
      ],
      ['Inspection results hold for the day of the inspection.', 'نتائج الفحص تخص يوم الفحص.'],
    ],
  },
};

/** Pages of the public site that the app shows inside itself. */
export function pageRoutes(app: FastifyInstance) {
  for (const [name, page] of Object.entries(pages)) {
    app.get<{ Querystring: { lan?: string } }>(`/public/${name}`, async (request, reply) => {
      const english = request.query.lan === 'en';
      const pick = ([en, ar]: [string, string]) => escapeText(english ? en : ar);
      return reply.type('text/html; charset=utf-8').send(
        `<!doctype html><html lang="${english ? 'en' : 'ar'}" dir="${english ? 'ltr' : 'rtl'}"><meta charset="utf-8">` +
          `<meta name="viewport" content="width=device-width,initial-scale=1"><title>${pick(page.title)}</title>` +
          '<link rel="stylesheet" href="/fonts/almarai.css">' +
          '<style>body{margin:0;padding:20px 16px;font:16px/1.7 Almarai_400Regular,system-ui,sans-serif;color:#1b2430}' +
          'h1{font:20px/1.4 Almarai_700Bold,system-ui,sans-serif;color:#0a4f55}</style>' +
          // The app makes room for the whole page, also where it comes from another origin.
          '<script>onload=onresize=()=>parent.postMessage(JSON.stringify({height:document.body.scrollHeight}),"*")</script>' +
          `<h1>${pick(page.title)}</h1>${page.parts.map((part) => `<p>${pick(part)}</p>`).join('')}</html>`,
      );
    });
  }
}
