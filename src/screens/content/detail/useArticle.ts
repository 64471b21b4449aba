/*
 * Loads one article for a screen and reports how far the load has come. The hook wraps the wanted
 * article in an object, an effect requests it whenever that wrapper changes, and the result is
 * stored together with its wrapper. Each render compares the two, so a result for an earlier
 * article reads as loading instead of appearing under the new one.
 */
import { useEffect, useState } from 'react';

import { apiClient } from '@/data/api/clients';
import { withQuery } from '@/data/api/query';
import { answerOrNothing } from '@/data/api/answers';
import type { ArticleAnswer, ArticleItem } from '@/data/types';

type Phase = 'loading' | 'shown' | 'failed' | 'missing';

async function requestArticle(slug: ArticleItem['ArticleHashCode']) {
  // Failure is the default; a 404 or an answer whose article is null turns it into missing, while
  // no answer at all leaves it as it is.
  let phase: Phase = 'failed';
  const answer = await answerOrNothing<ArticleAnswer>(
    'error GetArticleData : ',
    () =>
      apiClient.get(withQuery('api/Article/GetArticle', { slug }), {
        shape: { article: {}, articleTags: [{}], Relatedarticles: [{}], RelatedarticleTags: [{}] },
      }),
    ({ response }) => {
      if (response?.status === 404) phase = 'missing';
    },
  );
  if (answer?.article === null) phase = 'missing';
  return answer?.article ? { phase: 'shown' as Phase, answer } : { phase };
}

/** The full article; until it has loaded, the item from the route. */
export function useArticle(item: ArticleItem = {}) {
  const [given, setGiven] = useState(item.ArticleHashCode);
  // The wrapper counts by identity: retry builds a new one around the same item, which is enough
  // to run the effect again.
  const [wanted, setWanted] = useState({ item });
  const [loaded, setLoaded] = useState<{ for: object; phase: Phase; answer?: ArticleAnswer }>();
  // A link opened this screen once more, for another article.
  if (given !== item.ArticleHashCode) {
    setGiven(item.ArticleHashCode);
    setWanted({ item });
  }

  useEffect(() => {
    let isOver = false;
    void requestArticle(wanted.item.ArticleHashCode).then(
      (result) => !isOver && setLoaded({ for: wanted, ...result }),
    );
    return () => {
      isOver = true;
    };
  }, [wanted]);

  const { phase, answer } = loaded?.for === wanted ? loaded : { phase: 'loading' as const };
  return {
    /** What the article was opened with. */
    opened: wanted.item,
    article: answer?.article ?? wanted.item,
    answer,
    phase,
    /** Puts another article in place of the shown one. */
    show: (other: ArticleItem) => setWanted({ item: other }),
    retry: () => setWanted({ item: wanted.item }),
  };
}
