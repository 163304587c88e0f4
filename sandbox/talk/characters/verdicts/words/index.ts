/*
 * Gathers the verdict sentences of each language under its language code, for lookup by the
 * language of the talk.
 */
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { en } from '../../languages/en/verdicts';
import { id } from '../../languages/id/verdicts';
import { km } from '../../languages/km/verdicts';
import { ms } from '../../languages/ms/verdicts';
import { th } from '../../languages/th/verdicts';
import { vi } from '../../languages/vi/verdicts';
import { zhCN } from '../../languages/zh-cn/verdicts';
import type { VerdictWords } from '../verdict-words';

/**
 * The Record type makes a language without sentences a type error.
 */
export const VERDICT_WORDS: Record<TranslationLanguage, VerdictWords> = {
  en,
  'zh-CN': zhCN,
  ms,
  th,
  id,
  vi,
  km,
};
