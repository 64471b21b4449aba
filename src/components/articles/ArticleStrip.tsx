import { useFrame } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { grw } from '@/data/constants';
import type { Article } from '@/data/types';

import { ArticleCard, articleCardWidth, type ArticleCardProps } from './ArticleCard';

type ArticleStripProps = Omit<ArticleCardProps, 'item' | 'isWide' | 'isTall'> & {
  data?: Article[];
  /** The width of the column in the middle of the page that the first card lines up with. */
  column?: number;
};

/** Articles or offers beside each other. */
export function ArticleStrip({ data = [], column, ...card }: ArticleStripProps) {
  const { width } = useFrame();
  const beside = Math.max(0, (width - (column ?? width)) / 2);
  return (
    <SideStrip
      itemWidth={articleCardWidth()}
      contentContainerStyle={{ gap: grw(12), paddingHorizontal: grw(16) + beside }}
    >
      {data.map((item) => (
        <ArticleCard key={item.ArticleID} item={item} {...card} />
      ))}
    </SideStrip>
  );
}
