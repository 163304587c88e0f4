import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import type { AsideWords } from '../aside-words';
import { en } from './en';
import { id } from './id';
import { km } from './km';
import { ms } from './ms';
import { th } from './th';
import { vi } from './vi';
import { zhCN } from './zh-cn';

export const ASIDE_WORDS: Record<TranslationLanguage, AsideWords> = {
  en,
  'zh-CN': zhCN,
  ms,
  th,
  id,
  vi,
  km,
};
