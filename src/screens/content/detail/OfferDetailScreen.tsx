import { useDirection, useStrings, useLocalName } from '@/components/base';
import { API } from '@/data/constants';
import type { ScreenProps } from '@/data/navigation';
import { onShare } from '@/data/utils/share';

import { ArticleCover } from './ArticleCover';
import { ArticlePage } from './ArticlePage';
import { ArticleTitle } from './ArticleTitle';
import { useArticle } from './useArticle';

export function OfferDetailScreen({ route }: ScreenProps<'OfferDetailPage'>) {
  const strings = useStrings();
  const { isArabic } = useDirection();
  const localName = useLocalName();
  const loading = useArticle(route.params?.item);
  const { article } = loading;
  const slug = `${article.ArticleHashCode}?lan=${isArabic ? 'ar' : 'en'}`;
  return (
    <ArticlePage
      title={strings.OFFER}
      loading={loading}
      head={
        <>
          <ArticleTitle
            title={localName(article.TitleAr, article.TitleEn)}
            isRightToLeft={isArabic}
            onShare={() => void onShare(API.UI_URL, 'public/hot-offer/', slug)}
          />
          <ArticleCover article={article} isOffer />
        </>
      }
    />
  );
}
