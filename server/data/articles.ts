import { articleTexts } from './articleTexts';

export type Article = {
  ArticleID: number;
  ArticleHashCode: string;
  TitleEn: string;
  TitleAr: string;
  CoverImage: string;
  ListingImage: string;
  HomeImage: string;
  CoverVideo: string | null;
  CreatedOn: string;
  ContentEn: string;
  ContentAr: string;
  IsHotOffer: boolean;
};
export type ArticleTag = { ArticleTagID: number; ArticleID: number; SEOTagEn: string; SEOTagAr: string };

const DAY = 86_400_000;
const paragraphs = (texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

export const articles: Article[] = articleTexts.map((text, index) => {
  const picture = `articles/${text.picture}-${index + 1}.svg`;
  return {
    ArticleID: index + 1,
    ArticleHashCode: text.slug,
    TitleEn: text.title[0],
    TitleAr: text.title[1],
    CoverImage: picture,
    ListingImage: picture,
    HomeImage: picture,
    CoverVideo: null,
    CreatedOn: new Date(Date.now() - (index * 3 + 1) * DAY).toISOString(),
    ContentEn: paragraphs(text.english),
    ContentAr: paragraphs(text.arabic),
    IsHotOffer: text.offer ?? false,
  };
});

export const articleTags: ArticleTag[] = articleTexts.flatMap((text, index) =>
  text.tags.map(([SEOTagEn, SEOTagAr], place) => ({
    ArticleTagID: (index + 1) * 10 + place,
    ArticleID: index + 1,
    SEOTagEn,
    SEOTagAr,
  })),
);

export const articleCard = ({ ContentEn, ContentAr, IsHotOffer, ...card }: Article) => card;
export const tagsOf = (rows: Article[]) =>
  articleTags.filter((tag) => rows.some((article) => article.ArticleID === tag.ArticleID));
