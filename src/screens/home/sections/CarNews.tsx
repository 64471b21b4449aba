/*
 * Shows the articles of the home data as a strip, under a heading that opens the 'Articles'
 * target. `useHomeSections` adds this section only when there is at least one article, so an empty
 * list has no special case here.
 */
import { View } from 'react-native';

import { ArticleStrip } from '@/components/articles/ArticleStrip';
import { useStrings } from '@/components/base';
import { StripHeading } from '@/components/layout/StripHeading';
import { grw, STATIC_SCREEN_ID } from '@/data/constants';
import { useAppSelector } from '@/data/store/hooks';

import { openHomeTarget } from '../targets';
import { SectionDivider } from './SectionDivider';

/**
 * Made once outside the component, so the heading gets the same function on every render.
 */
const openArticles = () => openHomeTarget('Articles');

export function CarNews() {
  const strings = useStrings();
  const articles = useAppSelector((state) => state.home.homeData?.article);
  const tags = useAppSelector((state) => state.home.homeData?.articleTags);
  return (
    <View style={{ paddingBottom: grw(20) }}>
      <SectionDivider />
      <StripHeading title={strings.ARTICLES} onPress={openArticles} />
      <ArticleStrip articles={articles} tags={tags} screenID={STATIC_SCREEN_ID.HOME_ARTICLE_DETAIL} />
    </View>
  );
}
