import type { ArticleLocale, ArticleTitle } from '@orlavo/shared-types/article';
import type { AppLocale } from '@orlavo/shared-types/locales';
import type { Translated } from '../languages';

/** Every article has these two, and other readers get the English where theirs is missing. */
export type Written<Content> = Record<Extract<ArticleLocale, 'en' | 'zh-CN'>, Content>;

/** One page of a picture article. It carries its words in its picture. */
export interface Panel {
  /** A file of the sandbox's media, such as "tarot/17.webp". */
  picture: string;
  /** The heading and the text, parted by "|". */
  words: Translated;
}

export interface Article {
  id: string;
  tag: string;
  readCount: number;
  title: ArticleTitle;
  richText?: Written<string> & Partial<Record<ArticleLocale, string>>;
  panels?: Panel[];
}

export function titles(list: string): ArticleTitle {
  const [en = '', zh = '', ms = '', id, th, vi, km] = list.split('|');
  return { en, 'zh-CN': zh, ms, id, th, vi, km } satisfies Record<AppLocale, string | undefined>;
}
