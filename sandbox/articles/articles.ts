/*
 * Holds the articles of a store and turns them into what the API sends. The routes look an article
 * up by id or by words, then shape it as a list item or a detail, and the detail builds on the
 * list item. An article has rich text or panels, and the plain text drawn from either feeds both
 * the summary and the search.
 */
import type { ArticleDetailResponse, ArticleListItem, ArticleLocale } from '@orlavo/shared-types/article';
import { readIn } from '../languages';
import { mediaUrl } from '../media';
import { Refusal } from '../refusal';
import { type Store, shelf } from '../store';
import type { Article } from './article';
import { PICTURE_ARTICLES } from './picture-articles';
import { WRITTEN_ARTICLES } from './written-articles';

/**
 * Cloned, because counting a view changes readCount on these objects; without the copy the counts
 * would leak into the constants and from one store to the next.
 */
export const articles = shelf((): Article[] => structuredClone([...WRITTEN_ARTICLES, ...PICTURE_ARTICLES]));

/**
 * Returns the article from the list, not a copy, so a change to it stays. An unknown id throws,
 * and callers need no check of their own.
 */
export function knownArticle(store: Store, id: string): Article {
  const article = store.get(articles).find((each) => each.id === id);
  if (!article) throw new Refusal(404, 'ARTICLE_NOT_FOUND', 'There is no such article.');
  return article;
}

const textOf = ({ richText }: Article, locale: ArticleLocale) => richText?.[locale] ?? richText?.en;

/**
 * Tags become blanks so that "<p>a</p><p>b</p>" reads "a b", not "ab". Panels count when there is
 * no rich text, and "Death|It is about" becomes "Death. It is about".
 */
function plainText(article: Article, locale: ArticleLocale): string {
  const text =
    textOf(article, locale)?.replace(/<[^>]*>/g, ' ') ??
    article.panels?.map(({ words }) => readIn(words, locale).replace('|', '. ')).join(' ') ??
    '';
  return text.replace(/\s+/g, ' ').trim();
}

export const toListItem = ({ id, tag, readCount, title }: Article): ArticleListItem => ({
  id,
  tag,
  readCount,
  title,
  url: `https://orlavo.example/articles/${id}`,
  coverImageUrl: mediaUrl(`articles/${id}.webp`),
  summary: null,
  displayStyle: 'compact',
});

/**
 * The cover goes ahead of the panels, whose addresses count from 0. A summary is cut at 120
 * characters, and an article without any text gets its English title instead.
 */
export function toDetail(article: Article, locale: ArticleLocale): ArticleDetailResponse {
  const { id, title, richText, panels } = article;
  const item = toListItem(article);
  const pages = panels?.map((_, index) => mediaUrl(`articles/panels/${id}/${locale}/${index}/panel.svg`));
  return {
    ...item,
    groupId: id,
    locale,
    title: title[locale] ?? title.en,
    summary: plainText(article, locale).slice(0, 120) || title.en,
    contentMode: richText ? 'richText' : 'image',
    contentImageUrls: pages ? [item.coverImageUrl, ...pages].map((url) => ({ url })) : [],
    richText: textOf(article, locale),
    readMinutes: 2,
    isPublished: true,
    author: { name: 'ORLAVO', role: 'Editors', avatarUrl: mediaUrl('home/covers/moonlight.webp') },
  };
}

/** Those with the words in a title or as their tag come before those with them in their text. */
export function findArticles(store: Store, words: string, locale: ArticleLocale): Article[] {
  const holds = (text?: string) => text?.toLowerCase().includes(words.toLowerCase());
  const all = store.get(articles);
  // Looks at the titles in every language, not just the reader's.
  const byTitle = all.filter(({ title, tag }) => [...Object.values(title), tag].some(holds));
  // A Set keeps the first place of what is added twice, so an article found by title and by text
  // stays among the title matches.
  return [...new Set([...byTitle, ...all.filter((article) => holds(plainText(article, locale)))])];
}
