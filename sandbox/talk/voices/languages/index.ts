/*
 * Gives the texts for each translation language; all keys share the one `en` object, so a change
 * to it shows in every language.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import type { Language } from '../language';
import { en } from './en';

export const LANGUAGES: Record<TranslationLanguage, Language> = {
  en,
  'zh-CN': en,
  ms: en,
  id: en,
  th: en,
  vi: en,
  km: en,
};
