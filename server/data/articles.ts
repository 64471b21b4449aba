/*
 * Builds the article rows once, as the module loads, from the texts in articleTexts. A text
 * becomes one HTML body per language, with conditions appended when it carries an offer. Article
 * IDs, picture names and tag rows rest on a text's place in that list, so reordering it renumbers
 * them together. Dates count from load time and stay fixed while the process runs.
 */
import { articleTexts, type ArticleText } from './articleTexts';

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
type ArticleTag = { ArticleTagID: number; ArticleID: number; SEOTagEn: string; SEOTagAr: string };

const DAY = 86_400_000;
/** The web site's editor separates paragraphs with an empty one. */
const GAP = '<p><br></p>';
/**
 * Text that starts with a tag stays as it is, other text is wrapped as a paragraph. The last step
 * removes the gap that the join put after a heading.
 */
const paragraphs = (texts: string[]) =>
  texts
    .map((text) => (text.startsWith('<') ? text : `<p>${text}</p>`))
    .join(GAP)
    .replaceAll(`</h1>${GAP}`, '</h1>');

const date = (days: number, locale: string) =>
  new Date(Date.now() + days * DAY).toLocaleDateString(locale, {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });

/** An offer's conditions: what it applies to, until when, and where it is used. */
function conditions({ offer }: ArticleText, isArabic: boolean) {
  if (!offer) return '';
  const own = isArabic ? 1 : 0;
  // next holds the link's path, then its English and Arabic labels, so own picks 0 or 1 from what
  // is left once the path is split off.
  const [path, ...next] = offer.next;
  const until = isArabic
    ? `يسري العرض حتى ${date(offer.days, 'ar-JO-u-nu-latn')}`
    : `Valid until ${date(offer.days, 'en-GB')}`;
  return (
    `${GAP}<h1>${isArabic ? 'الشروط' : 'Conditions'}</h1>` +
    `<ul>${offer.terms.map((term) => `<li>${term[own]}</li>`).join('')}</ul>` +
    `${GAP}<p><strong>${until}</strong></p>${GAP}<p><a href="{site}${path}">${next[own]}</a></p>`
  );
}

export const articles: Article[] = articleTexts.map((text, index) => {
  const picture = `articles/${text.picture}-${index + 1}`;
  // Offers have higher pictures.
  const cover = `${picture}${text.offer ? '-tall' : ''}.svg`;
  // Articles are three days apart, newest first: index 0 is one day old, index 2 is seven.
  return {
    ArticleID: index + 1,
    ArticleHashCode: text.slug,
    TitleEn: text.title[0],
    TitleAr: text.title[1],
    CoverImage: cover,
    ListingImage: cover,
    HomeImage: `${picture}.svg`,
    CoverVideo: text.video ?? null,
    CreatedOn: new Date(Date.now() - (index * 3 + 1) * DAY).toISOString(),
    ContentEn: paragraphs(text.english) + conditions(text, false),
    ContentAr: paragraphs(text.arabic) + conditions(text, true),
    IsHotOffer: !!text.offer,
  };
});

/**
 * IDs follow the first appearance of an English name, so a tag shared by two articles has the same
 * ArticleTagID in both rows.
 */
const tagNames = [...new Set(articleTexts.flatMap((text) => text.tags.map(([english]) => english)))];

/** A tag comes once for each article that carries it. */
export const articleTags: ArticleTag[] = articleTexts.flatMap((text, index) =>
  text.tags.map(([SEOTagEn, SEOTagAr]) => ({
    ArticleTagID: tagNames.indexOf(SEOTagEn) + 1,
    ArticleID: index + 1,
    SEOTagEn,
    SEOTagAr,
  })),
);

export const articleCard = ({ ContentEn, ContentAr, IsHotOffer, ...card }: Article) => card;
export const tagsOf = (rows: Article[]) =>
  articleTags.filter((tag) => rows.some((article) => article.ArticleID === tag.ArticleID));
