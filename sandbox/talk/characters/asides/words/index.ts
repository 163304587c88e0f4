/*
 * Gathers the aside texts of seven languages into one table, so that a caller gets a whole set of
 * replies with a single lookup by language code.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { en } from '../../languages/en/asides';
import { id } from '../../languages/id/asides';
import { km } from '../../languages/km/asides';
import { ms } from '../../languages/ms/asides';
import { th } from '../../languages/th/asides';
import { vi } from '../../languages/vi/asides';
import { zhCN } from '../../languages/zh-cn/asides';
import type { AsideWords } from '../aside-words';

/**
 * The Record type makes the compiler refuse a missing or unknown language, so a code added to
 * TranslationLanguage needs an entry here too. 'zh-CN' is quoted because a bare key can't hold a
 * hyphen.
 */
export const ASIDE_WORDS: Record<TranslationLanguage, AsideWords> = {
  en,
  'zh-CN': zhCN,
  ms,
  th,
  id,
  vi,
  km,
};
