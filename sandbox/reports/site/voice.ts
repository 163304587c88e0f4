/*
 * Gathers what a page needs to speak one language: the report's own words, the shared language
 * texts and a narrator for the charts. Pages receive the whole voice and pass it on, so one locale
 * governs them throughout.
 */
import type { AstrologyProviderLang } from '@orlavo/shared-types/astrology';
import type { AppLocale } from '@orlavo/shared-types/common';
import { createNarrator } from '../../astrology/narrator';
import { LANGUAGES } from '../../talk/characters/languages';
import type { ReportWords } from './words';
import { en } from './words/en';
import { id } from './words/id';
import { km } from './words/km';
import { ms } from './words/ms';
import { th } from './words/th';
import { vi } from './words/vi';
import { zhCN } from './words/zh-cn';

/**
 * The second entry is the chart language, whose codes differ: en becomes en-us.
 */
const WORDS: Record<AppLocale, [ReportWords, AstrologyProviderLang]> = {
  en: [en, 'en-us'],
  'zh-CN': [zhCN, 'zh-cn'],
  ms: [ms, 'ms'],
  id: [id, 'id'],
  th: [th, 'th'],
  vi: [vi, 'vi'],
  km: [km, 'km'],
};

/** All that a report can say in one language. */
export function voiceOf(locale: AppLocale) {
  const [words, chartLanguage] = WORDS[locale];
  return { locale, words, language: LANGUAGES[locale], narrator: createNarrator(chartLanguage) };
}
export type Voice = ReturnType<typeof voiceOf>;
