/*
 * Holds the content of the tutorial as plain data: each page pairs a scene with a title and a text
 * in both languages. Nothing is rendered or chosen here; whoever shows a page picks the language
 * and mounts the scene.
 */
import { Ai, Dealers, News, Offers, Sell, Trusted, Warranty } from './scenes';

/**
 * Both fields are required, so a page with a missing translation fails the type check instead of
 * showing a blank.
 */
type Texts = { title: string; text: string };
/**
 * Scene is the component itself, not an element. It takes no props, so a scene cannot learn from
 * here which page or language it is shown with.
 */
export type TutorialPage = { Scene: () => React.ReactNode; english: Texts; arabic: Texts };

/**
 * Each imported scene is used once; a new page needs its scene exported from './scenes' and both
 * languages filled in.
 */
export const pages: TutorialPage[] = [
  {
    Scene: Trusted,
    english: { title: 'Cars you can trust', text: 'Each with its inspection report and a clear price.' },
    arabic: { title: 'سيارات موثوقة', text: 'لكل سيارة تقرير فحص وسعر واضح.' },
  },
  {
    Scene: Warranty,
    english: {
      title: 'Cars under warranty',
      text: 'See at once what is covered, and buy with an easy mind.',
    },
    arabic: { title: 'سيارات تحت الكفالة', text: 'تعرف من البداية ما تشمله الكفالة، وتشتري وأنت مطمئن.' },
  },
  {
    Scene: Ai,
    english: { title: 'Inspected by AI', text: 'Your photos are enough to find scratches and dents.' },
    arabic: { title: 'فحص بالذكاء الاصطناعي', text: 'صور السيارة تكفي لاكتشاف الخدوش والأضرار.' },
  },
  {
    Scene: Sell,
    english: { title: 'Sell your car', text: 'Take photos, set a price and publish in minutes.' },
    arabic: { title: 'بع سيارتك', text: 'صوّرها وحدد سعرها وانشر إعلانك خلال دقائق.' },
  },
  {
    Scene: Dealers,
    english: { title: 'Showrooms and dealers', text: 'Browse all their cars and talk to them directly.' },
    arabic: { title: 'المعارض والوكالات', text: 'تصفح كل سياراتهم وتواصل معهم مباشرة.' },
  },
  {
    Scene: Offers,
    english: { title: 'Offers every week', text: 'On cars, financing, insurance and services.' },
    arabic: { title: 'عروض متجددة', text: 'على السيارات والتمويل والتأمين والخدمات.' },
  },
  {
    Scene: News,
    english: { title: 'Car news', text: 'New models, prices and tips from the world of cars.' },
    arabic: { title: 'أخبار السيارات', text: 'موديلات جديدة وأسعار ونصائح من عالم السيارات.' },
  },
];
