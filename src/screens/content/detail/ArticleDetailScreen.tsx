/*
 * Shows a news article with its age, tags, cover and text, followed by related articles. The
 * loading hook starts from the route's item, and its whole result goes to the shared page layout,
 * which decides by phase what can be seen. Choosing a related article calls the hook's `show`
 * instead of navigating. A tag reaches the article list through the store, not through route
 * parameters.
 */
import { Pressable, View } from 'react-native';

import { ArticleStrip } from '@/components/articles/ArticleStrip';
import { AppText, createStyles, Row, useDirection, useLocalName, useStrings } from '@/components/base';
import { StripHeading } from '@/components/layout/StripHeading';
import { API, COLORS, grw, STATIC_SCREEN_ID } from '@/data/constants';
import { navigate, type ScreenProps } from '@/data/navigation';
import { store } from '@/data/store';
import { setArticleTag } from '@/data/store/articleTag';
import type { ArticleTag } from '@/data/types';
import { sharePage } from '@/data/utils/share';
import { getArticleTime } from '@/data/utils/values';

import { ArticleCover } from './ArticleCover';
import { ArticlePage, READING_WIDTH } from './ArticlePage';
import { ArticleTitle } from './ArticleTitle';
import { isMostlyArabic } from './titleDirection';
import { useArticle } from './useArticle';

/**
 * Serves both the heading of the related articles and the tags, which set their filter first.
 */
const openArticles = () => navigate('Articles');

export function ArticleDetailScreen({ route }: ScreenProps<'ArticleDetail'>) {
  const styles = useStyles();
  const strings = useStrings();
  const { isArabic } = useDirection();
  const localName = useLocalName();
  const loading = useArticle(route.params?.item);
  // `opened` only decides the side on which the title starts; what is displayed comes from
  // `article`. `answer` can be absent, hence the optional chaining on tags and related articles.
  // Its tags are narrowed to this article by comparing ids as text, so 12 and '12' match.
  const { opened, article, answer, show } = loading;
  // Takes the item as an argument because it is applied to both `article` and `opened`.
  const titleOf = ({ TitleAr, TitleEn }: typeof article) => localName(TitleAr, TitleEn);
  // Without a creation date the falsy value passes through and the age is left out.
  const age = article.CreatedOn && getArticleTime(article.CreatedOn, isArabic);
  return (
    <ArticlePage
      title={strings.ARTICLE_DETAIL}
      loading={loading}
      head={
        <>
          <ArticleTitle
            title={titleOf(article)}
            isRightToLeft={isMostlyArabic(titleOf(opened))}
            onShare={() => void sharePage(API.UI_URL, 'public/car-news/', article.ArticleHashCode)}
          />
          <AgeAndTags
            age={age}
            tags={answer?.articleTags?.filter((tag) => String(tag.ArticleID) === String(article.ArticleID))}
          />
          <ArticleCover article={article} />
        </>
      }
      text={localName(article.ContentAr, article.ContentEn)}
    >
      {!!answer?.Relatedarticles?.length && (
        <View>
          <View style={styles.related}>
            <StripHeading title={strings.OTHER_CAR_NEWS} onPress={openArticles} />
          </View>
          <ArticleStrip
            column={READING_WIDTH}
            articles={answer.Relatedarticles}
            tags={answer.RelatedarticleTags}
            screenID={STATIC_SCREEN_ID.ARTICLE_DETAIL}
            onPress={show}
          />
        </View>
      )}
    </ArticlePage>
  );
}

/** Each tag leads to the list of its articles. */
function AgeAndTags({ age, tags = [] }: { age?: string; tags?: ArticleTag[] }) {
  const styles = useStyles();
  const localName = useLocalName();
  // Returning nothing avoids an empty row, which would still take part in the page's gaps and pull
  // its neighbours closer with its negative margins. The default for `tags` covers the time before
  // an answer arrives.
  if (!age && !tags.length) return null;
  return (
    <Row wrap gap={8} style={styles.tags}>
      {age && (
        <AppText size={13} color={COLORS.GRAY}>
          {age}
        </AppText>
      )}
      {tags.map(({ ArticleTagID, SEOTagAr, SEOTagEn }) => {
        // Used for the label and for the store, so the list receives the tag's name in the
        // language in which it was tapped.
        const name = localName(SEOTagAr, SEOTagEn);
        return (
          <Pressable
            key={ArticleTagID}
            onPress={() => {
              // Dispatched before navigating, so that the tag is already in the store when the
              // list opens.
              store.dispatch(setArticleTag({ pillID: ArticleTagID, pillSEOTag: name }));
              openArticles();
            }}
            accessibilityRole="link"
            style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
          >
            <View style={styles.tag}>
              <AppText size={12} weight="bold" color={COLORS.PRIMARY_DARK}>
                {name}
              </AppText>
            </View>
          </Pressable>
        );
      })}
    </Row>
  );
}

/**
 * `related` repeats the reading column because the page renders its children outside the column
 * that limits the text. The strip below the heading is not held to that width and gets it as
 * `column` instead.
 */
const useStyles = createStyles(() => ({
  related: { width: '100%', maxWidth: READING_WIDTH, alignSelf: 'center' },
  // The tags' touch areas are taller than they look.
  tags: { marginVertical: -grw(6) },
  touch: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  tag: {
    paddingVertical: grw(5),
    paddingHorizontal: grw(12),
    borderRadius: grw(16),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
}));
