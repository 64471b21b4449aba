import { STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import { navigate, push } from '@/data/navigation';
import type { Article } from '@/data/types';

const { LATEST_OFFERS, ARTICLE_DETAIL } = STATIC_SCREEN_ID;

/** Opens an offer's or an article's page; `show` takes related ones into the page that is open. */
export function openArticle(item: Article, screenID?: ScreenID, show?: (article: Article) => void) {
  if (show && (screenID === LATEST_OFFERS || screenID === ARTICLE_DETAIL)) show(item);
  else if (screenID === LATEST_OFFERS) navigate('OfferDetailPage', { item });
  else if (screenID !== ARTICLE_DETAIL) push('ArticleDetail', { item });
}
