/*
 * Shows an offer in the layout that articles use, with its closing link taken out of the text and
 * turned into a button in the footer. The title follows the app's language, unlike an article's,
 * which follows its own letters.
 */
import { useDirection, useStrings, useLocalName } from '@/components/base';
import { AppButton } from '@/components/buttons/AppButton';
import { useContentLink } from '@/components/html/HtmlContentView';
import { API } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { sharePage } from '@/data/utils/share';

import { ArticleCover } from './ArticleCover';
import { ArticlePage } from './ArticlePage';
import { ArticleTitle } from './ArticleTitle';
import { splitNextStep } from './nextStep';
import { useArticle } from './useArticle';

export function OfferDetailScreen({ route }: ScreenProps<'OfferDetailPage'>) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const localName = useLocalName();
  const openLink = useContentLink();
  const loading = useArticle(route.params?.item);
  const { article } = loading;
  // The shared address carries the language: a hash code of `abc` gives `abc?lan=ar` in Arabic.
  const slug = `${article.ArticleHashCode}?lan=${isArabic ? 'ar' : 'en'}`;
  // Absent content gives an empty text. Without a closing link `next` is undefined, and the page
  // has no footer.
  const { text, next } = splitNextStep(localName(article.ContentAr, article.ContentEn));
  return (
    <ArticlePage
      title={strings.OFFER}
      loading={loading}
      head={
        <>
          <ArticleTitle
            title={localName(article.TitleAr, article.TitleEn)}
            isRightToLeft={isArabic}
            onShare={() => void sharePage(API.UI_URL, 'public/hot-offer/', slug)}
          />
          <ArticleCover article={article} isOffer />
        </>
      }
      text={text}
      footer={next && <AppButton kind="main" label={next.label} onPress={() => openLink(next.address)} />}
    />
  );
}
