export * from './ArticleCard';
export * from './ArticleStrip';
export * from './openArticle';
export * from './VideoBadgeIcon';
