import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import type { TroubleWords } from '../trouble-words';
import { en } from './en';
import { id } from './id';
import { km } from './km';
import { ms } from './ms';
import { th } from './th';
import { vi } from './vi';
import { zhCN } from './zh-cn';

export const TROUBLE_WORDS: Record<TranslationLanguage, TroubleWords> = {
  en,
  'zh-CN': zhCN,
  ms,
  th,
  id,
  vi,
  km,
};
