/*
 * Shows the car news, optionally narrowed to one tag. The listing and the chosen tag both live in
 * the store: the search fills the first, and the pill above the list displays and clears the
 * second. Clearing the tag changes pillID, which is handed to the paged search as a value to
 * follow.
 */
import { Pressable } from 'react-native';

import { AppText, createStyles, useLocalName, useStrings } from '@/components/base';
import { CloseIcon } from '@/components/icons';
import { usePagedSearch } from '@/components/lists/usePagedSearch';
import { COLORS, grw } from '@/data/constants';
import { store } from '@/data/store';
import { clearArticleTag } from '@/data/store/articleTag';
import { useAppSelector } from '@/data/store/hooks';

import { ArticleListPage } from './ArticleListPage';
import { news } from './articleLists';

export function ArticlesScreen() {
  const strings = useStrings();
  const listed = useAppSelector((state) => state.news);
  // Undefined while no tag is chosen, so choosing, changing and clearing a tag each give followOn
  // a different value.
  const pillID = useAppSelector((state) => state.articleTag.tag?.pillID);
  const search = usePagedSearch(news, { followOn: [pillID] });
  return (
    <ArticleListPage
      title={strings.ARTICLES}
      search={search}
      listed={listed}
      caption={`${listed.TotalCount} ${strings.NEWS}`}
    >
      <TagPill />
    </ArticleListPage>
  );
}

/** The tag that the list is narrowed to; a tap removes it. */
function TagPill() {
  const styles = useStyles();
  const localName = useLocalName();
  const chosen = useAppSelector((state) => state.articleTag.tag);
  // Ids are compared as strings, so 4 and '4' match. Until a page with the chosen tag has loaded,
  // the search finds nothing and localName receives two undefined names.
  const tags = useAppSelector((state) => state.news.articleTags);
  if (!chosen) return null;

  // Links carry only the id; the name comes from the list's tags.
  const tag = tags.find(({ ArticleTagID }) => String(ArticleTagID) === String(chosen.pillID));
  // Only null or undefined falls through to the list's tags; a name that came with the choice
  // wins.
  const name = chosen.pillSEOTag ?? localName(tag?.SEOTagAr, tag?.SEOTagEn);
  return (
    <Pressable
      onPress={() => store.dispatch(clearArticleTag())}
      accessibilityRole="button"
      accessibilityLabel={name}
      testID="tag-pill"
      style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
    >
      <AppText size={13} weight="bold" color={COLORS.PRIMARY_DARK}>
        {name}
      </AppText>
      <CloseIcon color={COLORS.PRIMARY} />
    </Pressable>
  );
}

/**
 * A radius of 22 is half the minimum height of 44, which makes the ends of a one-line pill half
 * circles.
 */
const useStyles = createStyles((d) => ({
  pill: {
    flexDirection: d.row,
    alignSelf: d.alignStart,
    alignItems: 'center',
    gap: grw(8),
    minHeight: 44,
    marginTop: grw(8),
    marginHorizontal: grw(16),
    paddingHorizontal: grw(16),
    borderRadius: 22,
    borderWidth: 1,
    borderColor: COLORS.PRIMARY,
    backgroundColor: COLORS.PRIMARY_LIGHT,
  },
  pressed: { opacity: 0.6 },
}));
