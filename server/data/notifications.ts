/*
 * Makes up the inbox of the first three users from fixed messages and from ads that are said to
 * match a search. Each user's messages are put together as short tuples, the newest first, and
 * then mapped to full records whose age and read state follow from their position.
 */
import type { Ad } from './ads';
import { makeOf, modelOfId } from './catalogue';
import { ROLE, type User } from './users';

export type Notification = {
  NotificationID: number;
  UserID: number;
  TextData: string;
  TextDataAr: string;
  CreatedOn: string;
  IsRead: boolean;
  MobileScreenName: string | null;
  LandingUrl: string | null;
  TabID: number | null;
  ArticleHashCode: string | null;
};

/**
 * The landing page and the article are optional and come last, so a message with an article but no
 * landing page has to pass undefined in between.
 */
type Message = [english: string, arabic: string, screen: string | null, landing?: string, article?: string];
const HOUR = 3_600_000;
/** The tab of the user's reports at the inspection workshop. */
const REPORTS = 2;

/** The demo accounts' notifications. */
export function createNotifications(users: User[], ads: Ad[]): Notification[] {
  // Shared by the users, so an id is unique in the whole list and not just within one inbox.
  let id = 1;
  return users.slice(0, 3).flatMap((user, place) => {
    // The users get separate ads: 0 to 13, 20 to 33 and 40 to 53. Their makes and models must be
    // in the catalogue, as the names are read without a check.
    const cars = ads.slice(place * 20, place * 20 + 14).map((ad): Message => {
      const make = makeOf(ad.MakeID)!;
      const model = modelOfId(ad.ModelID)!;
      return [
        `${ad.ModelYearCode} ${make.MakeName} ${model.ModelCode} matches your search`,
        `${make.MakeArabicName} ${model.ModelArabicCode} ${ad.ModelYearCode} تطابق بحثك`,
        'ViewCarDetail',
        ad.PostSlug,
      ];
    });
    const report: Message = [
      'Your inspection report is ready',
      'تقرير الفحص جاهز',
      'GradixWorkshop',
      'gradix-inspection',
    ];
    const messages: Message[] = [
      // A showroom has its reports in its profile, where no message leads.
      ...(user.RoleID === ROLE.showroom ? [] : [report]),
      ...cars.slice(0, 3),
      [
        'New offer: finance from 4.5%',
        'عرض جديد: تمويل ابتداء من 4.5%',
        'OfferDetailPage',
        undefined,
        'summer-finance-offer',
      ],
      ['Insure your car in a minute', 'أمّن سيارتك في دقيقة', 'Insurance'],
      ...cars.slice(3),
      ['Welcome to Tarv', 'أهلا بك في تارف', null],
    ];
    // The age in hours is the square of the position plus one: 1, 2, 5, 10, 17 and so on, with
    // growing gaps. The first four messages are unread.
    return messages.map(([TextData, TextDataAr, MobileScreenName, LandingUrl, ArticleHashCode], index) => ({
      NotificationID: id++,
      UserID: user.UserID,
      TextData,
      TextDataAr,
      CreatedOn: new Date(Date.now() - (index * index + 1) * HOUR).toISOString(),
      IsRead: index > 3,
      MobileScreenName,
      LandingUrl: LandingUrl ?? null,
      TabID: MobileScreenName === 'GradixWorkshop' ? REPORTS : null,
      ArticleHashCode: ArticleHashCode ?? null,
    }));
  });
}
