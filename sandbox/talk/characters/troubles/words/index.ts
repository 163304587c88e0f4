/*
 * Gathers the troubles' words of all languages under their language codes.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { en } from '../../languages/en/troubles';
import { id } from '../../languages/id/troubles';
import { km } from '../../languages/km/troubles';
import { ms } from '../../languages/ms/troubles';
import { th } from '../../languages/th/troubles';
import { vi } from '../../languages/vi/troubles';
import { zhCN } from '../../languages/zh-cn/troubles';
import type { TroubleWords } from '../trouble-words';

/**
 * The `Record` type makes a language without its words a compile error, so lookups by
 * `TranslationLanguage` need no fallback.
 */
export const TROUBLE_WORDS: Record<TranslationLanguage, TroubleWords> = {
  en,
  'zh-CN': zhCN,
  ms,
  th,
  id,
  vi,
  km,
};
