import { createStyles } from '@/components/base';
import { SideStrip } from '@/components/layout/SideStrip';
import { grw } from '@/data/constants';
import type { Article } from '@/data/types';

import { ArticleCard, articleCardWidth, type ArticleCardProps } from './ArticleCard';

type ArticleStripProps = Omit<ArticleCardProps, 'item' | 'isWide' | 'isTall'> & { data?: Article[] };

/** Articles or offers beside each other. */
export function ArticleStrip({ data = [], ...card }: ArticleStripProps) {
  const styles = useStyles();
  return (
    <SideStrip itemWidth={articleCardWidth()} contentContainerStyle={styles.strip}>
      {data.map((item) => (
        <ArticleCard key={item.ArticleID} item={item} {...card} />
      ))}
    </SideStrip>
  );
}

const useStyles = createStyles(() => ({
  strip: { gap: grw(12), paddingHorizontal: grw(16) },
}));
