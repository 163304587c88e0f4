import { everyLocale, type TextsIn } from '@orlavo/shared-types/locales';

const COLUMNS = everyLocale(['en', 'zh-CN', 'ms', 'id', 'th', 'vi', 'km']);

/** A text in English, Chinese, Malay, Indonesian, Thai, Vietnamese and Khmer. */
export type Translated = TextsIn<typeof COLUMNS>;

/** English also speaks for every language that the app doesn't have. */
export const readIn = (texts: Translated, language?: string | null): string =>
  texts[COLUMNS.findIndex((column) => column.slice(0, 2) === language?.slice(0, 2))] ?? texts[0];
