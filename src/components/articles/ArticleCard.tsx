import { Pressable, View } from 'react-native';

import { AppText, createStyles, Row, useLocalName, useStrings } from '@/components/base';
import { CachedImage } from '@/components/media/CachedImage';
import { cardFrame } from '@/components/styles/cardFrame';
import { API, COLORS, grw, STATIC_SCREEN_ID, type ScreenID } from '@/data/constants';
import type { Article, ArticleTag } from '@/data/types';

import { openArticle } from './openArticle';
import { VideoBadgeIcon } from './VideoBadgeIcon';

export type ArticleCardProps = {
  article: Article;
  /** Rows of any article: the card picks its own. */
  tags?: ArticleTag[];
  /** The list that shows the card: what a tap opens; offers have no tags. */
  screenID?: ScreenID;
  /** Takes the tapped article in place of opening its page. */
  onPress?: (article: Article) => void;
  /** As broad as its list, not as a card of a strip. */
  isWide?: boolean;
  /** The higher picture of the offers list. */
  isTall?: boolean;
};

const SHOWN_TAGS = 2;

/** The proportions of an article's picture, and of an offer's. */
export const WIDE = 16 / 9;
export const TALL = 4 / 3;

/** In a strip. */
export const articleCardWidth = () => grw(224);

/** A car-news article or a hot offer. */
export function ArticleCard(props: ArticleCardProps) {
  const { article, screenID, isWide, isTall } = props;
  const styles = useStyles();
  const localName = useLocalName();
  const title = localName(article.TitleAr, article.TitleEn);
  const picture =
    article.CoverImage && ((isWide ? article.ListingImage : article.HomeImage) ?? article.CoverImage);
  return (
    <Pressable
      onPress={() => openArticle(article, screenID, props.onPress)}
      accessibilityRole="link"
      accessibilityLabel={title}
      testID="article"
      style={({ pressed }) => [styles.card, !isWide && styles.narrow, pressed && styles.pressed]}
    >
      <CachedImage
        uri={picture}
        baseURL={API.BASE_STORAGE_URL}
        isCover
        priority="normal"
        style={[styles.picture, isWide && styles.wide, isTall && styles.tall]}
      />
      {article.CoverVideo != null && (
        <View style={styles.video}>
          <VideoBadgeIcon />
        </View>
      )}
      <View style={styles.texts}>
        <AppText size={14} weight="bold" numberOfLines={2}>
          {title}
        </AppText>
        {screenID !== STATIC_SCREEN_ID.LATEST_OFFERS && (
          <Tags tags={props.tags?.filter((tag) => tag.ArticleID === article.ArticleID)} />
        )}
      </View>
    </Pressable>
  );
}

function Tags({ tags = [] }: { tags?: ArticleTag[] }) {
  const styles = useStyles();
  const strings = useStrings();
  const localName = useLocalName();
  return (
    <Row gap={6} style={styles.tags}>
      {tags.slice(0, SHOWN_TAGS).map((tag) => (
        <View key={tag.ArticleTagID} style={styles.tag}>
          <AppText size={12} color={COLORS.PRIMARY_DARK} numberOfLines={1}>
            {localName(tag.SEOTagAr, tag.SEOTagEn)}
          </AppText>
        </View>
      ))}
      {tags.length > SHOWN_TAGS && (
        <AppText size={12} weight="bold" color={COLORS.PRIMARY} numberOfLines={1}>
          {strings.SEE_MORE}
        </AppText>
      )}
    </Row>
  );
}

const useStyles = createStyles(() => ({
  card: cardFrame(),
  narrow: { width: articleCardWidth() },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: grw(163) },
  wide: { height: 'auto', aspectRatio: WIDE },
  tall: { aspectRatio: TALL },
  // In the same corner in both languages, as the picture is not mirrored.
  video: { position: 'absolute', top: grw(7), left: grw(7) },
  // Tags line up across a strip, however long the titles are.
  texts: { flexGrow: 1, justifyContent: 'space-between', gap: grw(8), padding: grw(12) },
  tags: { minHeight: grw(24), overflow: 'hidden' },
  tag: {
    flexShrink: 1,
    minHeight: grw(24),
    justifyContent: 'center',
    paddingHorizontal: grw(8),
    borderRadius: grw(12),
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
}));
