/*
 * Opens the screen for a tapped entry of the notification list. openNotification looks for the
 * first row whose word occurs in the entry's screen name, and the row builds the route's params
 * from the entry with one of the small helpers. An entry that fits no row is still tried as a news
 * article.
 */
import { STATIC_SCREEN_ID } from '@/data/constants';
import { askForBrands, resetFilters } from '@/data/filters';
import { navigate, push } from '@/data/navigation';
import type { NotificationItem } from '@/data/types';
import { textOf } from '@/data/utils/values';

type Item = Pick<NotificationItem, 'MobileScreenName' | 'LandingUrl' | 'TabID' | 'ArticleHashCode'>;

/**
 * LandingUrl serves as the slug here and is passed on unchanged.
 */
const profile = ({ LandingUrl }: Item) => ({ obj: { item: { ProfileSlug: LandingUrl, TotalAds: null } } });
const workshop = ({ LandingUrl, TabID }: Item) => ({ obj: { ProfileSlug: LandingUrl, TabID } });
const article = ({ ArticleHashCode }: Item) => ({ item: { ArticleHashCode } });

/**
 * Returns the row's opener, so the filters are reset at each tap and not when the rows are built.
 */
const openDirectory = (route: 'ShowRoom' | 'Dealership') => (item: Item) => {
  resetFilters();
  push(route, profile(item));
};

/** Words of an entry's screen name; the first that it contains decides, so the order matters. */
const ROWS: [word: string, open: (item: Item) => void][] = [
  [
    'ViewCarDetail',
    ({ LandingUrl }) =>
      push('ViewCarDetail', {
        item: { PostSlug: LandingUrl, screenID: STATIC_SCREEN_ID.BUY_SCREEN, linkCar: true },
      }),
  ],
  ['Insurance', () => push('Insurance')],
  ['BrevaneDetail', (item) => push('BrevaneDetail', workshop(item))],
  ['GradixWorkshop', (item) => push('GradixWorkshop', workshop(item))],
  ['OfferDetailPage', (item) => push('OfferDetailPage', article(item))],
  ['DealershipScreen', (item) => push('DealershipScreen', profile(item))],
  ['ShowroomScreen', (item) => push('ShowroomScreen', profile(item))],
  ['ShowRoom', openDirectory('ShowRoom')],
  ['Dealership', openDirectory('Dealership')],
  [
    'Buy',
    () => {
      askForBrands(false);
      navigate('Buy');
    },
  ],
];

/** Opens the screen of an entry of the notification list. */
export async function openNotification(item?: Item | null) {
  if (!item) return;
  // "DealershipScreen" also contains "Dealership", which is why its row has to come first.
  const row = ROWS.find(([word]) => textOf(item.MobileScreenName).includes(word));
  if (row) row[1](item);
  else if (`${item.MobileScreenName} ${item.LandingUrl}`.includes('car-news')) {
    // Reached when either the screen name or the landing URL mentions "car-news". The article is
    // identified by its hash code, not by the URL.
    push('ArticleDetail', article(item));
  }
}
