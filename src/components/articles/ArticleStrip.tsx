import { useFrame } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { grw } from '@/data/constants';
import type { Article } from '@/data/types';

import { ArticleCard, articleCardWidth, type ArticleCardProps } from './ArticleCard';

type ArticleStripProps = Omit<ArticleCardProps, 'article' | 'isWide' | 'isTall'> & {
  articles?: Article[];
  /** The width of the column in the middle of the page that the first card lines up with. */
  column?: number;
};

/** Articles or offers beside each other. */
export function ArticleStrip({ articles = [], column, ...card }: ArticleStripProps) {
  const { width } = useFrame();
  const beside = Math.max(0, (width - (column ?? width)) / 2);
  return (
    <SideStrip
      itemWidth={articleCardWidth()}
      contentContainerStyle={{ gap: grw(12), paddingHorizontal: grw(16) + beside }}
    >
      {articles.map((item) => (
        <ArticleCard key={item.ArticleID} article={item} {...card} />
      ))}
    </SideStrip>
  );
}
